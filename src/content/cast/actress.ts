import type { Fighter } from '../characters';

/*
 * One player and the fourteen roles in her trunk. The stage fire is real, the thunder too.
 * Travelling player, 22. One trunk, fourteen roles, and every stage fight is a real one. Hears applause where others
 * hear rain.
 * Build: Dancer: long back, high chin, long neck; every stance is a pose, held half a second too long.
 * Head: Oval face painted white, rose-red from the brows to the cheeks, a small gold mark between the brows, bold
 * black eyes; very long black hair, dressed for the role.
 * Temper: Dramatic, brave, vain about her exits; thanks the audience first.
 * Voice: Trained, silvery mezzo that slides up at the end of a line; stage laughter.
 */

/** What she says in all her roles. */
const stageTalk = [
  '谢谢各位！后排的，听得见吗？',
  '刚才那一摔是你自己加的戏吧？加得好。',
  '幕还没落呢，你别急着躺下。',
];

export const actress = {
  /**
   * Dress: The fire-treader, her most loved role: short scarlet jacket with a golden cloud collar, wide sleeves tied
   * at the elbow, white trousers, scarlet boots with curled toes; hair in a high tail with a crown of red pompoms and
   * two silk ribbons longer than she is.
   * Arms: A slim straight stage sword with a red tassel; her costume sometimes walks on without her.
   * Element: Flames that spring up in her footprints, golden sparks off the blade.
   */
  vilax_xz: {
    name: '满堂·踏火',
    comicType: 1,
    record: 0,
    row: 15,
    opening: [28, 146],
    price: ['VIDEOS', 3],
    music: ['vilax', 100],
    says: ['红绸还没落地，你倒先落了。', '谢谢各位！后排的，烫着了吗？', '我踩过的台板，三天不用生炉子。'],
  },
  /**
   * Dress: First evening on a stage: plain sky-blue practice dress, sleeves too long, one slipper, a paper flower in
   * a simple bun.
   * Arms: A wooden practice sword and stage fright: jumps back as often as forward.
   * Element: Pale cyan chalk light, sky-blue after-images.
   */
  vilax_first: {
    name: '满堂·初登台',
    comicType: 1,
    record: 25,
    row: 16,
    says: stageTalk,
  },
  /**
   * Dress: The thunder general: heavy ink-blue robe on one shoulder, silver scale armour on the other, drum-shaped
   * buckle; a helmet like a small temple. Under it waits the night walker.
   * Arms: A broad curved halberd blade on a short grip; lightning comes on cue.
   * Element: Yellow lightning, thunder-sheet rattle.
   */
  vilax: {
    name: '满堂·雷将',
    comicType: 0,
    record: 48,
    row: 17,
    says: stageTalk,
  },
  /**
   * Dress: The night walker: tight black suit with white toggles up the side, soft cap with one pompom, a mask pushed
   * up on the forehead.
   * Arms: A short sword worn across the back; steps from one lantern shadow to the next; throws sparks.
   * Element: Electric blue on black.
   */
  vilax_zy: {
    name: '满堂·夜行',
    comicType: 1,
    record: 29,
    row: 18,
    files: { movie: 'vilax' },
    says: [stageTalk[2]],
  },
  /**
   * Dress: The cheeky maid: apricot tunic, embroidered apron, trousers to the calf, two buns wound up like horns, a
   * basket of crackers on the arm.
   * Arms: Stage crackers thrown up, down and over the shoulder; a folded fan as a club.
   * Element: Small bangs in apricot and white.
   */
  vilax_xiao: {
    name: '满堂·小炮仗',
    comicType: 1,
    record: 33,
    row: 19,
    files: { win: 'vilax_xiao_w' },
    says: stageTalk,
  },
  /**
   * Dress: The weaver who set fire to the sky's own cloth: floor-long robe, white at the neck, ember at the hem, a
   * train half open like a peacock's wheel that really smoulders.
   * Arms: The burning train, swung like a whip, and a long brand.
   * Element: Wide sheets of orange fire.
   */
  vilax_yhwht: {
    name: '满堂·烧天衣',
    comicType: 1,
    record: 36,
    row: 20,
    says: ['天衣烧了，天凉可别怪我。', '别踩我的裙摆。烫。', '一出戏烧一件，值！'],
  },
  /**
   * Dress: The cloud chaser: silver-grey short coat with cloud scrolls, bare knees, winged headdress, drumsticks in
   * the belt.
   * Arms: Two drumsticks that call down lightning between her beats.
   * Element: White lightning, rolling grey cloud.
   */
  vilaxxz: {
    name: '满堂·追云',
    comicType: 1,
    record: 14,
    row: 21,
    says: ['别追我的脚步，追我的鼓点。', '云是借来的，雷是我自己的。', '下一拍该你了。哦，你躺着呢。'],
  },
  /**
   * Dress: The long-sleeved lady: rose robe whose white silk sleeves are three times as long as her arms; hair in a
   * wide black wing with jade drops.
   * Arms: The sleeves: they wrap, pull in, spin and let go.
   * Element: White silk arcs, rose-coloured glow.
   */
  vilax_lhy: {
    name: '满堂·长袖',
    comicType: 1,
    record: 18,
    row: 22,
    says: ['袖子先到，人随后就来。', '躲什么？我还没松手呢。', '谢谢各位！帮我把袖子收一收。'],
  },
  /**
   * Dress: The white-feather princess: snow-white light armour edged with pearls, two white pheasant feathers as long
   * as a spear on the crown.
   * Arms: Two thin sabres; the feathers mark where she will be next.
   * Element: White feathers with lightning in the quill.
   */
  vilax_lh: {
    name: '满堂·白翎',
    comicType: 1,
    record: 22,
    row: 23,
    says: [
      '翎子指哪儿，我就到哪儿，早说过了。',
      '白衣裳最怕打架，所以我打得快。',
      '谢幕请站直，公主看着呢。',
    ],
  },
  /**
   * Dress: The same princess with the costume inside out: red lining, a moth-eaten cape, one feather broken; she
   * loves it most.
   * Arms: The old sabres, with notches.
   * Element: Ivory feathers, dust out of the seams, warm sparks.
   */
  vilax_lh_old: {
    name: '满堂·旧戏服',
    comicType: 1,
    record: 39,
    row: 25,
    says: ['里子朝外，照样满堂彩。', '别掸！灰也是行头。', '它陪我唱了三百场，你才陪了一场。'],
  },
  /**
   * Dress: Two theatres in one evening: half the face painted for one play, half for the other; coat split down the
   * middle in crimson and violet, running.
   * Arms: Whatever prop she has in hand; throws the right one at the wrong play.
   * Element: Fire from the left hand, lightning from the right.
   */
  vilax_brz: {
    name: '满堂·赶场',
    comicType: 1,
    record: 26,
    row: 24,
    files: { face: 'vilaxbrz', big: 'vilaxbrz_b', bar: 'vilaxbrz_m' },
    says: stageTalk,
  },
  /**
   * Dress: Her own stunt double: striped cushions tied over a grey suit, wig askew.
   * Arms: Falls on people; the real one may be standing next to her.
   * Element: Sparks from a loose stage cable.
   */
  vilaxbrz: {
    name: '满堂·替身',
    comicType: 1,
    record: 30,
    files: { face: 'vilax_brz', big: 'vilax_brz_b', bar: 'vilax_brz_m' },
    says: stageTalk,
  },
  /**
   * Dress: The shadow play: a flat black figure of cut leather, face and hands cut away; lamplight shines through.
   * Arms: Three thin rods that move her, and strike.
   * Element: Coloured light through cut-out flowers, black lightning.
   */
  vilax_ying: {
    name: '满堂·影戏',
    comicType: 1,
    record: 45,
    says: stageTalk,
  },
  /**
   * Dress: The great armour: a tiger's head as helmet, jade-green padded plates, tiger-striped belt, four triangular
   * flags on the back, thick-soled boots; she fills the stage.
   * Arms: A long spear with a red beard below the tip, and the run-up.
   * Element: Flag sweeps, green-gold lightning.
   */
  vilax_xx: {
    name: '满堂·大靠',
    comicType: 0,
    record: 61,
    row: 26,
    says: ['让开让开！我转个身要半条街。'],
  },
} satisfies Readonly<Record<string, Fighter>>;
