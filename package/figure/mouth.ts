import { type Ink, mix, type Pt, type Tone, tone } from '../art/Ink';
import type { Look } from './Look';
import { CLOSE, MIENS, type Mien } from './mien';
import { drawMouthNear } from './near/mouth';
import type { Face } from './Pose';
import type { Space } from './Space';

const LIP = '#7a1c28';
const TEETH = '#fff9ee';

/** Closed mouths. */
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

/** Draws coloured lips on a closed mouth. */
export function lips(ink: Ink, head: Space, color: string, { mouth: kind }: Mien): void {
  if (!(kind in LIPS)) return;
  const [[corner, left], [, middle], [, right]] = LIPS[kind as keyof typeof LIPS];
  const shape: Pt[] = [
    [corner + 0.2, left],
    [5.2, middle - 0.8],
    [7.3, right - 0.5],
    [7.3, right + 0.7],
    [5.8, middle + 1.2],
  ];
  ink.flat(head.blob(shape, 0.16), color);
}

/** An open mouth: its outline, the teeth that show in it, and the tongue. */
interface Opening {
  readonly lips: readonly Pt[];
  readonly teeth: readonly Pt[];
  readonly tongue?: readonly [x: number, y: number, wide: number, high: number];
  /** How round the lips and the teeth are, and how thick the edge is. */
  readonly round: readonly [lips: number, teeth: number];
  readonly edge: number;
}

const OPEN: Readonly<Record<'laugh' | 'open' | 'grin', (drop: number) => Opening>> = {
  laugh: () => ({
    lips: [
      [2.6, 3.5],
      [5, 4],
      [7.2, 3.5],
      [7, 6],
      [5.6, 8],
      [3.6, 6.8],
    ],
    teeth: [
      [3, 3.8],
      [5, 4.3],
      [7, 3.8],
      [6.9, 5],
      [5, 5.4],
      [3.4, 4.9],
    ],
    tongue: [5.4, 6.9, 1.2, 0.6],
    round: [0.16, 0.12],
    edge: 0.6,
  }),
  open: (drop) => {
    const low = 6.6 + drop * 0.8;
    return {
      lips: [
        [3.5, 4.4],
        [5.6, 3.9],
        [7.2, 4.2],
        [7, 5.8],
        [5.9, low],
        [4.3, low - 0.7],
      ],
      teeth: [
        [3.9, 4.5],
        [5.6, 4.1],
        [7, 4.3],
        [6.9, 5],
        [5.5, 5.1],
        [4, 5.2],
      ],
      tongue: [5.4, low - 0.7, 1.1, 0.55],
      round: [0.17, 0.12],
      edge: 0.6,
    };
  },
  grin: () => ({
    lips: [
      [2.9, 3.9],
      [5, 4.5],
      [6.9, 4.1],
      [6.6, 5.5],
      [5.3, 6.5],
      [3.8, 5.8],
    ],
    teeth: [
      [3.3, 4.2],
      [5, 4.8],
      [6.7, 4.4],
      [6.4, 5.4],
      [5.2, 5.8],
      [4, 5.3],
    ],
    round: [0.15, 0.13],
    edge: 0.5,
  }),
};

export function mouth(ink: Ink, head: Space, skin: Tone, { mouth: kind }: Mien, drop: number): void {
  const dark = mix(skin.base, '#2a1018', 0.8);
  switch (kind) {
    case 'line':
    case 'smirk':
    case 'frown':
      ink.stroke(head.all(LIPS[kind]), dark, 1.15 * head.size);
      break;
    case 'clenched':
    case 'gasp':
      bareTeeth(ink, head, dark, kind);
      break;
    default:
      openMouth(ink, head, OPEN[kind](drop));
  }
}

function openMouth(ink: Ink, head: Space, { lips, teeth, tongue, round, edge }: Opening): void {
  ink.shape(head.blob(lips, round[0]), tone(LIP), { line: ink.lineWidth * edge });
  ink.flat(head.blob(teeth, round[1]), TEETH);
  if (tongue) ink.flat(head.ellipse(...tongue), '#e0705c');
}

/** Draws teeth pressed together. The line between the two rows shows only in pain. */
function bareTeeth(ink: Ink, head: Space, dark: string, kind: 'clenched' | 'gasp'): void {
  const low = kind === 'gasp' ? 6.6 : 5.8;
  const row: Pt[] = [
    [3.6, 4.8],
    [5.2, 4],
    [7.2, 4.1],
    [7.1, 5.2],
    [6.2, low],
    [4, low],
  ];
  ink.shape(head.blob(row, 0.13), tone(TEETH), { line: ink.lineWidth * 0.6, lit: ink.light });
  if (kind === 'clenched') return;
  const bite: Pt[] = [
    [3.9, (low + 4.9) / 2],
    [5.6, (low + 4.4) / 2],
    [7, 4.8],
  ];
  ink.line(head.line(bite), dark, 0.24 * head.size);
}

/** Draws the mouth once more, over a beard or paint that would hide it. */
export const drawMouth = (ink: Ink, head: Space, look: Look, face: Face, painted?: string): void =>
  head.size > CLOSE
    ? drawMouthNear(ink, head, look, MIENS[face], painted)
    : mouth(ink, head, tone(look.skin), MIENS[face], MIENS[face].jaw);

export function wrinkles(ink: Ink, head: Space, skin: Tone): void {
  const fold: Pt[] = [
    [6.5, 2.7],
    [3.4, 3.5],
    [2.7, 5.3],
  ];
  ink.line(head.line(fold), skin.line, ink.lineWidth * 0.45, 0.65);
}
