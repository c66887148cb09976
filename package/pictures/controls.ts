import type { Drawing } from '../art/Drawing';
import { arc } from '../art/forms';
import { mix } from '../art/Ink';
import { gong } from '../hud/bars';
import { GOLD, INK, lettering } from '../hud/lettering';

const at = (x: number, y: number, svg: string): string => `<g transform="translate(${x} ${y})">${svg}</g>`;

/** A circle like a single brush stroke, thin where the brush lifts. */
function ring(radius: number, width: number, color: string, turn: number): string {
  const stroke = (grow: number, shade: string) =>
    `<path d="${arc(radius, turn, turn + 6.6, width + grow).d}" fill="${shade}"/>`;
  return (
    stroke(3, INK) +
    stroke(0, color) +
    `<path d="${arc(radius + width * 0.1, turn + 1.2, turn + 4.6, width * 0.22).d}" fill="#fff" opacity=".55"/>`
  );
}

/**
 * A round button for a thumb, with one word, and a colour by which players find it at a glance. It reacts on its full
 * size, but is drawn smaller and half transparent, so that fighters behind it stay visible.
 */
export function button(size: number, word: string, color: string): Drawing {
  const middle = size / 2;
  const radius = size * 0.35;
  const svg =
    `<radialGradient id="ground"><stop offset=".45" stop-color="${INK}" stop-opacity=".12"/><stop offset="1" stop-color="${mix(color, INK, 0.7)}" stop-opacity=".6"/></radialGradient>` +
    at(
      middle,
      middle,
      `<circle r="${radius}" fill="url(#ground)"/>${ring(radius, size * 0.07, color, -1.1)}` +
        lettering(word, size * 0.4, color, {
          brush: true,
          fill: ['#ffffff', mix(color, '#ffffff', 0.55)],
          weight: 0.1,
        }).svg,
    );
  return { svg, x: 0, y: 0, width: size, height: size };
}

/** The pause button: two bars in a small ring. */
export function pauseButton(size: number): Drawing {
  const middle = size / 2;
  const svg = at(
    middle,
    middle,
    `<circle r="${middle - 4}" fill="${INK}" opacity=".72"/>${ring(middle - 4, 4, GOLD, 0.4)}` +
      '<path d="M-7 -8H-2.4V8H-7ZM2.4 -8H7V8H2.4Z" fill="#fff4d6"/>',
  );
  return { svg, x: 0, y: 0, width: size, height: size };
}

const STICK_SIZE = 260;

/**
 * The joystick. When held, it leans upwards, and the game turns it towards the thumb. Its empty rim reacts to the
 * thumb, too, and reaches past the corner of the screen.
 */
export function stick(held: boolean): Drawing {
  const middle = STICK_SIZE / 2;
  const pointer = (turn: number) => {
    const lit = held && turn === 0;
    return (
      `<path d="M0 -97Q9 -84 20 -74Q0 -80 -20 -74Q-9 -84 0 -97Z" transform="rotate(${turn})" ` +
      `fill="${lit ? '#ffe28a' : '#fff4d6'}" opacity="${lit ? 1 : 0.55}" stroke="${INK}" stroke-width="2"/>`
    );
  };
  const shine = held
    ? '<radialGradient id="lean"><stop stop-color="#ffc84a" stop-opacity=".75"/><stop offset="1" stop-color="#ffc84a" stop-opacity="0"/></radialGradient><circle cy="-64" r="42" fill="url(#lean)"/>'
    : '';
  const svg = at(
    middle,
    middle,
    `<g transform="scale(.87)"><circle r="100" fill="${INK}" opacity=".24"/>${ring(102, 7, '#e8d8b0', 0.7)}${shine}` +
      `${[0, 90, 180, 270].map(pointer).join('')}<g opacity=".72">${at(0, held ? -26 : 0, `<circle cy="5" r="41" fill="#000" opacity=".3"/>${gong(40).svg}`)}</g></g>`,
  );
  return { svg, x: 0, y: 0, width: STICK_SIZE, height: STICK_SIZE };
}
