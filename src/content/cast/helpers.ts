import type { Assist } from '../characters';

/** Those who only come when they are called. */
export const helpers = {
  /**
   * Porter, 36, mother of four, carries anything up any stair. The first friend that everybody makes in town.
   * Build: Broad, short, legs like posts; a carrying pole across the shoulders with a basket at each end: one wide T.
   * Head: Red-cheeked brown face, gap between the teeth, thick brows; a green cloth wound into a flat pad on the
   * head, short hair under it.
   * Dress: Faded green jacket without sleeves, padded shoulders, apron with pockets, rolled trousers, straw shoes.
   * Arms: The springy bamboo carrying pole: a poke, a sweep, and a full swing with the baskets.
   * Element: Dust, and cabbages flying out of the baskets.
   * Temper: Hearty, practical, tells everybody to eat more.
   * Voice: Strong, cheerful, rhythmic like a work song.
   */
  dodes: {
    name: '扁担',
    comicType: 1,
    record: 20,
    row: 0,
    price: ['FREE', 0],
  },
  /**
   * Embroiderer, 70. Mends your sleeve while you wear it, and you with it. Nobody has seen her without thread in her
   * mouth.
   * Build: Little and round on thin legs like a wren; holds a needle as long as a spear.
   * Head: Wrinkled apple face, enormous round spectacles, silver hair stuck full of pins like a hedgehog.
   * Dress: Layered patchwork coat, every patch another flower; crimson thread wound round both wrists, tiny
   * embroidered shoes.
   * Arms: The long needle: a hundred quick stitches, then one pull on the thread that throws you over.
   * Element: Crimson thread drawn through the air in zigzags.
   * Temper: Fussy, quick, scolds loose buttons.
   * Voice: High, chirping, through closed lips; tut-tut-tut.
   */
  vuves: {
    name: '线婆',
    comicType: 0,
    record: 9,
    row: 2,
    price: ['GOLD', 3000],
  },
  /**
   * Soy-sauce brewer, 29, who gave up walking downhill: he rolls. Smells delicious.
   * Build: A barrel with a man in it: head and arms on top, feet out below, hoops round the middle.
   * Head: Wide dark face, flat nose, blissful smile; shiny black fringe cut along a bowl, a ladle stuck behind the
   * ear.
   * Dress: An oak barrel with iron hoops, worn on two leather braces; bare arms, brown-stained to the elbows, striped
   * socks.
   * Arms: Himself: draws in head and feet and comes rolling.
   * Element: Dark-brown splashes with golden rims.
   * Temper: Easy-going, dizzy, proud of his third year's brew.
   * Voice: Hollow, booming as from inside the barrel; one long "whoaaa".
   */
  sotex: {
    name: '酱缸',
    comicType: 0,
    record: 8,
    recordId: 'dozo',
    row: 3,
    price: ['GOLD', 3000],
    files: { face: 'dozo' },
  },
  /**
   * The conjurer's twin, 55, whom nobody is meant to know about: how else can a man leave a trunk here and come out
   * there? Uses the same name, wears the same clothes, and is as thin as the other is fat.
   * Build: A broomstick in his brother's cloak: everything hangs, knees knock, fingers endless.
   * Head: The same powdered face drawn long, the same moustache, drooping instead of curled; the top hat slips
   * over his eyes.
   * Dress: Violet star-lined cloak three sizes too wide, waistcoat pinned at the back, striped trousers too short.
   * Arms: Long white fingers and a folding fan of cards that nails a shadow to the ground.
   * Element: Violet light and slowly falling cards.
   * Temper: Shy, accurate, the one who really knows the tricks.
   * Voice: Whispering, dry, out of the wings.
   */
  suber: {
    name: '莫眨眼',
    comicType: 1,
    record: 18,
    row: 4,
    price: ['GOLD', 4000],
  },
  /**
   * One of the family in `families.ts`: a sign painter.
   * Dress: New-year dress: vermilion robe with wide sleeves, gold paint up to the elbows, beard tip red.
   * Arms: The great brush loaded with vermilion: one single stroke that sets a seal as tall as a house.
   * Element: Vermilion paint in a square burst, like a stamp.
   */
  ruvex_folax: {
    name: '朱墨迟',
    comicType: 0,
    record: 12,
    row: 5,
    price: ['GOLD', 5000],
  },
  /**
   * One of the family in `families.ts`: a sign painter.
   * Dress: Whitewash day: bone-white smock to the feet, white gloves, beard tip white, a ladder of thin planks on his
   * back.
   * Arms: A long flat lime brush, quick for once: steps over you, two strokes down, one splash.
   * Element: White paint strokes that stay in the air and drip.
   */
  ruvex_white2: {
    name: '白墨迟',
    comicType: 0,
    record: 5,
    row: 6,
    price: ['GOLD', 6000],
  },
  /**
   * Gong bearer of the fire watch, 9. The gong is bigger than she is. When she hits it, the whole gorge sits down.
   * Build: A big golden disc with two thin legs under it and a mallet above.
   * Head: Round face, missing front teeth, ears stuffed with cotton; two tiny tufts of hair like horns, tied with red
   * string.
   * Dress: Fire-watch jacket down to her shins, sleeves rolled into sausages, brass buttons, one sock.
   * Arms: The brass gong on her back and a padded mallet, swung with the whole body.
   * Element: Golden sound rings that fill the screen.
   * Temper: Deadly serious about her duty, giggles afterwards.
   * Voice: Tiny, shrill, shouting because of the cotton.
   */
  fosox: {
    name: '当当',
    comicType: 1,
    record: 15,
    row: 7,
    price: ['GOLD', 10000],
  },
  /**
   * Popcorn man, 66, with the old iron cannon: turns the crank, looks at his watch, and the children hold their ears.
   * Build: Small bow-legged man beside a black iron bomb on a stand; long sack trailing from its mouth.
   * Head: Leathery face, white stubble, one eye squeezed shut; ear-flap cap with the flaps sticking out like wings.
   * Dress: Padded dark-blue jacket shining with age, cream scarf, fingerless gloves, cloth shoes.
   * Arms: The hand-cranked popcorn cannon, set down at the opponent's feet over a small fire. It warms, it shakes, it
   * goes off.
   * Element: A bang, orange fire, and popcorn everywhere.
   * Temper: Patient, sly, loves the second before the bang.
   * Voice: Creaky, sing-song; a long warning cry, then silence.
   */
  babal: {
    name: '嘭大爷',
    comicType: 1,
    record: 25,
    row: 11,
    price: ['GOLD', 30000],
  },
  /**
   * One of the family in `families.ts`: a beekeeper.
   * Dress: White linen coat-dress to the ankles, amber gloves, amber ribbons at wrists and ankles that bees cannot
   * pass.
   * Arms: A bellows smoker, out of which she lets one slow, rolling, stinging swarm.
   * Element: A golden swarm with amber light in it.
   */
  dusis: {
    name: '嗡嗡',
    comicType: 1,
    record: 14,
    row: 12,
    price: ['CASH', 200],
  },
  /**
   * Festival drummer, 20, who wears the head of the ram in every parade and no longer takes it off to eat.
   * Build: Bare wiry torso under a huge papier-mâché ram's head with curled horns wider than his shoulders; stamping
   * legs.
   * Head: Ram mask in scarlet, gold and white, rolling eyes, jaw on a string; under the jaw one sees his grin.
   * Dress: Fringed scarlet trousers, bells at the knees, a drum the size of a melon on each hip.
   * Arms: The horns: a charge with the head down, two knocks, and a butt that no guard holds.
   * Element: Scarlet fringe and drum beats that ring out as rings.
   * Temper: Never walks where one can stamp; shy without the mask.
   * Voice: Muffled young shout in drum syllables: dong, dong, qiang!
   */
  farax: {
    name: '咚锵',
    comicType: 0,
    record: 11,
    row: 13,
    price: ['CASH', 200],
  },
  /**
   * Well digger, 14, who hears water through the soles of his feet. Most of the town drinks from a hole he made; some
   * of it fell in.
   * Build: Thin boy under a ladder taller than two of him, worn on the back like a fin; wide bare feet.
   * Head: Mud to the cheekbones, clean above; huge ears, a leather cap with a lit lamp, cowlick.
   * Dress: Patched blue overall with one strap, rope over the shoulder, a bucket for a belt bag.
   * Arms: A short pick struck once into the ground: the water comes up under the opponent.
   * Element: Dark water spouts, then blue-white spray.
   * Temper: Earnest, listens to the floor in the middle of a talk.
   * Voice: Breaking boy's voice with an echo, as out of a well.
   */
  lepor: {
    name: '井娃',
    comicType: 1,
    record: 24,
    row: 14,
    price: ['CASH', 200],
  },
  /**
   * Flatbread baker from the caravan road, 41. Slaps the dough on the oven wall; whoever comes too near goes the same
   * way.
   * Build: Powerful shoulders, barrel chest, quick small steps; a clay oven on two wheels stands glowing behind him.
   * Head: Golden-brown skin, splendid black moustache and beard, laughing teeth; small square embroidered cap.
   * Dress: White shirt open to the belt, brick-red waistcoat with woven borders, wide trousers, high soft boots, one
   * thick padded oven glove.
   * Arms: The padded glove that grabs, the oven that bakes, a long iron bread hook.
   * Element: Oven glow, orange flame, flying sesame.
   * Temper: Hospitable to excess, hot-tempered, sings.
   * Voice: Warm ringing tenor with rolled sounds; claps in between.
   */
  vesix: {
    name: '巴旦',
    comicType: 0,
    record: 27,
    row: 15,
    price: ['CASH', 300],
  },
  /**
   * Market crier, 58. He sells nothing himself; he only says what it costs, and they hear it in the next valley.
   * Build: A chest on legs: breathing in, he becomes twice as wide; arms spread, chin up.
   * Head: Purple cheeks, bull neck with a silk scarf, tiny moustache, three hairs combed over; mouth as wide as his
   * face.
   * Dress: Turquoise brocade jacket, two buttons short, white trousers, a tin speaking-cone on a chain.
   * Arms: One breath, taken very slowly, and one word.
   * Element: Turquoise waves of sound that bend the air.
   * Temper: Self-important, warm-hearted, cannot whisper.
   * Voice: Enormous heroic tenor: a long inhale, then a single held note.
   */
  pazil: {
    name: '大嗓门',
    comicType: 0,
    record: 4,
    row: 16,
    price: ['CASH', 300],
  },
  /**
   * Scaffolder, 28. Where she has tied two poles together, there will be a house tomorrow. Has never taken the
   * stairs.
   * Build: Acrobat: long arms, bare muscular shoulders, bent knees; a bundle of bamboo poles fans out behind her.
   * Head: Dark skin, shaved sides, a short mane of jade-green hair; straws for tying between her teeth.
   * Dress: Jade sash wound round the ribs, cut-off work trousers, shoes with a split toe, straps of bast at wrists.
   * Arms: A bamboo pole to vault on: lands beside you, heel, slash, and the whole scaffold comes down.
   * Element: Green bamboo splinters, swinging poles.
   * Temper: Daring, mocking, whistles at heights.
   * Voice: Cool, sporty alto, "hup!"
   */
  bemor: {
    name: '竹三丈',
    comicType: 0,
    record: 7,
    row: 17,
    price: ['CASH', 300],
  },
  /**
   * Barber, 33, the vainest man on the upper lane. Steps behind you, and you have a fringe. Nobody has ever asked for
   * one.
   * Build: Thin waist, long legs crossed, one arm with the razor bent high like a crane's neck.
   * Head: Perfect oiled pompadour in mint green, thin brows, rouge; a comb behind each ear.
   * Dress: Short white barber's jacket buttoned at the side, mint cuffs, tight chequered trousers, patent shoes,
   * leather strop on the belt.
   * Arms: A long folding razor and a round hand mirror that he shows you afterwards.
   * Element: Silver crescents and clouds of cut hair.
   * Temper: Vain, gossiping, appalled by your haircut.
   * Voice: Nasal, singing tenor; snips with the tongue.
   */
  basix: {
    name: '一刀平',
    comicType: 1,
    record: 23,
    row: 18,
    price: ['CASH', 400],
  },
  /**
   * Paper cutter, 31. Gives every window its flower. Her birds fly, because she has never told them that they are
   * paper.
   * Build: Slim, still, long sleeves; around her always a ring of hovering red paper.
   * Head: White round face like the moon, tiny red mouth, straight black hair cut in steps like a paper pattern.
   * Dress: White dress with cut-out hems through which one sees red lining; red shoes.
   * Arms: Small golden scissors: five swallows one after the other, then a crane with blades for wings.
   * Element: Red paper birds and snippets.
   * Temper: Quiet, childlike, cuts you out of paper while you speak.
   * Voice: Clear, tiny, like reading aloud to children.
   */
  duvux: {
    name: '窗花',
    comicType: 1,
    record: 16,
    row: 19,
    price: ['CASH', 500],
  },
  /**
   * Congee seller, 63, out all night with his shoulder kitchen. One bowl on the house for whoever stands on your
   * side; the ladle for the other.
   * Build: Lean, bow-backed, smiling; two steaming cabinets on a yoke with a little roof and a lantern.
   * Head: Long kind horse face, white goatee, steam-fogged spectacles; knitted cap with a bobble.
   * Dress: Cream padded waistcoat, orange sleeve guards, towel over the shoulder, baggy trousers.
   * Arms: An iron ladle with a handle as long as a broom.
   * Element: Golden steam that does one good, and a splash that does not.
   * Temper: Caring, nosy, remembers how everybody likes it.
   * Voice: Soft, night-tired, slurping; "Careful, hot."
   */
  lurur: {
    name: '粥叔',
    comicType: 1,
    record: 19,
    row: 20,
    price: ['GIFT', 0],
  },
  /**
   * Stall-fee collector, 40. Takes a little from everybody, to the penny, with a receipt. What he takes from fighters
   * is their breath.
   * Build: Hunched, sharp elbows, belly and no shoulders; an abacus as long as his arm held like a washboard.
   * Head: Greyish skin, pointed nose, green eyeshade, pencil behind each ear, one long hair combed round the head.
   * Dress: Dull green official coat, patched at the elbows, sleeve protectors, purse on a chain, squeaking shoes.
   * Arms: The abacus: beads rattle out like hail; at the end a stamp, and you are the poorer.
   * Element: Flying wooden beads, green coins of light that go over to your side.
   * Temper: Petty, incorruptible, happiest when it comes out even.
   * Voice: Dry, quick mumbling of numbers, one satisfied "hm!".
   */
  pozus: {
    name: '零头',
    comicType: 0,
    record: 0,
    row: 21,
    price: ['GIFT', 0],
  },
  /**
   * One of the family in `families.ts`: a lamplighter.
   * Dress: Ink-black tailcoat buttoned to the chin, soot-grey gloves, narrow trousers, soft shoes; a row of tiny
   * glass lamps on a bandolier, all dark.
   * Arms: The snuffer pole: a bell-shaped cap at one end, a hook blade at the other.
   * Element: Sudden darkness with amber sparks in it.
   */
  fadus: {
    name: '一盏',
    comicType: 1,
    record: 17,
    row: 8,
    price: ['GOLD', 20000],
  },
  siran: {
    name: '莫眨眼',
    comicType: 1,
    record: 13,
    recordId: 'disen',
    row: 1,
    price: ['GOLD', 2000],
  },
  pefal: {
    name: '脆骨',
    comicType: 1,
    record: 26,
    row: 10,
    price: ['GOLD', 20000],
  },
  vuvel: {
    name: '阿煤',
    comicType: 1,
    record: 22,
    row: 9,
    price: ['GOLD', 20000],
  },
  zepes: {
    name: '一盏',
    comicType: 0,
    record: 1,
    row: 22,
    price: ['GIFT', 0],
  },
  gotis: { name: '铜壶', comicType: 0, record: 2 },
  lizux: { name: '皂角', comicType: 0, record: 3 },
  fitu: { name: '跑堂', comicType: 0, record: 6 },
  zepon: { name: '大风箱', comicType: 0, record: 10 },
  sofu: { name: '双桨', comicType: 1, record: 21 },
} satisfies Readonly<Record<string, Assist>>;
