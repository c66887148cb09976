import { clamp } from '../../../src/engine/clamp';
import { polar, radians } from '../../art/forms';
import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import type { Body, Part, Tail } from '../Look';
import { CLOSE } from '../mien';
import { drawMouth } from '../mouth';
import { BEARD, drawHair } from '../near/locks';
import { Space } from '../Space';

/** How loose hair swings: it follows the head with a small delay. */
const LOCKS: Tail = {
  name: 'locks',
  links: [4, 4, 4],
  fall: [0.12, 0.99],
  weight: 0.4,
  close: true,
  root: ({ head }) => [head.x, head.y],
};
/** How far short hair moves in a leap, as a share of the hems' movement. */
const SHORT_HAIR_SHARE = 0.16;

/** Returns how far the tips of hair lag behind, in the space of the head; 1 is a strand that flies straight out. */
function blown({ head, tails, drag, size }: Body): Pt {
  const end = tails[LOCKS.name]?.[LOCKS.links.length];
  const long = LOCKS.links.reduce((sum, link) => sum + link, 0) * size;
  const [x, y] = end
    ? [(end[0] - head.x) / long - LOCKS.fall[0], (end[1] - head.y) / long - LOCKS.fall[1]]
    : [(drag[0] / size) * SHORT_HAIR_SHARE, (drag[1] / size) * SHORT_HAIR_SHARE];
  return new Space(0, 0, head.turn).from(clamp(x, -1, 1), clamp(y, -1, 1));
}

/** Draws the light on hair: a broken band round the crown. */
function shine(ink: Ink, head: Space, color: string, full = 0): void {
  const r = 1 + full * 0.1;
  const band: Pt[] = [
    [-6, -4.6],
    [-3.6, -7],
    [-0.4, -8],
    [3.2, -7.3],
    [5.2, -5.6],
    [3.6, -6.2],
    [2.2, -5.6],
    [0.8, -6.7],
    [-0.8, -5.8],
    [-2.2, -6.2],
    [-3.4, -4.8],
    [-4.6, -4.8],
  ];
  ink.flat(head.polygon(band.map(([x, y]): Pt => [x * r, y * r])), tone(color).light, 0.62);
}

/** Hair over the skull: `front` reaches down the brow, `back` down the neck. */
export function crop(color: string, { front = -3.4, back = 4, full = 0, parting = true } = {}): Part {
  return {
    after: 'head',
    draw(ink, { head }) {
      const f = full;
      const edge: Pt[] = parting
        ? [
            [-1.6, front + 1.6],
            [-1, front - 1.2],
            [1.2, front + 0.6],
            [2, front - 1.6],
            [4.4, front + 0.5],
            [5, front - 1.4],
            [6.6, front + 0.2],
          ]
        : [
            [-1.2, front + 0.4],
            [2, front - 0.9],
            [5, front - 0.7],
          ];
      const hair = head.blob(
        [
          [7.7 + f * 0.5, front - 0.6],
          [6.2 + f, -7.4 - f * 0.7],
          [0, -9.9 - f],
          [-6.2 - f * 0.6, -7.7 - f * 0.6],
          [-8.7 - f, -1],
          [-7.6 - f * 0.8, back],
          [-4.8, back + 0.6],
          [-4.4, 0.2],
          [-2.6, front + 1.8],
          ...edge,
        ],
        parting ? 0.1 : 0.14,
      );
      drawHair(ink, head, hair, color);
      shine(ink, head, color, f);
    },
  };
}

/** Strands that stand out from the head: `spread` from the first direction to the last, in degrees (-90 is up). */
export function spikes(
  color: string,
  { count = 7, length = 7, from = -200, to = -10, tips = '' } = {},
): Part {
  return {
    after: 'head',
    draw(ink, body) {
      const { head } = body;
      const [lagX, lagY] = blown(body);
      const points: Pt[] = [];
      // The roots stay in place, the tips bend.
      const ring = (turn: number, r: number) => {
        const bend = Math.max(0, r - 7.4) * 0.5;
        return polar(r, radians(turn), -0.4 + lagX * bend, -1.2 + lagY * bend);
      };
      const step = (to - from) / count;
      for (let i = 0; i < count; i++) {
        const turn = from + step * i;
        points.push(ring(turn, 7.4), ring(turn + step * 0.62, 8 + length * (0.75 + ((i * 37) % 10) / 28)));
      }
      points.push(ring(to, 7.2), [4.8, -3.4], [0, -3.6], [-5, 1.4]);
      const ends = points.slice(0, count * 2).filter((_, i) => i % 2);
      drawHair(ink, head, head.polygon(points), color, { root: [-0.4, -1.2], ends }, { gloss: true });
      if (!tips) return;
      for (let i = 0; i < count; i++) {
        const turn = from + step * (i + 0.62);
        const end = 8 + length * (0.75 + ((i * 37) % 10) / 28);
        ink.flat(
          head.polygon([ring(turn, end - 0.7), ring(turn - 5, end - 2.8), ring(turn + 5, end - 2.8)]),
          tips,
        );
      }
    },
  };
}

/** A tail of hair, a plait when it has a tip, from the back of the head. */
export function tail(
  color: string,
  {
    name = 'hair',
    length = 18,
    width = 2.4,
    root = [-6.8, -2.6] as Pt,
    fall = [-0.5, 0.8] as Pt,
    tip = '',
    tie = '',
    plait = false,
  } = {},
): Part {
  return {
    after: 'behind',
    tail: {
      name,
      links: Array.from({ length: 5 }, () => length / 5),
      fall,
      weight: 0.4,
      root: ({ head }) => head.at(...root),
    },
    draw(ink, { tails, size }) {
      const points = tails[name];
      const shape = [0.75, 1.1, 1.05, 0.9, 0.7, plait ? 0.55 : 0.18].map((share) => share * width * size);
      ink.shape(Path.band(points, shape), tone(color), { gloss: true });
      if (plait) {
        for (let i = 1; i < points.length; i++) {
          const [[ax, ay], [bx, by]] = [points[i - 1], points[i]];
          ink.line(
            Path.stroke([
              [ax - (by - ay) * 0.2, ay + (bx - ax) * 0.2],
              [bx + (by - ay) * 0.2, by - (bx - ax) * 0.2],
            ]),
            tone(color).line,
            ink.lineWidth * 0.6,
          );
        }
      }
      if (tie)
        ink.shape(Path.circle(points[0][0], points[0][1], 1.6 * size), tone(tie), {
          line: ink.lineWidth * 0.6,
        });
      if (tip) {
        const [x, y] = points[points.length - 1];
        ink.shape(Path.circle(x, y, width * 0.95 * size), tone(tip));
      }
    },
  };
}

/** Looped plaits or buns beside and on the head. */
export function bun(
  color: string,
  x: number,
  y: number,
  size = 3.4,
  { loop = false, behind = false } = {},
): Part {
  return {
    after: behind ? 'behind' : 'hat',
    draw(ink, { head }) {
      ink.shape(head.ellipse(x, y, size, size * 1.12), tone(color), { gloss: true });
      if (loop)
        ink.shape(head.ellipse(x, y, size * 0.4, size * 0.5), tone(mix(color, '#000000', 0.4)), {
          line: ink.lineWidth * 0.5,
        });
    },
  };
}

/** Long hair that falls beside the face, in locks of unequal length. */
export function curtain(color: string, { length = 9, streak = '' } = {}): Part[] {
  const side: Part = {
    after: 'hat',
    tail: LOCKS,
    draw(ink, body) {
      const { head } = body;
      const [lagX, lagY] = blown(body);
      const hangs = ([x, y]: Pt): Pt => {
        const low = Math.max(0, y + 3) * 0.42;
        return [x + lagX * low, y + lagY * low * 0.7];
      };
      const lock: Pt[] = [
        [2.2, -9],
        [-5.6, -8.4],
        [-8.9, -2],
        [-9, length * 0.6],
        [-9.6, length],
        [-7.4, length - 1.6],
        [-6.4, length + 1.4],
        [-4.8, length - 1],
        [-3.2, length + 0.4],
        [-3.6, 2.4],
        [-1.6, -2.4],
        [2.8, -4.8],
      ];
      drawHair(ink, head, head.blob(lock.map(hangs), 0.11), color);
      const fall = (x: number): Pt[] => [[x * 0.3, -8], [x * 0.9 - 1, -3.4], hangs([x - 1, length - 3])];
      const light: Pt[] = [
        [-6.8, -5.4],
        [-3.4, -7.4],
        [-2.6, -6],
        [-4.2, -5],
        [-5.2, -3.2],
        [-6.2, -3.6],
        [-7.6, -2],
      ];
      ink.flat(head.polygon(light), tone(color).light, 0.5);
      if (streak) ink.line(head.line(fall(-5)), streak, 0.9 * head.size);
    },
  };
  return [crop(color, { front: -4, back: length * 0.6 }), side];
}

export function moustache(color: string, { curl = 1, long = 3 } = {}): Part {
  return {
    after: 'head',
    draw(ink, body) {
      // In close-ups the nose is seen above the hair.
      const head = body.head.size > CLOSE ? body.head.pin(-0.2, 0.75) : body.head;
      ink.line(
        head.line([
          [6.6, 3.2],
          [4.6, 3.5],
          [4.6 - long * 0.6, 3.8 - curl * 0.2],
          [4.2 - long, 3 - curl * 1.6],
        ]),
        color,
        1.2 * head.size,
      );
      ink.line(
        head.line([
          [6.6, 3.2],
          [8, 3.4],
          [8.4 + long * 0.2, 2.6 - curl],
        ]),
        color,
        1 * head.size,
      );
    },
  };
}

export function beard(color: string, { length = 5, full = false } = {}): Part {
  return {
    after: 'head',
    draw(ink, body) {
      const { head, look, face } = body;
      const [lagX, lagY] = blown(body);
      const points: Pt[] = full
        ? [
            [-3.8, 2],
            [0.5, 4.2],
            [3.6, 4.2],
            [7.2, 3.6],
            [7.4, 6],
            [5.4, 8 + length],
            [1, 7 + length * 0.6],
            [-3.6, 5.6],
          ]
        : [
            [3, 6.6],
            [6.6, 6.2],
            [6.2, 7.6 + length * 0.5],
            [5.2, 7.4 + length],
            [3.6, 8 + length * 0.4],
          ];
      const swings = ([x, y]: Pt): Pt => {
        const low = Math.max(0, y - 7) * 0.6;
        return [x + lagX * low, y + lagY * low * 0.6];
      };
      drawHair(ink, head, head.blob(points.map(swings), 0.14), color, BEARD);
      if (full) drawMouth(ink, head, look, face);
    },
  };
}
