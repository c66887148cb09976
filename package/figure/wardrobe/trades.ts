import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import type { Part } from '../Look';
import type { Space } from '../Space';
import { inHand, onBack } from './tools';

/*
 * What people work with, and therefore fight with.
 */

const STEEL = '#dbe6f2';
const BRASS = '#e0a83a';
const WOOD = '#8a5a34';

const shaft = (ink: Ink, hand: Space, from: number, to: number, color: string, width = 1): void => {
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
};

/** A springy pole with a full basket at each end. */
export const carryingPole = (load: string, length = 46): Part =>
  inHand((ink, hand) => {
    const half = length / 2;
    ink.shape(
      hand.band(
        [
          [-half, 1.6],
          [0, -0.6],
          [half, 1.6],
        ],
        [0.8, 1.2, 0.8],
      ),
      tone(WOOD),
    );
    for (const side of [-1, 1]) {
      const x = side * (half - 1);
      for (const [dx, dy] of [
        [-2.6, 0.6],
        [2.4, 0.4],
        [0, -0.8],
      ])
        ink.shape(hand.ellipse(x + dx, 4 + dy, 2.5), tone(load), { line: ink.lineWidth * 0.7 });
      ink.shape(
        hand.blob(
          [
            [x - 5.4, 4.4],
            [x + 5.4, 4.4],
            [x + 4, 10],
            [x - 4, 10],
          ],
          0.1,
        ),
        tone('#c9964e'),
      );
      ink.line(
        hand.line([
          [x - 4.8, 7],
          [x + 4.8, 7],
        ]),
        tone('#c9964e').shade,
        0.7 * hand.size,
      );
    }
  });

/** A brush as tall as its painter: `paint` drips from its hair. */
export const bigBrush = (paint: string, length = 40): Part =>
  inHand((ink, hand) => {
    shaft(ink, hand, -length * 0.45, length * 0.5, '#9a6a3a', 1.1);
    const x = length * 0.5;
    ink.shape(
      hand.band(
        [
          [x - 2, 0],
          [x + 2, 0],
        ],
        [1.9, 2.2],
        false,
      ),
      tone(BRASS),
    );
    ink.shape(
      hand.blob(
        [
          [x + 2, -2.4],
          [x + 6, -4],
          [x + 11, -2.6],
          [x + 16, 1.6],
          [x + 10, 3.4],
          [x + 5, 3.8],
          [x + 2, 2.4],
        ],
        0.15,
      ),
      tone(paint),
      { gloss: true },
    );
  });

/** A flat brush for whole walls. */
export const wallBrush = (paint: string, length = 30): Part =>
  inHand((ink, hand) => {
    shaft(ink, hand, -length * 0.4, length * 0.55, '#b98a54');
    const x = length * 0.55;
    ink.shape(
      hand.polygon([
        [x, -6],
        [x + 3, -6.4],
        [x + 3, 6.4],
        [x, 6],
      ]),
      tone('#8a5a34'),
    );
    ink.shape(
      hand.blob(
        [
          [x + 3, -6],
          [x + 9, -6.6],
          [x + 10, -2],
          [x + 8.6, 1],
          [x + 10.4, 6],
          [x + 3, 6],
        ],
        0.08,
      ),
      tone(paint),
    );
  });

/** An oar: a shaft that ends in a flat leaf. */
export const oar = (color: string, length = 44, far = false): Part =>
  inHand((ink, hand) => {
    shaft(ink, hand, -length * 0.35, length * 0.5, WOOD, 1.1);
    const x = length * 0.46;
    ink.shape(
      hand.blob(
        [
          [x, -1.2],
          [x + 4, -3.4],
          [x + 13, -3.2],
          [x + 15, 0],
          [x + 13, 3.2],
          [x + 4, 3.4],
          [x, 1.2],
        ],
        0.12,
      ),
      tone(color),
      { gloss: true },
    );
    ink.line(
      hand.line([
        [x + 4, 0],
        [x + 13, 0],
      ]),
      tone(color).shade,
      0.8 * hand.size,
    );
  }, far);

/** A pole with something at its end: a ladle's bowl, a snuffer's bell, a hook. */
export const poleWith = (end: 'ladle' | 'bell' | 'hook', color: string, length = 32): Part =>
  inHand((ink, hand) => {
    shaft(ink, hand, -length * 0.35, length * 0.65, end === 'ladle' ? '#6a6a76' : WOOD, 0.9);
    const x = length * 0.65;
    if (end === 'ladle') {
      ink.shape(
        hand.blob(
          [
            [x - 0.5, -4],
            [x + 7.5, -4],
            [x + 6.4, 2.4],
            [x + 3.4, 3.8],
            [x + 0.6, 2.4],
          ],
          0.14,
        ),
        tone(color),
        { gloss: true },
      );
    } else if (end === 'bell') {
      ink.shape(
        hand.blob(
          [
            [x - 1, -1.4],
            [x + 3, -2.4],
            [x + 7.4, -4.8],
            [x + 7.4, 4.8],
            [x + 3, 2.4],
            [x - 1, 1.4],
          ],
          0.12,
        ),
        tone(color),
        { gloss: true },
      );
      ink.shape(
        hand.band(
          [
            [-length * 0.34, 0],
            [-length * 0.34 - 5, -1.4],
            [-length * 0.34 - 6.4, -6],
          ],
          [1.1, 1, 0.2],
        ),
        tone(STEEL),
      );
    } else {
      ink.shape(
        hand.band(
          [
            [x, 0],
            [x + 4, -0.6],
            [x + 5.4, -4.6],
            [x + 1.4, -7],
          ],
          [1.2, 1.2, 1, 0.2],
        ),
        tone(STEEL),
      );
    }
  });

/** A kettle whose spout is longer than an arm. */
export const kettle = (color: string): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.band(
        [
          [7, 1],
          [14, -1],
          [20, -8],
          [31, -10],
        ],
        [1.8, 1.3, 0.9, 0.6],
      ),
      tone(color),
    );
    ink.shape(hand.ellipse(4, 3, 7, 6.2), tone(color), { gloss: true });
    ink.shape(
      hand.blob(
        [
          [0, -2.8],
          [8, -2.8],
          [6, -5],
          [4, -6.6],
          [2, -5],
        ],
        0.12,
      ),
      tone(mix(color, '#000000', 0.15)),
    );
    ink.line(
      hand.line([
        [-2, -1],
        [-3.4, -5],
        [3, -9],
        [9, -4],
      ]),
      '#4a2c1c',
      1.5 * hand.size,
    );
  });

/** Large bellows with an iron mouth. */
export const bellows = (leather: string): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.polygon([
        [20, -1.6],
        [29, -0.9],
        [29, 0.9],
        [20, 1.6],
      ]),
      tone('#5a5a66'),
    );
    for (let i = 0; i < 4; i++)
      ink.shape(
        hand.ellipse(6 + i * 3.6, 0, 3.4, 7.4 - i * 1.3),
        tone(i % 2 ? mix(leather, '#000000', 0.2) : leather),
      );
    ink.shape(
      hand.blob(
        [
          [-4, -6.4],
          [2, -9],
          [14, -6.4],
          [21, -1.8],
          [14, -4],
          [2, -6],
        ],
        0.12,
      ),
      tone(WOOD),
      { gloss: true },
    );
    ink.shape(
      hand.blob(
        [
          [-4, 6.4],
          [2, 9],
          [14, 6.4],
          [21, 1.8],
          [14, 4],
          [2, 6],
        ],
        0.12,
      ),
      tone(WOOD),
    );
  });

/** A tin cone to shout through. */
export const speakingCone = (color: string): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.blob(
        [
          [-2, -1.6],
          [8, -3.4],
          [16, -8],
          [16, 8],
          [8, 3.4],
          [-2, 1.6],
        ],
        0.1,
      ),
      tone(color),
      { gloss: true },
    );
    ink.shape(hand.ellipse(16, 0, 2.6, 8), tone(mix(color, '#1a1430', 0.55)));
  });

export const abacus = (color: string): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.polygon([
        [-2, -5],
        [25, -5],
        [25, 5],
        [-2, 5],
      ]),
      tone(WOOD),
    );
    ink.flat(
      hand.polygon([
        [0, -3.4],
        [23.4, -3.4],
        [23.4, 3.4],
        [0, 3.4],
      ]),
      '#3a2a24',
    );
    for (let i = 0; i < 7; i++) {
      for (const y of i % 2 ? [-2, 0.4, 2.2] : [-2.2, -0.2, 2])
        ink.flat(hand.ellipse(2 + i * 3.3, y, 1.3, 0.95), color);
    }
  });

/** Two blades on one pin, a little open. */
export const scissors = (color: string, length = 15): Part =>
  inHand((ink, hand) => {
    for (const side of [-1, 1]) {
      ink.shape(
        hand.blob(
          [
            [2, side],
            [length * 0.6, side * 3.4],
            [length, side * 4.4],
            [length * 0.5, side * 0.6],
          ],
          0.1,
        ),
        tone(color),
        { gloss: true },
      );
      ink.line(hand.ellipse(-2.6, side * 2.2, 2.3, 1.7), color, 1.2 * hand.size);
    }
  });

/** A square blade, for one hand or for both. */
export const cleaver = (far = false): Part =>
  inHand((ink, hand) => {
    shaft(ink, hand, -3, 4, '#4a2c24', 1.1);
    ink.shape(
      hand.polygon([
        [4, -2],
        [17, -2.4],
        [17.4, 6],
        [4, 6],
      ]),
      tone(STEEL),
      { gloss: true },
    );
    ink.flat(hand.ellipse(15, -0.4, 0.8), '#3a3440');
  }, far);

/** A smoking can with a spout, to calm bees with. */
export const smoker = (color: string): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.polygon([
        [0, -4],
        [9, -4],
        [9, 5],
        [0, 5],
      ]),
      tone('#8a8e9c'),
      { gloss: true },
    );
    ink.shape(
      hand.blob(
        [
          [0, -4],
          [9, -4],
          [14, -9],
          [11, -10.4],
          [3, -7],
        ],
        0.1,
      ),
      tone('#6a6e7c'),
    );
    ink.shape(
      hand.polygon([
        [-4, -3],
        [0, -3],
        [0, 4],
        [-4, 5],
      ]),
      tone(color),
    );
  });

/** A fat iron barrel that pops corn, and other things. */
export const popper = (): Part =>
  inHand((ink, hand) => {
    shaft(ink, hand, -6, 2, BRASS, 0.8);
    ink.shape(
      hand.blob(
        [
          [1, -4],
          [7, -7.6],
          [15, -7],
          [20, -3.4],
          [20, 3.4],
          [15, 7],
          [7, 7.6],
          [1, 4],
        ],
        0.15,
      ),
      tone('#3c3a48'),
      { gloss: true },
    );
    ink.shape(
      hand.polygon([
        [19.4, -3.6],
        [22.6, -4.4],
        [22.6, 4.4],
        [19.4, 3.6],
      ]),
      tone(BRASS),
    );
  });

/** A round plate on the hand: tray, mirror, cymbal. */
export const plate = (color: string, radius = 7, face = '', far = true): Part =>
  inHand((ink, hand) => {
    ink.shape(hand.ellipse(3, 0, radius * 0.55, radius), tone(color), { gloss: true });
    if (face) ink.flat(hand.ellipse(3.4, 0, radius * 0.36, radius * 0.72), face);
  }, far);

/** Cards or paper, spread between two fingers. */
export const fan = (color: string, mark: string, far = false): Part =>
  inHand((ink, hand) => {
    for (let i = 0; i < 5; i++) {
      const card = hand.pin(1, 0, -44 + i * 22);
      ink.shape(
        card.polygon([
          [1, -2.2],
          [10, -2.6],
          [10, 2.6],
          [1, 2.2],
        ]),
        tone(color),
        { line: ink.lineWidth * 0.7 },
      );
      ink.flat(card.ellipse(7, 0, 1), mark);
    }
  }, far);

/** A barrel worn like a coat. */
export const barrel = (color: string): Part => ({
  after: 'hips',
  draw(ink, { chest, size }) {
    ink.shape(
      chest.blob(
        [
          [-9, -1],
          [-11.6, 9],
          [-9.6, 20],
          [0, 21.6],
          [10.6, 20],
          [12.8, 9],
          [10, -1],
          [0, 0.6],
        ],
        0.12,
      ),
      tone(color),
      { gloss: true },
    );
    const dark = tone(color).shade;
    for (const x of [-6, -1.6, 3, 7.4])
      ink.line(
        chest.line([
          [x * 0.9, 0],
          [x * 1.14, 9],
          [x * 0.94, 20.4],
        ]),
        dark,
        0.7 * size,
      );
    for (const [y, wide] of [
      [3, 10.8],
      [16.4, 11],
    ]) {
      ink.line(
        chest.line([
          [-wide, y - 0.6],
          [0, y + 1],
          [wide + 1, y - 0.6],
        ]),
        '#241c28',
        2.9 * size,
      );
      ink.line(
        chest.line([
          [-wide, y - 0.6],
          [0, y + 1],
          [wide + 1, y - 0.6],
        ]),
        '#8a8e9c',
        1.7 * size,
      );
    }
  },
});

/** The head of a ram, of paper and paint, with horns wider than the shoulders. */
export const ramHead = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const horn: Pt[] = [
      [-2, -7],
      [-9, -12],
      [-15, -7],
      [-13, 0.6],
      [-7.4, 1],
      [-8, -4],
    ];
    ink.shape(
      head.blob(
        [
          [-8, -4],
          [-4, -10],
          [4, -10.6],
          [9, -5],
          [14, 0],
          [14.4, 3.4],
          [9, 4],
          [3, 2.4],
          [-3, 3],
          [-8, 2],
        ],
        0.15,
      ),
      tone(color),
      { gloss: true },
    );
    ink.shape(head.band(horn, [3.4, 3.3, 3, 2.5, 1.8, 0.5]), tone('#f0c24a'), { gloss: true });
    for (const [x, y] of [
      [-6, -10.4],
      [-12.4, -10.6],
      [-15, -4],
    ])
      ink.line(
        head.line([
          [x - 1.6, y - 1.6],
          [x + 1.6, y + 1.6],
        ]),
        '#a8742a',
        0.8 * head.size,
      );
    ink.shape(head.ellipse(5.4, -4.2, 2.6, 2.8), tone('#ffffff'));
    ink.flat(head.ellipse(6.2, -3.8, 1.2, 1.5), '#1a1018');
    ink.line(
      head.line([
        [2.6, -7.4],
        [5.4, -8],
        [8.4, -6.2],
      ]),
      '#f0c24a',
      1.5 * head.size,
    );
    ink.flat(head.ellipse(13, 1, 0.9, 0.7), '#3a1018');
  },
});

/** A hat with a veil that one sees through. */
export const veil = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.flat(
      head.blob(
        [
          [-11, -6],
          [12, -6.4],
          [12.6, 8],
          [8, 13],
          [-8, 13],
          [-12, 8],
        ],
        0.1,
      ),
      color,
      0.32,
    );
    for (const x of [-8, -3, 2, 7])
      ink.line(
        head.line([
          [x, -6],
          [x * 1.1, 12],
        ]),
        color,
        0.5 * head.size,
        0.6,
      );
  },
});

/** A ladder on the back, taller than who carries it. */
export const ladder = (color: string, length = 62): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 12);
    const [top, low] = [-length * 0.62, length * 0.38];
    for (let y = top + 5; y < low; y += 7)
      ink.shape(
        back.band(
          [
            [-12, y],
            [-4, y],
          ],
          [0.9, 0.9],
          false,
        ),
        tone(color),
        { line: ink.lineWidth * 0.7 },
      );
    for (const x of [-12.4, -4])
      ink.shape(
        back.band(
          [
            [x, top],
            [x, low],
          ],
          [1.2, 1.2],
          false,
        ),
        tone(color),
      );
  },
});

/** A little house of steam and light on the back: kitchen, oven. */
export const stove = (color: string, glow: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 20);
    ink.shape(
      back.blob(
        [
          [-21, -2],
          [-17, -9],
          [-9, -9],
          [-4, -2],
          [-4, 14],
          [-21, 14],
        ],
        0.11,
      ),
      tone(color),
      { gloss: true },
    );
    ink.shape(
      back.blob(
        [
          [-17, 10],
          [-17, 3],
          [-12.5, 0],
          [-8, 3],
          [-8, 10],
        ],
        0.12,
      ),
      tone(mix(glow, '#3a1010', 0.5)),
    );
    ink.flat(
      back.blob(
        [
          [-15.6, 10],
          [-15, 5],
          [-12.6, 6.4],
          [-10.6, 3.4],
          [-9.4, 10],
        ],
        0.12,
      ),
      glow,
    );
    ink.flat(
      back.blob(
        [
          [-14, 10],
          [-12.6, 8],
          [-11, 10],
        ],
        0.1,
      ),
      '#fff2b0',
    );
  },
});

/** A thing like a black sun: a wire brush, wide as the shoulders. */
export const wireBrush = (color: string, radius = 13): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, radius + 9);
    const rays: Pt[] = Array.from({ length: 44 }, (_, i) => {
      const turn = (i * Math.PI) / 22;
      const r = i % 2 ? radius * 0.8 : radius * (0.98 + ((i * 7) % 5) * 0.03);
      return [-8 + Math.cos(turn) * r, -9 + Math.sin(turn) * r];
    });
    ink.shape(
      back.band(
        [
          [-8, -9],
          [-6, 22],
        ],
        [1, 1],
      ),
      tone(WOOD),
    );
    ink.shape(back.polygon(rays), tone(color));
    ink.shape(back.ellipse(-8, -9, radius * 0.24), tone(BRASS));
  },
});

/** Round spectacles, as wide as the wearer is curious. */
export const spectacles = (frame: string, radius = 2.7): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.flat(head.ellipse(4, -0.1, radius), '#d8f0ff', 0.35);
    ink.line(head.ellipse(4, -0.1, radius), frame, 0.6 * head.size);
    ink.line(head.ellipse(7.4, -0.1, radius * 0.5, radius * 0.94), frame, 0.6 * head.size);
    ink.line(
      head.line([
        [4 - radius, -0.4],
        [-2.4, -0.2],
      ]),
      frame,
      0.55 * head.size,
    );
  },
});

/** Needles, pencils, chopsticks: thin things stuck into hair. */
export const pins = (colors: readonly string[], length = 7): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    colors.forEach((color, i) => {
      const turn = (-165 + (i * 130) / Math.max(1, colors.length - 1)) * (Math.PI / 180);
      const at = (r: number): Pt => head.at(Math.cos(turn) * r, -1 + Math.sin(turn) * r);
      const [x, y] = at(8.4 + length);
      ink.line(Path.stroke([at(7), [x, y]]), '#2a1c28', 1.5 * head.size);
      ink.line(Path.stroke([at(7), [x, y]]), '#dbe6f2', 0.7 * head.size);
      ink.shape(Path.circle(x, y, 1.15 * head.size), tone(color), { line: ink.lineWidth * 0.6 });
    });
  },
});

/** Where a floury hand was wiped. */
export const flour = (): Part => ({
  after: 'hips',
  draw(ink, { hips, size }) {
    // An apron folds on the lap of who sits.
    if (hips.y > -14 * size) return;
    for (const [x, y, turn] of [
      [3.4, 5.4, -24],
      [-1.6, 8, 16],
    ]) {
      const print = hips.pin(x, y, turn);
      ink.flat(print.ellipse(0, 0, 1.9, 1.7), '#fff4ec', 0.85);
      for (const [fx, fy] of [
        [-1.7, -2.4],
        [-0.4, -3.1],
        [0.9, -3],
        [2.2, -1.4],
      ])
        ink.flat(print.ellipse(fx, fy, 0.5, 1.2), '#fff4ec', 0.85);
    }
  },
});
