import { type Ink, mix, type Path, type Pt, tone } from '../../art/Ink';
import { type Features, isYoung } from '../features';
import type { Look } from '../Look';
import type { Mien } from '../mien';
import type { Space } from '../Space';
import { penOn } from './pen';

/** The parts of a face that turn away from the light, and those that catch it. Their edges are hard. */
interface Lighting {
  readonly shade: readonly (readonly Pt[])[];
  readonly lit: readonly (readonly Pt[])[];
}

/** Light from the front: dark behind the cheek bone, in the eye sockets, and under the nose and the lower lip. */
const FRONT: Lighting = {
  shade: [
    [
      [-9, -9],
      [-0.6, -9],
      [0.9, -4.8],
      [0.2, -2.2],
      [1.3, -0.6],
      [0.2, 1.3],
      [1.4, 2.6],
      [3.3, 3.6],
      [2, 4.6],
      [2.2, 6.4],
      [4, 8],
      [4.4, 14],
      [-9, 14],
    ],
    [
      [1.6, -1.9],
      [3.6, -2.7],
      [5.7, -1.9],
      [6.3, -2.4],
      [8.6, -2.3],
      [8.6, -1.1],
      [6.4, -0.8],
      [5.6, 0.9],
      [5.2, -0.5],
      [2.2, -0.6],
    ],
  ],
  lit: [
    [
      [2.4, -6.4],
      [5.4, -5.6],
      [6.6, -3.6],
      [4.6, -3.9],
      [2.6, -4.6],
    ],
    [
      [2, 1.9],
      [4.6, 1.7],
      [4.2, 2.6],
      [2.8, 2.7],
    ],
  ],
};

/** Light from fire, lamps and magic below: chin, cheeks and the undersides of the brows glow, the rest is dark. */
const BELOW: Lighting = {
  shade: [
    [
      [-9, -10],
      [9.5, -10],
      [9.5, -3],
      [7, -2.7],
      [6, -1.7],
      [4.6, -2.6],
      [2, -2.4],
      [0.9, -0.2],
      [2.2, 1.5],
      [0.6, 2.8],
      [-0.8, 4.6],
      [-2.6, 5.6],
      [-9, 4],
    ],
    [
      [5.9, -1],
      [6.7, -0.7],
      [7.7, 1.7],
      [6.5, 1.3],
      [5.5, 1.9],
    ],
    [
      [2.6, 1.4],
      [5, 1.2],
      [4.6, 2],
      [3.2, 2.1],
    ],
  ],
  lit: [
    [
      [-0.4, 4.9],
      [1.4, 3.3],
      [3.6, 2.8],
      [4.4, 3.1],
      [2.6, 4.1],
      [1.9, 5.8],
      [0.6, 6.2],
    ],
    [
      [1.4, 7],
      [3.6, 6.9],
      [6.6, 6.5],
      [8, 6.2],
      [8, 12],
      [1, 12],
    ],
    [
      [2.2, -1.6],
      [4.4, -2],
      [5.6, -1.3],
      [4, -1.5],
    ],
  ],
};

/** Light from behind: only the edge of the cheek and the eyes are seen. */
const BEHIND: Lighting = {
  shade: [
    [
      [-0.4, -10],
      [10, -10],
      [10, 14],
      [2, 14],
      [0, 8],
      [-1, 5.4],
      [0.9, 3.2],
      [0.3, 1],
      [1.2, -1],
      [0, -3.4],
    ],
  ],
  lit: [
    [
      [-1.2, 4],
      [0.4, 2.9],
      [-0.2, 5.2],
      [-1.4, 6.4],
    ],
  ],
};

/** Returns the colour and depth of the shade. Both are lighter by day, and young faces are shaded less. */
export function shadeOn({ light: [x, y] }: Ink, skin: string, features: Features) {
  const isDay = x > 0 && y < 0;
  const { shade } = tone(skin);
  return {
    dark: isDay ? shade : mix(shade, '#1c1040', 0.3),
    depth: (isDay ? 0.6 : 0.8) * (isYoung(features) ? 0.8 : 1),
  };
}

export function planes(ink: Ink, head: Space, look: Look, skull: Path, mien: Mien): void {
  const { features = {}, skin } = look;
  const [x, y] = ink.light;
  const { shade, lit } = x < 0 ? BEHIND : y > 0 ? BELOW : FRONT;
  const colors = tone(skin);
  // Daylight has no colour of its own, all other light takes that of the look.
  const glow = mix(colors.light, look.glow?.[1] ?? look.accent, shade === FRONT.shade ? 0 : 0.36);
  const blush = mix(skin, '#d83a2a', features.rosy ? 0.5 : 0.26);
  ink.within(
    skull,
    head.blob(
      [
        [1.2, 2],
        [3.4, 1.4],
        [5.4, 2],
        [4.6, 3.6],
        [2.2, 3.8],
      ],
      0.16,
    ),
    blush,
    0.6,
  );
  const { dark, depth } = shadeOn(ink, skin, features);
  for (const part of shade) ink.within(skull, head.blob(part, 0.05), dark, depth);
  for (const part of lit) ink.within(skull, head.blob(part, 0.08), glow, 0.5);
  if (features.gaunt)
    ink.within(
      skull,
      head.blob(
        [
          [-1.6, 2.6],
          [1.4, 3.4],
          [3.7, 3.3],
          [3, 5.4],
          [2.4, 6.6],
          [0.2, 5.2],
        ],
        0.08,
      ),
      colors.shade,
      0.7,
    );
  if (features.old) aged(ink, head, colors.line, mien);
}

/** Draws the folds of an old face, which lie where it has moved most often. */
function aged(ink: Ink, head: Space, dark: string, { brow }: Mien): void {
  const raised = Math.max(0, -3.2 - brow[0]) * 0.12;
  const line = penOn(ink, head, dark);
  for (const [width, alpha, ...points] of [
    [0.34, 0.6, [1.8, -4.9 - raised], [4, -5.3 - raised], [6.4, -4.7 - raised]],
    [0.28, 0.5, [2.4, -3.9 - raised], [4.2, -4.2 - raised], [6.2, -3.8 - raised]],
    [0.3, 0.7, [1.2, -0.4], [0.3, -0.9], [-0.4, -1]],
    [0.3, 0.7, [1.2, 0.3], [0.2, 0.4], [-0.4, 0.8]],
    [0.36, 0.6, [2.2, 1.5], [3.7, 2.1], [5.2, 1.5]],
    [0.34, 0.5, [3.2, 6.3], [2.9, 7.2], [3.2, 8]],
  ] as const)
    line(points, width, alpha);
}
