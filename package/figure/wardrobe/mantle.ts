import { lerp } from '../../art/forms';
import type { Pt } from '../../art/Ink';
import type { Body } from '../Look';
import { swung } from './drape';

/**
 * Returns a mantle from the shoulders over hips and thighs. `ragged` lowers every second point of the hem, `blown`
 * pushes it back.
 */
export function mantle(body: Body, length: number, wide: number, points: number, ragged = 0, blown = 0) {
  const { chest, hips, front, back, look, size } = body;
  const trunk = 16.5 * look.build.trunk;
  const knees = lerp(front.joint, back.joint, 0.5);
  const waist: Pt = [hips.x, hips.y];
  const low = Math.max(0, length - trunk) / 14;
  const thigh: Pt = [lerp(waist, knees, 0.6)[0], hips.y + (knees[1] - hips.y) * 0.6 + 5.6 * size];
  const end = low > 0 ? lerp(waist, thigh, low) : lerp([chest.x, chest.y], waist, length / trunk);
  const from: Pt = low > 0 ? waist : [chest.x, chest.y];
  const far = Math.hypot(end[0] - from[0], end[1] - from[1]) || 1;
  const [ux, uy] = [(end[0] - from[0]) / far, (end[1] - from[1]) / far];
  const [late, lift] = swung(body, length * 0.6);
  const across = [front.joint, back.joint]
    .map(([x, y]) => ((x - end[0]) * uy - (y - end[1]) * ux) * Math.min(1, low))
    .sort((a, b) => a - b);
  const left = Math.min(-wide * size, across[0] - 3 * size) - blown * size;
  const right = Math.max(wide * size, across[1] + 3 * size);
  const hem = Array.from({ length: points }, (_, i): Pt => {
    const t = i / (points - 1);
    const side = left + (right - left) * t;
    const down = ((i % 2 ? ragged : 0) - (2 * t - 1) ** 2 * 2) * size;
    const loose = 0.4 + 0.6 * (late < 0 ? 1 - t : t);
    return [
      end[0] + ux * down + uy * side + late * loose,
      Math.min(end[1] + uy * down - ux * side + lift * loose, -0.8 * size),
    ];
  });
  const s = look.build.shoulders;
  const top = [
    chest.at(-s * 1.12, 0),
    chest.at(-s * 0.5, -3.4),
    chest.at(s * 0.5, -3.4),
    chest.at(s * 1.12, 0),
  ];
  return { top, hem, outline: [...top, ...[...hem].reverse()] };
}
