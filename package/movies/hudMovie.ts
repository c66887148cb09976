import { BANNER } from '../../src/fight/RoundBanner';
import type { FrameLabel, Keyframe, SymbolData } from '../../src/foundation/MovieData';
import type { Drawing } from '../art/Drawing';
import type { BannerText, HudArt, HudPart } from '../hud/contract';
import type { PackageSource } from '../maker/sources';
import { UNSEEN } from './boxes';
import { type Placed, stack, symbol } from './layers';
import { PictureBook, pictureLayers } from './pictures';

type Labels = Record<string, FrameLabel>;

/** Shows one child for the whole length of a symbol, since the game keeps a reference to it. */
const held = (frames: number, key: Keyframe): Keyframe[] => [
  frames === 1 ? key : { frameNum: frames, ...key },
];

const child = (libName: string, mcName: string, x = 0, y = 0, more: Partial<Keyframe> = {}): Keyframe => ({
  libName,
  x,
  y,
  mcName,
  ...more,
});
const mirrored = { a: -1 };

/** Builds the movie of the HUD. The game finds each part by its name, and relies on the frames of the banners. */
export function hudSource(art: HudArt): PackageSource {
  const book = new PictureBook();
  const picture = ({ drawing, x, y }: HudPart, mcName = ''): Keyframe => ({
    ...book.keyframe({ drawing, x, y }),
    ...(mcName ? { mcName } : {}),
  });
  const still = (...keys: Keyframe[]) =>
    symbol(
      1,
      keys.map((key) => [key]),
    );
  const steps = (parts: readonly HudPart[]) => symbol(parts.length, [parts.map((part) => picture(part))]);
  const blink = (part: HudPart, shown: number, hidden: number) =>
    symbol(shown + hidden, [[{ frameNum: shown, ...picture(part) }, { frameNum: hidden }]]);

  const bar: [name: string, key: Keyframe][] = [
    ['face1', child('hpbar_facegroup', 'face1', -399.75, -180)],
    ['face2', child('hpbar_facegroup', 'face2', 398.4, -180, mirrored)],
    ['bar1', child('hpbar_barmc', 'bar1', -299.65, -154.5)],
    ['bar2', child('hpbar_barmc', 'bar2', 298.25, -154.5, mirrored)],
    ['energy1', child('energy_bar', 'energy1', -25.05, -130.8)],
    ['energy2', child('energy_bar', 'energy2', 24.45, -130.8, mirrored)],
    ['timemc', child('time_mc', 'timemc', -0.25, -140)],
    ['win_p1', child('winmc', 'win_p1', -92.25, -154.7)],
    ['win_p2', child('winmc', 'win_p2', 39.75, -154.7)],
    ['scoremc', child('score_mc', 'scoremc', 151.75, -175.5)],
  ];
  const symbols: Record<string, SymbolData> = {
    fightui: still(
      child('banner', 'startKOmc'),
      child('qbar_mc', 'fzqi1', 255.95, -169.65),
      child('qbar_mc', 'fzqi2', 545.05, -169.65, mirrored),
      child('hits_mc', 'hits1', -19.85, -34.15),
      child('hits_mc', 'hits2', 739.1, -34.15),
      child('hpbar_mc', 'hpbarmc', 399.75, 45.6),
    ),
    hpbar_mc: symbol(
      64,
      bar.map(([, key]) => held(64, key)),
      { frameLabels: fades(9, 24, 34, 45, 54) },
    ),
    hpbar_facegroup: still(
      child('hpbar_facemc', 'face3', -33.85, 35.25, { al: 0.4 }),
      child('hpbar_facemc', 'face2', -16.1, 17.75, { al: 0.8 }),
      child('hpbar_facemc', 'face', 0.15, 0),
    ),
    hpbar_facemc: symbol(1, []),
    hpbar_barmc: still(picture(art.behind.health), picture(art.lost, 'redbar'), picture(art.health, 'bar')),
    energy_bar: still(
      picture(art.behind.energy),
      child('energy_fill', 'barmc'),
      child('energy_labels', 'txtmc', art.energyLabel[0].x, art.energyLabel[0].y),
    ),
    energy_fill: still(child('energy_fills', 'bar', art.energy[0].x, art.energy[0].y)),
    energy_fills: steps(art.energy.map(({ drawing }) => ({ drawing }))),
    energy_labels: symbol(2, [held(2, child('energy_label', 'mc'))]),
    energy_label: steps(art.energyLabel.map(({ drawing }) => ({ drawing }))),
    winmc: still(child('win_mark', 'w1'), child('win_mark', 'w2')),
    win_mark: symbol(1, []),
    time_mc: still(picture(art.clock), picture(art.endless, 'wuxian')),
    score_mc: still(picture(art.score), child(UNSEEN, 'ct')),
    qbar_mc: symbol(
      58,
      [
        child('qi_bar', 'barmc'),
        child('assist_bar', 'fzqibar'),
        child('assist_face', 'facemc'),
        child('ready', 'readymc'),
      ].map((key) => held(58, key)),
      { frameLabels: fades(9, 14, 32, 37, 49) },
    ),
    qi_bar: still(child('qi_levels', 'bar'), child('qi_digits', 'txtmc', art.qiLevel[0].x, art.qiLevel[0].y)),
    qi_levels: still(
      ...art.behind.qi.map((part) => picture(part)),
      ...art.qi.map((part, i) => picture(part, `bar${i + 1}`)),
      child('qi_full', 'bar4'),
    ),
    qi_full: blink(art.qiFull, 6, 8),
    qi_digits: steps(art.qiLevel.map(({ drawing }) => ({ drawing }))),
    assist_bar: still(picture(art.assist.back), picture(art.assist.fill, 'barmc'), picture(art.assist.frame)),
    assist_face: still(child(UNSEEN, 'ct')),
    ready: still(child('ready_sign', 'mc', art.assistReady.x, art.assistReady.y)),
    ready_sign: blink({ drawing: art.assistReady.drawing }, 13, 7),
    hits_mc: symbol(56, [held(56, picture(art.hits, 'hitsmc')), held(56, child(UNSEEN, 'ct'))], {
      frameLabels: { fadin: { begin: 9, end: 29 }, update: { begin: 29, end: 50 }, fadout: { begin: 50 } },
    }),
    ...bannerSymbols(art, book),
    root: symbol(10, [digits.map((_, digit) => ({ libName: `txtmc_score_${digit + 1}`, x: 0, y: 0 }))]),
  };
  return {
    movies: [{ name: 'fightui', symbols, pictures: book.pictures, density: 2, sheets: 1, soft: true }],
    sheets: [{ name: 'score_num', pictures: digitPictures(art), density: 2 }],
  };
}

const fades = (fadin: number, shown: number, fadout: number, hidden: number, over: number): Labels => ({
  fadin: { begin: fadin, end: shown },
  fadin_fin: { begin: shown, end: fadout },
  fadout: { begin: fadout, end: hidden },
  fadout_fin: { begin: hidden, end: over },
  destory: { begin: over },
});

const digits = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
const NOTHING: Drawing = { svg: '', x: 0, y: 0, width: 1, height: 1 };

/** The game numbers digits from 1. Before the first combo it asks once for number 0, which is empty. */
function digitPictures(art: HudArt): Map<string, Drawing> {
  const pictures = new Map<string, Drawing>([['hits_num_mc_0', NOTHING]]);
  for (let tens = 0; tens <= 20; tens++) pictures.set(`hits_num_mc_${tens + 1}`, art.digit('hits', tens));
  for (const digit of digits) {
    pictures.set(`time_txtmc_${digit + 1}`, art.digit('time', digit));
    pictures.set(`txtmc_score_${digit + 1}`, art.digit('score', digit));
  }
  return pictures;
}

/** The frames of each banner text; `to` is the first frame without it. */
const TEXTS: readonly (readonly [text: BannerText, from: number, to: number])[] = [
  ['round', 9, 52],
  ['fight', 52, 84],
  ['final', 91, 139],
  ['ko', 144, 181],
  ['timeover', 210, 252],
  ['drawgame', 256, 296],
];

const BANNER_LABELS: Labels = {
  ...Object.fromEntries(Object.entries(BANNER).map(([label, [begin, end]]) => [label, { begin, end }])),
  'go:fight': { begin: 139, end: 144 },
};

function bannerSymbols(art: HudArt, book: PictureBook): Record<string, SymbolData> {
  const scenes = TEXTS.map(([text, from, to]) => {
    const brief = { length: to - from };
    return { from, to, brief, cels: art.banner(text, brief.length) };
  });
  const shown = (from: number, to: number, key: Keyframe): Placed => ({ from, to, key });
  // The game places the winner's text lower and farther to the right than the others. This moves it back.
  const winner = (text: BannerText, from: number, to: number) => ({
    from,
    to,
    brief: { length: to - from },
    cels: art.banner(text, to - from).map((cel) => ({ ...cel, x: (cel.x ?? 0) - 60, y: (cel.y ?? 0) - 120 })),
  });
  const number = { frameNum: 77, ...child(UNSEEN, 'num', 400, 162) };
  return {
    banner: symbol(
      317,
      [
        ...pictureLayers(book, scenes),
        ...stack([
          shown(25, 52, child('round_number', 'nummc')),
          shown(191, 210, child('winner_text', 'winnermc', 30, 90)),
        ]),
      ],
      { frameLabels: BANNER_LABELS },
    ),
    // The game adds the picture of the round number.
    round_number: symbol(77, [[number]], {
      frameLabels: {
        r1: { begin: 9, end: 26 },
        r2: { begin: 26, end: 43 },
        r3: { begin: 43, end: 60 },
        r4: { begin: 60, end: 76 },
        r5: { begin: 76 },
      },
    }),
    winner_text: symbol(61, pictureLayers(book, [winner('winner', 0, 29), winner('perfect', 29, 61)]), {
      frameLabels: { perfect: { begin: 29 } },
    }),
  };
}
