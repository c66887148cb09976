import type { Drawing } from '../art/Drawing';
import { lettering } from '../hud/lettering';

/** One colour from edge to edge: the game stretches it over whatever it has to cover. */
export function fill(width: number, height: number, color: string, alpha = 1): Drawing {
  const svg = `<rect width="${width}" height="${height}" fill="${color}" opacity="${alpha}"/>`;
  return { svg, x: 0, y: 0, width, height };
}

/** A dark plate with a golden rim and something written on it. */
export function plate(width: number, height: number, text = '', size = height * 0.5): Drawing {
  const rim = `<rect x="2" y="2" width="${width - 4}" height="${height - 4}" rx="8" fill="#1c1626" stroke="#f4d27a" stroke-width="2"/>`;
  return { svg: rim + written(text, size, width / 2, height / 2), x: 0, y: 0, width, height };
}

/** A round button for a thumb. */
export function button(size: number, text: string, color: string): Drawing {
  const middle = size / 2;
  const svg =
    `<circle cx="${middle}" cy="${middle}" r="${middle - 4}" fill="#1c1626" opacity=".55"/>` +
    `<circle cx="${middle}" cy="${middle}" r="${middle - 5}" fill="none" stroke="${color}" stroke-width="4" opacity=".9"/>` +
    written(text, size * 0.34, middle, middle);
  return { svg, x: 0, y: 0, width: size, height: size };
}

export function words(text: string, size: number, color = '#ffffff'): Drawing {
  const { svg, x, y, width, height } = lettering(text, size, color);
  return { svg: `<g transform="translate(${-x} ${-y})">${svg}</g>`, x: 0, y: 0, width, height };
}

export function shape(width: number, height: number, path: string, color: string): Drawing {
  return { svg: `<path d="${path}" fill="${color}"/>`, x: 0, y: 0, width, height };
}

const written = (text: string, size: number, x: number, y: number): string =>
  text && `<g transform="translate(${x} ${y})">${lettering(text, size, '#ffffff').svg}</g>`;
