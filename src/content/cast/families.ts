import type { Fighter } from '../characters';

/** People of whom there is more than one: in other clothes, in another mood, or in the same family. */

/** The ferry girl: the river shows her twice, and either may be the real one. */
const ferryGirl = {
  who: 'Ferry girl, 16. Learned to stand on a boat before she could walk; her reflection in the river sometimes arrives first.',
  build:
    'Short, compact, low stance with wide feet as on a rocking boat; a very long plait with a fishing float at its end whips behind her.',
  head: 'Sun-dark skin, round face, big laughing mouth, one chipped tooth, black eyes; wet black hair in a single plait to the knees, a red-and-white float as its tassel.',
  temper: 'Playful, fearless, laughs when she is hit; keeps score out loud.',
  voice: 'Bright, hoarse girl, sing-song like calling across water.',
} as const;

/** Grandmother and grandson carry one name, as they carry one lamp: she lights it, he puts it out. */
export const lamplighter = {
  who: 'Lamplighter, 21, named after his grandmother. When he puts the lamps out, the lane is his: he goes from one wick to the next without being anywhere between.',
  build:
    'Slim, long-legged, upright, one hand always in the pocket; a hooked pole twice his height over the shoulder.',
  head: "Fine pale face, tired dark-ringed eyes that shine like a cat's; black hair over one eye, a small flat cap with a candle stub on it.",
  temper: 'Laconic, sleepy, kind to moths; fights best with the light off.',
  voice: 'Low, soft, slightly bored young man; a blown-out breath before he strikes.',
} as const;

const sweep = {
  who: 'Chimney sweep, 24. Comes down the flue whether there is a fire or not. Washed, she is taken for somebody else, and lets people believe it.',
  build:
    'Square and solid, short neck, strong back; a round wire brush as wide as her shoulders stands up behind her like a black sun.',
  head: 'Round face, wide-set light eyes, dimple; short thick copper curls.',
  temper: 'Stubborn, merry, no respect for carpets.',
  voice: 'Rough, jolly contralto with a cough in it.',
} as const;

const dyer = {
  who: 'Dyer, 30. Has never once got the colour that was ordered, and never once had a cloth returned.',
  build:
    'Tall, swinging hips, strong wet arms; metres of dyed cloth hang from her shoulders and move before she does.',
  head: 'Brown skin, gold front tooth, heavy lids; black curls piled up with two stirring sticks, forearms and fingertips dyed for good.',
  temper: 'Lazy-tongued, sensual about colour, laughs at plans.',
  voice: "Dark honey alto, slow, rolls the colours' names.",
} as const;

const ratCatcher = {
  who: 'Rat catcher, 25, and Laifu, the dog to whom the business belongs. He does the talking, Laifu the work.',
  build:
    'Loose, slouching, hands in the sleeves; beside him a square shaggy dog with one ear up and one missing.',
  head: 'Freckled sand-coloured face, broken nose, easy grin; straw hair tied with a dog lead, a stalk in the mouth.',
  temper: 'Easy, loyal, apologises for the dog.',
  voice: 'Drawling, friendly baritone; whistles, clicks, "good boy".',
} as const;

const taster = {
  who: 'Medicine taster, 35. Drinks everything before the patients do. It makes him strong, green, or both; he pays with his own health and writes it down.',
  build: 'Bony, bent forward, long wrists out of short sleeves; a belt of gourds clatters round him.',
  head: 'Greenish pale, hollow-eyed, a big honest nose; a shock of dry moss-coloured hair, tongue usually out.',
  temper: 'Curious beyond reason, polite, slightly elsewhere.',
  voice: 'Cracked tenor with hiccups; describes the taste.',
} as const;

const toymaker = {
  who: 'Toymaker, 12, the youngest master in town. Winds everything up three times, herself included.',
  build:
    'Child-sized under a huge brass key that turns between her shoulder blades; oversized gloves and boots.',
  head: 'Round brown face, big round glasses, missing canine; two stiff plaits bound with copper wire that bounce like springs.',
  temper: 'Concentrated, bossy to machines, claps when one explodes.',
  voice: 'High, excited, ticking consonants, counts turns.',
} as const;

const scrubber = {
  who: 'Bath-house scrubber, 43. Three rounds, then you are clean; nobody has ever asked for the third.',
  build:
    'Wide as a door and flat in front, no neck, pink steaming shoulders, arms to the knee, short bare legs.',
  head: 'Shining bald head, blue-black broom moustache, small kind eyes.',
  temper: 'Thorough, fatherly, deaf to "ouch".',
  voice: 'Echoing tiled bass, slaps between the words.',
} as const;

export const signPainter = {
  who: 'Sign painter, 47, the slowest man in town. Every shop waits months for its board, and nobody has ever asked for another painter.',
  build:
    "Long and heavy-boned, sloping like a resting bear; a brush as tall as himself with a tail of hair as thick as a horse's.",
  head: 'Long brown face, sleepy lids, thick beard combed to one point and dipped in paint; hair held up by two small brushes.',
  temper: 'Slow, thoughtful, stubborn about every stroke.',
  voice: 'Very deep, drawling; long vowels, then one sharp syllable with the stroke.',
} as const;

export const beekeeper = {
  who: 'Beekeeper of the cliff hives, 44. Has not been alone since she was six: ten thousand bees go where she goes, and vote.',
  build: 'Tall and willowy; a wide flat hat with a veil to the elbows makes her a lampshade on legs.',
  head: 'Behind the veil a calm long face with honey-brown skin and grey eyes; ash-blond hair in a crown plait, a bee asleep on it.',
  temper: 'Dreamy, gentle, answers the bees before she answers you.',
  voice: 'Soft, humming mezzo; sentences trail off into a buzz.',
} as const;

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
  mamin: {
    name: '水漂儿·渡船',
    comicType: 0,
    record: 65,
    row: 47,
    says: ferryTalk,
    life: {
      ...ferryGirl,
      dress:
        'Rolled yellow headcloth, yellow sleeveless wrap top, wide white trousers rolled over the knee, a ring of wet rope round the hips, barefoot with cork anklets.',
      arms: 'One long fish knife held backwards, elbows and heels; a second self steps out of the splash.',
      element: 'River water: splashes, rings, a yellow reflection that fights along.',
      accent: '#ffd52e',
    },
  },
  mamin_2: {
    name: '水漂儿·长橹',
    comicType: 0,
    record: 66,
    row: 48,
    says: ferryTalk,
    life: {
      ...ferryGirl,
      dress:
        'High-water day: rush rain cape over the yellow top, leather gaiters, plait wound round the neck.',
      arms: 'The long stern oar with an iron edge; whatever the flood brings comes along: water, mud, stones, ice.',
      element: 'Flood water with driftwood and ice floes.',
      accent: '#f2b705',
    },
  },
  mamin_3: {
    name: '水漂儿·采珠',
    comicType: 0,
    record: 67,
    row: 49,
    says: [...ferryTalk, '河底下可比你这儿亮堂。', '珍珠没摸着，摸着个你。'],
    life: {
      ...ferryGirl,
      dress:
        'Pearl diver: dark sea-blue one-piece with yellow seams, glass goggles, net bag on the thigh, oyster-shell shoulder pieces.',
      arms: 'A broad pearl knife; the longer she holds her breath, the faster she gets.',
      element: 'Deep blue water columns, bubbles, mother-of-pearl.',
      accent: '#17b8d4',
    },
  },
  zepes: {
    name: '一盏·守灯',
    comicType: 0,
    record: 6,
    row: 78,
    opening: [24, 104],
    price: ['GOLD', 20000],
    music: ['Sorrak', 70],
    says: ['孩子，起来喝口热的。', '灯还亮着，就不算输。', '我孙子也叫一盏，报仇别找错人。'],
    life: {
      who: 'Lamp keeper, 78. She lit the town for fifty years; in her light tired people stand up again. The lamplighter is her grandson, and has her name.',
      build:
        'Tiny, bent, light as paper, nearly hidden behind a lotus-shaped lantern as big as her trunk; floats more than she walks.',
      head: 'Wrinkled like a walnut, rosy, bright black eyes; snow-white hair in one high round bun with a burning wick in it.',
      dress:
        'Layered magenta shawls, quilted long coat with petal-shaped hem, felt slippers, a ring of little keys.',
      arms: 'The lotus lantern on a short staff; lets go of glowing petals that drift and burst.',
      element: 'Warm magenta lamplight, petals of light, moths.',
      accent: '#cd207b',
      temper: 'Sweet, forgetful on purpose, hits back harder than she was hit.',
      voice: 'Thin, warm, humming old voice; calls everybody "child".',
    },
  },
  fadus_cz: {
    name: '一盏·吹灯',
    comicType: 0,
    record: 57,
    row: 40,
    says: lampTalk,
    life: {
      ...lamplighter,
      dress: 'Storm night: long wet black cape, collar up, one storm lantern under it.',
      arms: 'Snuffer pole and blown-out wicks that still bite.',
      element: 'Thin smoke, red wick ends.',
      accent: '#d8482f',
    },
  },
  fadus_ckl: {
    name: '一盏·添油',
    comicType: 0,
    record: 58,
    row: 41,
    says: lampTalk,
    life: {
      ...lamplighter,
      dress: 'Oil round: oilskin apron over the tailcoat, brass can on the back with a hose, gloves shining.',
      arms: 'A pole with an oil nozzle: first the oil, then the spark.',
      element: 'Golden oil arcs that catch fire.',
      accent: '#ffb429',
    },
  },
  fadusx: {
    name: '一盏·走马灯',
    comicType: 1,
    record: 38,
    row: 42,
    says: lampTalk,
    life: {
      ...lamplighter,
      dress:
        'Inside the revolving lantern: a wide paper drum with running horses hangs round his waist and turns; stiff black jacket above.',
      arms: 'The turning lantern, which lets its painted horses go in threes.',
      element: 'Running paper silhouettes in orange light.',
      accent: '#ff9257',
    },
  },
  fadus_ht: {
    name: '一盏·灯会',
    comicType: 0,
    record: 52,
    row: 43,
    says: lampTalk,
    life: {
      ...lamplighter,
      dress:
        'Lantern festival: no cap, sleeves rolled, red waistcoat, round paper lanterns tied to both fists.',
      arms: 'The two lanterns, swung close and hot.',
      element: 'Red lantern glow, burning paper.',
      accent: '#f5333f',
    },
  },
  vuvel: {
    name: '阿煤·扫烟囱',
    comicType: 0,
    record: 49,
    row: 38,
    says: sweepTalk,
    life: {
      ...sweep,
      dress:
        'Everything black with soot but a clean ring round the eyes: short double-breasted jacket with brass buttons, a coil of rope over the chest, heavy boots with red-hot nails.',
      arms: 'The round brush on a springy rod, and her own weight from above; a sack of soot that she lets burst.',
      element: 'Soot clouds with glowing embers; a crust of ash that armours her.',
      accent: '#ff5a36',
    },
  },
  vuvel_xr: {
    name: '阿煤·扫烟囱',
    comicType: 0,
    record: 50,
    row: 39,
    says: sweepTalk,
    life: {
      ...sweep,
      dress:
        'Washed, for Sunday: snow-white blouse, cornflower skirt over the work boots, curls brushed, a bow on the round brush.',
      arms: 'The same brush, now with soap; throws lather, arrives from the chimney all the same.',
      element: 'White lather and cornflower petals, one puff of soot that gives her away.',
      accent: '#5b7cff',
    },
  },
  dusel: {
    name: '走色·染布(变身)',
    comicType: 1,
    record: 76,
    row: 45,
    opening: [27, 88],
    price: ['CASH', 300],
    music: ['zivexboss', 100],
    says: dyeTalk,
    life: {
      ...dyer,
      dress:
        'Undyed bodice, raspberry wrap skirt, wet to the waist, strips of lilac and rose cloth over both shoulders; wooden clogs. Her transformation is a jump into the vat.',
      arms: 'Wet cloth: cracks like a whip, wraps, pulls in.',
      element: 'Lilac dye in long splashes.',
      accent: '#e39fe3',
    },
  },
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
    life: {
      ...dyer,
      dress:
        'A night in the vat: everything deep violet, skin to the cheekbones too, cloth heavy and dripping; gold tooth brighter than ever.',
      arms: 'Heavy soaked cloth and a vat paddle; whoever is wrapped stays wrapped.',
      element: 'Thick violet, almost black, with gold rims.',
      accent: '#8b2fc9',
    },
  },
  duselsw: {
    name: '走色·扎染',
    comicType: 0,
    record: 54,
    row: 44,
    says: dyeTalk,
    life: {
      ...dyer,
      dress:
        'Tie-dye: white dress with bursting rings of turquoise and pink, knots of string everywhere, bare feet.',
      arms: 'String: ties the opponent off in four places, dips, unties.',
      element: 'Round bursts of turquoise and pink.',
      accent: '#2ec4d6',
    },
  },
  zaro: {
    name: '来福的人·捕鼠(变身)',
    comicType: 1,
    record: 3,
    row: 27,
    opening: [30, 110],
    price: ['VIDEOS', 20],
    music: ['zivex', 70],
    says: ratTalk,
    life: {
      ...ratCatcher,
      dress:
        'Patched olive long coat with dog biscuits in the pockets, thick boots, net over the shoulder. In the transformation man and dog change the lead, and the dog leads.',
      arms: 'Laifu, every other dog that hears his whistle, a weighted net, throwing darts for anything with a tail.',
      element: 'Dust, paw prints, sparks from claws.',
      accent: '#a3b545',
    },
  },
  zaro_xz: {
    name: '来福的人·夜班',
    comicType: 1,
    record: 19,
    row: 28,
    says: ratTalk,
    life: {
      ...ratCatcher,
      dress:
        "Night shift on the roofs: dark blue coat tied at the waist, soft shoes, a small lamp on his chest and one on the dog's collar.",
      arms: 'Darts, rope, and a jump from the ridge, dog last.',
      element: 'Moon-blue edges, two little lamps in the dark.',
      accent: '#4d7bd8',
    },
  },
  zaro_sw: {
    name: '来福·牵着人',
    comicType: 1,
    says: ratTalk,
    life: {
      ...ratCatcher,
      dress: 'Man and dog have changed the lead: he runs on all fours, Laifu stands on his back and steers.',
      arms: 'Teeth, claws and a man who does as he is told; three little bells on the collar: earth, water, fire.',
      element: 'Dust, splashes or flames, as the dog likes it.',
      accent: '#c9d84e',
    },
  },
  gopas: {
    name: '苦口·尝药',
    comicType: 1,
    record: 78,
    row: 35,
    opening: [30, 110],
    price: ['VIDEOS', 15],
    music: ['zivex', 70],
    says: tasteTalk,
    life: {
      ...taster,
      dress:
        "Stained off-white doctor's robe with the sleeves bitten off, straw shoes, gourds in five sizes.",
      arms: 'Fists and a swig: each strong medicine costs him some life.',
      element: 'Green vapour and after-images.',
      accent: '#3ccf4e',
    },
  },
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
    life: {
      ...taster,
      dress:
        'One tonic too many: robe burst at the shoulders, veins glowing, leaves growing out of the hair.',
      arms: 'Fists that have grown a size; gourds as clubs.',
      element: 'Poison-green steam with yellow bubbles.',
      accent: '#a7e82a',
    },
  },
  gopas_jm: {
    name: '苦口·全喝了',
    comicType: 0,
    record: 55,
    row: 37,
    says: tasteTalk,
    life: {
      ...taster,
      dress:
        'Drank the whole shelf: a thin green blur in a flying rag of a robe, empty bottles chained behind him.',
      arms: 'Speed. He is here, there, and has already been where you are going.',
      element: 'Zigzags of emerald light.',
      accent: '#00e58f',
    },
  },
  guful: {
    name: '拧三圈·发条',
    comicType: 1,
    record: 70,
    row: 29,
    files: { bar: 'guful' },
    says: toyTalk,
    life: {
      ...toymaker,
      dress: 'Copper-brown leather overall with screwdrivers in loops, striped sleeves, boots with springs.',
      arms: 'Wind-up toys: a drumming rabbit that charges, a tin cannon with three shots, a grabbing crane.',
      element: 'Brass cog wheels, tin stars.',
      accent: '#e08a3c',
    },
  },
  guful_2: {
    name: '拧三圈·甲虫节',
    comicType: 1,
    record: 23,
    row: 30,
    says: toyTalk,
    life: {
      ...toymaker,
      dress:
        'Festival of beetles: shiny green tin wings over the overall, feelers on the goggles, six small lamps.',
      arms: 'A clockwork beetle as big as a cart that lands on people; a tin soldier that slides and lunges.',
      element: 'Iridescent green wings, humming springs.',
      accent: '#27b36a',
    },
  },
  gumel: {
    name: '老搓·SPA(变身)',
    comicType: 1,
    record: 43,
    row: 31,
    music: ['', 70],
    says: scrubTalk,
    life: {
      ...scrubber,
      dress:
        'White loincloth, turquoise-striped towel, wooden clogs, a bucket in each hand, blue scrubbing gloves with bristles. With enough steam he takes off the towel and begins in earnest.',
      arms: 'The bristle glove, the buckets, the knot in the wet towel.',
      element: 'Hot water, clouds of steam, slaps.',
      accent: '#4fc3d9',
    },
  },
  favur_jw: {
    name: '老搓·大汗淋漓',
    comicType: 1,
    record: 44,
    row: 32,
    music: ['', 70],
    says: scrubTalk,
    life: {
      ...scrubber,
      dress:
        'In a sweat: skin glowing red, a blue-and-white towel twisted and knotted over the brow, loincloth with a wave pattern, clogs cracked.',
      arms: 'Bare steaming hands, twice the strokes, the bucket put over your head.',
      element: 'Scalding steam, red glow.',
      accent: '#ff6b7d',
    },
  },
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
    life: {
      ...signPainter,
      dress:
        'Ink-black robe to the ground, sleeves tied with white cord, paint pots on a yoke-shaped collar, barefoot.',
      arms: 'The great brush: its strokes stay in the air and cut; flung blots fly on by themselves.',
      element: 'Black ink with a sheen of blue.',
      accent: '#3a4a66',
    },
  },
  dusis_ym: {
    name: '嗡嗡·割蜜',
    comicType: 1,
    record: 41,
    row: 62,
    says: ['它们表决过了：七千票蜇你，三千票再蜇一遍。', '嗡……哦，你还在。'],
    life: {
      ...beekeeper,
      dress:
        'Harvest day: veil thrown back, amber apron over white linen, honeycombs in a rack on the back, honey up to the wrists.',
      arms: 'A long heated honey knife; six quick stings, each of which may become another.',
      element: 'Honey threads and single, very exact bees.',
      accent: '#f59f00',
    },
  },
} satisfies Readonly<Record<string, Fighter>>;
