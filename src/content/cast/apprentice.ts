import type { Fighter } from '../characters';

/** One boy and his seventeen jobs. He does so many at once that there are simply several of him. */
const boy = {
  who: 'Odd-job boy, 16. Seventeen trades, seventeen masters, not one apprenticeship finished; works so much that he is met in two places at once.',
  build:
    'Thin and quick, shoulders still too narrow for his jackets, big hands and feet; always carries one tool too many.',
  head: 'Warm brown skin, wide mouth, ears that stick out, one brow cut by a scar; thick chestnut hair with a cowlick like a question mark, a pencil stub behind the ear, a plaster on the chin.',
  temper: 'Eager, cheeky, dead tired; cannot say no to anybody.',
  voice: 'Hoarse quick boy, yawns that turn into battle cries.',
} as const;

/** What he says in all his jobs. */
const boyTalk = [
  '打完了吗？我下一份工三刻钟后开工。',
  '十七门手艺我都学过，挨打是第十八门。',
  '工钱结一下，现结。',
];

export const apprentice = {
  zivex: {
    name: '阿忙·跑腿',
    comicType: 1,
    record: 11,
    row: 0,
    opening: [24, 104],
    price: ['VIDEOS', 4],
    music: ['gomo', 100],
    says: boyTalk,
    life: {
      ...boy,
      dress:
        'Errand clothes: sky-blue jacket with four patched pockets, sleeves rolled, knee-long trousers, odd socks, satchel with rolls of paper sticking out.',
      arms: 'Fists and a swung satchel; sends two of himself ahead; throws rolled-up orders.',
      element: 'Sky-blue rush lines, fluttering slips of paper.',
      accent: '#3aa0f0',
    },
  },
  zivex_first: {
    name: '阿忙·砌砖',
    comicType: 1,
    record: 27,
    row: 1,
    says: boyTalk,
    life: {
      ...boy,
      dress: 'Bricklayer: brick-dusted vest, padded shoulder with a hod of bricks, string round the knees.',
      arms: 'Trowel and bricks; slides on a plank and drops from a wall he has just built.',
      element: 'Brick dust and mortar, rocks that break.',
      accent: '#c8573a',
    },
  },
  zivex_xl: {
    name: '阿忙·三份工(变身)',
    comicType: 1,
    record: 16,
    row: 2,
    files: { face: 'zivex_tx', big: 'zivex_tx_b', bar: 'zivex_tx_m' },
    says: boyTalk,
    life: {
      ...boy,
      dress:
        "Three jobs in one day, worn over each other: baker's white in the morning, porter's brown leather under it for noon, the lantern-yellow coat of the night shift below; three hats one on the other; each change throws a layer off.",
      arms: 'By morning a rolling pin and two helpers who are himself, by noon bare fists, by night a long lantern hook that gets there before he does.',
      element: 'Flour, then sweat and steam, then yellow night light.',
      accent: '#ffcf3f',
    },
  },
  zivex_yw: {
    name: '阿忙·道具房(变身)',
    comicType: 1,
    record: 20,
    row: 3,
    files: { movie: 'zivex', win: 'zivex_yw_w' },
    says: [boyTalk[0]],
    life: {
      ...boy,
      dress:
        'Stage hand: black overall with a hundred labelled hooks, rope over the chest; his transformation is the curtain, from which he comes back with the big props.',
      arms: 'A mallet and a grab with the pulley rope; after the change a giant wooden hand and claw from the prop room.',
      element: 'Black curtains, spotlight edges.',
      accent: '#b9a7ff',
    },
  },
  zivex_sw: {
    name: '阿忙·布袋戏',
    comicType: 1,
    record: 24,
    row: 4,
    files: { movie: 'zivex', win: 'zivex_sw_w' },
    says: [boyTalk[1]],
    life: {
      ...boy,
      dress:
        'Glove puppeteer: plum jacket whose sleeves end in two huge puppets, a general and a goose-necked cook of his own carving.',
      arms: 'The puppets: one grabs from above, one scratches from below, wherever the opponent stands.',
      element: 'Plum-red threads and painted wood.',
      accent: '#a8325e',
    },
  },
  zivex_xr: {
    name: '阿忙·堂倌(变身)',
    comicType: 1,
    record: 32,
    row: 5,
    files: { win: 'zivex_xr_w' },
    says: boyTalk,
    life: {
      ...boy,
      dress:
        'Tea-house waiter: white towel over the shoulder, long grass-green apron, copper pot with a spout as long as his arm; after the change the apron is off and the trays are out.',
      arms: 'The long-spouted pot, poured from above; later trays on every finger.',
      element: 'Arcs of hot tea, green steam.',
      accent: '#57c04a',
    },
  },
  zivex_ckl: {
    name: '阿忙·飞盘',
    comicType: 1,
    record: 35,
    row: 6,
    files: { movie: 'zivex_xr', win: 'zivex_ckl_w' },
    says: boyTalk,
    life: {
      ...boy,
      dress:
        'Waiter at rush hour: no apron any more, sleeves torn off, green headband, a stack of round trays on the back.',
      arms: 'Round trays: thrown, ridden down stairs, slammed over heads.',
      element: 'Silver discs and green speed.',
      accent: '#1fd67a',
    },
  },
  zivex_ww: {
    name: '阿忙·瓦匠',
    comicType: 1,
    record: 13,
    row: 7,
    music: ['', 60],
    says: boyTalk,
    life: {
      ...boy,
      dress:
        'Roofer: slate-blue jacket, a piece of roof on his back, tiles strapped to the shins, bare toes.',
      arms: 'Curved roof tiles and the height: hangs in the air and comes straight down; two more of him hand up tiles.',
      element: 'Slate splinters, blue dust.',
      accent: '#5f86b8',
    },
  },
  zivexjwwqt: {
    name: '阿忙·烧窑',
    comicType: 0,
    record: 47,
    row: 8,
    says: [boyTalk[0]],
    life: {
      ...boy,
      dress:
        'Stoker at the kiln: bare chest with soot, leather apron glowing at the hem, red cloth over the mouth.',
      arms: 'A long fire rake; running shapes of embers in his own outline.',
      element: 'Embers and red heat haze.',
      accent: '#ff3f1a',
    },
  },
  zivex_ld: {
    name: '阿忙·掌勺',
    comicType: 1,
    record: 17,
    row: 9,
    says: boyTalk,
    life: {
      ...boy,
      dress:
        'Wok cook: high crooked paper hat, cream double-breasted jacket with burn holes, chilli-red sash.',
      arms: 'A black wok and a ladle: parries with one, rings the other, tosses flames.',
      element: 'Wok fire in a ring, flying spring onions.',
      accent: '#ff7043',
    },
  },
  zivex_ldx: {
    name: '阿忙·修钟',
    comicType: 1,
    record: 21,
    row: 10,
    says: boyTalk,
    life: {
      ...boy,
      dress:
        'Clock mender: grey waistcoat full of small drawers, magnifier on one eye, a pendulum round the neck.',
      arms: 'A clock key as long as a sword: gives you a quarter turn, and you stand still.',
      element: 'Brass cog wheels, stopped seconds in pale gold.',
      accent: '#d9b25a',
    },
  },
  zivex_qd: {
    name: '阿忙·弹棉花',
    comicType: 1,
    record: 31,
    row: 11,
    files: { win: 'zivex_qd_w' },
    says: [boyTalk[2]],
    life: {
      ...boy,
      dress:
        'Cotton fluffer: white padded jacket with tufts all over, mouth cloth, a bow as tall as a door on the back.',
      arms: 'The great cotton bow and its wooden hammer: every string stroke goes "bong".',
      element: 'Clouds of cotton, ringing air.',
      accent: '#f7d9e3',
    },
  },
  zivex_2: {
    name: '阿忙·码头',
    comicType: 1,
    record: 71,
    row: 12,
    opening: [28, 162],
    price: ['CASH', 500],
    music: ['gomo', 100],
    files: { movie: 'zivex', big: 'zivex_yw_b' },
    says: boyTalk,
    life: {
      ...boy,
      dress:
        'Docker: striped shirt without sleeves, tarred trousers, leather hook glove, a crate on his neck.',
      arms: 'A cargo hook and his whole back: grabs, lifts, throws.',
      element: 'Salt spray, navy and white.',
      accent: '#2451a6',
    },
  },
  zivex_3: {
    name: '阿忙·吹糖人',
    comicType: 1,
    record: 83,
    row: 13,
    opening: [29, 120],
    price: ['CASH', 800],
    music: ['gomo', 100],
    files: { movie: 'zivex_xr', face: 'zivex_xr', big: 'zivex_xr_b' },
    says: boyTalk,
    life: {
      ...boy,
      dress:
        'Sugar blower: amber-sticky apron, glass-clear shoulder pieces of candy, a tray of sugar animals at the hip.',
      arms: 'A blow pipe: hands and claws of hot sugar swell up under the opponent; slow amber bubbles.',
      element: 'Molten sugar, golden and clear.',
      accent: '#f5a623',
    },
  },
  zivex_liu: {
    name: '阿忙·吹玻璃',
    comicType: 0,
    record: 62,
    row: 14,
    says: boyTalk,
    life: {
      ...boy,
      dress:
        'Glass blower: his head in a ball of his own glass, sea-green vest, singed cuffs, marbles in every pocket.',
      arms: 'Balls of glass that burst; he is seen in one and steps out of the next.',
      element: 'Sea-green glass, hard white glints.',
      accent: '#1ed6b5',
    },
  },
  zivex1: {
    name: '阿忙·出师',
    comicType: 1,
    record: 12,
    says: [boyTalk[1]],
    life: {
      ...boy,
      dress:
        'His own master at last: a new crimson jacket, sewn by seventeen people in seventeen stitches, all his tools in one belt.',
      arms: 'A little of everything, and for once in the right order.',
      element: 'Crimson after-image, tools whirling in a ring.',
      accent: '#e0243c',
    },
  },
  zivexlw: {
    name: '阿忙·扎纸龙',
    comicType: 1,
    record: 28,
    files: { face: 'zivex_lw', big: 'zivex_lw_b', bar: 'zivex_lw_m', win: 'zivex_lw_w' },
    says: [boyTalk[2]],
    life: {
      ...boy,
      dress:
        'Paper dragon maker: scales of red paper glued to jacket and trousers, bamboo ribs on the back, paste on the nose.',
      arms: 'Parts of an unfinished dragon: a hand that catches, a tail that sweeps, a head that goes off.',
      element: 'Red paper scales, festival powder.',
      accent: '#f0382b',
    },
  },
} satisfies Readonly<Record<string, Fighter>>;
