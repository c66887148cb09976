import { type Ink, mix, type Pt, type Tone, tone } from '../art/Ink';
import type { Look } from './Look';
import { CLOSE, MIENS, type Mien } from './mien';
import type { Face } from './Pose';
import type { Space } from './Space';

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

/** Lips that one sees, also when they are shut. */
export function lips(ink: Ink, head: Space, color: string, { mouth: kind }: Mien): void {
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

export function mouth(ink: Ink, head: Space, skin: Tone, { mouth: kind }: Mien, drop: number): void {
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

/** Over a beard that would hide it. */
export const drawMouth = (ink: Ink, head: Space, look: Look, face: Face): void =>
  mouth(ink, head, tone(look.skin), MIENS[face], MIENS[face].jaw);

export function wrinkles(ink: Ink, head: Space, skin: Tone, close: boolean): void {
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
