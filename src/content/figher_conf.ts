import { heroNames } from './names';

/** Every fighter that can enter a fight: where he comes from, his pictures, what he says after a win, his music. */
export class figher_conf {
  static readonly xml = `
<fighter_config>
  <fighter id="vilax_xz" name="${heroNames.vilax_xz}" comic_type="1">
    <file url="assets/fighter/vilax_xz.json" startFrame="1" />
    <face url="assets/face/vilax_xz.png" big_url="assets/face/vilax_xz_b.png" bar_url="assets/face/vilax_xz.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="谢谢各位！后排的，听得见吗？" />
      <say_item url="刚才那一摔是你自己加的戏吧？加得好。" />
      <say_item url="幕还没落呢，你别急着躺下。" />
    </says>
    <bgm url="assets/bgm/vilax.mp3" rate="100" />
  </fighter>
  <fighter id="garis" name="${heroNames.garis}" comic_type="1">
    <file url="assets/fighter/garis.json" startFrame="1" />
    <face url="assets/face/garis.png" big_url="assets/face/garis_b.png" bar_url="assets/face/garis.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="这一响是新配方，我也头一回见。" />
      <say_item url="眉毛会长回来的。大概。" />
      <say_item url="什么？大点声！" />
    </says>
    <bgm url="assets/bgm/zivex.mp3" rate="70" />
  </fighter>
  <fighter id="siran" name="${heroNames.siran}" comic_type="1">
    <file url="assets/fighter/siran.json" startFrame="1" />
    <face url="assets/face/siran.png" big_url="assets/face/siran_b.png" bar_url="assets/face/siran.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="让你别眨眼，你看，眨了吧。" />
      <say_item url="箱子是空的。那你人呢？" />
      <say_item url="掌声可以停，铜板不要停。" />
    </says>
    <bgm url="assets/bgm/zivex.mp3" rate="70" />
  </fighter>
  <fighter id="zaro" name="${heroNames.zaro}" comic_type="1">
    <file url="assets/fighter/zaro.json" startFrame="1" />
    <face url="assets/face/zaro.png" big_url="assets/face/zaro_b.png" bar_url="assets/face/zaro.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="来福赢的，我只是牵绳子的。" />
      <say_item url="别摸，它记仇。好吧，就摸一下。" />
      <say_item url="抓老鼠按只算，抓你按斤算。" />
    </says>
    <bgm url="assets/bgm/zivex.mp3" rate="70" />
  </fighter>
  <fighter id="falol" name="${heroNames.falol}" comic_type="1">
    <file url="assets/fighter/falol.json" startFrame="1" />
    <face url="assets/face/falol.png" big_url="assets/face/falol_b.png" bar_url="assets/face/falol.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="......" />
    </says>
    <bgm url="assets/bgm/zivex.mp3" rate="70" />
  </fighter>
  <fighter id="dagor" name="${heroNames.dagor}" comic_type="1">
    <file url="assets/fighter/dagor.json" startFrame="1" />
    <face url="assets/face/dagor.png" big_url="assets/face/dagor_b.png" bar_url="assets/face/dagor.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="......" />
      <say_item url="锚下去了，就不挪了。" />
      <say_item url="起网。" />
    </says>
    <bgm url="assets/bgm/vilax.mp3" rate="80" />
  </fighter>
  <fighter id="zepes" name="${heroNames.zepes}" comic_type="0">
    <file url="assets/fighter/zepes.json" startFrame="1" />
    <face url="assets/face/zepes.png" big_url="assets/face/zepes_b.png" bar_url="assets/face/zepes.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="孩子，起来喝口热的。" />
      <say_item url="灯还亮着，就不算输。" />
      <say_item url="我孙子也叫一盏，报仇别找错人。" />
    </says>
    <bgm url="assets/bgm/Sorrak.mp3" rate="70" />
  </fighter>
  <fighter id="ruvex_1" name="${heroNames.ruvex_1}" comic_type="0">
    <file url="assets/fighter/ruvex.json" startFrame="1" />
    <face url="assets/face/ruvex_1.png" big_url="assets/face/ruvex_b.png" bar_url="assets/face/ruvex_1.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="这一笔，我想了半年。" />
      <say_item url="别催。" />
      <say_item url="你这块招牌，该换了。" />
    </says>
    <bgm url="assets/bgm/ruvex.mp3" rate="100" />
  </fighter>
  <fighter id="turu" name="${heroNames.turu}" comic_type="1">
    <file url="assets/fighter/turu.json" startFrame="1" />
    <face url="assets/face/turu.png" big_url="assets/face/turu_b.png" bar_url="assets/face/turu.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="不甜不要钱，挨砸也不要钱。" />
      <say_item url="拍一拍，嗯，熟了。" />
    </says>
    <bgm url="assets/bgm/zivex.mp3" rate="70" />
  </fighter>
  <fighter id="vudor" name="${heroNames.vudor}" comic_type="0">
    <file url="assets/fighter/vudor.json" startFrame="1" />
    <face url="assets/face/vudor.png" big_url="assets/face/vudor_b.png" bar_url="assets/face/vudor.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="竹子顺着劈 人也顺着劈" />
      <say_item url="一根篾，绕你三圈半。" />
    </says>
    <bgm url="assets/bgm/Sorrak.mp3" rate="70" />
  </fighter>
  <fighter id="bezex" name="${heroNames.bezex}" comic_type="1">
    <file url="assets/fighter/bezex.json" startFrame="1" />
    <face url="assets/face/bezex.png" big_url="assets/face/bezex_b.png" bar_url="assets/face/bezex.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="左脚合适吗？再试试右脚。" />
      <say_item url="这一脚是给你定做的。" />
      <say_item url="鞋底换好了，包你走得回去。" />
    </says>
    <bgm url="assets/bgm/zivex.mp3" rate="70" />
  </fighter>
  <fighter id="zivex" name="${heroNames.zivex}" comic_type="1">
    <file url="assets/fighter/zivex.json" startFrame="1" />
    <face url="assets/face/zivex.png" big_url="assets/face/zivex_b.png" bar_url="assets/face/zivex.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="打完了吗？我下一份工三刻钟后开工。" />
      <say_item url="十七门手艺我都学过，挨打是第十八门。" />
      <say_item url="工钱结一下，现结。" />
    </says>
    <bgm url="assets/bgm/gomo.mp3" rate="100" />
  </fighter>
  <fighter id="zivex1" name="${heroNames.zivex1}" comic_type="1">
    <file url="assets/fighter/zivex1.json" startFrame="1" />
    <face url="assets/face/zivex1.png" big_url="assets/face/zivex1_b.png" bar_url="assets/face/zivex1_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="十七门手艺我都学过，挨打是第十八门。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="zivex_ww" name="${heroNames.zivex_ww}" comic_type="1">
    <file url="assets/fighter/zivex_ww.json" startFrame="1" />
    <face url="assets/face/zivex_ww.png" big_url="assets/face/zivex_ww_b.png" bar_url="assets/face/zivex_ww_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="打完了吗？我下一份工三刻钟后开工。" />
      <say_item url="十七门手艺我都学过，挨打是第十八门。" />
      <say_item url="工钱结一下，现结。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="60" />
  </fighter>
  <fighter id="vilaxxz" name="${heroNames.vilaxxz}" comic_type="1">
    <file url="assets/fighter/vilaxxz.json" startFrame="1" />
    <face url="assets/face/vilaxxz.png" big_url="assets/face/vilaxxz_b.png" bar_url="assets/face/vilaxxz_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="谢谢各位！后排的，听得见吗？" />
      <say_item url="刚才那一摔是你自己加的戏吧？加得好。" />
      <say_item url="幕还没落呢，你别急着躺下。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="betux" name="${heroNames.betux}" comic_type="1">
    <file url="assets/fighter/betux.json" startFrame="1" />
    <face url="assets/face/tulmar.png" big_url="assets/face/betux_b.png" bar_url="assets/face/betux_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="你打中的是左边那个，可惜我在右边那个的后面。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="zivex_xl" name="${heroNames.zivex_xl}" comic_type="1">
    <file url="assets/fighter/zivex_xl.json" startFrame="1" />
    <face url="assets/face/zivex_tx.png" big_url="assets/face/zivex_tx_b.png" bar_url="assets/face/zivex_tx_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="打完了吗？我下一份工三刻钟后开工。" />
      <say_item url="十七门手艺我都学过，挨打是第十八门。" />
      <say_item url="工钱结一下，现结。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="zivex_ld" name="${heroNames.zivex_ld}" comic_type="1">
    <file url="assets/fighter/zivex_ld.json" startFrame="1" />
    <face url="assets/face/zivex_ld.png" big_url="assets/face/zivex_ld_b.png" bar_url="assets/face/zivex_ld_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="打完了吗？我下一份工三刻钟后开工。" />
      <say_item url="十七门手艺我都学过，挨打是第十八门。" />
      <say_item url="工钱结一下，现结。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="vilax_lhy" name="${heroNames.vilax_lhy}" comic_type="1">
    <file url="assets/fighter/vilax_lhy.json" startFrame="1" />
    <face url="assets/face/vilax_lhy.png" big_url="assets/face/vilax_lhy_b.png" bar_url="assets/face/vilax_lhy_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="谢谢各位！后排的，听得见吗？" />
      <say_item url="刚才那一摔是你自己加的戏吧？加得好。" />
      <say_item url="幕还没落呢，你别急着躺下。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="zaro_xz" name="${heroNames.zaro_xz}" comic_type="1">
    <file url="assets/fighter/zaro_xz.json" startFrame="1" />
    <face url="assets/face/zaro_xz.png" big_url="assets/face/zaro_xz_b.png" bar_url="assets/face/zaro_xz_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="来福赢的，我只是牵绳子的。" />
      <say_item url="别摸，它记仇。好吧，就摸一下。" />
      <say_item url="抓老鼠按只算，抓你按斤算。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="zivex_yw" name="${heroNames.zivex_yw}" comic_type="1">
    <file url="assets/fighter/zivex.json" startFrame="1" />
    <face url="assets/face/zivex_yw.png" big_url="assets/face/zivex_yw_b.png" bar_url="assets/face/zivex_yw_m.png" win_url="assets/face/zivex_yw_w.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="打完了吗？我下一份工三刻钟后开工。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="zivex_ldx" name="${heroNames.zivex_ldx}" comic_type="1">
    <file url="assets/fighter/zivex_ldx.json" startFrame="1" />
    <face url="assets/face/zivex_ldx.png" big_url="assets/face/zivex_ldx_b.png" bar_url="assets/face/zivex_ldx_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="打完了吗？我下一份工三刻钟后开工。" />
      <say_item url="十七门手艺我都学过，挨打是第十八门。" />
      <say_item url="工钱结一下，现结。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="vilax_lh" name="${heroNames.vilax_lh}" comic_type="1">
    <file url="assets/fighter/vilax_lh.json" startFrame="1" />
    <face url="assets/face/vilax_lh.png" big_url="assets/face/vilax_lh_b.png" bar_url="assets/face/vilax_lh_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="谢谢各位！后排的，听得见吗？" />
      <say_item url="刚才那一摔是你自己加的戏吧？加得好。" />
      <say_item url="幕还没落呢，你别急着躺下。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="guful_2" name="${heroNames.guful_2}" comic_type="1">
    <file url="assets/fighter/guful_2.json" startFrame="1" />
    <face url="assets/face/guful_2.png" big_url="assets/face/guful_2_b.png" bar_url="assets/face/guful_2_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="它还在走！它还在走！好，它停了，你也停了。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="zivex_sw" name="${heroNames.zivex_sw}" comic_type="1">
    <file url="assets/fighter/zivex.json" startFrame="1" />
    <face url="assets/face/zivex_sw.png" big_url="assets/face/zivex_sw_b.png" bar_url="assets/face/zivex_sw_m.png" win_url="assets/face/zivex_sw_w.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="十七门手艺我都学过，挨打是第十八门。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="vilax_first" name="${heroNames.vilax_first}" comic_type="1">
    <file url="assets/fighter/vilax_first.json" startFrame="1" />
    <face url="assets/face/vilax_first.png" big_url="assets/face/vilax_first_b.png" bar_url="assets/face/vilax_first_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="谢谢各位！后排的，听得见吗？" />
      <say_item url="刚才那一摔是你自己加的戏吧？加得好。" />
      <say_item url="幕还没落呢，你别急着躺下。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="vilax_brz" name="${heroNames.vilax_brz}" comic_type="1">
    <file url="assets/fighter/vilax_brz.json" startFrame="1" />
    <face url="assets/face/vilaxbrz.png" big_url="assets/face/vilaxbrz_b.png" bar_url="assets/face/vilaxbrz_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="谢谢各位！后排的，听得见吗？" />
      <say_item url="刚才那一摔是你自己加的戏吧？加得好。" />
      <say_item url="幕还没落呢，你别急着躺下。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="zivex_first" name="${heroNames.zivex_first}" comic_type="1">
    <file url="assets/fighter/zivex_first.json" startFrame="1" />
    <face url="assets/face/zivex_first.png" big_url="assets/face/zivex_first_b.png" bar_url="assets/face/zivex_first_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="打完了吗？我下一份工三刻钟后开工。" />
      <say_item url="十七门手艺我都学过，挨打是第十八门。" />
      <say_item url="工钱结一下，现结。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="zivexlw" name="${heroNames.zivexlw}" comic_type="1">
    <file url="assets/fighter/zivexlw.json" startFrame="1" />
    <face url="assets/face/zivex_lw.png" big_url="assets/face/zivex_lw_b.png" bar_url="assets/face/zivex_lw_m.png" win_url="assets/face/zivex_lw_w.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="工钱结一下，现结。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="vilax_zy" name="${heroNames.vilax_zy}" comic_type="1">
    <file url="assets/fighter/vilax.json" startFrame="1" />
    <face url="assets/face/vilax_zy.png" big_url="assets/face/vilax_zy_b.png" bar_url="assets/face/vilax_zy_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="幕还没落呢，你别急着躺下。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="vilaxbrz" name="${heroNames.vilaxbrz}" comic_type="1">
    <file url="assets/fighter/vilaxbrz.json" startFrame="1" />
    <face url="assets/face/vilax_brz.png" big_url="assets/face/vilax_brz_b.png" bar_url="assets/face/vilax_brz_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="谢谢各位！后排的，听得见吗？" />
      <say_item url="刚才那一摔是你自己加的戏吧？加得好。" />
      <say_item url="幕还没落呢，你别急着躺下。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="zivex_qd" name="${heroNames.zivex_qd}" comic_type="1">
    <file url="assets/fighter/zivex_qd.json" startFrame="1" />
    <face url="assets/face/zivex_qd.png" big_url="assets/face/zivex_qd_b.png" bar_url="assets/face/zivex_qd_m.png" win_url="assets/face/zivex_qd_w.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="工钱结一下，现结。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="zivex_xr" name="${heroNames.zivex_xr}" comic_type="1">
    <file url="assets/fighter/zivex_xr.json" startFrame="1" />
    <face url="assets/face/zivex_xr.png" big_url="assets/face/zivex_xr_b.png" bar_url="assets/face/zivex_xr_m.png" win_url="assets/face/zivex_xr_w.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="打完了吗？我下一份工三刻钟后开工。" />
      <say_item url="十七门手艺我都学过，挨打是第十八门。" />
      <say_item url="工钱结一下，现结。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="vilax_xiao" name="${heroNames.vilax_xiao}" comic_type="1">
    <file url="assets/fighter/vilax_xiao.json" startFrame="1" />
    <face url="assets/face/vilax_xiao.png" big_url="assets/face/vilax_xiao_b.png" bar_url="assets/face/vilax_xiao_m.png" win_url="assets/face/vilax_xiao_w.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="谢谢各位！后排的，听得见吗？" />
      <say_item url="刚才那一摔是你自己加的戏吧？加得好。" />
      <say_item url="幕还没落呢，你别急着躺下。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="riru2" name="${heroNames.riru2}" comic_type="1">
    <file url="assets/fighter/riru.json" startFrame="1" />
    <face url="assets/face/riru2.png" big_url="assets/face/riru2_b.png" bar_url="assets/face/riru2_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="（他把刀擦干净，背起磨石走了。）" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="zivex_ckl" name="${heroNames.zivex_ckl}" comic_type="1">
    <file url="assets/fighter/zivex_xr.json" startFrame="1" />
    <face url="assets/face/zivex_ckl.png" big_url="assets/face/zivex_ckl_b.png" bar_url="assets/face/zivex_ckl_m.png" win_url="assets/face/zivex_ckl_w.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="打完了吗？我下一份工三刻钟后开工。" />
      <say_item url="十七门手艺我都学过，挨打是第十八门。" />
      <say_item url="工钱结一下，现结。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="vilax_yhwht" name="${heroNames.vilax_yhwht}" comic_type="1">
    <file url="assets/fighter/vilax_yhwht.json" startFrame="1" />
    <face url="assets/face/vilax_yhwht.png" big_url="assets/face/vilax_yhwht_b.png" bar_url="assets/face/vilax_yhwht_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="谢谢各位！后排的，听得见吗？" />
      <say_item url="刚才那一摔是你自己加的戏吧？加得好。" />
      <say_item url="幕还没落呢，你别急着躺下。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="govun" name="${heroNames.govun}" comic_type="1">
    <file url="assets/fighter/govun.json" startFrame="1" />
    <face url="assets/face/govun.png" big_url="assets/face/govun_b.png" bar_url="assets/face/govun_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="捏得像吧？我还给你留了颗门牙。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="fadusx" name="${heroNames.fadusx}" comic_type="1">
    <file url="assets/fighter/fadusx.json" startFrame="1" />
    <face url="assets/face/fadusx.png" big_url="assets/face/fadusx_b.png" bar_url="assets/face/fadusx_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="灯是我吹的，路你自己摸。" />
      <say_item url="困了。下一条巷子还有四十盏。" />
      <say_item url="怕什么黑，黑又没打你，是我打的。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="vilax_lh_old" name="${heroNames.vilax_lh_old}" comic_type="1">
    <file url="assets/fighter/vilax_lh_old.json" startFrame="1" />
    <face url="assets/face/vilax_lh_old.png" big_url="assets/face/vilax_lh_old_b.png" bar_url="assets/face/vilax_lh_old_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="谢谢各位！后排的，听得见吗？" />
      <say_item url="刚才那一摔是你自己加的戏吧？加得好。" />
      <say_item url="幕还没落呢，你别急着躺下。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="pefal" name="${heroNames.pefal}" comic_type="1">
    <file url="assets/fighter/pefal.json" startFrame="1" />
    <face url="assets/face/pefal.png" big_url="assets/face/pefal_b.png" bar_url="assets/face/pefal_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="失礼了。您的第三根肋骨，长得真好看。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="dusis_ym" name="${heroNames.dusis_ym}" comic_type="1">
    <file url="assets/fighter/dusis_ym.json" startFrame="1" />
    <face url="assets/face/dusis_ym.png" big_url="assets/face/dusis_ym_b.png" bar_url="assets/face/dusis_ym_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="它们表决过了：七千票蜇你，三千票再蜇一遍。" />
      <say_item url="嗡……哦，你还在。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="dorux" name="${heroNames.dorux}" comic_type="1">
    <file url="assets/fighter/dorux.json" startFrame="1" />
    <face url="assets/face/dorux.png" big_url="assets/face/dorux_b.png" bar_url="assets/face/dorux_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="......" />
      <say_item url="烧裂的才值钱。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="gumel" name="${heroNames.gumel}" comic_type="1">
    <file url="assets/fighter/gumel.json" startFrame="1" />
    <face url="assets/face/gumel.png" big_url="assets/face/gumel_b.png" bar_url="assets/face/gumel_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="翻个面，还有后背。" />
      <say_item url="水温还行吗？" />
      <say_item url="搓三遍才算干净，你才两遍。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="70" />
  </fighter>
  <fighter id="favur_jw" name="${heroNames.favur_jw}" comic_type="1">
    <file url="assets/fighter/favur_jw.json" startFrame="1" />
    <face url="assets/face/favur_jw.png" big_url="assets/face/favur_jw_b.png" bar_url="assets/face/favur_jw_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="翻个面，还有后背。" />
      <say_item url="水温还行吗？" />
      <say_item url="搓三遍才算干净，你才两遍。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="70" />
  </fighter>
  <fighter id="vilax_ying" name="${heroNames.vilax_ying}" comic_type="1">
    <file url="assets/fighter/vilax_ying.json" startFrame="1" />
    <face url="assets/face/vilax_ying.png" big_url="assets/face/vilax_ying_b.png" bar_url="assets/face/vilax_ying_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="谢谢各位！后排的，听得见吗？" />
      <say_item url="刚才那一摔是你自己加的戏吧？加得好。" />
      <say_item url="幕还没落呢，你别急着躺下。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="fopus" name="${heroNames.fopus}" comic_type="0">
    <file url="assets/fighter/fopus.json" startFrame="1" />
    <face url="assets/face/fopus.png" big_url="assets/face/fopus_b.png" bar_url="assets/face/fopus_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="刮开看看！谢谢惠顾。" />
      <say_item url="头奖是我，安慰奖也是我。" />
      <say_item url="全押。你猜我怕不怕？" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="zivexjwwqt" name="${heroNames.zivexjwwqt}" comic_type="0">
    <file url="assets/fighter/zivexjwwqt.json" startFrame="1" />
    <face url="assets/face/zivexjwwqt.png" big_url="assets/face/zivexjwwqt_b.png" bar_url="assets/face/zivexjwwqt_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="打完了吗？我下一份工三刻钟后开工。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="vilax" name="${heroNames.vilax}" comic_type="0">
    <file url="assets/fighter/vilax.json" startFrame="1" />
    <face url="assets/face/vilax.png" big_url="assets/face/vilax_b.png" bar_url="assets/face/vilax_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="谢谢各位！后排的，听得见吗？" />
      <say_item url="刚才那一摔是你自己加的戏吧？加得好。" />
      <say_item url="幕还没落呢，你别急着躺下。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="vuvel" name="${heroNames.vuvel}" comic_type="0">
    <file url="assets/fighter/vuvel.json" startFrame="1" />
    <face url="assets/face/vuvel.png" big_url="assets/face/vuvel_b.png" bar_url="assets/face/vuvel_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="别拍，越拍越黑。" />
      <say_item url="烟囱通了，你也想通了吧？" />
      <say_item url="洗干净？洗干净谁还认得我。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="vuvel_xr" name="${heroNames.vuvel_xr}" comic_type="0">
    <file url="assets/fighter/vuvel_xr.json" startFrame="1" />
    <face url="assets/face/vuvel_xr.png" big_url="assets/face/vuvel_xr_b.png" bar_url="assets/face/vuvel_xr_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="别拍，越拍越黑。" />
      <say_item url="烟囱通了，你也想通了吧？" />
      <say_item url="洗干净？洗干净谁还认得我。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="zirox" name="${heroNames.zirox}" comic_type="0">
    <file url="assets/fighter/zirox.json" startFrame="1" />
    <face url="assets/face/zirox.png" big_url="assets/face/zirox_b.png" bar_url="assets/face/zirox_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="抓紧了？没抓住吧。" />
      <say_item url="黄鳝滑，我比黄鳝还滑。" />
      <say_item url="称一称：三斤六两，去了面子剩三斤。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="fadus_ht" name="${heroNames.fadus_ht}" comic_type="0">
    <file url="assets/fighter/fadus_ht.json" startFrame="1" />
    <face url="assets/face/fadus_ht.png" big_url="assets/face/fadus_ht_b.png" bar_url="assets/face/fadus_ht_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="灯是我吹的，路你自己摸。" />
      <say_item url="困了。下一条巷子还有四十盏。" />
      <say_item url="怕什么黑，黑又没打你，是我打的。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="rizu" name="${heroNames.rizu}" comic_type="0">
    <file url="assets/fighter/rizu.json" startFrame="1" />
    <face url="assets/face/rizu.png" big_url="assets/face/rizu_b.png" bar_url="assets/face/rizu_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="微辣|中辣|特辣|你" />
      <say_item url="给你上的是微辣。真的。" />
      <say_item url="喝水没用，喝奶。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="duselsw" name="${heroNames.duselsw}" comic_type="0">
    <file url="assets/fighter/duselsw.json" startFrame="1" />
    <face url="assets/face/duselsw.png" big_url="assets/face/duselsw_b.png" bar_url="assets/face/duselsw_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="别动，颜色还没吃进去。" />
      <say_item url="本来想染个青的，你这块怎么紫了？" />
      <say_item url="晾三天，别拧。" />
      <say_item url="红的进去，蓝的出来，别问我为什么。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="gopas_jm" name="${heroNames.gopas_jm}" comic_type="0">
    <file url="assets/fighter/gopas_jm.json" startFrame="1" />
    <face url="assets/face/gopas_jm.png" big_url="assets/face/gopas_jm_b.png" bar_url="assets/face/gopas_jm_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="这味药嘛……有点上头。" />
      <say_item url="良药苦口，挨打苦的是别处。" />
      <say_item url="我先干为敬。咦，你怎么有三个？" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="sagal" name="${heroNames.sagal}" comic_type="0">
    <file url="assets/fighter/sagal.json" startFrame="1" />
    <face url="assets/face/sagal.png" big_url="assets/face/sagal_b.png" bar_url="assets/face/sagal_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="门没锁，是你没敲。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="fadus_cz" name="${heroNames.fadus_cz}" comic_type="0">
    <file url="assets/fighter/fadus_cz.json" startFrame="1" />
    <face url="assets/face/fadus_cz.png" big_url="assets/face/fadus_cz_b.png" bar_url="assets/face/fadus_cz_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="灯是我吹的，路你自己摸。" />
      <say_item url="困了。下一条巷子还有四十盏。" />
      <say_item url="怕什么黑，黑又没打你，是我打的。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="fadus_ckl" name="${heroNames.fadus_ckl}" comic_type="0">
    <file url="assets/fighter/fadus_ckl.json" startFrame="1" />
    <face url="assets/face/fadus_ckl.png" big_url="assets/face/fadus_ckl_b.png" bar_url="assets/face/fadus_ckl_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="灯是我吹的，路你自己摸。" />
      <say_item url="困了。下一条巷子还有四十盏。" />
      <say_item url="怕什么黑，黑又没打你，是我打的。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="dervo" name="${heroNames.dervo}" comic_type="0">
    <file url="assets/fighter/dervo.json" startFrame="1" />
    <face url="assets/face/dervo.png" big_url="assets/face/dervo_b.png" bar_url="assets/face/dervo_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="快吧？冰都没来得及化。" />
      <say_item url="小心地滑。哦，说晚了。" />
      <say_item url="还有谁？我这块还剩一半呢！" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="vidax" name="${heroNames.vidax}" comic_type="0">
    <file url="assets/fighter/vidax.json" startFrame="1" />
    <face url="assets/face/vidax.png" big_url="assets/face/vidax_b.png" bar_url="assets/face/vidax_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="已签收。" />
      <say_item url="本人不在家？那就放门口了。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="vilax_xx" name="${heroNames.vilax_xx}" comic_type="0">
    <file url="assets/fighter/vilax_xx.json" startFrame="1" />
    <face url="assets/face/vilax_xx.png" big_url="assets/face/vilax_xx_b.png" bar_url="assets/face/vilax_xx_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="谢谢各位！后排的，听得见吗？" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="zivex_liu" name="${heroNames.zivex_liu}" comic_type="0">
    <file url="assets/fighter/zivex_liu.json" startFrame="1" />
    <face url="assets/face/zivex_liu.png" big_url="assets/face/zivex_liu_b.png" bar_url="assets/face/zivex_liu_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="打完了吗？我下一份工三刻钟后开工。" />
      <say_item url="十七门手艺我都学过，挨打是第十八门。" />
      <say_item url="工钱结一下，现结。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="gosil" name="${heroNames.gosil}" comic_type="0">
    <file url="assets/fighter/gosil.json" startFrame="1" />
    <face url="assets/face/gosil.png" big_url="assets/face/gosil_b.png" bar_url="assets/face/gosil_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="下雨了吗？没有？那是你在哭。" />
      <say_item url="修伞二十文，修你另算。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="tuzal" name="${heroNames.tuzal}" comic_type="0">
    <file url="assets/fighter/tuzal.json" startFrame="1" />
    <face url="assets/face/tuzal.png" big_url="assets/face/tuzal_b.png" bar_url="assets/face/tuzal_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="这一级，是我四十年前铺的。" />
      <say_item url="脚跟再低半寸，下次你能多站一会儿。" />
      <say_item url="石头不急。" />
      <say_item url="上山的人数台阶 下山的人数自己" />
      <say_item url="你踩裂了第七千三百零二级。明天来补。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="mamin" name="${heroNames.mamin}" comic_type="0">
    <file url="assets/fighter/mamin.json" startFrame="1" />
    <face url="assets/face/mamin.png" big_url="assets/face/mamin_b.png" bar_url="assets/face/mamin_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="我这边三下，你那边零下！" />
      <say_item url="站不稳？岸上的人都这样。" />
      <say_item url="上船两文，落水免费。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="mamin_2" name="${heroNames.mamin_2}" comic_type="0">
    <file url="assets/fighter/mamin_2.json" startFrame="1" />
    <face url="assets/face/mamin_2.png" big_url="assets/face/mamin_2_b.png" bar_url="assets/face/mamin_2_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="我这边三下，你那边零下！" />
      <say_item url="站不稳？岸上的人都这样。" />
      <say_item url="上船两文，落水免费。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="mamin_3" name="${heroNames.mamin_3}" comic_type="0">
    <file url="assets/fighter/mamin_3.json" startFrame="1" />
    <face url="assets/face/mamin_3.png" big_url="assets/face/mamin_3_b.png" bar_url="assets/face/mamin_3_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="我这边三下，你那边零下！" />
      <say_item url="站不稳？岸上的人都这样。" />
      <say_item url="上船两文，落水免费。" />
      <say_item url="河底下可比你这儿亮堂。" />
      <say_item url="珍珠没摸着，摸着个你。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="dagux" name="${heroNames.dagux}" comic_type="0">
    <file url="assets/fighter/dagux.json" startFrame="1" />
    <face url="assets/face/dagux.png" big_url="assets/face/dagux_b.png" bar_url="assets/face/dagux_m.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="刚才……打完了？" />
      <say_item url="嘘，再睡一刻钟。" />
      <say_item url="枕头借你，别流口水。" />
      <say_item url="我梦见我赢了。咦？" />
      <say_item url="一折被子|二折被子|三折你" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="poban" name="${heroNames.poban}" comic_type="0">
    <file url="assets/fighter/poban.json" startFrame="1" />
    <face url="assets/face/poban.png" big_url="assets/face/poban_b.png" bar_url="assets/face/poban.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="这个音本来就该这么高！" />
      <say_item url="谢谢，下一首更长。" />
      <say_item url="我断了一根弦，你呢？" />
    </says>
    <bgm url="assets/bgm/Sorrak.mp3" rate="70" />
  </fighter>
  <fighter id="guful" name="${heroNames.guful}" comic_type="1">
    <file url="assets/fighter/guful.json" startFrame="1" />
    <face url="assets/face/guful.png" big_url="assets/face/guful_b.png" bar_url="assets/face/guful.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="它还在走！它还在走！好，它停了，你也停了。" />
    </says>
    <bgm url="assets/bgm/.mp3" rate="50" />
  </fighter>
  <fighter id="zivex_2" name="${heroNames.zivex_2}" comic_type="1">
    <file url="assets/fighter/zivex.json" startFrame="1" />
    <face url="assets/face/zivex_2.png" big_url="assets/face/zivex_yw_b.png" bar_url="assets/face/zivex_2.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="打完了吗？我下一份工三刻钟后开工。" />
      <say_item url="十七门手艺我都学过，挨打是第十八门。" />
      <say_item url="工钱结一下，现结。" />
    </says>
    <bgm url="assets/bgm/gomo.mp3" rate="100" />
  </fighter>
  <fighter id="zivus" name="${heroNames.zivus}" comic_type="0">
    <file url="assets/fighter/zivus.json" startFrame="1" />
    <face url="assets/face/zivus.png" big_url="assets/face/zivus_b.png" bar_url="assets/face/zivus.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="今天的雷新鲜，刚收的。" />
      <say_item url="头发竖起来的，都是我的客人。" />
      <say_item url="小雷三文|大雷五文|闷雷白送" />
    </says>
    <bgm url="assets/bgm/Sorrakboss.mp3" rate="100" />
  </fighter>
  <fighter id="didos" name="${heroNames.didos}" comic_type="1">
    <file url="assets/fighter/didos.json" startFrame="1" />
    <face url="assets/face/didos.png" big_url="assets/face/didos_b.png" bar_url="assets/face/didos.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="这一盆，我养了四十年。" />
      <say_item url="剪掉旁枝，你会长得直一点。" />
      <say_item url="站着不动 也是赶路" />
    </says>
    <bgm url="assets/bgm/vilax.mp3" rate="80" />
  </fighter>
  <fighter id="reze" name="${heroNames.reze}" comic_type="0">
    <file url="assets/fighter/reze.json" startFrame="1" />
    <face url="assets/face/reze.png" big_url="assets/face/reze_b.png" bar_url="assets/face/reze.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="线断了，才飞得远。" />
      <say_item url="等你抬头，已经晚了。" />
      <say_item url="风归我|线归你|摔也归你" />
    </says>
    <bgm url="assets/bgm/ruvex.mp3" rate="100" />
  </fighter>
  <fighter id="fezo" name="${heroNames.fezo}" comic_type="0">
    <file url="assets/fighter/fezo.json" startFrame="1" />
    <face url="assets/face/fezo.png" big_url="assets/face/fezo_b.png" bar_url="assets/face/fezo.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="七月的冬天，十文一碗。" />
      <say_item url="慢慢吃，当心头疼。" />
    </says>
    <bgm url="assets/bgm/Sorrak.mp3" rate="70" />
  </fighter>
  <fighter id="dusel" name="${heroNames.dusel}" comic_type="1">
    <file url="assets/fighter/dusel.json" startFrame="1" />
    <face url="assets/face/dusel.png" big_url="assets/face/dusel_b.png" bar_url="assets/face/dusel.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="别动，颜色还没吃进去。" />
      <say_item url="本来想染个青的，你这块怎么紫了？" />
      <say_item url="晾三天，别拧。" />
      <say_item url="红的进去，蓝的出来，别问我为什么。" />
    </says>
    <bgm url="assets/bgm/zivexboss.mp3" rate="100" />
  </fighter>
  <fighter id="dures" name="${heroNames.dures}" comic_type="0">
    <file url="assets/fighter/lekut.json" startFrame="1" />
    <face url="assets/face/lekut.png" big_url="assets/face/lekut_b.png" bar_url="assets/face/dures.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="......" />
      <say_item url="铁凉了，你也凉了。" />
    </says>
    <bgm url="assets/bgm/Sorrakboss.mp3" rate="100" />
  </fighter>
  <fighter id="gopas" name="${heroNames.gopas}" comic_type="1">
    <file url="assets/fighter/gopas.json" startFrame="1" />
    <face url="assets/face/gopas.png" big_url="assets/face/gopas_b.png" bar_url="assets/face/gopas.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="这味药嘛……有点上头。" />
      <say_item url="良药苦口，挨打苦的是别处。" />
      <say_item url="我先干为敬。咦，你怎么有三个？" />
    </says>
    <bgm url="assets/bgm/zivex.mp3" rate="70" />
  </fighter>
  <fighter id="zidin" name="${heroNames.zidin}" comic_type="1">
    <file url="assets/fighter/zidin.json" startFrame="1" />
    <face url="assets/face/zidin.png" big_url="assets/face/zidin_b.png" bar_url="assets/face/zidin.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="让一让！让一让！都说了让一让！" />
      <say_item url="上坡加钱，撞人不加。" />
      <say_item url="坐稳了吗？你没上车啊？" />
    </says>
    <bgm url="assets/bgm/zivex.mp3" rate="70" />
  </fighter>
  <fighter id="folem" name="${heroNames.folem}" comic_type="0">
    <file url="assets/fighter/folem.json" startFrame="1" />
    <face url="assets/face/folem.png" big_url="assets/face/folem_b.png" bar_url="assets/face/folem.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="一芽两叶才叫茶，你是老梗。" />
      <say_item url="茶要慢慢泡，你已经泡软了。" />
      <say_item url="嘘，听，水开了。" />
    </says>
    <bgm url="assets/bgm/Sorrak.mp3" rate="70" />
  </fighter>
  <fighter id="lizux" name="${heroNames.lizux}" comic_type="0">
    <file url="assets/fighter/lizux.json" startFrame="1" />
    <face url="assets/face/lizux.png" big_url="assets/face/lizux_b.png" bar_url="assets/face/lizux.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="滑倒的，都算洗过了。" />
      <say_item url="泡泡破了别哭，我再吹一个。" />
    </says>
    <bgm url="assets/bgm/Sorrak.mp3" rate="70" />
  </fighter>
  <fighter id="duselpm" name="${heroNames.duselpm}" comic_type="1">
    <file url="assets/fighter/dusel.json" startFrame="1" />
    <face url="assets/face/dusel.png" big_url="assets/face/dusel_b.png" bar_url="assets/face/duselpm.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="别动，颜色还没吃进去。" />
      <say_item url="本来想染个青的，你这块怎么紫了？" />
      <say_item url="晾三天，别拧。" />
      <say_item url="红的进去，蓝的出来，别问我为什么。" />
    </says>
    <bgm url="assets/bgm/zivexboss.mp3" rate="100" />
  </fighter>
  <fighter id="zivex_3" name="${heroNames.zivex_3}" comic_type="1">
    <file url="assets/fighter/zivex_xr.json" startFrame="1" />
    <face url="assets/face/zivex_xr.png" big_url="assets/face/zivex_xr_b.png" bar_url="assets/face/zivex_3.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="打完了吗？我下一份工三刻钟后开工。" />
      <say_item url="十七门手艺我都学过，挨打是第十八门。" />
      <say_item url="工钱结一下，现结。" />
    </says>
    <bgm url="assets/bgm/gomo.mp3" rate="100" />
  </fighter>
  <fighter id="gopas_2" name="${heroNames.gopas_2}" comic_type="1">
    <file url="assets/fighter/gopas.json" startFrame="1" />
    <face url="assets/face/gopas.png" big_url="assets/face/gopas_b.png" bar_url="assets/face/gopas_2.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="这味药嘛……有点上头。" />
      <say_item url="良药苦口，挨打苦的是别处。" />
      <say_item url="我先干为敬。咦，你怎么有三个？" />
    </says>
    <bgm url="assets/bgm/zivex.mp3" rate="70" />
  </fighter>
  <fighter id="zemux" name="${heroNames.zemux}" comic_type="0">
    <file url="assets/fighter/zemux.json" startFrame="1" />
    <face url="assets/face/zemux.png" big_url="assets/face/zemux_b.png" bar_url="assets/face/zemux.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="数一数，你今年十九圈。" />
      <say_item url="树倒之前会响一声，你也响了。" />
      <say_item url="柴够了，回家。" />
    </says>
    <bgm url="assets/bgm/Sorrak.mp3" rate="70" />
  </fighter>
  <fighter id="pimux" name="${heroNames.pimux}" comic_type="0">
    <file url="assets/fighter/pimux.json" startFrame="1" />
    <face url="assets/face/pimux.png" big_url="assets/face/pimux_b.png" bar_url="assets/face/pimux.png" />
    <contact>
      <friend />
      <enemy />
    </contact>
    <says>
      <say_item url="......" />
      <say_item url="吃了没？没吃来一个。" />
      <say_item url="肉的|素的|挨揍的，刚出笼！" />
    </says>
    <bgm url="assets/bgm/Sorrak.mp3" rate="70" />
  </fighter>
</fighter_config>
`;
}
