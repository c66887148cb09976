import type { Fighter } from '../characters';

/** People of the town of whom there is only one. */
export const lanes = {
  /**
   * Tea picker of the highest terrace, 19. Picks with both hands, counts leaves under her breath, and has never been
   * late for the spring harvest.
   * Build: Slight and springy, long neck, stands on one leg like a heron; the tall basket on her back doubles her
   * outline.
   * Head: Tan, freckled, sharp chin, green eyes. Two thick black loops of plait pinned over the ears, a fresh twig
   * with three leaves stuck in the left one.
   * Dress: Cropped cream jacket with lime piping, sleeves tied up with a cord crossed over the back; knee-long dark
   * green wrap skirt, split for climbing; shin wraps, straw sandals. Wicker basket up to her crown, leaves peeping
   * out.
   * Arms: A short hooked tea knife in the right hand; the left hand throws leaves that arrive at the opponent before
   * she does.
   * Element: Young tea leaves, sharp as razors, in whirling bunches with pale cyan edges.
   * Temper: Brisk, bossy about quality, easily offended by bad tea.
   * Voice: Bright, quick, clipped alto; short calls as from terrace to terrace.
   */
  folem: {
    name: '芽尖·采茶',
    comicType: 0,
    record: 80,
    row: 80,
    opening: [32, 109],
    price: ['CASH', 400],
    music: ['Sorrak', 70],
    says: ['一芽两叶才叫茶，你是老梗。', '茶要慢慢泡，你已经泡软了。', '嘘，听，水开了。'],
  },
  /**
   * Steamed-bun man of the bottom lane, 52. Carries eighteen trays of buns up ten thousand steps every morning and
   * has not dropped one since his wedding.
   * Build: A mountain: belly like a drum, sloping shoulders, forearms thick as thighs, tiny feet. A leaning tower of
   * bamboo steamers on his back.
   * Head: Round rosy face, eyes two happy slits, thin chin beard tied with string; bald, with a rolled white towel
   * knotted round the brow.
   * Dress: Open white sleeveless vest over the bare belly, tomato-red apron to the knees with flour handprints, baggy
   * grey trousers, wooden clogs.
   * Arms: Bare floury hands and the belly; lids of steamers as cymbals. Hurls one bun as big as himself.
   * Element: Hot steam in fat white rolls, lit red from below.
   * Temper: Kind, unhurried, impossible to move; asks whether you have eaten while he throws you.
   * Voice: Deep, warm bass from the belly, with a chuckle in it; grunts like lifting a full tray.
   */
  pimux: {
    name: '十八屉·包子铺',
    comicType: 0,
    record: 86,
    row: 70,
    opening: [21, 98],
    price: ['GOLD', 2500],
    music: ['Sorrak', 70],
    says: ['吃了没？没吃来一个。', '肉的、素的、挨揍的，刚出笼！'],
  },
  /**
   * Master mason, 61, who laid the ten thousand steps and remembers each by its sound. The last one every challenger
   * meets.
   * Build: Very tall, straight as a plumb line, wide flat shoulders, long arms that end in heavy hands; hardly moves,
   * then is somewhere else.
   * Head: Dark weathered skin, broad cheekbones, pale grey eyes; iron-grey hair cropped to a finger, a stick of chalk
   * behind the ear, a white dust stripe across the nose.
   * Dress: Long sleeveless indigo coat to the ankles, split four times, hems white with stone dust; rope belt with a
   * brass plumb bob that swings when she turns; bare arms with chalk to the elbows, plain boots.
   * Arms: Bare hands like chisels; flicks stone chips from the fingertips by the dozen; lifts slabs out of the ground
   * with one palm.
   * Element: Wind, pale dust and split rock; blue-white lines like a snapped chalk string.
   * Temper: Calm, exact, dry; corrects your stance in the middle of the fight.
   * Voice: Low, rough contralto, few words, each set down like a stone.
   */
  tuzal: {
    name: '千级·石阶匠',
    comicType: 0,
    record: 64,
    row: 50,
    says: [
      '这一级，是我四十年前铺的。',
      '脚跟再低半寸，下次你能多站一会儿。',
      '石头不急。',
      '上山的人数台阶，下山的人数伤口。',
      '你踩裂了第七千三百零二级。明天来补。',
    ],
  },
  /**
   * Ice cutter, 17, who skates down from the glacier before dawn with blocks for the fish market. Fastest delivery in
   * town, and says so.
   * Build: Lanky, all knees and elbows, always leaning forward as if on ice; a long scarf draws his path behind him.
   * Head: Light skin, red nose and ears, wide grin with a gap; straw-white hair standing up in frozen spikes, round
   * dark snow goggles pushed up into it.
   * Dress: Short quilted sky-blue jacket, one sleeve torn off, fur at the collar; tight dark trousers, boots with
   * long curved blades of clear ice under them; a blue scarf longer than he is.
   * Arms: A long-handled ice hook, and the skates: he cuts with his feet. Leaves a block of ice standing about where
   * others want to walk.
   * Element: Ice and frost: splinters, blue after-images, frozen slides.
   * Temper: Cocky, restless, shows off; blows on his fingers when he has to wait.
   * Voice: Cracking young tenor, fast, laughs through his teeth.
   */
  dervo: {
    name: '冰溜子·送冰',
    comicType: 0,
    record: 59,
    row: 52,
    says: ['快吧？冰都没来得及化。', '小心地滑。哦，说晚了。', '还有谁？我这块还剩一半呢！'],
  },
  /**
   * Umbrella maker, 38, who has never been wet. Bows first, opens the umbrella second, and sends a bill for the
   * repair.
   * Build: Tall, narrow, elegant; a single long line from heel to umbrella tip, cut by the great round of the canopy
   * when it opens.
   * Head: Olive skin, long straight nose, half-closed eyes, thin painted-on moustache; black hair parted in the
   * middle, falling to the jaw, one silver streak.
   * Dress: High-collared teal long coat with wide cuffs, oiled so that it shines; slim black trousers, soft grey
   * shoes; a row of spare bamboo ribs in a sheath on the hip.
   * Arms: An oil-paper umbrella with steel ribs: closed it is a sabre, open a shield and a sail on which he rises.
   * Element: Rain flung off the canopy in bright turquoise arcs, thin as blades.
   * Temper: Polite, ironic, unbearably patient.
   * Voice: Smooth, soft baritone, precise, a sigh before each blow.
   */
  gosil: {
    name: '晴雨·伞匠',
    comicType: 0,
    record: 63,
    row: 54,
    says: ['下雨了吗？没有？那是你在哭。', '修伞二十文，修你另算。'],
  },
  /**
   * Express courier, 23. Whatever she takes hold of gets delivered, opponents included. Has been bitten by every dog
   * in town and outrun them all.
   * Build: Small, strong runner: big calves, narrow waist, always on her toes; a bulging mailbag swings on her hip, a
   * split tail of hair behind her.
   * Head: Brown skin, snub nose, plaster on the cheek, thick dark brows; hot-pink short cap with the peak turned up,
   * black ponytail split in two like a swallow tail.
   * Dress: Sleeveless white shirt with a pink number on the back, black running shorts over leggings, pink wrist and
   * knee wraps, worn red shoes with small bells; broad bag strap across the chest.
   * Arms: Feet, knees and a wooden postmark as big as a fist; throws string-tied parcels that speed up as they fly.
   * Element: Pink stamp marks that burst, letters whirling in her wake.
   * Temper: Impatient, cheerful, finishes your sentences; cannot stand still.
   * Voice: Clear, breathless mezzo at double speed; a whistle between two fingers when she wins.
   */
  vidax: {
    name: '加急·信使',
    comicType: 0,
    record: 60,
    row: 53,
    says: ['已签收。', '本人不在家？那就放门口了。'],
  },
  /**
   * Firework maker, 34. Her workshop is built outside the town, for the third time. Deaf in one ear, so she talks
   * loudly and counts down on her fingers.
   * Build: Sturdy, broad hips, rolled-up sleeves over strong arms; a fan of rocket tubes on her back like the tail of
   * a peacock.
   * Head: Copper skin with soot, no eyebrows left, huge delighted eyes; a burst of short orange-dyed hair, singed at
   * the tips, heavy round goggles.
   * Dress: Scorched leather apron over a mustard shirt, orange neckerchief, patched blue trousers, one glove; fuses
   * hang from the belt like fringe.
   * Arms: Short rockets lit on the sole of her boot, flares that climb or sink, a slow match between her teeth; close
   * up, the tube itself as a club.
   * Element: Coloured fire: orange showers, white flash, falling gold sparks.
   * Temper: Generous, loud, dangerously curious: "That one was new."
   * Voice: Big husky alto, shouts over the noise, laughs in bangs.
   */
  garis: {
    name: '火捻儿·烟花匠',
    comicType: 1,
    record: 1,
    row: 81,
    opening: [28, 129],
    price: ['CASH', 500],
    music: ['zivex', 70],
    says: ['这一响是新配方，我也头一回见。', '眉毛会长回来的。大概。', '什么？大点声！'],
  },
  /**
   * Knife grinder, about 50. Speaks once a year and has used this year up. He is said to own one blade that he has
   * sharpened all his life, and that cuts both ways.
   * Build: Gaunt, stooped, long shins; the round grindstone on his back stands behind his head like a dark moon.
   * Head: Sallow, hollow cheeks, a thin grey beard, eyes hardly seen under the torn brim of a flat felt hat; grey hair
   * to the shoulders, a wine-red scarf.
   * Dress: Frayed charcoal cloak over one shoulder, forearms bandaged, wine-red sash with seven sheaths, bare ankles,
   * rope shoes.
   * Arms: Many thin worn knives, a new one for every cut; for the last blow the one blade, plain and white, that he
   * draws out of the grindstone.
   * Element: Grinding sparks, then a single thin red line across everything.
   * Temper: Silent, gentle with tools, without mercy for bluntness.
   * Voice: None: a breath, the ring of steel, the wheel turning.
   */
  riru2: {
    name: '老磨·磨刀',
    comicType: 1,
    record: 34,
    row: 56,
    files: { movie: 'riru' },
    says: ['（他把刀擦干净，背起磨石走了。）'],
  },
  /**
   * Conjurer of the night market, 55. Puts the opponent into the trunk, taps the lid, and the rest is applause. Owes
   * money in every lane.
   * Build: Stout and top-heavy, short legs, chest out; cloak like a bell, brass-cornered trunk on a strap under one
   * arm.
   * Head: Pale powdered face, red nose, waxed moustache in two full curls, one eye always winking; a top hat
   * with room for a second dove.
   * Dress: Violet cloak lined with yellow stars, tight waistcoat with too many buttons, striped trousers, pointed
   * shoes; scarves, coins and a dove leak from every pocket.
   * Arms: The trunk, a silk cloth that swallows people, a short ivory-tipped wand; throws a rolling hoop that gains
   * speed.
   * Element: Violet smoke, playing light, boxes that close from nowhere and burst into confetti.
   * Temper: Grand, greedy for applause, a coward until somebody looks.
   * Voice: Rolling fairground baritone, rises before each trick and stops short.
   */
  siran: {
    name: '莫眨眼·大变活人',
    comicType: 1,
    record: 2,
    row: 75,
    opening: [28, 136],
    price: ['GOLD', 8000],
    music: ['zivex', 70],
    says: ['让你别眨眼，你看，眨了吧。', '箱子是空的。那你人呢？', '掌声可以停，铜板不要停。'],
  },
  /**
   * Butcher, 26, the politest person in the market. White gloves, not a spot on him. Knows three hundred bones by
   * name and greets yours.
   * Build: Slender, narrow shoulders, straight back, tiny steps; two broad square cleavers make his arms look like
   * wings.
   * Head: Porcelain skin, beauty spot under the eye, smiling closed eyes; coral-red hair combed flat into a short
   * tail, spotless white folded cap.
   * Dress: White buttoned tunic with coral cuffs, long white apron split in the middle, black trousers, white gloves.
   * Arms: Two square cleavers; white bones shoot up where he points.
   * Element: Clean white cuts, coral glints, bones out of the ground.
   * Temper: Courteous, exact, a little frightening.
   * Voice: Light, silky tenor that never gets loud; "May I?"
   */
  pefal: {
    name: '脆骨·肉铺',
    comicType: 1,
    record: 40,
    row: 61,
    says: ['失礼了。您的第三根肋骨，长得真好看。'],
  },
  /**
   * Pigeon keeper, 13. Has not said a word since anybody can remember; the whistles on his pigeons say it for him.
   * Build: Feather-light, hunched, sits on everything instead of standing; seven pigeons make his outline restless.
   * Head: Pale thin face, huge grey eyes, a bird's nest in uncombed brown hair, a bamboo whistle in the mouth.
   * Dress: Grey-blue poncho with fringes like wing tips, bare shins, one ring of millet round the neck.
   * Arms: Pigeons with whistles and little steel spurs: they come down where he looks, and stay there.
   * Element: Grey feathers, thin whistling lines.
   * Temper: Watchful, tender, unforgiving to cats.
   * Voice: None of his own: coos, wings, a falling whistle.
   */
  falol: {
    name: '鸽哨',
    comicType: 1,
    record: 4,
    row: 76,
    opening: [30, 110],
    price: ['GOLD', 10000],
    music: ['zivex', 70],
    says: ['……'],
  },
  /**
   * Anchor smith, 48. What she puts down stays down. Talks about as much as an anchor.
   * Build: Huge square woman, thick waist, hands like shovels; an anchor over the shoulder as others carry a coat.
   * Head: Sea-red face, flat broken nose, pale lashes; grey plait wound round the head like rope.
   * Dress: Rust-brown leather apron, chain round the hips, one sleeve burnt off, iron-shod boots.
   * Arms: First the net, then the anchor on its chain.
   * Element: Rust, chain links, heavy green water.
   * Temper: Immovable, brief, weeps at weddings.
   * Voice: Low grunts out of the chest; one word at a time.
   */
  dagor: {
    name: '沉底',
    comicType: 1,
    record: 5,
    row: 77,
    opening: [28, 116],
    price: ['GOLD', 15000],
    music: ['vilax', 80],
    says: ['……', '锚下去了，就不挪了。', '起网。'],
  },
  /**
   * Melon farmer, 68. Guarantees that every one is sweet, and proves it on you.
   * Build: Dried-up little man with a big round straw hat and a cart-wheel of a melon under each arm; sits down on
   * people.
   * Head: Brown as a nut, toothless grin, white brows like caterpillars; melon-stripe cloth round the neck.
   * Dress: Open striped green jacket over ribs, shorts held by string, bare knotty feet.
   * Arms: Watermelons: thrown in an arc, rolled, split over the knee.
   * Element: Red pulp, black pips, green rind.
   * Temper: Sly, hospitable, knocks on everything to hear whether it is ripe.
   * Voice: Squeaky, chewing, a hollow knock of the tongue.
   */
  turu: {
    name: '包甜',
    comicType: 1,
    record: 8,
    row: 64,
    opening: [25, 105],
    price: ['VIDEOS', 10],
    music: ['zivex', 70],
    says: ['不甜不要钱，挨砸也不要钱。', '拍一拍，嗯，熟了。'],
  },
  /**
   * Bamboo weaver, 30, left-handed. Splits a cane into forty strips without looking down.
   * Build: Slender, supple, sways; long strips curl from his back like the legs of a cricket.
   * Head: Sharp brown face, fox eyes, long loose black hair.
   * Dress: Tight bamboo-green waistcoat, a cape woven of honey-yellow cane, leather thumb, blue trousers.
   * Arms: A narrow splitting knife, and bamboo strips that coil round the opponent by themselves.
   * Element: Fresh green splinters and blue sweeps.
   * Temper: Neat, mocking, cannot leave a loose end.
   * Voice: Light dry tenor; snaps and a whistle through the teeth.
   */
  vudor: {
    name: '篾青',
    comicType: 0,
    record: 9,
    row: 71,
    opening: [28, 108],
    price: ['GOLD', 3000],
    music: ['Sorrak', 70],
    says: ['竹子顺着劈 人也顺着劈', '一根篾，绕你三圈半。'],
  },
  /**
   * Cobbler, 50. Knows people by their soles and introduces them to hers.
   * Build: Low and broad, powerful thighs, one leg always drawn up.
   * Head: Round olive face, nails between the lips, black bun pierced with an awl, spectacles on a cord.
   * Dress: Plum blouse, no apron, a garland of shoes as her skirt, one red boot and one blue.
   * Arms: Kicks in every size; a cobbler's hammer; an old boot that sails and sinks.
   * Element: Leather scraps and coloured boot prints in the air.
   * Temper: Motherly, blunt, always measuring.
   * Voice: Mumbling through nails, then one clear "There!"
   */
  bezex: {
    name: '合脚',
    comicType: 1,
    record: 10,
    row: 72,
    opening: [26, 134],
    price: ['GOLD', 4000],
    music: ['zivex', 70],
    says: ['左脚合适吗？再试试右脚。', '这一脚是给你定做的。', '鞋底换好了，包你走得回去。'],
  },
  /**
   * Mirror maker, 27. There are three of her, two of glass. She has forgotten which she was.
   * Build: Long, mirror-symmetrical, moves with a tiny delay; splinters stand out from both shoulders.
   * Head: Even silvery face, one blue and one green eye, a black bob cut with a ruler.
   * Dress: Short dress of mirror tiles, red gloves to the elbow.
   * Arms: Long shards, and reflections that strike from the wrong side.
   * Element: Red-edged reflections, clean breaking glass.
   * Temper: Cool, courteous to herself, irritated by crooked things.
   * Voice: Clear, doubled, the second voice a breath behind.
   */
  betux: {
    name: '照照',
    comicType: 1,
    record: 15,
    row: 34,
    files: { face: 'tulmar' },
    says: ['你打中的是左边那个，可惜我在右边那个的后面。'],
  },
  /**
   * Dough-figure maker, 45. Kneads anybody in ten seconds, with the character included; his figures owe him a favour.
   * Build: Soft pear shape, quick fingers, a wooden box of coloured dough on his belly.
   * Head: Friendly doughy face, tiny eyes like currants, a cap of black curls that may be dough too.
   * Dress: Pink-and-white checked smock, red bow tie, flour to the elbows.
   * Arms: Fists like dough scoops; life-size copies of himself that pile onto the opponent.
   * Element: Strings of coloured dough, red trails.
   * Temper: Good-natured, observant, mean in caricature.
   * Voice: Round soft baritone, squelches, chuckles.
   */
  govun: {
    name: '一捏',
    comicType: 1,
    record: 37,
    row: 33,
    says: ['捏得像吧？我还给你留了颗门牙。'],
  },
  /**
   * Potter, 37. Breaks nine in ten. The tenth is the reason why people cross the mountain.
   * Build: Strong runner's legs from the kick wheel, long clay-grey arms, a jar on her back as tall as her trunk.
   * Head: Clay-streaked dark face, a crack painted in gold from brow to chin; hair in wet grey ropes.
   * Dress: Terracotta wrap, bare arms and feet coated in clay that flakes when she moves.
   * Arms: Hardened clay fists, spinning jars, kiln fire.
   * Element: Shards with golden seams, kiln flame.
   * Temper: Silent, driven, smashes what is merely good.
   * Voice: Breath and short hard syllables, low.
   */
  dorux: {
    name: '裂纹',
    comicType: 1,
    record: 42,
    row: 63,
    opening: [32, 97],
    says: ['……', '烧裂的才值钱。'],
  },
  /**
   * Raffle man, 33. Has lost everything eleven times and won it back twelve.
   * Build: Springy showman in a coat of tickets; a painted wheel of fortune turns behind him like a halo.
   * Head: Tanned, gap-toothed, one gold and one black earring; hair dyed half lucky red, half plain.
   * Dress: Swallow-tailed jacket sewn from prize tickets, gold waistcoat, shoes of two colours.
   * Arms: The wheel, handfuls of bottle caps, and the first prize: a stuffed tiger with a will of its own. Stakes
   * half his life on one turn.
   * Element: Golden tickets, flashing bulbs.
   * Temper: Reckless, charming, superstitious about left feet.
   * Voice: Fast barker's patter that tips over with excitement.
   */
  fopus: {
    name: '再来一瓶',
    comicType: 0,
    record: 46,
    row: 55,
    says: ['刮开看看！谢谢惠顾。', '头奖是我，安慰奖也是我。', '全押。你猜我怕不怕？'],
  },
  /**
   * Eel seller, 39. Nothing has ever stayed in her hands, nor she in anybody else's.
   * Build: Boneless, gleaming, bends where others have no joint; a long wet eel round the shoulders.
   * Head: Narrow olive face, wide thin mouth, black hair plastered back with water.
   * Dress: Glossy black oilcloth dungarees, bare arms, purple rubber gloves, a bucket for a hat when it rains.
   * Arms: A thin gutting knife; an eel as long as a boat that comes up from below.
   * Element: Slime-bright purple curves, slow splashes.
   * Temper: Slippery, amused, never answers yes or no.
   * Voice: Oily, lisping alto, giggles downwards.
   */
  zirox: {
    name: '滑手',
    comicType: 0,
    record: 51,
    row: 57,
    says: ['抓紧了？没抓住吧。', '黄鳝滑，我比黄鳝还滑。', '称一称：三斤六两，去了面子剩三斤。'],
  },
  /**
   * Chilli seller, 18. Tastes her goods all day and has not noticed the heat since she was four. You will.
   * Build: Short fuse of a girl, fists on hips; chains of chillies bounce round her like a skirt.
   * Head: Glowing cheeks, fierce black brows, a topknot tied like a chilli stalk that glows like a fuse, green
   * ribbon.
   * Dress: Red cropped jacket, green sash, drying chillies on strings from neck to knee.
   * Arms: Kicks, pepper bombs, and her breath.
   * Element: Red pepper dust that catches fire.
   * Temper: Hot, honest, forgives in a minute.
   * Voice: Sharp, loud, rolling; "hah!" with fire in it.
   */
  rizu: {
    name: '特辣MAX',
    comicType: 0,
    record: 53,
    row: 58,
    says: ['微辣、中辣、特辣、你', '给你上的是微辣。真的。', '喝水没用，喝奶。'],
  },
  /**
   * Door maker, 54. Carries his masterpiece with him, since he never found a wall that deserved it.
   * Build: Massive and upright behind a red lacquered door taller than he is.
   * Head: Square brown face, grey mutton chops, brass knocker on a chain round the neck, bald crown.
   * Dress: Dark green carpenter's coat, keys from shoulder to belt, polished shoes.
   * Arms: The door: shield, hammer, and now and then a door from which he comes out elsewhere.
   * Element: Red lacquer, brass glints, warm light through the gap.
   * Temper: Dignified, hospitable; standing behind his door does him good.
   * Voice: Rich, resonant bass, knocks before he speaks.
   */
  sagal: {
    name: '请进',
    comicType: 0,
    record: 56,
    row: 59,
    says: ['门没锁，是你没敲。'],
  },
  /**
   * Quilt seller, 42. Asleep on his feet since his third child was born, and unbeaten. Pray that nobody wakes him.
   * Build: Enormous soft heap of quilts with a small head on top; sways, leans on opponents.
   * Head: Closed eyes, drop at the nose, sleep-creased cheek; night cap with a long tail, stubble.
   * Dress: Three flowered quilts, pillow under one arm, felt slippers; awake, he throws them off and is all muscle.
   * Arms: Falls, rolls over, stretches: whoever stands there is hit. Sleep heals him.
   * Element: Down feathers, static sparks from wool.
   * Temper: Peaceful asleep, terrible when woken.
   * Voice: Snores, smacks, murmured prices; once awake, a roar.
   */
  dagux: {
    name: '没睡醒ZZZ',
    comicType: 0,
    record: 68,
    row: 51,
    says: [
      '刚才……打完了？',
      '嘘，再睡一刻钟。',
      '枕头借你，别流口水。',
      '我梦见我赢了。咦？',
      '一折被子，二折被子，三折你',
    ],
  },
  /**
   * Street musician, 25. Every string is out of tune and every listener stays, out of respect for the strings.
   * Build: Slim, dancing on toes, a moon-shaped lute on the back nearly as wide as she is tall.
   * Head: Dimpled bronze face, closed eyes when playing, indigo bob with a long strand like a loose string.
   * Dress: Wine-dark short coat with brass buttons, many scarves, striped stockings, coins on the boots.
   * Arms: A bow like a rapier; plucked strings that shoot out and cut.
   * Element: Humming silver lines, crooked notes.
   * Temper: Passionate, thin-skinned about pitch.
   * Voice: Sweet, always a little flat; sings her blows.
   */
  poban: {
    name: '跑调',
    comicType: 0,
    record: 69,
    row: 73,
    opening: [28, 108],
    price: ['GOLD', 4000],
    music: ['Sorrak', 70],
    says: ['这个音本来就该这么高！', '谢谢，下一首更长。', '我断了一根弦，你呢？'],
  },
  /**
   * Storm catcher, 66. Stands on the ridge in bad weather with a copper fork and sells what she catches, by the jar.
   * Build: Stooped under a rack of glowing jars, more of them round her belt.
   * Head: Deep-lined dark face, white hair straight up, one milky eye that flickers.
   * Dress: Short yellow oilskin, copper buckles, violet gloves to the elbow, heavy boots.
   * Arms: A two-pronged copper fork as long as a lance; opened jars.
   * Element: Caged lightning, yellow-violet.
   * Temper: Slow, grim, hums before a storm.
   * Voice: Deep crackling old woman; long pause, then thunder.
   */
  zivus: {
    name: '一罐雷·捕雷',
    comicType: 0,
    record: 72,
    row: 74,
    opening: [30, 87],
    price: ['GOLD', 5000],
    music: ['Sorrakboss', 100],
    says: ['今天的雷新鲜，刚收的。', '头发竖起来的，都是我的客人。', '小雷三文，大雷五文，闷雷白送'],
  },
  /**
   * Bonsai gardener, 71. Stood still for a whole spring once, and grew.
   * Build: Gnarled, leaning to one side like a pine on a cliff; a small pine grows out of his hair.
   * Head: Bark-brown face, moss in the long white beard, patient green eyes; no hat, he would have to prune.
   * Dress: Earth-brown jacket, roots of rope round shins and wrists, clay-coloured sash.
   * Arms: Long black shears; roots that come up under the opponent and reach after him.
   * Element: Pine needles, roots, healing green light when he stands still.
   * Temper: Endlessly patient, strict with crooked growth.
   * Voice: Creaking, slow, friendly; wood in the wind.
   */
  didos: {
    name: '扎根·盆景',
    comicType: 1,
    record: 73,
    row: 69,
    opening: [34, 108],
    price: ['VIDEOS', 50],
    music: ['vilax', 80],
    says: ['这一盆，我养了四十年。', '剪掉旁枝，你会长得直一点。', '站着不动 也是赶路'],
  },
  /**
   * Kite fighter, 15. Her lines are rubbed with powdered glass, and she has cut down everything that flew over the
   * town.
   * Build: Weightless, legs drawn up, mostly in the air below a swallow-shaped kite wider than a door.
   * Head: Wind-burnt face, squinting eyes, bandaged fingers; short teal hair blown forward, one long tail.
   * Dress: Sleeveless orange jacket, tight grey trousers, spools of line on both hips, one shoe.
   * Arms: Lines one sees only when they cut; two hand reels with blades.
   * Element: Hair-thin white cuts, swallow shadows.
   * Temper: Free, proud, looks up while you talk.
   * Voice: Clear, far-carrying, short cries downwind.
   */
  reze: {
    name: '鸢',
    comicType: 0,
    record: 74,
    row: 79,
    opening: [24, 88],
    price: ['CASH', 300],
    music: ['ruvex', 100],
    says: ['线断了，才飞得远。', '等你抬头，已经晚了。', '风归我，线归你，摔也归你'],
  },
  /**
   * Shaved-ice seller, 59. Sells winter in July. Moves so slowly that one forgets to step aside.
   * Build: Narrow, stately, gliding, as if on a tray; a dome of ice floats before her hands.
   * Head: Fine white face, blue lips, silver hair set in waves, syrup-coloured glass earrings.
   * Dress: Layered gown from white to raspberry, like syrup running down; fur collar.
   * Arms: A hand-cranked ice plane; snow that falls upwards.
   * Element: Powder snow with raspberry-red hearts.
   * Temper: Gracious, distant, never raises an eyebrow.
   * Voice: Cool, breathy, aristocratic; sentences melt away.
   */
  fezo: {
    name: '一碗冬·刨冰',
    comicType: 0,
    record: 75,
    row: 66,
    opening: [31, 111],
    price: ['VIDEOS', 30],
    music: ['Sorrak', 70],
    says: ['七月的冬天，十文一碗。', '慢慢吃，当心头疼。'],
  },
  /**
   * Blacksmith, 47. Has one rule, which is also her greeting, her name and her way of fighting: while it is hot.
   * Build: Lean and long-armed, giant shoulders, narrow hips; one arm much thicker than the other.
   * Head: Shaved head with burn freckles, white teeth, glowing pipe; ring in the brow.
   * Dress: Black apron on bare skin and a chest wrap, red-hot rivets in the belt, thick trousers.
   * Arms: A long-handled hammer; a glowing bar that flies off the anvil.
   * Element: Red iron, hammer sparks, quenching steam.
   * Temper: Wordless, quick to act, quick to cool.
   * Voice: Gravelly; breath, clang, breath.
   */
  dures: {
    name: '趁热打铁',
    comicType: 0,
    record: 77,
    row: 67,
    opening: [24, 104],
    price: ['VIDEOS', 40],
    music: ['Sorrakboss', 100],
    files: { movie: 'lekut', face: 'lekut', big: 'lekut_b' },
    says: ['……', '铁凉了，你也凉了。'],
  },
  /**
   * Rickshaw puller, 31. Brakes are for people who do not know where they are going.
   * Build: Bull neck, trunk-like thighs, leans far forward; a spoked wheel on each arm.
   * Head: Sweating copper face, shouting mouth, headband with a brass bell; black bristle hair.
   * Dress: Number vest in traffic green, padded knees, trousers tied at the shin, split shoes.
   * Arms: The two wheels as shields and saws; six steps of run-up.
   * Element: Tyre smoke, sparks from the spokes.
   * Temper: Roaring, generous, always late for you.
   * Voice: Huge street tenor: "Make way!"
   */
  zidin: {
    name: '让一让',
    comicType: 1,
    record: 79,
    row: 68,
    opening: [33, 106],
    price: ['VIDEOS', 50],
    music: ['zivex', 70],
    says: ['让一让！让一让！都说了让一让！', '上坡加钱，撞人不加。', '坐稳了吗？你没上车啊？'],
  },
  /**
   * Soap boiler, 20. Cleanest conscience in town; everybody near him falls over.
   * Build: Round-shouldered and soft, tiptoes; a cloud of bubbles makes him three times as large.
   * Head: Pink scrubbed face, surprised brows, foam-white curls that really are foam.
   * Dress: Pale aqua smock with rolled sleeves, rubber boots, a wire ring as tall as he is on the back.
   * Arms: The great wire ring: bubbles that carry, bounce, swallow and burst.
   * Element: Rainbow bubbles, slippery light.
   * Temper: Gentle, clumsy, very hard to catch.
   * Voice: Light, popping consonants, "oops".
   */
  lizux: {
    name: '皂角',
    comicType: 0,
    record: 81,
    row: 65,
    opening: [26, 106],
    price: ['VIDEOS', 20],
    music: ['Sorrak', 70],
    says: ['滑倒的，都算洗过了。', '泡泡破了别哭，我再吹一个。'],
  },
  /**
   * Woodcutter, 32. Reads your age from how you fall.
   * Build: Long-backed, wide stance, red-checked shoulders; a double-bitted axe across the neck.
   * Head: Ruddy square face, wood chips in a thick auburn beard, calm hazel eyes, fur cap.
   * Dress: Red checked shirt, leather braces, thick dark trousers, spiked boots.
   * Arms: The long axe: over the head, from the jump, and straight through.
   * Element: Wood chips, red sweeps, tree rings where it hits.
   * Temper: Even, friendly, finishes what he has started to fell.
   * Voice: Calm chest baritone; "Tim..." and the rest on impact.
   */
  zemux: {
    name: '年轮',
    comicType: 0,
    record: 85,
    row: 60,
    opening: [32, 97],
    music: ['Sorrak', 70],
    says: ['数一数，你今年十九圈。', '树倒之前会响一声，你也响了。', '柴够了，回家。'],
  },
  /**
   * Bell ringer at the top of the ten thousand steps; nobody remembers her predecessor. One stroke, and the whole
   * town stops working.
   * Build: Tall and sinewy, long striding legs, shoulders like a yoke; a bronze bell hangs down her back like a
   * second body.
   * Head: Dark bronze skin, cropped white hair, cotton wool in both ears, eyes that count.
   * Dress: Verdigris-green work coat without sleeves, hemp rope wound round chest and forearms, bare feet that every
   * step knows.
   * Arms: A swinging ram of polished wood, the rope, and in the end the bell itself.
   * Element: Rings of sound in bronze and green that run along the ground.
   * Temper: Patient as an evening, and as final.
   * Voice: Deep, humming woman; speaks between two strokes.
   */
  povur: {
    name: '收工·敲钟',
    comicType: 1,
    says: ['当——。都回家吃饭。', '钟只敲一下。多了没人受得了。'],
  },
} satisfies Readonly<Record<string, Fighter>>;
