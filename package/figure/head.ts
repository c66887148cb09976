import { type Ink, mix, type Path, type Pt, type Tone, tone } from '../art/Ink';
import { BROWS, EYES, type Features, JAWS, NOSES } from './features';
import type { Look } from './Look';
import type { Face } from './Pose';
import type { Space } from './Space';

/** From here on a face is seen from so near that it needs more than its big shapes. */
const CLOSE = 2;

interface Mien {
  /** Height of the brow where it starts by the nose, and where it ends. */
  readonly brow: readonly [inner: number, outer: number];
  /** How far the upper lid is up and the lower one is pushed up by the cheek; a shut eye has none. */
  readonly lids: readonly [upper: number, lower: number];
  /** How far the upper lid comes down beside the nose, as in anger, or at the temple, as in grief. */
  readonly slant?: number;
  /** Eyes pressed shut. */
  readonly squeezed?: boolean;
  readonly mouth: 'line' | 'smirk' | 'frown' | 'open' | 'laugh' | 'grin' | 'clenched' | 'gasp';
  /** How far the chin falls. */
  readonly jaw: number;
  /** The eye nearer to us is shut. */
  readonly wink?: boolean;
}

const MIENS: Readonly<Record<Face, Mien>> = {
  calm: { brow: [-4.3, -4], lids: [0.94, 0], mouth: 'line', jaw: 0 },
  fierce: { brow: [-2.4, -4.9], lids: [0.84, 0.2], slant: 0.5, mouth: 'clenched', jaw: 0.3 },
  shout: { brow: [-2.2, -5.7], lids: [1.1, 0], slant: 0.3, mouth: 'open', jaw: 2 },
  hurt: { brow: [-5.2, -2.2], lids: [0, 0.4], squeezed: true, mouth: 'gasp', jaw: 1.4 },
  smile: { brow: [-4.7, -4.4], lids: [0.9, 0.42], mouth: 'grin', jaw: 0.4 },
  shut: { brow: [-3.2, -3.1], lids: [0, 0], mouth: 'line', jaw: 0 },
  laugh: { brow: [-5, -4.6], lids: [0, 0.5], mouth: 'laugh', jaw: 1.9 },
  proud: { brow: [-3.4, -4.8], lids: [0.5, 0.1], mouth: 'smirk', jaw: 0 },
  sad: { brow: [-5.2, -2.8], lids: [0.66, 0], slant: -0.5, mouth: 'frown', jaw: 0 },
  wink: { brow: [-4.9, -4.6], lids: [1, 0.2], mouth: 'grin', jaw: 0.4, wink: true },
};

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
  ink.shape(skull, skin, { lit: [ink.light[0], ink.light[1] * 0.9] });
  if (features.stubble) stubble(ink, head, look, drop);
  if (close) shadeFace(ink, head, look, features, skin);
  ear(ink, head, skin);
  eye(ink, head, look, [4, -0.2], [2.15, 2.35], mien.wink ? { ...mien, lids: [0, 0.5] } : mien, features);
  eye(ink, head, look, [7.15, -0.3], [1, 2.1], mien, features);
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

function shadeFace(ink: Ink, head: Space, look: Look, features: Features, skin: Tone): void {
  // The shadow of the hair, the warmth of the cheek and the light on the nose.
  ink.flat(
    head.blob(
      [
        [-3.6, 0.6],
        [-2.6, -4.6],
        [2, -5.4],
        [7, -4.6],
        [6.9, -2.9],
        [4, -3.3],
        [0.4, -2.7],
        [-1.4, -0.4],
        [-1.8, 3.4],
      ],
      0.14,
    ),
    skin.shade,
    0.6,
  );
  ink.flat(head.ellipse(3, 3.3, 2, 1.05), mix(look.skin, '#e0432e', features.rosy ? 0.55 : 0.32), 0.55);
  const [[noseX, noseY]] = NOSES[features.nose ?? 'straight'];
  ink.flat(head.ellipse(noseX - 1.3, noseY - 0.7, 0.42, 0.6), skin.light, 0.9);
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

/** Lips that one sees, also when they are shut. */
function lips(ink: Ink, head: Space, color: string, { mouth: kind }: Mien): void {
  if (!(kind in LIPS)) return;
  const [[, left], [, middle], [, right]] = LIPS[kind as keyof typeof LIPS];
  const shape: Pt[] = [
    [3.9, left],
    [5.2, middle - 0.8],
    [7.3, right - 0.5],
    [7.3, right + 0.7],
    [5.8, middle + 1.2],
  ];
  ink.flat(head.blob(shape, 0.16), color);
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
  ink.line(
    head.line([
      [-1.9, 0.4],
      [-3, 0.4],
      [-2.7, 2.2],
    ]),
    skin.shade,
    ink.lineWidth * 0.8,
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

function eye(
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

const LIP = '#7a1c28';
const TEETH = '#fff9ee';

/** Mouths that are shut. */
const LIPS = {
  line: [
    [3.8, 4.9],
    [5.6, 5.3],
    [7.2, 4.8],
  ],
  smirk: [
    [3, 3.9],
    [4.6, 5.1],
    [7, 4.9],
  ],
  frown: [
    [3.6, 5.9],
    [5.4, 4.7],
    [7.1, 5.4],
  ],
} as const satisfies Record<string, readonly Pt[]>;

/** Over a beard that would hide it. */
export const drawMouth = (ink: Ink, head: Space, look: Look, face: Face): void =>
  mouth(ink, head, tone(look.skin), MIENS[face], MIENS[face].jaw);

function mouth(ink: Ink, head: Space, skin: Tone, { mouth: kind }: Mien, drop: number): void {
  const line = ink.lineWidth;
  const dark = mix(skin.base, '#2a1018', 0.8);
  if (kind in LIPS) {
    ink.stroke(
      LIPS[kind as keyof typeof LIPS].map(([x, y]) => head.at(x, y)),
      dark,
      (head.size > CLOSE ? 0.8 : 1.15) * head.size,
    );
  } else if (kind === 'laugh') {
    ink.shape(
      head.blob(
        [
          [2.6, 3.5],
          [5, 4],
          [7.2, 3.5],
          [7, 6],
          [5.6, 8],
          [3.6, 6.8],
        ],
        0.16,
      ),
      tone(LIP),
      { line: line * 0.6 },
    );
    ink.flat(
      head.blob(
        [
          [3, 3.8],
          [5, 4.3],
          [7, 3.8],
          [6.9, 5],
          [5, 5.4],
          [3.4, 4.9],
        ],
        0.12,
      ),
      TEETH,
    );
    ink.flat(head.ellipse(5.4, 6.9, 1.2, 0.6), '#e0705c');
  } else if (kind === 'open') {
    const low = 6.6 + drop * 0.8;
    ink.shape(
      head.blob(
        [
          [3.5, 4.4],
          [5.6, 3.9],
          [7.2, 4.2],
          [7, 5.8],
          [5.9, low],
          [4.3, low - 0.7],
        ],
        0.17,
      ),
      tone(LIP),
      { line: line * 0.6 },
    );
    ink.flat(
      head.blob(
        [
          [3.9, 4.5],
          [5.6, 4.1],
          [7, 4.3],
          [6.9, 5],
          [5.5, 5.1],
          [4, 5.2],
        ],
        0.12,
      ),
      TEETH,
    );
    ink.flat(head.ellipse(5.4, low - 0.7, 1.1, 0.55), '#e0705c');
  } else if (kind === 'grin') {
    const lips: Pt[] = [
      [2.9, 3.9],
      [5, 4.5],
      [6.9, 4.1],
      [6.6, 5.5],
      [5.3, 6.5],
      [3.8, 5.8],
    ];
    const teeth: Pt[] = [
      [3.3, 4.2],
      [5, 4.8],
      [6.7, 4.4],
      [6.4, 5.4],
      [5.2, 5.8],
      [4, 5.3],
    ];
    ink.shape(head.blob(lips, 0.15), tone(LIP), { line: line * 0.5 });
    ink.flat(head.blob(teeth, 0.13), TEETH);
  } else {
    const low = kind === 'gasp' ? 6.6 : 5.8;
    ink.shape(
      head.blob(
        [
          [3.6, 4.8],
          [5.2, 4],
          [7.2, 4.1],
          [7.1, 5.2],
          [6.2, low],
          [4, low],
        ],
        0.13,
      ),
      tone(TEETH),
      { line: line * 0.6 },
    );
    if (head.size > CLOSE || kind === 'gasp')
      ink.line(
        head.line([
          [3.9, (low + 4.9) / 2],
          [5.6, (low + 4.4) / 2],
          [7, 4.8],
        ]),
        dark,
        0.24 * head.size,
      );
  }
}

function wrinkles(ink: Ink, head: Space, skin: Tone, close: boolean): void {
  const width = ink.lineWidth * (close ? 0.5 : 0.45);
  ink.line(
    head.line([
      [6.5, 2.7],
      [3.4, 3.5],
      [2.7, 5.3],
    ]),
    skin.line,
    width,
    0.65,
  );
  if (!close) return;
  ink.line(
    head.line([
      [1.2, 0.2],
      [0, -0.4],
    ]),
    skin.line,
    width,
    0.6,
  );
  ink.line(
    head.line([
      [1.2, 0.9],
      [0.1, 1.1],
    ]),
    skin.line,
    width,
    0.6,
  );
  ink.line(
    head.line([
      [2.4, 2.4],
      [4, 2.7],
      [5.4, 2.2],
    ]),
    skin.line,
    width,
    0.45,
  );
}
