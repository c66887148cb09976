import type { Drawing } from '../art/Drawing';
import { mix } from '../art/Ink';
import { type Piece, STAGE } from './Stage';

/** A sky that pales towards the horizon. */
export function sky(high: string, low: string): Drawing {
  const svg =
    `<defs><linearGradient id="s" x2="0" y2="1"><stop stop-color="${high}"/><stop offset="1" stop-color="${low}"/>` +
    '</linearGradient></defs><rect width="800" height="480" fill="url(#s)"/>';
  return { svg, x: 0, y: 0, width: 800, height: 480 };
}

/** A row of hills over the whole width. */
export function hills(color: string, top: number, step: number): Piece {
  const { width, ground } = STAGE;
  let path = `M0 ${ground}V${top + 20}`;
  for (let x = 0; x < width; x += step) {
    const peak = top - ((x / step) % 3) * 18;
    path += `Q${x + step / 2} ${peak} ${Math.min(width, x + step)} ${top + 20}`;
  }
  return {
    drawing: {
      svg: `<path d="${path}V${ground}Z" fill="${color}"/>`,
      x: 0,
      y: top - 60,
      width,
      height: ground - top + 60,
    },
  };
}

/** The ground that the fighters stand on, paved in rows that grow towards the eye. */
export function ground(color: string): Piece {
  const top = STAGE.ground - 26;
  const { width } = STAGE;
  const rows = [0, 8, 20, 38, 62].map((y, i) => {
    const shade = mix(color, '#1a1320', 0.05 * i);
    const joints = Array.from({ length: 12 }, (_, k) => `M${k * 150 + (i % 2) * 70} ${top + y}v${8 + i * 6}`);
    return `<rect y="${top + y}" width="${width}" height="80" fill="${shade}"/><path d="${joints.join('')}" stroke="${mix(color, '#1a1320', 0.4)}"/>`;
  });
  return { drawing: { svg: rows.join(''), x: 0, y: top, width, height: 480 - top } };
}
