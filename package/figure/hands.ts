import type { Ink, Path, Pt, Tone } from '../art/Ink';
import type { Space } from './Space';

/** A closed hand: a heavy block, knuckles to the front, the thumb across. */
export function drawFist(ink: Ink, at: Space, r: number, skin: Tone): void {
  ink.shape(
    at.blob(
      [
        [-r * 0.7, -r * 0.75],
        [r * 0.5, -r * 0.95],
        [r * 1.15, -r * 0.45],
        [r * 1.14, r * 0.5],
        [r * 0.45, r * 0.92],
        [-r * 0.7, r * 0.74],
      ],
      0.17,
    ),
    skin,
  );
  for (const y of [-0.36, 0.14]) {
    const finger: Pt[] = [
      [r * 0.42, r * y],
      [r * 1.08, r * (y + 0.03)],
    ];
    ink.line(at.line(finger), skin.line, ink.lineWidth * 0.45);
  }
  const thumb: Pt[] = [
    [-r * 0.25, r * 0.25],
    [r * 0.3, r * 0.62],
    [r * 0.66, r * 0.46],
  ];
  ink.line(at.line(thumb), skin.line, ink.lineWidth * 0.5);
}

/** An open hand, fingers apart. */
export function drawPalm(ink: Ink, at: Space, r: number, skin: Tone): void {
  const finger = (from: Pt, to: Pt): Path => at.band([from, to], [r * 0.36, r * 0.3]);
  ink.shape(
    [
      at.blob(
        [
          [-r * 0.7, r * 0.68],
          [r * 0.6, r * 0.8],
          [r, 0],
          [r * 0.6, -r * 0.86],
          [-r * 0.7, -r * 0.7],
        ],
        0.17,
      ),
      finger([r * 0.5, -r * 0.4], [r * 1.75, -r * 0.86]),
      finger([r * 0.6, 0], [r * 1.95, -r * 0.02]),
      finger([r * 0.5, r * 0.4], [r * 1.7, r * 0.74]),
      finger([-r * 0.1, -r * 0.6], [r * 0.5, -r * 1.6]),
    ],
    skin,
  );
}
