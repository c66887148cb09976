import type { Drawing } from '../../art/Drawing';
import { mix, Path } from '../../art/Ink';
import { type Piece, STAGE } from '../Stage';
import { Brush } from './Brush';

export interface Sky {
  /** From the top of the sky down to the horizon. */
  readonly colors: readonly string[];
  readonly clouds?: { readonly light: string; readonly shade: string; readonly seed: number };
  readonly stars?: number;
}

/** Draws a sky. The game stretches it to the screen, so it contains nothing that has to stay round. */
export function sky({ colors, clouds, stars = 0 }: Sky): Drawing {
  const stops = colors.map((color, i) => `<stop offset="${i / (colors.length - 1)}" stop-color="${color}"/>`);
  const brush = new Brush(clouds?.seed ?? 3);
  const { dice } = brush;
  for (let i = 0; i < stars; i++) {
    const size = dice.between(0.5, 1.3);
    brush.flat(
      Path.circle(dice.between(4, 796), dice.between(4, 300), size),
      '#ffffff',
      dice.between(0.3, 0.95),
    );
  }
  if (clouds) {
    for (let bank = 0; bank < 6; bank++) {
      const y = 40 + bank * 52 + dice.between(-14, 14);
      const x = dice.between(40, 760);
      const long = dice.between(120, 260);
      const size = 19 - bank * 1.9;
      const lumps = Array.from({ length: 9 }, (_, i) => {
        const share = i / 8 - 0.5;
        const big = size * (1.15 - Math.abs(share) * 1.5) * dice.between(0.7, 1.2);
        return { x: x + share * long, y: y - big * 0.4, big: Math.max(2.5, big) };
      });
      const heap = (grow: number, dx: number, dy: number) =>
        lumps.map(({ x: cx, y: cy, big }) =>
          Path.circle(cx + dx, cy + dy, big * 1.9 * grow, big * 0.8 * grow),
        );
      brush.flat(heap(1, 0, 0), clouds.shade, 0.55);
      brush.flat(heap(0.82, 3, -size * 0.22), clouds.light, 0.8);
      brush.flat(Path.circle(x, y + size * 0.25, long * 0.62, size * 0.22), clouds.shade, 0.4);
    }
  }
  const { svg } = brush.drawing();
  const gradient = `<linearGradient id="sky" x2="0" y2="1">${stops.join('')}</linearGradient>`;
  return {
    svg: `${gradient}<rect width="800" height="480" fill="url(#sky)"/>${svg}`,
    x: 0,
    y: 0,
    width: 800,
    height: 480,
  };
}

/** A veil between two depths. Everything behind it turns paler, so that the fighters stand out. */
export function mist(
  y: number,
  height: number,
  color: string,
  alpha: number,
  depth: number,
  seed = 5,
): Piece {
  const scale = 5;
  const brush = new Brush(seed);
  const [wide, high] = [STAGE.width / scale, height / scale];
  const stop = (at: number, share: number) =>
    `<stop offset="${at}" stop-color="${color}" stop-opacity="${alpha * share}"/>`;
  for (let i = 0; i < 9; i++) {
    const rx = brush.dice.between(40, 90);
    brush.glow(
      brush.dice.between(rx * 0.6, wide - rx * 0.6),
      high * brush.dice.between(0.35, 0.65),
      rx,
      color,
      alpha * 0.7,
      high * 0.34,
    );
  }
  const fog = brush.cut(0, 0, wide, high);
  const veil =
    `<linearGradient id="veil" x2="0" y2="1">${stop(0, 0)}${stop(0.55, 0.8)}${stop(0.8, 1)}${stop(1, 0.7)}</linearGradient>` +
    `<rect width="${wide}" height="${high}" fill="url(#veil)"/>`;
  return { drawing: { ...fog, svg: veil + fog.svg }, y, scale, depth };
}

/** Light air right behind the fight, against which dark hair and dark clothes stay visible. */
export function veil(color: string, alpha: number, top = 318): Piece {
  const scale = 8;
  const [wide, high] = [STAGE.width / scale, (STAGE.back + 4 - top) / scale];
  const stop = (at: number, share: number) =>
    `<stop offset="${at}" stop-color="${color}" stop-opacity="${alpha * share}"/>`;
  const svg =
    `<linearGradient id="veil" x2="0" y2="1">${stop(0, 0)}${stop(0.35, 0.45)}${stop(0.7, 1)}${stop(1, 1)}</linearGradient>` +
    `<rect width="${wide}" height="${high}" fill="url(#veil)"/>`;
  return { drawing: { svg, x: 0, y: 0, width: wide, height: high }, y: top, scale };
}

/** The sun or the moon, behind everything that stands on the ground. Only the moon has spots. */
export function disc(
  x: number,
  y: number,
  radius: number,
  color: string,
  halo: string,
  isMoon = false,
): Piece {
  const scale = 2;
  const size = radius / scale;
  const brush = new Brush(2);
  brush.glow(0, 0, size * 2.6, halo, 0.8).flat(Path.circle(0, 0, size * 1.08), mix(color, halo, 0.5), 0.5);
  brush.flat(Path.circle(0, 0, size), color);
  if (isMoon) {
    for (const [dx, dy, wide] of [
      [-0.3, 0.2, 0.32],
      [0.35, -0.34, 0.2],
      [-0.12, -0.5, 0.14],
      [0.42, 0.3, 0.12],
      [0.05, 0.62, 0.16],
    ] as const) {
      brush.flat(
        Path.circle(size * dx, size * dy, size * wide, size * wide * 0.78),
        mix(color, halo, 0.5),
        0.5,
      );
    }
  }
  return { drawing: brush.drawing(), x, y, scale, depth: 0.05 };
}

/** Something small that drifts down and begins again, such as a leaf or a petal, or an ember that rises. */
export function drifting(
  x: number,
  from: number,
  to: number,
  color: string,
  seed: number,
  { sway = 26, size = 3.4, steps = 40, hold = 2 } = {},
): Piece {
  const pictures = Array.from({ length: steps }, (_, i) => {
    const share = i / steps;
    const turn = Math.sin(share * 9 + seed) * 1.1;
    const px = x + Math.sin(share * 7 + seed) * sway + share * sway * 1.6;
    const py = from + (to - from) * share;
    const small = size * Math.min(1, share * 8, (1 - share) * 8);
    const leaf = new Brush(seed);
    const tip = [px + Math.cos(turn) * small, py + Math.sin(turn) * small] as const;
    const end = [px - Math.cos(turn) * small, py - Math.sin(turn) * small] as const;
    const wide = small * (0.25 + 0.4 * Math.abs(Math.cos(share * 14 + seed)));
    leaf.flat(
      Path.blob([
        tip,
        [px - Math.sin(turn) * wide, py + Math.cos(turn) * wide],
        end,
        [px + Math.sin(turn) * wide, py - Math.cos(turn) * wide],
      ]),
      color,
    );
    return leaf.drawing();
  });
  return { drawing: pictures[0], frames: pictures.slice(1), hold };
}
