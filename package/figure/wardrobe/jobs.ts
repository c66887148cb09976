import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import type { Part } from '../Look';
import type { Space } from '../Space';
import { inHand, onBack } from './tools';

const WOOD = '#9a6236';
const IRON = '#3c3a48';
const STEEL = '#dbe6f2';

const stick = (ink: Ink, at: Space, from: Pt, to: Pt, color: string, width = 1): void => {
  ink.shape(at.band([from, to], [width, width], false), tone(color));
};

/** A satchel swung by its strap, orders sticking out of it on all sides. */
export const swungSatchel = (color: string, paper: string): Part =>
  inHand((ink, hand) => {
    ink.line(
      hand.line([
        [0, 0],
        [5, -5],
        [11, -7],
      ]),
      '#3a2420',
      2 * hand.size,
    );
    ink.line(
      hand.line([
        [0, 0],
        [6, 4],
        [11, 7],
      ]),
      '#3a2420',
      2 * hand.size,
    );
    for (const [x, turn, long] of [
      [14, 128, 21],
      [18, 98, 25],
      [22, 70, 20],
    ]) {
      const roll = hand.pin(x, 0, turn);
      ink.shape(
        roll.band(
          [
            [0, 0],
            [long, 0],
          ],
          [2.2, 2.2],
          false,
        ),
        tone(paper),
      );
      ink.shape(roll.ellipse(long, 0, 1.1, 2.3), tone(mix(paper, '#6a5a8a', 0.4)), {
        line: ink.lineWidth * 0.7,
      });
    }
    ink.shape(
      hand.blob(
        [
          [10, -8.4],
          [25, -9.6],
          [27, 0],
          [25, 9.6],
          [10, 8.4],
        ],
        0.08,
      ),
      tone(color),
      { gloss: true },
    );
    ink.shape(
      hand.blob(
        [
          [9.6, -8.6],
          [17, -9],
          [19.6, 0],
          [17, 9],
          [9.6, 8.6],
        ],
        0.1,
      ),
      tone(mix(color, '#fff0d0', 0.18)),
      { line: ink.lineWidth * 0.8 },
    );
    ink.shape(hand.ellipse(19, 0, 1.7), tone('#f2c23c'), { line: ink.lineWidth * 0.6 });
  });

/** Patches sewn on with big stitches, one colour for each who sewed. */
export const patches = (colors: readonly string[], cloth: readonly string[]): Part => ({
  after: 'hips',
  draw(ink, { chest }) {
    cloth.forEach((color, i) => {
      const patch = chest.pin(i % 2 ? -2 : 2.8, 3.6 + i * 4, i % 2 ? 8 : -6);
      ink.shape(
        patch.polygon([
          [-2.2, -2],
          [2.2, -2],
          [2.2, 2.2],
          [-2.2, 2.2],
        ]),
        tone(color),
        { line: ink.lineWidth * 0.6 },
      );
    });
    colors.forEach((color, i) => {
      const y = 0.6 + i * 3;
      ink.line(
        chest.line([
          [-0.8, y + 0.9],
          [2.8, y - 0.7],
        ]),
        color,
        1.5 * chest.size,
      );
    });
  },
});

/** The bow that fluffs cotton, taller than a door, its string humming behind him. */
export const cottonBow = (color: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 20);
    const wood: Pt[] = [
      [-5, 27],
      [-12, 22],
      [-19, 4],
      [-21, -14],
      [-16, -31],
      [-4, -43],
      [6, -44],
    ];
    ink.line(
      back.line([
        [-6, 26],
        [4, -43],
      ]),
      '#4a2c30',
      1.6 * back.size,
    );
    ink.line(
      back.line([
        [-6, 26],
        [4, -43],
      ]),
      '#fff4e0',
      0.8 * back.size,
    );
    ink.shape(back.band(wood, [1.4, 1.7, 2, 2.2, 2.2, 2, 2.6]), tone(color), { gloss: true });
    for (const [x, y] of [
      [-17, 10],
      [-21, -12],
      [-13, -36],
    ])
      ink.shape(back.ellipse(x, y, 2.7, 2), tone('#e8587c'), { line: ink.lineWidth * 0.7 });
  },
});

/** Cotton has burst out of every seam. */
export const tufts = (color: string): Part => ({
  after: 'hips',
  draw(ink, { chest, hips }) {
    const puff = (at: Space, x: number, y: number, r: number) => {
      const ring = Array.from({ length: 12 }, (_, i): Pt => {
        const turn = (i * Math.PI) / 6;
        const far = i % 2 ? r * 0.87 : r;
        return [x + Math.cos(turn) * far, y + Math.sin(turn) * far];
      });
      ink.shape(at.blob(ring, 0.26), tone(color), { line: ink.lineWidth * 0.8 });
    };
    puff(chest, -8, 3, 4.2);
    puff(hips, -7.6, -1, 4.6);
    puff(hips, 7.6, -1.4, 4.4);
    puff(hips, 0, 0.6, 4.2);
    puff(chest, 6.6, 6.4, 3.4);
    puff(chest, -2, 8.6, 3);
  },
});

/** Bricks for a whole wall, carried on one shoulder. */
export const hod = (brick: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const load = onBack(body, 20).pin(-13, -7, -8);
    stick(ink, load, [0, 0], [7, 34], WOOD, 1.4);
    for (const [row, count] of [3, 4, 3, 2].entries())
      for (let i = 0; i < count; i++) {
        const [x, y] = [-4.4 * count + i * 8.8 + (row === 3 ? 2 : 0), -6 - row * 5.4];
        ink.shape(
          load.polygon([
            [x, y],
            [x + 8.4, y],
            [x + 8.4, y + 5],
            [x, y + 5],
          ]),
          tone(mix(brick, (i + row) % 2 ? '#ffd0a0' : '#7a1c1c', 0.14)),
          { line: ink.lineWidth * 0.8 },
        );
      }
    ink.shape(
      load.polygon([
        [-17, -9],
        [-13.6, -10],
        [0, -1],
        [13.6, -10],
        [17, -9],
        [2, 4],
        [-2, 4],
      ]),
      tone(WOOD),
      { gloss: true },
    );
  },
});

/** A pad on the shoulder that carries. */
export const pad = (color: string): Part => ({
  after: 'front',
  draw(ink, { near, size }) {
    const [x, y] = near.root;
    ink.shape(Path.circle(x, y - 0.6 * size, 4.6 * size, 3.8 * size), tone(color), { gloss: true });
  },
});

export const trowel = (color = STEEL): Part =>
  inHand((ink, hand) => {
    stick(ink, hand, [-4, 0], [4, 0], WOOD, 1.3);
    stick(ink, hand, [4, 0], [8, -2], IRON, 0.8);
    ink.shape(
      hand.polygon([
        [7, -7.4],
        [12, -7.6],
        [24, -1],
        [12, 5],
        [7, 4.4],
      ]),
      tone(color),
      { gloss: true },
    );
    ink.flat(
      hand.blob(
        [
          [8, 0],
          [14, -1],
          [19, 0.4],
          [13, 3.8],
          [8, 3.4],
        ],
        0.15,
      ),
      '#b8aca4',
    );
  });

/** One tool of every trade, spread out like a peacock's tail. */
export const allTools = (accent: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 24);
    const ends: readonly ((at: Space) => void)[] = [
      (at) =>
        ink.shape(
          at.polygon([
            [20, -5],
            [25, -5],
            [25, 5],
            [20, 5],
          ]),
          tone(IRON),
          { gloss: true },
        ),
      (at) => ink.shape(at.ellipse(25, 0, 4.6), tone('#d98a4a'), { gloss: true }),
      (at) =>
        ink.shape(
          at.polygon([
            [20, -4.6],
            [31, 0],
            [20, 4.6],
          ]),
          tone(STEEL),
          { gloss: true },
        ),
      (at) =>
        ink.shape(
          at.blob(
            [
              [20, -2.6],
              [25, -4.4],
              [32, 0],
              [25, 4.4],
              [20, 2.6],
            ],
            0.14,
          ),
          tone(accent),
        ),
      (at) =>
        ink.shape(
          at.band(
            [
              [20, 0],
              [26, 0],
              [28, -4],
              [25, -7],
            ],
            [1.5, 1.5, 1.3, 0.4],
          ),
          tone(STEEL),
        ),
      (at) => ink.shape(at.ellipse(26, 0, 6.2, 6.2), tone('#aeb8c8'), { gloss: true }),
    ];
    ends.forEach((end, i) => {
      const at = back.pin(-3, 8, -206 + i * 25);
      stick(ink, at, [2, 0], [21, 0], i % 2 ? '#c08a4a' : WOOD, 1.3);
      end(at);
    });
  },
});

/** A folding rule: his sword, his staff, and at last the right measure. */
export const foldingRule = (color: string): Part =>
  inHand((ink, hand) => {
    const bends: Pt[] = [
      [-6, 2.4],
      [9, -4],
      [20, 6],
      [35, -5],
    ];
    for (let i = 0; i < 3; i++) {
      ink.shape(hand.band([bends[i], bends[i + 1]], [1.9, 1.9], false), tone(color), { gloss: true });
      for (const share of [0.3, 0.5, 0.7]) {
        const [a, b] = [bends[i], bends[i + 1]];
        const [x, y] = [a[0] + (b[0] - a[0]) * share, a[1] + (b[1] - a[1]) * share];
        ink.line(
          hand.line([
            [x, y - 1.5],
            [x, y + 0.2],
          ]),
          '#4a2420',
          0.6 * hand.size,
        );
      }
    }
    for (const [x, y] of bends.slice(1, 3))
      ink.shape(hand.ellipse(x, y, 1.6), tone('#f2c23c'), { line: ink.lineWidth * 0.6 });
  });

/** A ball of glass on the hand, thin as breath. */
export const glassBall = (glass: string, radius = 7.5, far = false): Part =>
  inHand((ink, hand) => {
    const x = radius + 1.4;
    ink.shape(hand.ellipse(x, 0, radius), tone(glass), { gloss: true });
    ink.flat(hand.ellipse(x + 0.6, 0.6, radius * 0.62), mix(glass, '#ffffff', 0.45), 0.75);
    ink.flat(hand.ellipse(x - radius * 0.4, -radius * 0.42, radius * 0.24, radius * 0.3), '#ffffff');
    ink.flat(hand.ellipse(x + radius * 0.4, radius * 0.46, radius * 0.14), '#ffffff');
  }, far);

/** One ball came out so large that he keeps his head in it. */
export const glassDome = (glass: string, radius = 16): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const ball = head.ellipse(0, -5.4, radius, radius * 0.98);
    ink.flat(ball, glass, 0.16);
    ink.line(ball, tone(glass).line, 2.6 * head.size);
    ink.line(ball, glass, 1.3 * head.size);
    const glint: Pt[] = [
      [-12, -8],
      [-9.6, -14],
      [-4, -18],
    ];
    ink.line(head.line(glint), '#ffffff', 2 * head.size, 0.95);
    ink.line(
      head.line([
        [10.4, 2.4],
        [12.4, -2],
      ]),
      '#ffffff',
      1.5 * head.size,
      0.9,
    );
    ink.shape(
      head.band(
        [
          [-7, 9.4],
          [7, 9.8],
        ],
        [1.7, 1.7],
      ),
      tone(mix(glass, '#ffffff', 0.35)),
    );
  },
});

/** Round black glasses against the glare. */
export const darkGlasses = (glint: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.line(
      head.line([
        [1, -0.6],
        [-3.4, -0.6],
      ]),
      '#14101c',
      1.1 * head.size,
    );
    ink.shape(head.ellipse(7.6, -0.1, 1.8, 2.8), tone('#1c1a2c'));
    ink.shape(head.ellipse(3.7, -0.1, 3.1), tone('#1c1a2c'));
    ink.flat(
      head.polygon([
        [2, 0.8],
        [3.6, -2],
        [4.7, -2],
        [3, 1.2],
      ]),
      glint,
    );
    ink.flat(
      head.polygon([
        [7.2, 0.8],
        [8, -1.6],
        [8.6, -1.4],
        [7.8, 1],
      ]),
      glint,
    );
  },
});

/** Marbles fill every pocket. */
export const marbles = (colors: readonly string[]): Part => ({
  after: 'hips',
  draw(ink, { hips }) {
    colors.forEach((color, i) => {
      ink.shape(hips.ellipse(-5.4 + (i % 4) * 3.6, 1.8 + Math.floor(i / 4) * 2.6, 1.9), tone(color), {
        line: ink.lineWidth * 0.6,
        gloss: true,
      });
    });
  },
});

/** A cook's hat of paper, far too high, and crooked since this morning. */
export const paperHat = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.blob(
        [
          [-7, -5],
          [-9, -15],
          [-14, -22],
          [-13, -28],
          [-6, -29],
          [0, -26],
          [4, -21],
          [7, -14],
          [7.4, -5.4],
        ],
        0.14,
      ),
      tone(color),
    );
    for (const x of [-4, 0, 4])
      ink.line(
        head.line([
          [x, -8],
          [x * 0.9 - 1.2, -15],
          [x * 0.9 - 5.6, -23],
        ]),
        tone(color).shade,
        0.8 * head.size,
      );
    ink.shape(
      head.blob(
        [
          [-8.6, -2.6],
          [-8.8, -7.4],
          [0, -8.8],
          [8.4, -7.8],
          [8.6, -3.8],
          [0, -5],
        ],
        0.1,
      ),
      tone(color),
    );
  },
});

/** A wok as a shield. */
export const wok = (far = true): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.band(
        [
          [0, 0],
          [4, 0],
        ],
        [1.6, 1.6],
      ),
      tone(WOOD),
    );
    ink.shape(hand.ellipse(7, 0, 8, 13), tone('#34323f'), { gloss: true });
    ink.shape(hand.ellipse(5.4, 0, 5, 10.6), tone('#4c4a5a'), { line: ink.lineWidth * 0.7 });
    ink.line(
      hand.line([
        [3.4, -6],
        [2.6, 0],
        [3.4, 6],
      ]),
      '#9a98ac',
      1 * hand.size,
    );
    for (const y of [-14, 14])
      ink.line(
        hand.line([
          [4, y * 0.86],
          [7, y * 1.14],
          [10, y * 0.86],
        ]),
        '#24222c',
        1.8 * hand.size,
      );
  }, far);

/** Two rows of buttons, and holes where the fire spat. */
export const cookJacket = (button: string): Part => ({
  after: 'hips',
  draw(ink, { chest }) {
    for (const y of [1.6, 5.4, 9.2]) for (const x of [-0.4, 4]) ink.flat(chest.ellipse(x, y, 0.95), button);
    for (const [x, y, r] of [
      [-3.6, 6, 1.5],
      [1.8, 12, 1.2],
    ]) {
      ink.flat(chest.ellipse(x, y, r), '#a8642c');
      ink.flat(chest.ellipse(x, y, r * 0.6), '#3a2024');
    }
  },
});

/** Round trays, strapped to the back like the scales of a fish. */
export const trayStack = (color: string, mark: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 28).pin(-11, 2);
    for (const [x, y, r] of [
      [-12, -27, 8],
      [-15, -15, 9],
      [-13, -2, 9.6],
      [-6, 10, 9],
    ]) {
      ink.shape(back.ellipse(x, y, r), tone(color), { gloss: true });
      ink.line(back.ellipse(x, y, r * 0.72), tone(color).shade, 0.8 * back.size);
      ink.flat(back.ellipse(x, y, r * 0.3), mark);
    }
  },
});

/** A tray on the palm; on the other one too, if he has to. */
export const tray = (color: string, mark: string, far = false): Part =>
  inHand((ink, hand) => {
    ink.shape(hand.ellipse(8, 0, 9, 9), tone(color), { gloss: true });
    ink.line(hand.ellipse(8, 0, 6.6), tone(color).shade, 0.8 * hand.size);
    ink.flat(hand.ellipse(8, 0, 2.6), mark);
  }, far);

/** A pot whose spout pours from two steps away. */
export const longPot = (color: string): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.band(
        [
          [2, 10],
          [9, 7],
          [11, -3],
          [18, -7.4],
          [45, -9],
        ],
        [2.8, 2.2, 1.7, 1.4, 0.9],
      ),
      tone(color),
      { gloss: true },
    );
    ink.shape(hand.ellipse(-4, 8, 9, 8), tone(color), { gloss: true });
    ink.shape(hand.ellipse(-4, 0.8, 5, 1.6), tone(mix(color, '#3a1010', 0.3)));
    ink.shape(hand.ellipse(-4, -1.4, 1.5), tone('#f2c23c'), { line: ink.lineWidth * 0.7 });
  });

/** The towel that lies on every waiter's shoulder. */
export const towel = (color: string, stripe: string): Part => ({
  after: 'front',
  draw(ink, { chest, drag }) {
    const [dx, dy] = drag;
    const cloth: Pt[] = [
      [-6.4, -3.2],
      [-1, -4.4],
      [3.4, -2.6],
      [5.6, 9 + dy * 0.2],
      [0.4, 10 + dy * 0.2],
      [-1.6, 1],
      [-4, 3],
      [-8 + dx * 0.3, 9],
      [-11 + dx * 0.3, 6],
    ];
    ink.shape(chest.blob(cloth, 0.1), tone(color));
    ink.line(
      chest.line([
        [0.2, 7.8],
        [5.2, 6.8],
      ]),
      stripe,
      1.2 * chest.size,
    );
  },
});

/** A rake for fires, its teeth still hot. */
export const fireRake = (glow: string, length = 52): Part =>
  inHand((ink, hand) => {
    const end = length * 0.66;
    stick(ink, hand, [-length * 0.34, 0], [end, 0], IRON, 1.15);
    stick(ink, hand, [-length * 0.34, 0], [-length * 0.2, 0], WOOD, 1.5);
    for (const y of [-9, -3, 3, 9])
      ink.shape(
        hand.band(
          [
            [end, y],
            [end + 4, y],
            [end + 9, y * 1.06],
          ],
          [1.7, 1.6, 0.4],
        ),
        tone(glow),
        { gloss: true },
      );
    ink.shape(
      hand.band(
        [
          [end, -11],
          [end, 11],
        ],
        [1.9, 1.9],
        false,
      ),
      tone(mix(glow, IRON, 0.45)),
      { gloss: true },
    );
  });

/** A leather apron up to the chest; where it has been too near the fire, it glows. */
export const bib = (color: string, glow = ''): Part => ({
  after: 'hips',
  draw(ink, { chest, hips }) {
    const points: Pt[] = [
      chest.at(-1.4, 2.4),
      chest.at(5.4, 2.2),
      chest.at(6.8, 8),
      hips.at(6.2, -2),
      hips.at(-4.8, -2),
      chest.at(-3.6, 8),
    ];
    ink.line(Path.stroke([chest.at(-1, 3), chest.at(-1.6, -3)]), tone(color).line, 1.6 * chest.size);
    ink.line(Path.stroke([chest.at(5, 3), chest.at(3, -3)]), tone(color).line, 1.6 * chest.size);
    ink.shape(Path.blob(points, 0.08), tone(color), { gloss: true });
    if (glow) ink.line(Path.stroke([chest.at(-1, 3.6), chest.at(5, 3.4)]), glow, 0.9 * chest.size);
  },
});

/** Strips of split cane, bent at the knee like the legs of a cricket. */
export const caneLegs = (color: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 30);
    const legs: readonly (readonly Pt[])[] = [
      [
        [-2, 2],
        [-9, -15],
        [-14, -29],
        [-20, -22],
        [-25, -10],
        [-22, -6],
        [-20, -9],
      ],
      [
        [-3, 4],
        [-13, -8],
        [-23, -20],
        [-29, -8],
        [-32, 6],
        [-28, 9],
        [-27, 5],
      ],
      [
        [-3, 7],
        [-14, 3],
        [-25, -4],
        [-30, 8],
        [-31, 21],
        [-27, 22],
        [-26, 18],
      ],
      [
        [0, 0],
        [1, -17],
        [-1, -33],
        [-7, -31],
        [-12, -23],
      ],
    ];
    legs.forEach((leg, i) => {
      const widths = leg.map((_, at) => [1.5, 1.7, 1.9, 1.5, 1.1, 0.9, 0.5][at]);
      ink.shape(back.band(leg, widths), tone(mix(color, i % 2 ? '#fff0b0' : '#a86a1c', 0.16)), {
        gloss: true,
      });
    });
  },
});

/** A cape plaited from the same cane, stiff as a beetle's wings. */
export const wovenCape = (color: string, dark: string): Part => ({
  after: 'neck',
  draw(ink, { chest }) {
    ink.shape(
      chest.blob(
        [
          [-3, -4],
          [3.4, -3.6],
          [8.4, 0],
          [10.6, 6.4],
          [4, 5.4],
          [-2, 7.4],
          [-12, 10],
          [-10.6, 2],
          [-7, -2.4],
        ],
        0.1,
      ),
      tone(color),
      { gloss: true },
    );
    for (let i = 0; i < 5; i++) {
      const x = -8.6 + i * 3.8;
      ink.line(
        chest.line([
          [x * 0.6, -2.6],
          [x, 6.6 - i * 0.5],
        ]),
        dark,
        0.8 * chest.size,
      );
    }
    for (const y of [0, 3.6])
      ink.line(
        chest.line([
          [-8.6 - y * 0.4, y + 2],
          [0, y],
          [8 + y * 0.3, y + 0.6],
        ]),
        dark,
        0.8 * chest.size,
      );
  },
});
