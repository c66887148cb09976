import type { Drawing } from '../art/Drawing';
import { Ink, mix, Path, type Pt, tone } from '../art/Ink';
import { standOf } from './bearing';
import { drawBody } from './body';
import { PORTRAITS, type Portrait } from './contract';
import type { Look } from './Look';
import type { Face, Pose } from './Pose';
import { bodyAtRest } from './stance';

/** How large the skull is shown, and where its middle stands in the picture, as shares of its size. */
const VIEWS: Readonly<Record<Portrait, readonly [zoom: number, x: number, y: number]>> = {
  icon: [1.7, 0.54, 0.46],
  card: [3.6, 0.3, 0.57],
  hud: [2.9, 0.5, 0.6],
  cutIn: [7.4, 0.5, 0.56],
  win: [5.2, 0.5, 0.36],
};

const CUT_INS: readonly Face[] = ['fierce', 'shout', 'smile', 'calm', 'shut'];

/** A mood takes the whole head, so that one sees it behind a mask, too. */
const CARRIAGE: Partial<Record<Face, Partial<Pose>>> = {
  fierce: { lean: 16, head: 3 },
  shout: { lean: 22, head: -26 },
  smile: { lean: -10, head: -5 },
  calm: { lean: 0, head: 1 },
  shut: { lean: 12, head: 12 },
};

/** Hands stay out of the picture, so that nothing hides a face. */
const POSTURES = {
  near: { lean: 6, head: -2, near: [-5, 17], far: [3, 17], arm: 90 },
  win: { lean: -5, head: 1, near: [11, 9], far: [-3, 15], arm: -60, hip: [0, -28] },
} as const satisfies Record<string, Partial<Pose>>;

const emptied = new WeakMap<Look, Look>();

/** Without what he holds: of a tool only a loose end would be seen. */
function emptyHanded(look: Look): Look {
  const known = emptied.get(look);
  if (known) return known;
  const parts = look.parts.filter(({ after, inFarHand }) => after !== 'held' && !inFarHand);
  const empty = { ...look, parts };
  emptied.set(look, empty);
  return empty;
}

/** A head and shoulders, drawn as large as they are seen. */
export function portraitDrawing(kind: Portrait, person: Look, face = 1): Drawing {
  const look = kind === 'win' ? person : emptyHanded(person);
  const { width, height } = PORTRAITS[kind];
  const sitting = kind === 'cutIn' ? {} : (look.portrait ?? {});
  const { near = 1, low = 0 } = kind === 'win' ? {} : sitting;
  const [usual, x, high] = VIEWS[kind];
  const [zoom, y] = [usual * near, high + low];
  const mood: Face =
    kind === 'cutIn' ? CUT_INS[(face - 1) % CUT_INS.length] : kind === 'win' ? 'smile' : 'fierce';
  const pose: Pose = {
    ...standOf(look),
    ...POSTURES[kind === 'win' ? 'win' : 'near'],
    ...(kind === 'cutIn' ? CARRIAGE[mood] : {}),
    face: mood,
    ...sitting.pose,
    ...(kind === 'win' && { face: mood }),
  };
  const body = bodyAtRest(pose, look, zoom, [-1.6, 0]);
  const shift: Pt = [width * x - body.head.x, height * y - body.head.y];
  const drawn = drawBody(body, [-shift[0], -shift[1], width, height]);
  const back = kind === 'cutIn' || kind === 'win' ? '' : backdrop(width, height, look);
  const svg = `${back}<g transform="translate(${shift[0].toFixed(1)} ${shift[1].toFixed(1)})">${drawn.svg}</g>`;
  return { svg, x: 0, y: 0, width, height };
}

/** Small pictures stand on a colour of their own, with rays from behind the head. */
function backdrop(width: number, height: number, look: Look): string {
  const ink = new Ink(0);
  const dark = mix(look.accent, '#1a1430', 0.62);
  ink.flat(
    Path.polygon([
      [0, 0],
      [width, 0],
      [width, height],
      [0, height],
    ]),
    dark,
  );
  for (let i = 0; i < 6; i++) {
    const x = (i / 5) * width * 1.3 - width * 0.15;
    ink.flat(
      Path.polygon([
        [width / 2, height * 1.1],
        [x, -6],
        [x + width * 0.11, -6],
      ]),
      tone(look.accent).shade,
      0.55,
    );
  }
  return ink.drawing(0).svg;
}
