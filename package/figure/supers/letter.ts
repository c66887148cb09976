import { type Ink, n, type Pt } from '../../art/Ink';

/** One painted sign, as big as told, its middle on the place. */
export function letter(ink: Ink, sign: string, [x, y]: Pt, size: number, color: string, turn = 0): void {
  ink.raw(
    `<text transform="translate(${n(x)} ${n(y)}) rotate(${n(turn)})" y="${n(size * 0.34)}" text-anchor="middle" font-family="Ma Shan Zheng" font-size="${n(size)}" fill="${color}">${sign}</text>`,
    [
      [x - size / 2, y - size / 2],
      [x + size / 2, y + size / 2],
    ],
  );
}
