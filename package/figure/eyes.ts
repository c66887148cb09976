import { type Ink, mix, type Path, type Pt } from '../art/Ink';
import { BROWS, EYES } from './features';
import type { Look } from './Look';
import { CLOSE, MIENS, type Mien } from './mien';
import { drawBrowsNear, drawEyesNear } from './near/eyes';
import type { Face } from './Pose';
import type { Space } from './Space';

/** The centre of an eye, and its half width and height. */
interface Socket {
  readonly at: Pt;
  readonly reach: Pt;
  /** On the far side of the face, where little is seen of the corners. */
  readonly isFar: boolean;
}

const NEAR: Socket = { at: [4, -0.2], reach: [2.15, 2.35], isFar: false };
const FAR: Socket = { at: [7.15, -0.3], reach: [1, 2.1], isFar: true };

/** Measures of an eye in its mood. */
interface Eye {
  readonly x: number;
  readonly y: number;
  readonly wide: number;
  readonly tall: number;
  /** Horizontal centre of the iris. */
  readonly pupil: number;
  /** Height of the opening above and below the centre. */
  readonly up: number;
  readonly floor: number;
  /** How far the outer corner hangs down. */
  readonly corner: number;
  /** How high the upper lid is at the temple, in the middle and beside the nose, as shares of `up`. */
  readonly lid: readonly [temple: number, middle: number, nose: number];
}

export function drawEyes(ink: Ink, head: Space, look: Look, mien: Mien): void {
  if (head.size > CLOSE) {
    drawEyesNear(ink, head, look, mien);
    return;
  }
  drawEye(ink, head, look, NEAR, mien.wink ? { ...mien, lids: [0, 0.5] } : mien);
  drawEye(ink, head, look, FAR, mien);
}

/** Draws an eye, opened as far as the mood and the features allow. */
function drawEye(ink: Ink, head: Space, look: Look, { at: [x, y], reach, isFar }: Socket, mien: Mien): void {
  const { eyes: cut = 'wide', lashes } = look.features ?? {};
  const { lids, slant = 0, squeezed } = mien;
  const [upper, lower] = lids;
  const shape = EYES[cut];
  const [wide, tall] = [reach[0] * shape.wide, reach[1] * shape.tall];
  const dark = mix(look.skin, '#170c16', 0.9);
  if (squeezed || upper === 0 || cut === 'slits') {
    const isSmall = wide < 1.5;
    const sleeps = lower === 0 && upper === 0;
    const line = squeezed
      ? squeezedLids(x, y, wide * (isSmall ? 0.7 : 1), tall)
      : shutLids(x, y, wide * (isSmall ? 0.6 : 1), tall * (sleeps ? 0.42 : -0.5));
    ink.line(head.line(line), dark, 0.95 * head.size);
    return;
  }
  const eye: Eye = {
    x,
    y,
    wide,
    tall,
    pupil: x + wide * 0.26,
    up: tall * Math.min(upper, cut === 'narrow' ? upper * shape.lid : shape.lid),
    floor: tall * (1 - lower * 0.7) * 0.92,
    corner: shape.corner * (isFar ? 0.3 : 1),
    lid: [1 + Math.min(0, slant), 1 - Math.abs(slant) * 0.3, 1 - Math.max(0, slant)],
  };
  drawBall(ink, head, eye, look.eyes);
  drawLid(ink, head, eye, dark, slant > 0 ? 0.4 : 0.24);
  if (lashes) drawLashes(ink, head, eye, dark);
}

/** Two lids that meet towards the nose. */
const squeezedLids = (x: number, y: number, wide: number, tall: number): Pt[] => [
  [x - wide * 0.9, y - tall * 0.62],
  [x + wide * 0.95, y + 0.35],
  [x - wide * 0.9, y + tall * 0.66],
];

/** One line: curved up in a smile, down in sleep. */
const shutLids = (x: number, y: number, wide: number, bow: number): Pt[] => [
  [x - wide, y + 0.5],
  [x - 0.2, y + 0.5 + bow],
  [x + wide * 0.9, y + 0.4],
];

/** Draws the white of the eye and the iris, which both lids cover in part. */
function drawBall(
  ink: Ink,
  head: Space,
  { x, y, wide, tall, pupil, up, floor, corner, lid }: Eye,
  color: string,
): void {
  const [temple, middle, nose] = lid;
  const opening: Pt[] = [
    [x - wide, y + 0.1 + corner],
    [x - wide * 0.5, y - up * 0.86 * temple + corner * 0.5],
    [x + wide * 0.3, y - up * middle],
    [x + wide, y - up * 0.34 * nose],
    [x + wide * 0.8, y + floor * 0.66],
    [x, y + floor],
    [x - wide * 0.66, y + floor * 0.74],
  ];
  ink.flat(head.blob(opening, 0.15), '#ffffff');
  const iris = (share: number): Path => {
    const top = Math.max(-up * 0.9 * middle, -tall * 0.84 * share);
    const low = Math.min(floor * 0.92, tall * 0.84 * share);
    const w = wide * 0.6 * share;
    return head.blob(
      [
        [pupil - w, y],
        [pupil - w * 0.7, y + top * 0.78],
        [pupil, y + top],
        [pupil + w * 0.7, y + top * 0.78],
        [pupil + w, y],
        [pupil + w * 0.7, y + low * 0.78],
        [pupil, y + low],
        [pupil - w * 0.7, y + low * 0.78],
      ],
      0.17,
    );
  };
  ink.flat(iris(1), mix(color, '#100814', 0.35));
  ink.flat(iris(0.82), color);
  ink.flat(iris(0.5), '#100814');
}

function drawLid(
  ink: Ink,
  head: Space,
  { x, y, wide, up, corner, lid: [temple, middle, nose] }: Eye,
  dark: string,
  end: number,
): void {
  const edge: Pt[] = [
    [x - wide * 1.16, y + 0.3 + corner * 1.15],
    [x - wide * 0.55, y - up * 0.9 * temple + corner * 0.5],
    [x + wide * 0.3, y - up * 1.06 * middle],
    [x + wide * 1.06, y - up * 0.3 * nose],
  ];
  ink.flat(head.band(edge, [0.2, 0.52, 0.5, end]), dark);
}

function drawLashes(ink: Ink, head: Space, { x, y, wide, up }: Eye, dark: string): void {
  const lashes: Pt[] = [
    [x - wide * 0.7, y - up * 0.6],
    [x - wide * 1.55, y - up * 0.75],
  ];
  ink.flat(head.band(lashes, [0.42, 0.08]), dark);
}

/** Draws the brows. They show through hair that hangs over them, so that a fringe hides no expression. */
export function drawBrows(ink: Ink, head: Space, look: Look, face: Face): void {
  if (head.size > CLOSE) {
    drawBrowsNear(ink, head, look, face);
    return;
  }
  const { brows, features = {} } = look;
  const [inner, outer] = MIENS[face].brow;
  const [thick, rise] = BROWS[features.brow ?? 'plain'];
  const middle = (inner + outer) / 2 - 0.45 - rise;
  ink.flat(
    head.band(
      [
        [1.3, outer + 0.1],
        [3.6, middle],
        [5.8, inner],
      ],
      [0.3 * thick, 0.78 * thick, 0.86 * thick],
    ),
    brows,
  );
  ink.flat(
    head.band(
      [
        [6.5, inner],
        [7.7, middle],
      ],
      [0.74 * thick, 0.44 * thick],
    ),
    brows,
  );
}
