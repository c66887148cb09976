import type { Ink, Path, Pt, Tone } from '../art/Ink';
import type { Hand } from './Pose';
import type { Space } from './Space';

/** Hands are drawn a little too large, so that gestures can be read. */
const HAND_SCALE = 1.14;

type Draw = (ink: Ink, at: Space, r: number, skin: Tone) => void;

/** x points away from the forearm; the thumb is on top. */
const HANDS: Readonly<Record<Hand, Draw>> = {
  /** Four knuckles in a row and the thumb across them. */
  fist(ink, at, r, skin) {
    const palm: Pt[] = [
      [-r * 0.75, -r * 0.7],
      [r * 0.3, -r * 0.98],
      [r * 0.95, -r * 0.78],
      [r * 1.2, -r * 0.3],
      [r * 1.14, r * 0.3],
      [r * 0.85, r * 0.8],
      [r * 0.2, r * 0.96],
      [-r * 0.75, r * 0.66],
    ];
    ink.shape(at.blob(palm, 0.15), skin);
    for (const y of [-0.42, 0, 0.42]) stroke(ink, at, r, skin, [0.5, y], [1.12, y * 0.9]);
    stroke(ink, at, r, skin, [-0.3, -0.5], [0.3, -0.2], [0.62, 0.28]);
  },

  /** Hangs loosely: fingers a little bent, the thumb in front. */
  rest(ink, at, r, skin) {
    const finger = fingerOf(at, r);
    ink.shape(
      [
        at.blob(
          [
            [-r * 0.7, r * 0.66],
            [r * 0.6, r * 0.86],
            [r * 1.56, r * 0.66],
            [r * 1.72, r * 0.14],
            [r * 1.1, -r * 0.5],
            [r * 0.3, -r * 0.86],
            [-r * 0.75, -r * 0.6],
          ],
          0.15,
        ),
        finger([0, -0.5], [0.62, -1], [1.25, -0.98]),
      ],
      skin,
    );
    stroke(ink, at, r, skin, [0.7, -0.16], [1.2, 0.02], [1.6, 0.4]);
    stroke(ink, at, r, skin, [0.5, 0.26], [0.94, 0.4], [1.2, 0.74]);
  },

  /** The fingers fan out, the longest in the middle. */
  open(ink, at, r, skin) {
    const finger = fingerOf(at, r);
    ink.shape(
      [
        at.blob(
          [
            [-r * 0.75, r * 0.64],
            [r * 0.5, r * 0.86],
            [r * 0.95, 0],
            [r * 0.5, -r * 0.84],
            [-r * 0.75, -r * 0.62],
          ],
          0.16,
        ),
        finger([0.5, -0.5], [1.3, -0.82], [1.95, -0.86]),
        finger([0.6, -0.12], [1.5, -0.2], [2.2, -0.1]),
        finger([0.6, 0.28], [1.4, 0.4], [2, 0.58]),
        finger([0.4, 0.6], [1.05, 0.94], [1.5, 1.2]),
        finger([-0.2, -0.4], [0.2, -1.3], [0.75, -1.85]),
      ],
      skin,
    );
  },

  /** The index finger is stretched out, the others are closed. */
  point(ink, at, r, skin) {
    const finger = fingerOf(at, r);
    ink.shape([finger([0.3, -0.5], [1.4, -0.56], [2.5, -0.5])], skin);
    HANDS.fist(ink, at, r * 0.94, skin);
  },
};

export const drawHand = (hand: Hand, ink: Ink, at: Space, r: number, skin: Tone): void =>
  HANDS[hand](ink, at, r * HAND_SCALE, skin);

/** Draws the fingers round a handle that runs along x. */
export function drawGrip(ink: Ink, at: Space, radius: number, skin: Tone): void {
  const r = radius * HAND_SCALE;
  const knuckles: Pt[] = [
    [-r * 0.95, -r * 0.5],
    [-r * 0.6, -r * 0.94],
    [r * 0.6, -r * 0.98],
    [r * 1, -r * 0.5],
    [r * 0.98, r * 0.5],
    [r * 0.56, r * 0.96],
    [-r * 0.6, r * 0.92],
    [-r * 0.98, r * 0.4],
  ];
  ink.shape(at.blob(knuckles, 0.15), skin);
  for (const x of [-0.46, 0, 0.46]) stroke(ink, at, r, skin, [x, -0.1], [x * 1.06, 0.84]);
  stroke(ink, at, r, skin, [-0.7, -0.34], [0, -0.2], [0.72, -0.4]);
}

const fingerOf =
  (at: Space, r: number) =>
  (...points: readonly Pt[]): Path =>
    at.band(
      points.map(([x, y]): Pt => [x * r, y * r]),
      [r * 0.36, r * 0.34, r * 0.27],
    );

function stroke(ink: Ink, at: Space, r: number, skin: Tone, ...points: readonly Pt[]): void {
  ink.stroke(
    points.map(([x, y]) => at.at(x * r, y * r)),
    skin.line,
    ink.lineWidth * 0.85,
  );
}
