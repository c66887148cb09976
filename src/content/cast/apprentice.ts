import type { Fighter } from '../characters';

/*
 * One boy and his seventeen jobs. He does so many at once that there are simply several of him.
 * Odd-job boy, 16. Seventeen trades, seventeen masters, not one apprenticeship finished; works so much that he is met
 * in two places at once.
 * Build: Thin and quick, shoulders still too narrow for his jackets, big hands and feet; always carries one tool too
 * many.
 * Head: Warm brown skin, wide mouth, ears that stick out, one brow cut by a scar; thick chestnut hair with a cowlick
 * like a question mark, a pencil stub behind the ear, a plaster on the chin.
 * Temper: Eager, cheeky, dead tired; cannot say no to anybody.
 * Voice: Hoarse quick boy, yawns that turn into battle cries.
 */

export const apprentice = {
  /**
   * Dress: Errand clothes: sky-blue jacket with four patched pockets, sleeves rolled, knee-long trousers, odd socks,
   * satchel with rolls of paper sticking out, a letter between his teeth.
   * Arms: Fists and a swung satchel; sends two of himself ahead; throws rolled-up orders.
   * Element: Sky-blue rush lines, fluttering slips of paper.
   */
  zivex: {
    name: '阿忙·跑腿',
    comicType: 1,
    record: 11,
    row: 0,
    opening: [24, 104],
    price: ['VIDEOS', 4],
    music: ['gomo', 100],
    says: ['你的急件，签收一下——哦，你躺着。', '三刻钟送到，打你只用了一半。', '还有十七家要跑，先走一步！'],
  },
  /**
   * Dress: Bricklayer: brick-dusted vest, padded shoulder with a hod of bricks, string round the knees, a spotted
   * handkerchief knotted over his hair.
   * Arms: Trowel and bricks; slides on a plank and drops from a wall he has just built.
   * Element: Brick dust and mortar, rocks that break.
   */
  zivex_first: {
    name: '阿忙·砌砖',
    comicType: 1,
    record: 27,
    row: 1,
    says: ['墙要一块一块砌，你得一拳一拳倒。', '这堵墙明天还在，你呢？', '砂浆没干，别靠！'],
  },
  /**
   * Dress: Three jobs in one day, worn over each other: baker's white in the morning, porter's brown leather under it
   * for noon, the lantern-yellow coat of the night shift below; three hats one on the other; each change throws a
   * layer off.
   * Arms: By morning a rolling pin and two helpers who are himself, by noon bare fists, by night a long lantern hook
   * that gets there before he does.
   * Element: Flour, then sweat and steam, then yellow night light.
   */
  zivex_xl: {
    name: '阿忙·三份工(变身)',
    comicType: 1,
    record: 16,
    row: 2,
    files: { face: 'zivex_tx', big: 'zivex_tx_b', bar: 'zivex_tx_m' },
    says: ['早上揉面，中午扛包，晚上……呼……', '打完了吗？我下一份工三刻钟后开工。', '换身衣服，接着打。'],
  },
  /**
   * Dress: Stage hand: black hood with the veil thrown back, black overall with a hundred labelled hooks, rope over
   * the chest; his transformation is the curtain, from which he comes back with the big props.
   * Arms: A mallet and a grab with the pulley rope; after the change a giant wooden hand and claw from the prop room.
   * Element: Black curtains, spotlight edges.
   */
  zivex_yw: {
    name: '阿忙·道具房(变身)',
    comicType: 1,
    record: 20,
    row: 3,
    files: { movie: 'zivex', win: 'zivex_yw_w' },
    says: ['别看我，看那只手。'],
  },
  /**
   * Dress: Glove puppeteer: a stage crown and the white patch of the fool, plum jacket whose sleeves end in two huge
   * puppets, a general and a goose-necked cook of his own carving.
   * Arms: The puppets: one grabs from above, one scratches from below, wherever the opponent stands.
   * Element: Plum-red threads and painted wood.
   */
  zivex_sw: {
    name: '阿忙·布袋戏',
    comicType: 1,
    record: 24,
    row: 4,
    files: { movie: 'zivex', win: 'zivex_sw_w' },
    says: ['将军说打，大鹅也说打，我只是听话。'],
  },
  /**
   * Dress: Tea-house waiter: white towel over the shoulder, long grass-green apron, soft white cap, copper pot with a
   * spout as long as his arm; after the change the apron is off and the trays are out.
   * Arms: The long-spouted pot, poured from above; later trays on every finger.
   * Element: Arcs of hot tea, green steam.
   */
  zivex_xr: {
    name: '阿忙·堂倌(变身)',
    comicType: 1,
    record: 32,
    row: 5,
    files: { win: 'zivex_xr_w' },
    says: ['客官，茶满上了，您也躺平了。', '壶嘴三尺长，一滴不洒。', '小费放桌上就行。'],
  },
  /**
   * Dress: Waiter at rush hour: no apron any more, sleeves torn off, green headband, a stack of round trays on the
   * back and three cups on one on his head.
   * Arms: Round trays: thrown, ridden down stairs, slammed over heads.
   * Element: Silver discs and green speed.
   */
  zivex_ckl: {
    name: '阿忙·飞盘',
    comicType: 1,
    record: 35,
    row: 6,
    files: { movie: 'zivex_xr', win: 'zivex_ckl_w' },
    says: ['让一让！盘子烫！', '十七桌等着上菜，你这桌撤了。', '盘子一个没碎，你呢？'],
  },
  /**
   * Dress: Roofer: slate-blue jacket, a ridge tile for a helmet, a piece of roof on his back, tiles strapped to the
   * shins, bare toes.
   * Arms: Curved roof tiles and the height: hangs in the air and comes straight down; two more of him hand up tiles.
   * Element: Slate splinters, blue dust.
   */
  zivex_ww: {
    name: '阿忙·瓦匠',
    comicType: 1,
    record: 13,
    row: 7,
    music: ['', 60],
    says: ['站稳了，上面还有一片。', '漏不漏，砸一下就知道。', '上去容易，下来要加钱。'],
  },
  /**
   * Dress: Stoker at the kiln: bare chest with soot, leather apron glowing at the hem, red cloth over the mouth,
   * goggles; his cowlick smoulders.
   * Arms: A long fire rake; running shapes of embers in his own outline.
   * Element: Embers and red heat haze.
   */
  zivexjwwqt: {
    name: '阿忙·烧窑',
    comicType: 0,
    record: 47,
    row: 8,
    says: ['火候到了，你可以出窑了。'],
  },
  /**
   * Dress: Wok cook: high crooked paper hat, cream double-breasted jacket with burn holes, chilli-red sash.
   * Arms: A black wok and a ladle: parries with one, rings the other, tosses flames.
   * Element: Wok fire in a ring, flying spring onions.
   */
  zivex_ld: {
    name: '阿忙·掌勺',
    comicType: 1,
    record: 17,
    row: 9,
    says: ['大火快炒，三下出锅！', '葱花最后放，你先躺好。', '锅气足了，你的力气没了。'],
  },
  /**
   * Dress: Clock mender: grey waistcoat full of small drawers, green visor, magnifier on one eye, a pendulum round
   * the neck.
   * Arms: A clock key as long as a sword: gives you a quarter turn, and you stand still.
   * Element: Brass cog wheels, stopped seconds in pale gold.
   */
  zivex_ldx: {
    name: '阿忙·修钟',
    comicType: 1,
    record: 21,
    row: 10,
    says: ['你慢了一刻，我给你拧紧。', '现在几点？是你倒下的时候。', '别动，停一秒就好。'],
  },
  /**
   * Dress: Cotton fluffer: white padded jacket with tufts all over and more in his hair, mouth cloth, a bow as tall
   * as a door on the back.
   * Arms: The great cotton bow and its wooden hammer: every string stroke goes "bong".
   * Element: Clouds of cotton, ringing air.
   */
  zivex_qd: {
    name: '阿忙·弹棉花',
    comicType: 1,
    record: 31,
    row: 11,
    files: { win: 'zivex_qd_w' },
    says: ['弹得又松又软，躺着舒服吧？'],
  },
  /**
   * Dress: Docker: striped shirt without sleeves, a knitted cap, tarred trousers, leather hook glove, a crate on his
   * neck.
   * Arms: A cargo hook and his whole back: grabs, lifts, throws.
   * Element: Salt spray, navy and white.
   */
  zivex_2: {
    name: '阿忙·码头',
    comicType: 1,
    record: 71,
    row: 12,
    opening: [28, 162],
    price: ['CASH', 500],
    music: ['gomo', 100],
    files: { movie: 'zivex', big: 'zivex_yw_b' },
    says: ['这箱不重，你才重。', '吊钩别动，你往上走。', '工钱结一下，现结。'],
  },
  /**
   * Dress: Sugar blower: hair spun high with sugar, amber-sticky apron, glass-clear shoulder pieces of candy, a tray
   * of sugar animals at the hip.
   * Arms: A blow pipe: hands and claws of hot sugar swell up under the opponent; slow amber bubbles.
   * Element: Molten sugar, golden and clear.
   */
  zivex_3: {
    name: '阿忙·吹糖人',
    comicType: 1,
    record: 83,
    row: 13,
    opening: [29, 120],
    price: ['CASH', 800],
    music: ['gomo', 100],
    files: { movie: 'zivex_xr', face: 'zivex_xr', big: 'zivex_xr_b' },
    says: ['别舔，烫。', '深吸一口气……呼！', '照你的样子吹一个，卖两文。'],
  },
  /**
   * Dress: Glass blower: his head in a ball of his own glass, sea-green vest, singed cuffs, marbles in every pocket.
   * Arms: Balls of glass that burst; he is seen in one and steps out of the next.
   * Element: Sea-green glass, hard white glints.
   */
  zivex_liu: {
    name: '阿忙·吹玻璃',
    comicType: 0,
    record: 62,
    row: 14,
    says: ['别动，玻璃还没凉。', '一口气吹个球，半口气吹倒你。', '我头上这个，不卖。'],
  },
  /**
   * Dress: His own master at last: a new crimson jacket, sewn by seventeen people in seventeen stitches, all his
   * tools in one belt, his hair combed and tied up.
   * Arms: A little of everything, and for once in the right order.
   * Element: Crimson after-image, tools whirling in a ring.
   */
  zivex1: {
    name: '阿忙·出师',
    comicType: 1,
    record: 12,
    says: ['十七门手艺，今天出师。'],
  },
  /**
   * Dress: Paper dragon maker: scales of red paper glued to jacket and trousers, bamboo ribs on the back, paste on
   * the nose.
   * Arms: Parts of an unfinished dragon: a hand that catches, a tail that sweeps, a head that goes off.
   * Element: Red paper scales, festival powder.
   */
  zivexlw: {
    name: '阿忙·扎纸龙',
    comicType: 1,
    record: 28,
    files: { face: 'zivex_lw', big: 'zivex_lw_b', bar: 'zivex_lw_m', win: 'zivex_lw_w' },
    says: ['龙还没扎完，你倒先趴下了。'],
  },
} satisfies Readonly<Record<string, Fighter>>;
