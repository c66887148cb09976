import type { Keyframe } from '../../src/foundation/MovieData';
import { bitmapFont } from '../fonts/bitmapFont';
import type { PackageSource } from '../maker/sources';
import { collage } from '../pictures/collage';
import { darkLane, litTown } from '../pictures/gate';
import { moveListForTwo } from '../pictures/moveList';
import { fill } from '../pictures/plates';
import { type Placed, stack, symbol } from './layers';
import { PictureBook } from './pictures';
import { ANSWERS, BACK_AT, back, movie as loss } from './screens/result_fail';

/**
 * The parts of the defeat movie: `from` and `to` are their frames in `screens/result_fail.ts`, `begin` and `end` those
 * in the desktop version, whose code expects other frame numbers.
 */
const CUTS = [
  { label: 'continue', from: 0, to: 50, begin: 0, end: 50 },
  { label: 'continue_no', from: 50, to: 87, begin: 50, end: 85 },
  { label: 'continue_yes', from: 87, to: 127, begin: 85, end: 124 },
  { label: 'gameover', from: 127, to: 181, begin: 124, end: 238 },
];
const FRAMES = 238;
/** The movie is drawn 600 pixels high, and the desktop version shows it 640 pixels high. */
const ZOOM = 640 / 600;
const [WIDE, HIGH] = [1068, 480];

function result(): PackageSource['movies'] {
  const book = new PictureBook();
  const placed = CUTS.flatMap(({ from, to, begin, end }) =>
    loss.cels.flatMap((cel): Placed[] => {
      const first = Math.max(from, cel.from);
      const last = Math.min(to, cel.from + cel.hold);
      // The last picture of a part stays until the part is over.
      const until = last === to ? end : Math.min(end, last - from + begin);
      if (first >= last || first - from + begin >= until) return [];
      const { x = 0, y = 0, stretchX = 1, stretchY = 1 } = cel;
      const zoomed = { x: x * ZOOM, y: y * ZOOM, stretchX: stretchX * ZOOM, stretchY: stretchY * ZOOM };
      return [{ from: first - from + begin, to: until, key: book.keyframe({ ...cel, ...zoomed }) }];
    }),
  );
  const button = (mcName: string, [x, y]: readonly [number, number], from: number, to: number): Placed => ({
    from,
    to,
    key: { libName: mcName, mcName, x: x * ZOOM, y: y * ZOOM, a: ZOOM, d: ZOOM },
  });
  const [[again, left], [enough, right]] = ANSWERS;
  const still = (key: Keyframe) => symbol(1, [[key]]);
  const symbols = {
    root: still({ libName: 'result', x: 0, y: 0, mcName: 'result' }),
    result: symbol(
      FRAMES,
      [
        ...stack(placed),
        ...stack([
          button('btn_yes', left, 38, 50),
          button('btn_no', right, 38, 50),
          button('btn_back', BACK_AT, 178, FRAMES),
        ]),
      ],
      { frameLabels: Object.fromEntries(CUTS.map(({ label, begin, end }) => [label, { begin, end }])) },
    ),
    btn_yes: still(book.keyframe({ drawing: again })),
    btn_no: still(book.keyframe({ drawing: enough })),
    btn_back: still(book.keyframe({ drawing: back })),
  };
  return [
    { name: 'fightuiresult', symbols, pictures: book.pictures, density: 1.5, sheets: 1, soft: true },
    curtain(),
  ];
}

/** A dark cloth that covers the screen and disappears again. */
function curtain(): NonNullable<PackageSource['movies']>[number] {
  const book = new PictureBook();
  const cloth = fill(16, 16, '#120c1c');
  const steps = 12;
  const strength = [...Array(steps).keys()].map((i) => (i + 1) / steps);
  const shown = [...strength, ...[...strength].reverse()].map((alpha) =>
    book.keyframe({ drawing: cloth, stretchX: WIDE / 16, stretchY: HIGH / 16, alpha }),
  );
  const frameLabels = { fadin: { begin: 0, end: steps }, fadout: { begin: steps, end: steps * 2 } };
  return {
    name: 'trans',
    symbols: { root: symbol(steps * 2, [shown], { frameLabels }) },
    pictures: book.pictures,
    density: 1,
    sheets: 1,
  };
}

/** The background of the movie, as wide as the widest screen. */
const behind = (name: string, view: string, scale: number) => ({
  name,
  drawing: collage(WIDE, HIGH, [
    `<rect width="${WIDE}" height="${HIGH}" fill="#17123a"/><g transform="translate(${WIDE / 2} 0) scale(${scale})">${view}</g>`,
  ]),
  density: 1,
  soft: 'painted' as const,
});

/** Resources that only the desktop version uses: its font, its list of keys, its last screen and its curtain. */
export const desktopSource = (): PackageSource => ({
  movies: result(),
  sheets: [{ name: 'font1', pictures: bitmapFont(), density: 2 }],
  pictures: [
    behind('fighuiresult_failor_bg', darkLane().svg, WIDE / 800),
    behind('fighuiresult_success_bg', litTown().svg, WIDE / 640),
    { name: 'movelistForTwo', drawing: moveListForTwo, density: 1.5 },
  ],
});
