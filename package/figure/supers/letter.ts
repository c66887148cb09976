import { type Ink, n, type Pt } from '../../art/Ink';

/**
 * Draws one written character with its middle on a place. It is mirrored for a fighter who faces left: characters with
 * upright strokes still look right then, those of a brush don't.
 */
export function letter(ink: Ink, sign: string, [x, y]: Pt, size: number, color: string, turn = 0): void {
  ink.raw(
    `<text transform="translate(${n(x)} ${n(y)}) rotate(${n(turn)})" y="${n(size * 0.32)}" text-anchor="middle" font-family="Noto Sans SC" font-weight="900" font-size="${n(size * 0.86)}" fill="${color}">${sign}</text>`,
    [
      [x - size / 2, y - size / 2],
      [x + size / 2, y + size / 2],
    ],
  );
}
