import { Dice } from '../art/Dice';
import type { Drawing } from '../art/Drawing';
import { needle } from '../art/forms';
import { mix, n } from '../art/Ink';
import { GOLD, INK } from './lettering';

/** The path of a bar whose two ends lean the same way, like a stroke of a flat brush. */
const slanted = (x: number, y: number, width: number, height: number, lean: number): string =>
  `M${n(x + lean)} ${n(y)}H${n(x + width + lean)}L${n(x + width)} ${n(y + height)}H${n(x)}Z`;

export interface Bar {
  /** The left and the right end, measured from the bar's 0, 0. */
  readonly from: number;
  readonly to: number;
  readonly height: number;
  readonly lean: number;
}

/** The filling of a bar: light at the top, deep colour below, and traces of bristles along it. */
export function fill({ from, to, height, lean }: Bar, light: string, deep: string): Drawing {
  const width = to - from;
  const shape = slanted(from, 0, width, height, lean);
  const dice = new Dice(width + height);
  const traces = Array.from({ length: Math.round(width / 11) }, (_, i) => {
    const y = height * dice.between(0.25, 0.9);
    const x = from + dice.between(0, width * 0.8);
    const path = needle([x, y], [x + width * dice.between(0.1, 0.3), y], height * 0.045);
    return `<path d="${path.d}" fill="${i % 2 ? mix(light, '#ffffff', 0.4) : mix(deep, INK, 0.25)}" opacity=".5"/>`;
  });
  const svg =
    `<linearGradient id="f" x2="0" y2="1"><stop stop-color="${mix(light, '#ffffff', 0.35)}"/><stop offset=".4" stop-color="${light}"/>` +
    `<stop offset="1" stop-color="${deep}"/></linearGradient><clipPath id="c"><path d="${shape}"/></clipPath>` +
    `<g clip-path="url(#c)"><path d="${shape}" fill="url(#f)"/>${traces.join('')}` +
    `<path d="${slanted(from, height * 0.1, width, height * 0.16, lean * 0.16)}" fill="#fff" opacity=".55"/></g>`;
  return { svg, x: from, y: 0, width: width + lean, height };
}

/** The empty bar with its golden edge. Its dark ground shows where the filling is gone. */
export function trough({ from, to, height, lean }: Bar, rim = 2.4): Drawing {
  const out = (by: number) =>
    slanted(from - by * 1.5, -by, to - from + by * 3, height + by * 2, lean + (lean * by * 2) / height);
  const outer = rim + 1.6;
  const reach = outer * 1.5;
  const svg =
    `<path d="${out(outer)}" fill="${INK}"/><linearGradient id="r" x2="0" y2="1"><stop stop-color="#fff0b8"/><stop offset=".5" stop-color="${GOLD}"/><stop offset="1" stop-color="#a8642c"/></linearGradient>` +
    `<path d="${out(rim)}" fill="url(#r)"/><path d="${out(0.7)}" fill="${INK}"/>` +
    `<path d="${slanted(from, 0, to - from, height * 0.45, lean * 0.45)}" transform="translate(${n(lean * 0.55)} 0)" fill="#3a2a48" opacity=".6"/>`;
  const slope = lean + (lean * outer * 2) / height;
  return {
    svg,
    x: from - reach - 1,
    y: -outer - 1,
    width: to - from + reach * 2 + slope + 2,
    height: height + outer * 2 + 2,
  };
}

/** A bronze gong with studs, which holds the clock. */
export function gong(radius: number): Drawing {
  const studs = Array.from({ length: 12 }, (_, i) => {
    const angle = (i / 12) * Math.PI * 2;
    const [x, y] = [Math.cos(angle) * (radius - 5), Math.sin(angle) * (radius - 5)];
    return `<circle cx="${n(x)}" cy="${n(y)}" r="1.5" fill="#7c3c24"/><circle cx="${n(x + 0.3)}" cy="${n(y - 0.4)}" r=".7" fill="#fff4c8"/>`;
  });
  const svg =
    `<linearGradient id="b" x1=".2" x2=".8" y2="1"><stop stop-color="#fff0b0"/><stop offset=".45" stop-color="${GOLD}"/><stop offset="1" stop-color="#94502c"/></linearGradient>` +
    `<radialGradient id="d"><stop stop-color="#46305a"/><stop offset="1" stop-color="${INK}"/></radialGradient>` +
    `<circle r="${radius}" fill="${INK}"/><circle r="${radius - 1.6}" fill="url(#b)"/>${studs.join('')}` +
    `<circle r="${radius - 8.4}" fill="#7c3c24"/><circle r="${radius - 9.4}" fill="url(#d)"/>`;
  return { svg, x: -radius, y: -radius, width: radius * 2, height: radius * 2 };
}

/** A seal cut in stone: a slightly crooked square. */
export function seal(size: number, color: string, inside = ''): Drawing {
  const h = size / 2;
  const svg =
    `<path d="M${-h} ${-h + 2}L${h - 2} ${-h}L${h} ${h - 2}L${-h + 2} ${h}Z" fill="${INK}"/>` +
    `<path d="M${-h + 1.8} ${-h + 3}L${h - 3} ${-h + 1.8}L${h - 1.8} ${h - 3}L${-h + 3} ${h - 1.8}Z" fill="${color}"/>` +
    `<path d="M${-h + 3.6} ${-h + 4.6}L${h - 4.6} ${-h + 3.6}" stroke="#fff" stroke-width="1" opacity=".5"/>${inside}`;
  return { svg, x: -h, y: -h, width: size, height: size };
}
