import { type Ink, mix, type Path, type Pt, type Tone, tone } from '../../art/Ink';
import { JAWS } from '../features';
import type { Look } from '../Look';
import { MIENS } from '../mien';
import type { Face } from '../Pose';
import type { Space } from '../Space';
import { drawEyesNear } from './eyes';
import { drawMouthNear } from './mouth';
import { drawNose, noseOf } from './nose';
import { planes } from './planes';

/**
 * Draws the face for portraits and cut-ins, turned three quarters to the right. Everything lies where the small face of
 * the fight has it, so that hair, hats, masks and glasses fit both.
 */
export function drawFaceNear(ink: Ink, head: Space, look: Look, face: Face): void {
  const features = look.features ?? {};
  const mien = MIENS[face];
  const skin = tone(look.skin);
  const [nose, skull] = [noseOf(features), skullOf(head, look, mien.jaw)];
  ink.shape([skull, nose.outline(head)], skin, {
    lit: [ink.light[0] * 0.5, ink.light[1] * 0.5],
    gloss: false,
  });
  if (features.stubble) shaven(ink, head, look, skull, mien.jaw);
  planes(ink, head, look, skull, mien);
  drawEar(ink, head, skin);
  drawEyesNear(ink, head, look, mien);
  drawNose(ink, head, nose, look);
  drawMouthNear(ink, head, look, mien);
  marks(ink, head, look, skull);
}

/** How full the cheeks are, which depends on the build. */
const fullness = ({ build, features = {} }: Look): number =>
  features.gaunt ? -0.7 : Math.min(0.9, build.belly * 0.16 + (features.jaw === 'soft' ? 0.4 : 0));

function skullOf(head: Space, look: Look, drop: number): Path {
  const { jaw = 'round', brow, lashes, old } = look.features ?? {};
  // Faces with lashes have a finer jaw here than in the fight, unless they are old.
  const fine = lashes && !old ? 0.78 : 1;
  const [chin, ...bone] = JAWS[jaw].map(([x, y]): Pt => [x, 6 + (y - 6) * fine]);
  const full = fullness(look);
  const ridge = brow === 'thick' || brow === 'bushy' ? 0.45 : 0;
  return head.blob(
    [
      [-7.2, 0.4],
      [-6.4, -5.4],
      [-1, -8.4],
      [4.4, -7.2],
      [7, -4.6],
      [7.9 + ridge, -2.3],
      [7.75, -0.7],
      [8.35 + full * 0.5, 1.1],
      [8 + full * 1.1, 3.4],
      [7.5 + full * 0.9, 5.2 + drop * 0.5],
      [chin[0] + 0.9, chin[1] - 0.5 + drop],
      [chin[0] - 0.9, chin[1] + 0.3 + drop],
      ...bone.map(
        ([x, y], i): Pt => [x - full * 0.4, y + full * 0.3 + drop * (i === 0 ? 0.8 : i === 1 ? 0.35 : 0)],
      ),
    ],
    jaw === 'square' || jaw === 'heavy' ? 0.12 : 0.15,
  );
}

function shaven(ink: Ink, head: Space, { skin, brows }: Look, skull: Path, drop: number): void {
  const cheek: Pt[] = [
    [-3.8, 2.6],
    [0.4, 4.6],
    [3.4, 3.7],
    [6.6, 3.5],
    [8.6, 4],
    [8, 12 + drop],
    [0, 12 + drop],
    [-5, 6],
  ];
  ink.within(skull, head.blob(cheek, 0.12), mix(skin, mix(brows, '#28304a', 0.5), 0.5), 0.5);
}

function drawEar(ink: Ink, head: Space, skin: Tone): void {
  const ear: Pt[] = [
    [-1.5, -0.9],
    [-2.9, -1.7],
    [-4.3, -0.9],
    [-4.2, 1],
    [-3.2, 2.7],
    [-2.2, 4],
    [-1.3, 2.9],
  ];
  ink.shape(head.blob(ear, 0.17), skin, { line: ink.lineWidth * 0.7 });
  const shell: Pt[] = [
    [-1.9, -0.3],
    [-2.9, -0.9],
    [-3.6, 0],
    [-3.3, 1.4],
    [-2.4, 2.5],
    [-2.1, 1.5],
    [-2.6, 0.6],
  ];
  ink.flat(head.blob(shell, 0.15), mix(skin.shade, skin.line, 0.25));
  ink.flat(head.ellipse(-2.7, 1.9, 0.4, 0.5), skin.base);
}

/** Draws mole, freckles and scar. */
function marks(ink: Ink, head: Space, { skin, features = {} }: Look, skull: Path): void {
  const { scar, mole, freckles } = features;
  const dark = tone(skin).line;
  if (mole) ink.flat(head.ellipse(2.9, 4.3, 0.36), dark);
  if (freckles)
    for (const [x, y, r] of [
      [2, 2.3, 0.2],
      [2.8, 3, 0.26],
      [3.6, 2.3, 0.22],
      [4.5, 2.9, 0.2],
      [7.7, 2.2, 0.2],
      [7.3, 2.9, 0.18],
      [1.6, 3.3, 0.16],
      [3.7, 3.5, 0.17],
    ])
      ink.flat(head.ellipse(x, y, r), mix(skin, '#7a3418', 0.6), 0.85);
  if (!scar) return;
  const cut: Pt[] = [
    [1.5, -4.4],
    [2.1, -1.8],
    [1.9, 1],
    [2.6, 3.9],
  ];
  ink.within(skull, head.band(cut, [0.16, 0.5, 0.46, 0.1], false), mix(skin, '#ffe8dc', 0.6));
  ink.stroke(
    cut.map(([x, y]) => head.at(x + 0.12, y)),
    mix(skin, '#7a2028', 0.65),
    0.42 * head.size,
  );
}
