import type { Drawing } from '../art/Drawing';
import { GOLD, INK, type Letters, lettering } from '../hud/lettering';

/** A single colour, which the game stretches to any size. */
export function fill(width: number, height: number, color: string, alpha = 1): Drawing {
  const svg = `<rect width="${width}" height="${height}" fill="${color}" opacity="${alpha}"/>`;
  return { svg, x: 0, y: 0, width, height };
}

/** A dark plate with a golden rim, and text if given. */
export function plate(width: number, height: number, text = '', size = height * 0.5): Drawing {
  const rim = `<rect x="2" y="2" width="${width - 4}" height="${height - 4}" rx="${Math.min(8, height / 4)}" fill="${INK}" stroke="${GOLD}" stroke-width="2"/>`;
  const written =
    text &&
    `<g transform="translate(${width / 2} ${height / 2})">${lettering(text, size, '#ffffff').svg}</g>`;
  return { svg: rim + written, x: 0, y: 0, width, height };
}

/** Text whose picture begins at 0, 0. */
export function words(text: string, size: number, color = '#ffffff', letters: Letters = {}): Drawing {
  const { svg, x, y, width, height } = lettering(text, size, color, letters);
  return { svg: `<g transform="translate(${-x} ${-y})">${svg}</g>`, x: 0, y: 0, width, height };
}

export function shape(width: number, height: number, path: string, color: string, rim = 0): Drawing {
  const line = rim ? ` stroke="${INK}" stroke-width="${rim}" stroke-linejoin="round"` : '';
  return { svg: `<path d="${path}" fill="${color}"${line}/>`, x: 0, y: 0, width, height };
}
