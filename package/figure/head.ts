import { type Ink, mix, type Pt, type Tone, tone } from '../art/Ink';
import { drawEyes } from './eyes';
import { JAWS, NOSES } from './features';
import type { Look } from './Look';
import { CLOSE, MIENS } from './mien';
import { lips, mouth, wrinkles } from './mouth';
import { drawFaceNear } from './near/face';
import type { Face } from './Pose';
import type { Space } from './Space';

/** Draws a face turned three quarters to the right, in the space of its skull: about 8 to each side. */
export function drawFace(ink: Ink, head: Space, look: Look, face: Face): void {
  if (head.size > CLOSE) {
    drawFaceNear(ink, head, look, face);
    return;
  }
  const features = look.features ?? {};
  const mien = MIENS[face];
  const skin = tone(look.skin);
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
  ear(ink, head, skin);
  drawEyes(ink, head, look, mien);
  if (features.lips) lips(ink, head, features.lips, mien);
  mouth(ink, head, skin, mien, drop);
  if (features.scar) scar(ink, head, skin);
  if (features.old) wrinkles(ink, head, skin);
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
  ink.stroke(head.all(cut), mix(skin.base, '#fff0e6', 0.6), 1.1 * head.size);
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
