import type { Fighter } from '../characters';

/** People of whom there is more than one: in other clothes, in another mood, or in the same family. */

/*
 * The ferry girl: the river shows her twice, and either may be the real one.
 * Ferry girl, 16. Learned to stand on a boat before she could walk; her reflection in the river sometimes arrives
 * first.
 * Build: Short, compact, low stance with wide feet as on a rocking boat; a very long plait with a fishing float at
 * its end whips behind her.
 * Head: Sun-dark skin, round face, big laughing mouth, one chipped tooth, black eyes; wet black hair in a single
 * plait to the knees, a red-and-white float as its tassel.
 * Temper: Playful, fearless, laughs when she is hit; keeps score out loud.
 * Voice: Bright, hoarse girl, sing-song like calling across water.
 */

/*
 * Grandmother and grandson carry one name, as they carry one lamp: she lights it, he puts it out.
 * Lamplighter, 21, named after his grandmother. When he puts the lamps out, the lane is his: he goes from one wick to
 * the next without being anywhere between.
 * Build: Slim, long-legged, upright, one hand always in the pocket; a hooked pole twice his height over the shoulder.
 * Head: Fine pale face, tired dark-ringed eyes that shine like a cat's; black hair over one eye, a small flat cap
 * with a candle stub on it.
 * Temper: Laconic, sleepy, kind to moths; fights best with the light off.
 * Voice: Low, soft, slightly bored young man; a blown-out breath before he strikes.
 */

/*
 * Chimney sweep, 24. Comes down the flue whether there is a fire or not. Washed, she is taken for somebody else, and
 * lets people believe it.
 * Build: Square and solid, short neck, strong back; a round wire brush as wide as her shoulders stands up behind her
 * like a black sun.
 * Head: Round face, wide-set light eyes, dimple; short thick copper curls.
 * Temper: Stubborn, merry, no respect for carpets.
 * Voice: Rough, jolly contralto with a cough in it.
 */

/*
 * Dyer, 30. Has never once got the colour that was ordered, and never once had a cloth returned.
 * Build: Tall, swinging hips, strong wet arms; metres of dyed cloth hang from her shoulders and move before she does.
 * Head: Brown skin, gold front tooth, heavy lids; black curls piled up with two stirring sticks, forearms and
 * fingertips dyed for good.
 * Temper: Lazy-tongued, sensual about colour, laughs at plans.
 * Voice: Dark honey alto, slow, rolls the colours' names.
 */

/*
 * Rat catcher, 25, and Laifu, the dog to whom the business belongs. He does the talking, Laifu the work.
 * Build: Loose, slouching, hands in the sleeves; beside him a square shaggy dog with one ear up and one missing.
 * Head: Freckled sand-coloured face, broken nose, easy grin; straw hair under a soft hat, a stalk in the mouth.
 * Temper: Easy, loyal, apologises for the dog.
 * Voice: Drawling, friendly baritone; whistles, clicks, "good boy".
 */

/*
 * Medicine taster, 35. Drinks everything before the patients do. It makes him strong, green, or both; he pays with
 * his own health and writes it down.
 * Build: Bony, bent forward, long wrists out of short sleeves; a belt of gourds clatters round him.
 * Head: Greenish pale, hollow-eyed, a big honest nose; a shock of dry moss-coloured hair, tongue usually out.
 * Temper: Curious beyond reason, polite, slightly elsewhere.
 * Voice: Cracked tenor with hiccups; describes the taste.
 */

/*
 * Toymaker, 12, the youngest master in town. Winds everything up three times, herself included.
 * Build: Child-sized under a huge brass key that turns between her shoulder blades; oversized gloves and boots.
 * Head: Round brown face, big round glasses, missing canine; two stiff plaits bound with copper wire that bounce like
 * springs.
 * Temper: Concentrated, bossy to machines, claps when one explodes.
 * Voice: High, excited, ticking consonants, counts turns.
 */

/*
 * Bath-house scrubber, 43. Three rounds, then you are clean; nobody has ever asked for the third.
 * Build: Wide as a door and flat in front, no neck, pink steaming shoulders, arms to the knee, short bare legs.
 * Head: Shining bald head, blue-black broom moustache, small kind eyes.
 * Temper: Thorough, fatherly, deaf to "ouch".
 * Voice: Echoing tiled bass, slaps between the words.
 */

/*
 * Sign painter, 47, the slowest man in town. Every shop waits months for its board, and nobody has ever asked for
 * another painter.
 * Build: Long and heavy-boned, sloping like a resting bear; a brush as tall as himself with a tail of hair as thick
 * as a horse's.
 * Head: Long brown face, sleepy lids, thick beard combed to one point and dipped in paint; hair held up by two small
 * brushes.
 * Temper: Slow, thoughtful, stubborn about every stroke.
 * Voice: Very deep, drawling; long vowels, then one sharp syllable with the stroke.
 */

/*
 * Beekeeper of the cliff hives, 44. Has not been alone since she was six: ten thousand bees go where she goes, and
 * vote.
 * Build: Tall and willowy; a wide flat hat with a veil to the elbows makes her a lampshade on legs.
 * Head: Behind the veil a calm long face with honey-brown skin and grey eyes; ash-blond hair in a crown plait, a bee
 * asleep on it.
 * Temper: Dreamy, gentle, answers the bees before she answers you.
 * Voice: Soft, humming mezzo; sentences trail off into a buzz.
 */

/** What people say in all their forms. */
const ferryTalk = ['三比零！水里那个我也赢了。', '站不稳？岸上的人都这样。', '上船两文，落水免费。'];
const lampTalk = [
  '灯是我吹的，路你自己摸。',
  '困了。下一条巷子还有四十盏。',
  '怕什么黑，黑又没打你，是我打的。',
];
const sweepTalk = ['别拍，越拍越黑。', '烟囱通了，你也想通了吧？', '洗干净？洗干净谁还认得我。'];
const dyeTalk = [
  '别动，颜色还没吃进去。',
  '本来想染个青的，你这块怎么紫了？',
  '晾三天，别拧。',
  '红的进去，蓝的出来，别问我为什么。',
];
const ratTalk = [
  '来福赢的，我只是牵绳子的。',
  '别摸，它记仇。好吧，就摸一下。',
  '抓老鼠按只算，抓你按斤算。',
];
const tasteTalk = ['这味药嘛……有点上头。', '良药苦口，挨打苦的是别处。', '我先干为敬。咦，你怎么有三个？'];
const toyTalk = ['它还在走！它还在走！好，它停了，你也停了。'];
const scrubTalk = ['翻个面，还有后背。', '水温还行吗？', '搓三遍才算干净，你才两遍。'];

export const families = {
  /**
   * Dress: Rolled yellow headcloth, yellow sleeveless wrap top, wide white trousers rolled over the knee, a ring of
   * wet rope round the hips, barefoot with cork anklets.
   * Arms: One long fish knife held backwards, elbows and heels; a second self steps out of the splash.
   * Element: River water: splashes, rings, a yellow reflection that fights along.
   */
  mamin: {
    name: '水漂儿·渡船',
    comicType: 0,
    record: 65,
    row: 47,
    says: ferryTalk,
  },
  /**
   * Dress: High-water day: rush rain cape over the yellow top, leather gaiters, plait wound round the neck.
   * Arms: The long stern oar with an iron edge; whatever the flood brings comes along: water, mud, stones, ice.
   * Element: Flood water with driftwood and ice floes.
   */
  mamin_2: {
    name: '水漂儿·长橹',
    comicType: 0,
    record: 66,
    row: 48,
    says: ferryTalk,
  },
  /**
   * Dress: Pearl diver: dark sea-blue one-piece with yellow seams, glass goggles, net bag on the thigh, oyster-shell
   * shoulder pieces.
   * Arms: A broad pearl knife; the longer she holds her breath, the faster she gets.
   * Element: Deep blue water columns, bubbles, mother-of-pearl.
   */
  mamin_3: {
    name: '水漂儿·采珠',
    comicType: 0,
    record: 67,
    row: 49,
    says: [...ferryTalk, '河底下可比你这儿亮堂。', '珍珠没摸着，摸着个你。'],
  },
  /**
   * Lamp keeper, 78. She lit the town for fifty years; in her light tired people stand up again. The lamplighter is
   * her grandson, and has her name.
   * Build: Tiny, bent, light as paper, nearly hidden behind a lotus-shaped lantern as big as her trunk; floats more
   * than she walks.
   * Head: Wrinkled like a walnut, rosy, bright black eyes; snow-white hair in one high round bun with a burning wick
   * in it.
   * Dress: Layered magenta shawls, quilted long coat with petal-shaped hem, felt slippers, a ring of little keys.
   * Arms: The lotus lantern on a short staff; lets go of glowing petals that drift and burst.
   * Element: Warm magenta lamplight, petals of light, moths.
   * Temper: Sweet, forgetful on purpose, hits back harder than she was hit.
   * Voice: Thin, warm, humming old voice; calls everybody "child".
   */
  zepes: {
    name: '一盏·守灯',
    comicType: 0,
    record: 6,
    row: 78,
    opening: [24, 104],
    price: ['GOLD', 20000],
    music: ['Sorrak', 70],
    says: ['孩子，起来喝口热的。', '灯还亮着，就不算输。', '我孙子也叫一盏，报仇别找错人。'],
  },
  /**
   * Dress: Storm night: long wet black cape, collar up, one storm lantern under it.
   * Arms: Snuffer pole and blown-out wicks that still bite.
   * Element: Thin smoke, red wick ends.
   */
  fadus_cz: {
    name: '一盏·吹灯',
    comicType: 0,
    record: 57,
    row: 40,
    says: lampTalk,
  },
  /**
   * Dress: Oil round: oilskin apron over the tailcoat, brass can on the back with a hose, gloves shining.
   * Arms: A pole with an oil nozzle: first the oil, then the spark.
   * Element: Golden oil arcs that catch fire.
   */
  fadus_ckl: {
    name: '一盏·添油',
    comicType: 0,
    record: 58,
    row: 41,
    says: lampTalk,
  },
  /**
   * Dress: Inside the revolving lantern: a wide paper drum with running horses hangs round his waist and turns; stiff
   * black jacket above.
   * Arms: The turning lantern, which lets its painted horses go in threes.
   * Element: Running paper silhouettes in orange light.
   */
  fadusx: {
    name: '一盏·走马灯',
    comicType: 1,
    record: 38,
    row: 42,
    says: lampTalk,
  },
  /**
   * Dress: Lantern festival: no cap, sleeves rolled, red waistcoat, round paper lanterns tied to both fists.
   * Arms: The two lanterns, swung close and hot.
   * Element: Red lantern glow, burning paper.
   */
  fadus_ht: {
    name: '一盏·灯会',
    comicType: 0,
    record: 52,
    row: 43,
    says: lampTalk,
  },
  /**
   * Dress: Everything black with soot but a clean ring round the eyes: short double-breasted jacket with brass
   * buttons, a coil of rope over the chest, heavy boots with red-hot nails.
   * Arms: The round brush on a springy rod, and her own weight from above; a sack of soot that she lets burst.
   * Element: Soot clouds with glowing embers; a crust of ash that armours her.
   */
  vuvel: {
    name: '阿煤·扫烟囱',
    comicType: 0,
    record: 49,
    row: 38,
    says: sweepTalk,
  },
  /**
   * Dress: Washed, for Sunday: snow-white blouse, cornflower skirt over the work boots, curls brushed, a bow on the
   * round brush.
   * Arms: The same brush, now with soap; throws lather, arrives from the chimney all the same.
   * Element: White lather and cornflower petals, one puff of soot that gives her away.
   */
  vuvel_xr: {
    name: '阿煤·扫烟囱',
    comicType: 0,
    record: 50,
    row: 39,
    says: sweepTalk,
  },
  /**
   * Dress: Undyed bodice, raspberry wrap skirt, wet to the waist, strips of lilac and rose cloth over both shoulders;
   * wooden clogs. Her transformation is a jump into the vat.
   * Arms: Wet cloth: cracks like a whip, wraps, pulls in.
   * Element: Lilac dye in long splashes.
   */
  dusel: {
    name: '走色·染布(变身)',
    comicType: 1,
    record: 76,
    row: 45,
    opening: [27, 88],
    price: ['CASH', 300],
    music: ['zivexboss', 100],
    says: dyeTalk,
  },
  /**
   * Dress: A night in the vat: everything deep violet, skin to the cheekbones too, cloth heavy and dripping; gold
   * tooth brighter than ever.
   * Arms: Heavy soaked cloth and a vat paddle; whoever is wrapped stays wrapped.
   * Element: Thick violet, almost black, with gold rims.
   */
  duselpm: {
    name: '走色·隔夜缸',
    comicType: 1,
    record: 82,
    row: 46,
    opening: [29, 86],
    price: ['CASH', 600],
    music: ['zivexboss', 100],
    files: { movie: 'dusel', face: 'dusel', big: 'dusel_b' },
    says: dyeTalk,
  },
  /**
   * Dress: Tie-dye: white dress with bursting rings of turquoise and pink, knots of string everywhere, bare feet.
   * Arms: String: ties the opponent off in four places, dips, unties.
   * Element: Round bursts of turquoise and pink.
   */
  duselsw: {
    name: '走色·扎染',
    comicType: 0,
    record: 54,
    row: 44,
    says: dyeTalk,
  },
  /**
   * Dress: Patched olive long coat with dog biscuits in the pockets, thick boots, net over the shoulder. In the
   * transformation man and dog change the lead, and the dog leads.
   * Arms: Laifu, every other dog that hears his whistle, a weighted net, throwing darts for anything with a tail.
   * Element: Dust, paw prints, sparks from claws.
   */
  zaro: {
    name: '来福的人·捕鼠(变身)',
    comicType: 1,
    record: 3,
    row: 27,
    opening: [30, 110],
    price: ['VIDEOS', 20],
    music: ['zivex', 70],
    says: ratTalk,
  },
  /**
   * Dress: Night shift on the roofs: dark blue coat tied at the waist, soft shoes, a small lamp on his chest and one
   * on the dog's collar.
   * Arms: Darts, rope, and a jump from the ridge, dog last.
   * Element: Moon-blue edges, two little lamps in the dark.
   */
  zaro_xz: {
    name: '来福的人·夜班',
    comicType: 1,
    record: 19,
    row: 28,
    says: ratTalk,
  },
  /**
   * Dress: Man and dog have changed the lead: he runs on all fours, Laifu stands on his back and steers.
   * Arms: Teeth, claws and a man who does as he is told; three little bells on the collar: earth, water, fire.
   * Element: Dust, splashes or flames, as the dog likes it.
   */
  zaro_sw: {
    name: '来福·牵着人',
    comicType: 1,
    says: ratTalk,
  },
  /**
   * Dress: Stained off-white doctor's robe with the sleeves bitten off, straw shoes, gourds in five sizes.
   * Arms: Fists and a swig: each strong medicine costs him some life.
   * Element: Green vapour and after-images.
   */
  gopas: {
    name: '苦口·尝药',
    comicType: 1,
    record: 78,
    row: 35,
    opening: [30, 110],
    price: ['VIDEOS', 15],
    music: ['zivex', 70],
    says: tasteTalk,
  },
  /**
   * Dress: One tonic too many: robe burst at the shoulders, veins glowing, leaves growing out of the hair.
   * Arms: Fists that have grown a size; gourds as clubs.
   * Element: Poison-green steam with yellow bubbles.
   */
  gopas_2: {
    name: '苦口·补过头',
    comicType: 1,
    record: 84,
    row: 36,
    opening: [24, 114],
    price: ['CASH', 600],
    music: ['zivex', 70],
    files: { movie: 'gopas', face: 'gopas', big: 'gopas_b' },
    says: tasteTalk,
  },
  /**
   * Dress: Drank the whole shelf: a thin green blur in a flying rag of a robe, empty bottles chained behind him.
   * Arms: Speed. He is here, there, and has already been where you are going.
   * Element: Zigzags of emerald light.
   */
  gopas_jm: {
    name: '苦口·全喝了',
    comicType: 0,
    record: 55,
    row: 37,
    says: tasteTalk,
  },
  /**
   * Dress: Copper-brown leather overall with screwdrivers in loops, striped sleeves, boots with springs.
   * Arms: Wind-up toys: a drumming rabbit that charges, a tin cannon with three shots, a grabbing crane.
   * Element: Brass cog wheels, tin stars.
   */
  guful: {
    name: '拧三圈·发条',
    comicType: 1,
    record: 70,
    row: 29,
    files: { bar: 'guful' },
    says: toyTalk,
  },
  /**
   * Dress: Festival of beetles: shiny green tin wings over the overall, feelers on the goggles, six small lamps.
   * Arms: A clockwork beetle as big as a cart that lands on people; a tin soldier that slides and lunges.
   * Element: Iridescent green wings, humming springs.
   */
  guful_2: {
    name: '拧三圈·甲虫节',
    comicType: 1,
    record: 23,
    row: 30,
    says: toyTalk,
  },
  /**
   * Dress: White loincloth, turquoise-striped towel, wooden clogs, a bucket in each hand, blue scrubbing gloves with
   * bristles. With enough steam he takes off the towel and begins in earnest.
   * Arms: The bristle glove, the buckets, the knot in the wet towel.
   * Element: Hot water, clouds of steam, slaps.
   */
  gumel: {
    name: '老搓·SPA(变身)',
    comicType: 1,
    record: 43,
    row: 31,
    music: ['', 70],
    says: scrubTalk,
  },
  /**
   * Dress: In a sweat: skin glowing red, a blue-and-white towel twisted and knotted over the brow, loincloth with a
   * wave pattern, clogs cracked.
   * Arms: Bare steaming hands, twice the strokes, the bucket put over your head.
   * Element: Scalding steam, red glow.
   */
  favur_jw: {
    name: '老搓·大汗淋漓',
    comicType: 1,
    record: 44,
    row: 32,
    music: ['', 70],
    says: scrubTalk,
  },
  /**
   * Dress: Ink-black robe to the ground, sleeves tied with white cord, paint pots on a yoke-shaped collar, barefoot.
   * Arms: The great brush: its strokes stay in the air and cut; flung blots fly on by themselves.
   * Element: Black ink with a sheen of blue.
   */
  ruvex_1: {
    name: '墨迟·招牌匠',
    comicType: 0,
    record: 7,
    row: 82,
    opening: [26, 106],
    price: ['CASH', 600],
    music: ['ruvex', 100],
    files: { movie: 'ruvex', big: 'ruvex_b' },
    says: ['这一笔，我想了半年。', '别催。', '你这块招牌，该换了。'],
  },
  /**
   * Dress: Harvest day: veil thrown back, amber apron over white linen, honeycombs in a rack on the back, honey up to
   * the wrists.
   * Arms: A long heated honey knife; six quick stings, each of which may become another.
   * Element: Honey threads and single, very exact bees.
   */
  dusis_ym: {
    name: '嗡嗡·割蜜',
    comicType: 1,
    record: 41,
    row: 62,
    says: ['它们表决过了：七千票蜇你，三千票再蜇一遍。', '嗡……哦，你还在。'],
  },
} satisfies Readonly<Record<string, Fighter>>;
