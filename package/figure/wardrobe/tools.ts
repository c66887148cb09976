import { polar, radians } from '../../art/forms';
import { mix, Path, type Pt, tone } from '../../art/Ink';
import { toeSpace } from '../body';
import type { Part } from '../Look';
import { onBack } from './carrying';
import { STEEL, WOOD } from './materials';

/** A blade in the hand: `curve` bends it, `back` makes it point backwards, along the forearm. */
export function blade(
  length: number,
  { width = 1.5, curve = 0, grip = '#3a2a2c', steel = STEEL, guard = '', back = false } = {},
): Part {
  return {
    after: 'held',
    draw(ink, { hand }) {
      const side = back ? -1 : 1;
      const at = (x: number, y: number): Pt => [x * side, y];
      ink.shape(hand.band([at(-4.6, 0), at(3.2, 0)], [1.05, 1.05]), tone(grip));
      ink.shape(
        hand.blob(
          [
            at(3, -width),
            at(length * 0.6, -width - curve * 0.5),
            at(length, -curve * 1.6),
            at(length * 0.62, width * 0.7 - curve * 0.5),
            at(3, width),
          ],
          0.12,
        ),
        tone(steel),
        { gloss: true },
      );
      ink.line(
        hand.line([
          at(4.5, width * 0.25),
          at(length * 0.6, width * 0.15 - curve * 0.5),
          at(length * 0.88, -curve * 1.3),
        ]),
        '#ffffff',
        ink.lineWidth * 0.6,
        0.85,
      );
      if (guard) ink.shape(hand.band([at(3, -2.6), at(3.2, 2.6)], [0.9, 0.9]), tone(guard));
    },
  };
}

/** A staff held near its middle. `head` draws what is at its end. */
export function staff(
  length: number,
  { grip = 0.35, color = WOOD, width = 1, tip = '' as string, hook = false } = {},
): Part {
  return {
    after: 'held',
    draw(ink, { hand }) {
      const [from, to] = [-length * grip, length * (1 - grip)];
      ink.shape(
        hand.band(
          [
            [from, 0],
            [to, 0],
          ],
          [width, width],
        ),
        tone(color),
      );
      if (hook) {
        ink.shape(
          hand.band(
            [
              [to - 1, 0],
              [to + 3.4, -0.8],
              [to + 4.4, -4.4],
              [to + 1, -6.4],
            ],
            [1.3, 1.2, 0.95, 0.3],
          ),
          tone(STEEL),
        );
      } else if (tip) {
        ink.shape(hand.ellipse(to, 0, width * 2.4), tone(tip), { gloss: true });
      }
    },
  };
}

/** Anything short and thick: club, mallet, stamp. */
export function mallet(color: string, { length = 10, head = 3.6, handle = WOOD, flat = false } = {}): Part {
  return {
    after: 'held',
    draw(ink, { hand }) {
      ink.shape(
        hand.band(
          [
            [-3, 0],
            [length, 0],
          ],
          [1, 1],
        ),
        tone(handle),
      );
      const [w, h] = flat ? [head * 0.5, head] : [head, head * 0.8];
      ink.shape(
        hand.blob(
          [
            [length - w, -h],
            [length + w, -h],
            [length + w * 1.1, h],
            [length - w, h],
          ],
          0.08,
        ),
        tone(color),
        { gloss: true },
      );
    },
  };
}

/** A fan of tubes or sticks over the shoulders. */
export function quiver(colors: readonly string[], { length = 17, from = -168, to = -66 } = {}): Part {
  return {
    after: 'behind',
    draw(ink, body) {
      const chest = onBack(body, length);
      const { size } = body;
      colors.forEach((color, i) => {
        const turn = radians(from + ((to - from) * i) / (colors.length - 1));
        const at = (r: number): Pt => chest.at(...polar(r, turn, -4, 4));
        ink.shape(Path.band([at(4), at(length)], [1.9 * size, 1.9 * size], false), tone(color));
        ink.shape(
          Path.band([at(length - 0.4), at(length + 4.4)], [2.5 * size, 0.3 * size], false),
          tone(mix(color, '#ffffff', 0.2)),
        );
      });
    },
  };
}

/** A wheel or disc behind the shoulders. */
export function disc(color: string, radius: number, { x = -9, y = -2, hole = 1.6, rim = '' } = {}): Part {
  return {
    after: 'behind',
    draw(ink, body) {
      const chest = onBack(body, radius - x);
      ink.shape(chest.ellipse(x, y, radius), tone(color), { gloss: true });
      if (rim) ink.shape(chest.ellipse(x, y, radius * 0.78), tone(rim), { line: ink.lineWidth * 0.7 });
      if (hole > 0) ink.shape(chest.ellipse(x, y, hole), tone('#2a2430'), { line: ink.lineWidth * 0.6 });
    },
  };
}

/** Clear blades under the soles, hinged at the ball of the foot: they stay on the ice when the heel comes up. */
export function skates(color: string): Part {
  return {
    after: 'legs',
    draw(ink, body) {
      for (const which of ['back', 'front'] as const) {
        const foot = toeSpace(body[which], body.size * body.look.build.foot);
        const shade = which === 'back' ? mix(color, '#231a44', 0.2) : color;
        ink.shape(
          foot.blob(
            [
              [-8.4, -0.6],
              [2.6, -0.7],
              [5.2, -2.5],
              [4, 0.7],
              [-6.4, 1],
              [-9, 0.5],
            ],
            0.12,
          ),
          tone(shade),
          { line: ink.lineWidth * 0.7 },
        );
      }
    },
  };
}
