import { type Ink, mix, Path, type Pt, type Tone, tone } from '../art/Ink';
import { drawEyes } from './eyes';
import { type Features, JAWS, NOSES } from './features';
import type { Look } from './Look';
import { CLOSE, MIENS } from './mien';
import { lips, mouth, wrinkles } from './mouth';
import type { Face } from './Pose';
import type { Space } from './Space';

/** A face turned three quarters to the right, in the space of its skull: about 8 to each side. */
export function drawFace(ink: Ink, head: Space, look: Look, face: Face): void {
  const features = look.features ?? {};
  const mien = MIENS[face];
  const skin = tone(look.skin);
  const line = ink.lineWidth;
  const close = head.size > CLOSE;
  const [chin, ...bone] = JAWS[features.jaw ?? 'round'];
  const [tip, lip] = NOSES[features.nose ?? 'straight'];
  const drop = mien.jaw;
  const skull = head.blob(
    [
      [-7.2, 0.4],
      [-6.4, -5.4],
      [-1, -8.4],
      [4.6, -7],
      [7.2, -3],
      [7, -0.7],
      tip,
      lip,
      [7.4, 4.6 + drop * 0.4],
      [chin[0], chin[1] + drop],
      ...bone.map(([x, y], i): Pt => [x, y + drop * (i === 0 ? 0.9 : i === 1 ? 0.4 : 0)]),
    ],
    0.15,
  );
  ink.shape(skull, skin, { lit: [ink.light[0] * 1.3, ink.light[1] * 1.1] });
  if (features.stubble) stubble(ink, head, look, drop);
  if (close) shadeFace(ink, head, look, features, skin, skull);
  ear(ink, head, skin);
  drawEyes(ink, head, look, mien);
  if (close)
    ink.line(
      head.line([
        [tip[0] - 1.5, tip[1] + 0.9],
        [tip[0] - 0.9, tip[1] + 1.05],
      ]),
      skin.line,
      line * 0.5,
      0.8,
    );
  if (features.lips) lips(ink, head, features.lips, mien);
  mouth(ink, head, skin, mien, drop);
  if (features.scar) scar(ink, head, skin);
  if (features.old) wrinkles(ink, head, skin, close);
}

/** Where the face turns away from the light: behind the cheek bone, down to the chin. */
const SIDE: readonly Pt[] = [
  [-4.6, -4.6],
  [-1.2, -4],
  [-1, -0.8],
  [0.9, 1.2],
  [0.4, 3.4],
  [1.9, 5.8],
  [2.2, 11],
  [-2, 11],
  [-6, 8],
  [-7, 3],
];

const UNDER_HAIR: readonly Pt[] = [
  [-3.6, 0.6],
  [-2.6, -4.6],
  [2, -5.4],
  [7, -4.6],
  [6.9, -2.9],
  [4, -3.3],
  [0.4, -2.7],
  [-1.4, -0.4],
  [-1.8, 3.4],
];

function shadeFace(ink: Ink, head: Space, look: Look, features: Features, skin: Tone, skull: Path): void {
  const [side, brow] = [head.blob(SIDE, 0.07), head.blob(UNDER_HAIR, 0.14)];
  ink.cast(new Path(side.d + brow.d, [...side.hull, ...brow.hull]), skull, [0, 0], 0.24);
  ink.flat(head.ellipse(3, 3.3, 2, 1.05), mix(look.skin, '#e0432e', features.rosy ? 0.55 : 0.32), 0.55);
  const [[noseX, noseY], [lipX, lipY]] = NOSES[features.nose ?? 'straight'];
  ink.flat(head.ellipse(noseX - 1.3, noseY - 0.7, 0.42, 0.6), skin.light, 0.9);
  // Its near side lies in its own shadow.
  ink.flat(
    head.blob(
      [
        [5.9, -0.6],
        [6.7, 0.9],
        [noseX - 1.5, noseY + 0.5],
        [lipX - 0.5, lipY],
        [5.5, 2.5],
        [5.8, 1],
      ],
      0.08,
    ),
    skin.shade,
    0.6,
  );
  if (features.mole) ink.flat(head.ellipse(2.6, 4.3, 0.42), skin.line, 0.95);
  if (features.gaunt)
    ink.flat(
      head.blob([
        [-2.2, 2.8],
        [0.6, 4.1],
        [3, 4],
        [2.6, 5.9],
        [0.4, 5.4],
      ]),
      skin.shade,
      0.5,
    );
  if (!features.freckles) return;
  for (const [x, y] of [
    [1.8, 2.6],
    [2.7, 3.4],
    [3.6, 2.7],
    [4.5, 3.3],
    [6.9, 2.6],
    [1.9, 3.9],
    [3.5, 4.1],
  ]) {
    ink.flat(head.ellipse(x, y, 0.22), mix(look.skin, '#7a3418', 0.6), 0.9);
  }
}

function stubble(ink: Ink, head: Space, { skin, brows }: Look, drop: number): void {
  const cheek: Pt[] = [
    [-3.4, 3.6],
    [0.6, 4.4],
    [3, 3.7],
    [6.9, 3.6],
    [6.8, 6 + drop * 0.6],
    [5, 7.7 + drop],
    [2, 7.5 + drop * 0.8],
    [-2, 6],
  ];
  ink.flat(head.blob(cheek, 0.15), mix(skin, brows, 0.6), 0.5);
}

function scar(ink: Ink, head: Space, skin: Tone): void {
  const cut: Pt[] = [
    [1.2, -3.4],
    [1.9, 0.6],
    [1.4, 4.4],
  ];
  ink.stroke(
    cut.map(([x, y]) => head.at(x, y)),
    mix(skin.base, '#fff0e6', 0.6),
    1.1 * head.size,
  );
  ink.line(head.line(cut), mix(skin.base, '#8a2a2a', 0.5), 0.26 * head.size, 0.9);
}

function ear(ink: Ink, head: Space, skin: Tone): void {
  ink.shape(
    head.blob(
      [
        [-1.5, -0.6],
        [-3, -1.2],
        [-4.2, 0.4],
        [-3.5, 2.8],
        [-2, 3.9],
        [-1.2, 2.4],
      ],
      0.17,
    ),
    skin,
    { line: ink.lineWidth * 0.75 },
  );
  const shell: Pt[] = [
    [-1.7, 0.3],
    [-2.8, -0.5],
    [-3.5, 0.7],
    [-2.8, 2.6],
    [-2.5, 1.2],
  ];
  ink.flat(head.blob(shell, 0.16), skin.shade, 0.85);
}
