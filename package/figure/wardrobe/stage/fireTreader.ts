import { polar, radians } from '../../../art/forms';
import { Path, type Pt, tone } from '../../../art/Ink';
import { toeSpace } from '../../body';
import type { Part } from '../../Look';
import { GOLD, inShade, SILVER } from '../materials';

/** The cloud collar of heroes: lobes that lie over both shoulders. */
export const cloudCollar = (color: string, inner: string, { wide = 1, deep = 8 } = {}): Part => ({
  after: 'nearArm',
  draw(ink, { chest, look }) {
    const across = (look.build.shoulders + 3.4) * wide;
    const lobes = (share: number): Pt[] => {
      const points: Pt[] = [];
      const step = 200 / 5;
      for (let i = 0; i < 5; i++)
        for (const [at, r] of [
          [0.02, 0.74],
          [0.25, 1],
          [0.5, 1.08],
          [0.75, 1],
        ]) {
          const turn = radians(-10 + (i + at) * step);
          points.push([
            0.6 + Math.cos(turn) * r * across * share,
            -0.4 + Math.sin(turn) * r * deep * share - (1 - share),
          ]);
        }
      return [...points, [-across * 0.7 * share, -2.2 * share], [-2.6, -3], [4, -1.4]];
    };
    ink.shape(chest.blob(lobes(1), 0.15), tone(color), { gloss: true });
    ink.shape(chest.blob(lobes(0.64), 0.15), tone(inner), { line: ink.lineWidth * 0.7 });
  },
});

/** A diadem under an arch of pompoms, the last ones trembling on wires. */
export const pompomCrown = (color: string, other: string, band = GOLD): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const ball = (turn: number, r: number, size: number, dye: string) => {
      ink.shape(head.ellipse(...polar(r, radians(turn), -0.6, -2), size), tone(dye), {
        line: ink.lineWidth * 0.8,
      });
    };
    for (const turn of [-142, -108, -72, -38]) ball(turn, 15.6, 2.7, other);
    for (const turn of [-172, -148, -124, -56, -32, -8]) ball(turn, 11, 3.1, color);
    ball(-90, 12, 4.2, color);
    ink.shape(
      head.blob(
        [
          [8, -5.2],
          [7, -8.4],
          [3.6, -9],
          [2, -11.6],
          [-0.6, -9.6],
          [-6.6, -7.4],
          [-8.6, -3.4],
          [-5, -5],
          [1, -6.4],
        ],
        0.1,
      ),
      tone(band),
      { gloss: true },
    );
  },
});

/** Toes that curl upwards. */
export const curledToes = (color: string): Part => ({
  after: 'legs',
  draw(ink, body) {
    for (const which of ['back', 'front'] as const) {
      const toes = toeSpace(body[which], body.size * body.look.build.foot);
      ink.shape(
        toes.band(
          [
            [1, -0.6],
            [4.6, -1],
            [6, -3.6],
            [4.2, -5],
          ],
          [1.9, 1.4, 1, 0.7],
        ),
        tone(which === 'back' ? inShade(color) : color),
      );
    }
  },
});

/** A thin straight stage sword; its tassel is longer than its grip. */
export const tasselSword = (tassel: string, length = 30): Part => ({
  after: 'held',
  draw(ink, body) {
    const { size } = body;
    const hand = body.hand;
    ink.shape(
      hand.blob(
        [
          [3, -1.3],
          [length * 0.85, -1],
          [length, 0],
          [length * 0.85, 1],
          [3, 1.3],
        ],
        0.06,
      ),
      tone(SILVER),
      { gloss: true },
    );
    ink.shape(
      hand.band(
        [
          [3, -3],
          [3, 3],
        ],
        [1.2, 1.2],
      ),
      tone(GOLD),
    );
    ink.shape(
      hand.band(
        [
          [-5, 0],
          [2, 0],
        ],
        [1, 1],
      ),
      tone(tassel),
    );
    const [x, y] = hand.at(-5.4, 0);
    const down = (dx: number, dy: number): Pt => [x + dx * size, Math.min(y + dy * size, -0.5)];
    ink.shape(
      Path.blob([down(-0.8, 0), down(0.8, 0), down(2.4, 10), down(0, 12), down(-2.6, 10)], 0.1),
      tone(tassel),
    );
  },
});
