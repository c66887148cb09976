import type { Drawing } from '../art/Drawing';
import { Ink, mix, n, Path, type Pt, tone } from '../art/Ink';
import { actOf } from './acting';
import { borne, standOf } from './bearing';
import { drawBody } from './body';
import { PORTRAITS, type Portrait } from './contract';
import type { Body, Look } from './Look';
import { SHOTS, TEMPERS } from './near/shots';
import type { Face, Pose } from './Pose';
import { bodyAtRest } from './stance';

/** Scale of the skull, and where its middle lies, as shares of the portrait's size. */
const VIEWS: Readonly<Record<Portrait, readonly [zoom: number, x: number, y: number]>> = {
  icon: [2.2, 0.52, 0.54],
  card: [2.7, 0.27, 0.5],
  hud: [2.9, 0.5, 0.6],
  cutIn: [7.4, 0.5, 0.56],
  win: [5.2, 0.5, 0.36],
};

/** Width of the coloured rim light on a winner. */
const WIN_RIM: Pt = [3, 1.6];

/** The hands stay out of most portraits, so that nothing hides the face. */
const POSTURES = {
  near: { lean: 6, head: -2, near: [-5, 17], far: [3, 17], arm: 90 },
  win: { lean: -5, head: 1, near: [11, 9], far: [-3, 15], arm: -60, hip: [0, -28] },
} as const satisfies Record<string, Partial<Pose>>;

const emptied = new WeakMap<Look, Look>();

/** Returns the look without held things: only an end of them would be seen. */
function emptyHanded(look: Look): Look {
  const known = emptied.get(look);
  if (known) return known;
  const parts = look.parts.filter(({ after, inFarHand }) => after !== 'held' && !inFarHand);
  const empty = { ...look, parts };
  emptied.set(look, empty);
  return empty;
}

const wonWith = (look: Look): Face => actOf(look, 'victory').at(-1)?.face ?? 'smile';

/**
 * The face in most portraits: the one that the look sets for them, else that of the victory, unless its eyes are shut.
 */
function ownFace(look: Look): Face {
  const won = wonWith(look);
  return look.portrait?.pose?.face ?? (won === 'shut' ? 'calm' : won);
}

/**
 * Scale and drop of the head that make room for what is worn on it. Small portraits need the face more than the hat.
 */
function roomFor(kind: Portrait, { portrait: { near = 1, low = 0 } = {} }: Look): Pt {
  if (kind === 'win') return [1, 0];
  return kind === 'icon' ? [near ** 0.45, low * 0.6] : [near, low];
}

/** Draws head and shoulders at the size at which they are seen. */
export function portraitDrawing(kind: Portrait, person: Look, face = 1): Drawing {
  if (kind === 'cutIn') return cutIn(emptyHanded(person), face);
  const isWin = kind === 'win';
  const look = isWin ? person : emptyHanded(person);
  const { width, height } = PORTRAITS[kind];
  const { pose: own } = look.portrait ?? {};
  const [near, low] = roomFor(kind, look);
  const [zoom, x, y] = VIEWS[kind];
  const pose: Pose = {
    ...standOf(look),
    ...POSTURES[isWin ? 'win' : 'near'],
    ...own,
    face: isWin ? wonWith(look) : ownFace(look),
  };
  const body = bodyAtRest(pose, look, zoom * near, [-1.6, 0]);
  const drawing = placed(body, [width * x, height * (y + low)], [width, height]);
  const svg = isWin ? shone(drawing, look, WIN_RIM) : backdrop(width, height, look) + drawing.svg;
  return { ...drawing, svg };
}

/** Draws the close-up of a super move, with a rim light in the fighter's own colour. */
function cutIn(look: Look, face: number): Drawing {
  const { width, height } = PORTRAITS.cutIn;
  const moods = TEMPERS[ownFace(look)];
  const mood = moods[(face - 1) % moods.length];
  const { near, roll, at, light, rim, lean, head } = SHOTS[mood];
  const pose = borne({ ...standOf(look), ...POSTURES.near, lean, head, face: mood }, look);
  const body = bodyAtRest(pose, look, (VIEWS.cutIn[0] * near) / look.build.head, [-1.6, 0]);
  const drawing = placed(body, [width * at[0], height * at[1]], [width, height], light, roll);
  return { ...drawing, svg: shone(drawing, look, rim) };
}

/** Adds a coloured rim light inside the outline. */
function shone({ svg, width, height }: Drawing, { glow, accent }: Look, [x, y]: Pt): string {
  const beyond = `x="-20" y="-20" width="${width + 40}" height="${height + 40}"`;
  return (
    `<filter id="rim" filterUnits="userSpaceOnUse" ${beyond} color-interpolation-filters="sRGB">` +
    `<feMorphology in="SourceAlpha" operator="erode" radius="2" result="body"/><feOffset dx="${x}" dy="${y}" result="moved"/>` +
    '<feComposite in="body" in2="moved" operator="out" result="edge"/>' +
    `<feFlood flood-color="${glow?.[1] ?? accent}"/><feComposite in2="edge" operator="in"/>` +
    '<feBlend in2="SourceGraphic" mode="hard-light"/></filter>' +
    `<g filter="url(#rim)">${svg}</g>`
  );
}

/** Draws a body with the middle of its skull at a given place in the picture. */
function placed(body: Body, [x, y]: Pt, [width, height]: Pt, light?: Pt, roll = 0): Drawing {
  const { head, look } = body;
  const [wide, tall] = proportions(look);
  // A tilted drawing needs more than its box.
  const more = width * 0.3;
  const { svg } = drawBody(
    body,
    [head.x - x - more, head.y - y - more, width + more * 2, height + more * 2],
    light,
  );
  const place = `translate(${n(x)} ${n(y)})rotate(${roll})scale(${n(wide)} ${n(tall)})translate(${n(-head.x)} ${n(-head.y)})`;
  return { svg: `<g transform="${place}">${svg}</g>`, x: 0, y: 0, width, height };
}

/** Width and height of the head, with all that is worn on it: broad for heavy builds, long for lean ones. */
function proportions({ build, features = {} }: Look): Pt {
  const long = {
    fine: 0.03,
    long: 0.05,
    pointed: 0.04,
    round: -0.02,
    shy: -0.02,
    square: -0.01,
    heavy: -0.01,
    soft: -0.05,
  };
  const tall = long[features.jaw ?? 'round'] - (build.shoulders - 6.4) * 0.018;
  return [1 - tall, 1 + tall];
}

/** Draws the background of a small portrait: a colour with rays from behind the head. */
function backdrop(width: number, height: number, look: Look): string {
  const ink = new Ink(0);
  const color = look.portrait?.behind ?? look.accent;
  const dark = mix(color, '#1a1430', 0.62);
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
      tone(color).shade,
      0.55,
    );
  }
  return ink.drawing(0).svg;
}
