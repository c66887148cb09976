import { assistNames } from './names';

/** The helpers whom a side can call into a fight. */
export class assist_conf {
  static readonly xml = `
<assist_config>
  <fighter id="pozus" name="${assistNames.pozus}" comic_type="0">
    <file url="assets/fighter/fz/pozus.json" />
    <face url="assets/face/pozus.png" big_url="assets/face/pozus_b.png" />
  </fighter>
  <fighter id="zepes" name="${assistNames.zepes}" comic_type="0">
    <file url="assets/fighter/fz/zepes.json" />
    <face url="assets/face/zepes.png" big_url="assets/face/zepes_b.png" />
  </fighter>
  <fighter id="gotis" name="铜壶" comic_type="0">
    <file url="assets/fighter/fz/gotis.json" />
    <face url="assets/face/gotis.png" big_url="assets/face/gotis_b.png" />
  </fighter>
  <fighter id="lizux" name="皂角" comic_type="0">
    <file url="assets/fighter/fz/lizux.json" />
    <face url="assets/face/lizux.png" big_url="assets/face/lizux_b.png" />
  </fighter>
  <fighter id="pazil" name="${assistNames.pazil}" comic_type="0">
    <file url="assets/fighter/fz/pazil.json" />
    <face url="assets/face/pazil.png" big_url="assets/face/pazil_b.png" />
  </fighter>
  <fighter id="ruvex_white2" name="${assistNames.ruvex_white2}" comic_type="0">
    <file url="assets/fighter/fz/ruvex_white2.json" />
    <face url="assets/face/ruvex_white2.png" big_url="assets/face/ruvex_white2_b.png" />
  </fighter>
  <fighter id="fitu" name="跑堂" comic_type="0">
    <file url="assets/fighter/fz/fitu.json" />
    <face url="assets/face/fitu.png" big_url="assets/face/fitu_b.png" />
  </fighter>
  <fighter id="bemor" name="${assistNames.bemor}" comic_type="0">
    <file url="assets/fighter/fz/bemor.json" />
    <face url="assets/face/bemor.png" big_url="assets/face/bemor_b.png" />
  </fighter>
  <fighter id="dozo" name="${assistNames.sotex}" comic_type="0">
    <file url="assets/fighter/fz/sotex.json" />
    <face url="assets/face/dozo.png" big_url="assets/face/sotex_b.png" />
  </fighter>
  <fighter id="vuves" name="${assistNames.vuves}" comic_type="0">
    <file url="assets/fighter/fz/vuves.json" />
    <face url="assets/face/vuves.png" big_url="assets/face/vuves_b.png" />
  </fighter>
  <fighter id="zepon" name="大风箱" comic_type="0">
    <file url="assets/fighter/fz/zepon.json" />
    <face url="assets/face/zepon.png" big_url="assets/face/zepon_b.png" />
  </fighter>
  <fighter id="farax" name="${assistNames.farax}" comic_type="0">
    <file url="assets/fighter/fz/farax.json" />
    <face url="assets/face/farax.png" big_url="assets/face/farax_b.png" />
  </fighter>
  <fighter id="ruvex_folax" name="${assistNames.ruvex_folax}" comic_type="0">
    <file url="assets/fighter/fz/ruvex_folax.json" />
    <face url="assets/face/ruvex_folax.png" big_url="assets/face/ruvex_folax_b.png" />
  </fighter>
  <fighter id="disen" name="${assistNames.siran}" comic_type="1">
    <file url="assets/fighter/fz/siran.json" />
    <face url="assets/face/siran.png" big_url="assets/face/siran_b.png" />
  </fighter>
  <fighter id="dusis" name="${assistNames.dusis}" comic_type="1">
    <file url="assets/fighter/fz/dusis.json" />
    <face url="assets/face/dusis.png" big_url="assets/face/dusis_b.png" />
  </fighter>
  <fighter id="fosox" name="${assistNames.fosox}" comic_type="1">
    <file url="assets/fighter/fz/fosox.json" />
    <face url="assets/face/fosox.png" big_url="assets/face/fosox_b.png" />
  </fighter>
  <fighter id="duvux" name="${assistNames.duvux}" comic_type="1">
    <file url="assets/fighter/fz/duvux.json" />
    <face url="assets/face/duvux.png" big_url="assets/face/duvux_b.png" />
  </fighter>
  <fighter id="fadus" name="${assistNames.fadus}" comic_type="1">
    <file url="assets/fighter/fz/fadus.json" />
    <face url="assets/face/fadus.png" big_url="assets/face/fadus_b.png" />
  </fighter>
  <fighter id="suber" name="${assistNames.suber}" comic_type="1">
    <file url="assets/fighter/fz/suber.json" />
    <face url="assets/face/suber.png" big_url="assets/face/suber_b.png" />
  </fighter>
  <fighter id="lurur" name="${assistNames.lurur}" comic_type="1">
    <file url="assets/fighter/fz/lurur.json" />
    <face url="assets/face/lurur.png" big_url="assets/face/lurur_b.png" />
  </fighter>
  <fighter id="dodes" name="${assistNames.dodes}" comic_type="1">
    <file url="assets/fighter/fz/dodes.json" />
    <face url="assets/face/dodes.png" big_url="assets/face/dodes_b.png" />
  </fighter>
  <fighter id="sofu" name="双桨" comic_type="1">
    <file url="assets/fighter/fz/sofu.json" />
    <face url="assets/face/sofu.png" big_url="assets/face/sofu_b.png" />
  </fighter>
  <fighter id="vuvel" name="${assistNames.vuvel}" comic_type="1">
    <file url="assets/fighter/fz/vuvel.json" />
    <face url="assets/face/vuvel.png" big_url="assets/face/vuvel_b.png" />
  </fighter>
  <fighter id="basix" name="${assistNames.basix}" comic_type="1">
    <file url="assets/fighter/fz/basix.json" />
    <face url="assets/face/basix.png" big_url="assets/face/basix_b.png" />
  </fighter>
  <fighter id="lepor" name="${assistNames.lepor}" comic_type="1">
    <file url="assets/fighter/fz/lepor.json" />
    <face url="assets/face/lepor.png" big_url="assets/face/lepor_b.png" />
  </fighter>
  <fighter id="babal" name="${assistNames.babal}" comic_type="1">
    <file url="assets/fighter/fz/babal.json" />
    <face url="assets/face/babal.png" big_url="assets/face/babal_b.png" />
  </fighter>
  <fighter id="pefal" name="${assistNames.pefal}" comic_type="1">
    <file url="assets/fighter/fz/pefal.json" />
    <face url="assets/face/pefal.png" big_url="assets/face/pefal_b.png" />
  </fighter>
  <fighter id="vesix" name="${assistNames.vesix}" comic_type="0">
    <file url="assets/fighter/fz/vesix.json" />
    <face url="assets/face/vesix.png" big_url="assets/face/vesix_b.png" />
  </fighter>
</assist_config>
`;
}
