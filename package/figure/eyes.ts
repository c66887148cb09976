import { type Ink, mix, type Path, type Pt } from '../art/Ink';
import { BROWS, EYES, type Features } from './features';
import type { Look } from './Look';
import { CLOSE, MIENS, type Mien } from './mien';
import type { Face } from './Pose';
import type { Space } from './Space';

/** An eye at its place, as far open as the mood and its cut let it. */
export function eye(
  ink: Ink,
  head: Space,
  { eyes, skin }: Look,
  [x, y]: Pt,
  [across, high]: Pt,
  { lids: [upper, lower], slant = 0, squeezed }: Mien,
  { eyes: cut = 'wide', lashes }: Features,
): void {
  const lid = mix(skin, '#170c16', 0.9);
  const shape = EYES[cut];
  const [wide, tall] = [across * shape.wide, high * shape.tall];
  const up = tall * Math.min(upper, cut === 'narrow' ? upper * shape.lid : shape.lid);
  const outer = shape.corner * (across < 1.5 ? 0.3 : 1);
  if (squeezed) {
    // Both lids run together towards the nose.
    const far = wide < 1.5 ? 0.7 : 1;
    const wedge: Pt[] = [
      [x - wide * 0.9 * far, y - tall * 0.62],
      [x + wide * 0.95 * far, y + 0.35],
      [x - wide * 0.9 * far, y + tall * 0.66],
    ];
    ink.line(head.line(wedge), lid, 0.95 * head.size);
    return;
  }
  if (upper === 0 || cut === 'slits') {
    const bow = (lower > 0 || upper > 0 ? -0.5 : 0.42) * tall;
    const far = wide < 1.5 ? 0.6 : 1;
    ink.line(
      head.line([
        [x - wide * far, y + 0.5],
        [x - 0.2, y + 0.5 + bow],
        [x + wide * 0.9 * far, y + 0.4],
      ]),
      lid,
      0.95 * head.size,
    );
    return;
  }
  const floor = tall * (1 - lower * 0.7) * 0.92;
  const [temple, middle, nose] = [1 + Math.min(0, slant), 1 - Math.abs(slant) * 0.3, 1 - Math.max(0, slant)];
  const opening: Pt[] = [
    [x - wide, y + 0.1 + outer],
    [x - wide * 0.5, y - up * 0.86 * temple + outer * 0.5],
    [x + wide * 0.3, y - up * middle],
    [x + wide, y - up * 0.34 * nose],
    [x + wide * 0.8, y + floor * 0.66],
    [x, y + floor],
    [x - wide * 0.66, y + floor * 0.74],
  ];
  ink.flat(head.blob(opening, 0.15), '#ffffff');
  // The iris hides behind both lids.
  const at = x + wide * 0.26;
  const iris = (share: number): Path => {
    const top = Math.max(-up * 0.9 * middle, -tall * 0.84 * share);
    const low = Math.min(floor * 0.92, tall * 0.84 * share);
    const w = wide * 0.6 * share;
    return head.blob(
      [
        [at - w, y],
        [at - w * 0.7, y + top * 0.78],
        [at, y + top],
        [at + w * 0.7, y + top * 0.78],
        [at + w, y],
        [at + w * 0.7, y + low * 0.78],
        [at, y + low],
        [at - w * 0.7, y + low * 0.78],
      ],
      0.17,
    );
  };
  ink.flat(iris(1), mix(eyes, '#100814', 0.35));
  ink.flat(iris(0.82), eyes);
  ink.flat(iris(0.5), '#100814');
  if (head.size > CLOSE) {
    ink.flat(head.ellipse(at - wide * 0.2, y - up * 0.42, wide * 0.2, tall * 0.2), '#ffffff');
    ink.flat(head.ellipse(at + wide * 0.2, y + floor * 0.45, wide * 0.13, tall * 0.12), '#ffffff', 0.7);
    ink.line(
      head.line([
        [x - wide * 0.7, y + floor * 0.8],
        [x, y + floor * 1.04],
        [x + wide * 0.75, y + floor * 0.72],
      ]),
      lid,
      0.25 * head.size,
      0.7,
    );
  }
  ink.flat(
    head.band(
      [
        [x - wide * 1.16, y + 0.3 + outer * 1.15],
        [x - wide * 0.55, y - up * 0.9 * temple + outer * 0.5],
        [x + wide * 0.3, y - up * 1.06 * middle],
        [x + wide * 1.06, y - up * 0.3 * nose],
      ],
      [0.2, 0.52, 0.5, slant > 0 ? 0.4 : 0.24],
    ),
    lid,
  );
  if (lashes)
    ink.flat(
      head.band(
        [
          [x - wide * 0.7, y - up * 0.6],
          [x - wide * 1.55, y - up * 0.75],
        ],
        [0.42, 0.08],
      ),
      lid,
    );
}

/** Brows show through the hair that hangs over them: no feeling gets lost under a fringe. */
export function drawBrows(ink: Ink, head: Space, { brows, features = {} }: Look, face: Face): void {
  const [inner, outer] = MIENS[face].brow;
  const [thick, rise] = BROWS[features.brow ?? 'plain'];
  const middle = (inner + outer) / 2 - 0.45 - rise;
  // From afar a face is read by its brows.
  const bold = (head.size > CLOSE ? 0.8 : 1) * thick;
  ink.flat(
    head.band(
      [
        [1.3, outer + 0.1],
        [3.6, middle],
        [5.8, inner],
      ],
      [0.3 * thick, 0.78 * bold, 0.86 * bold],
    ),
    brows,
  );
  ink.flat(
    head.band(
      [
        [6.5, inner],
        [7.7, middle],
      ],
      [0.74 * bold, 0.44 * bold],
    ),
    brows,
  );
}
