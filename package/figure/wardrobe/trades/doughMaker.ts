import { polar, radians } from '../../../art/forms';
import { mix, Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { Space } from '../../Space';
import { drape, piece, SWING } from '../drape';

/** Curls like balls of dough. */
export const curls = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const ring = Array.from({ length: 8 }, (_, i) => polar(8.8, radians(-205 + i * 25), -0.6, -1.6));
    const all: Pt[] = [...ring, [-3.4, -6.6], [1.6, -7]];
    ink.shape(
      all.map(([x, y]) => head.ellipse(x, y, 4, 3.9)),
      tone(color),
    );
    for (const [x, y] of all)
      ink.line(
        head.line([
          [x - 1.6, y + 0.4],
          [x - 0.4, y - 1.6],
          [x + 1.4, y - 1],
        ]),
        tone(color).light,
        0.8 * head.size,
      );
  },
});

/** A checked smock over a round belly. */
export const checkedSmock = (color: string, check: string, { length = 13, wide = 13 } = {}): Part => ({
  after: 'hips',
  tail: SWING,
  draw(ink, body) {
    const at = drape(body, 1.4, wide, length);
    ink.shape(piece(at, 0, 2), tone(color));
    for (let row = 0; row < 6; row++)
      for (let column = 0; column < 5; column++) {
        if ((row + column) % 2) continue;
        const cell = ([x, y]: Pt): Pt => at(-0.95 + (1.9 * (column + x)) / 5, 0.1 + (1.86 * (row + y)) / 6);
        const rim: Pt[] = [
          [0, 0],
          [1, 0],
          [1, 1],
          [0, 1],
        ];
        ink.flat(Path.polygon(rim.map(cell)), check);
      }
  },
});

export const bowTie = (color: string, size = 5): Part => ({
  after: 'neck',
  draw(ink, { chest }) {
    const wing = (side: number) =>
      chest.blob(
        [
          [3.4, 0.4],
          [3.4 + side * size, -2.6],
          [3.4 + side * size * 1.1, 3.2],
        ],
        0.1,
      );
    ink.shape([wing(-1), wing(1)], tone(color), { gloss: true });
    ink.shape(chest.ellipse(3.4, 0.4, 1.5, 1.7), tone(mix(color, '#000000', 0.2)), {
      line: ink.lineWidth * 0.7,
    });
  },
});

/** A wooden box on the belly, with small dough figures on sticks. */
export const doughBox = (wood: string, doughs: readonly string[]): Part => ({
  after: 'neck',
  draw(ink, { hips, look }) {
    const box = hips.pin(look.build.hips + 3, -2, 6, 0.9);
    doughs.forEach((dough, i) => {
      const doll = box.pin(-6 + (i * 14) / (doughs.length - 1), -5, -16 + (i * 34) / (doughs.length - 1));
      ink.line(
        doll.line([
          [0, 0],
          [0, -7],
        ]),
        '#2a1c20',
        1.9 * doll.size,
      );
      ink.line(
        doll.line([
          [0, 0],
          [0, -7],
        ]),
        '#e9cf9a',
        0.9 * doll.size,
      );
      ink.shape(
        [
          doll.blob(
            [
              [-2.6, -5.6],
              [2.6, -5.6],
              [1.6, -10.4],
              [-1.6, -10.4],
            ],
            0.15,
          ),
          doll.ellipse(0, -12.2, 2.7),
        ],
        tone(dough),
        { line: ink.lineWidth * 0.9 },
      );
      for (const x of [-0.4, 1.3]) ink.flat(doll.ellipse(x, -12.4, 0.45, 0.6), '#1a1018');
    });
    ink.shape(
      box.polygon([
        [-9, -5],
        [10, -5],
        [9, 5],
        [-8, 5],
      ]),
      tone(wood),
      { gloss: true },
    );
    ink.shape(
      box.polygon([
        [-9.8, -6],
        [10.8, -6],
        [10.8, -3.4],
        [-9.8, -3.4],
      ]),
      tone(mix(wood, '#ffffff', 0.18)),
      { line: ink.lineWidth * 0.8 },
    );
    doughs.slice(0, 3).forEach((dough, i) => {
      ink.flat(box.ellipse(-4.4 + i * 5, 1, 1.8), dough);
    });
  },
});

/** Dough up to the wrists, rolled into a ball round each fist. */
export const doughFists = (dough: string, r = 7): Part[] =>
  (['far', 'near'] as const).map(
    (which): Part => ({
      after: which === 'far' ? 'farArm' : 'nearArm',
      draw(ink, body) {
        const { size } = body;
        const [x, y] = body[which].end;
        const at = new Space(x, Math.min(y, -r * size), 0, size);
        const dye = tone(which === 'far' ? mix(dough, '#231a44', 0.2) : dough);
        ink.shape([at.ellipse(0, 0, r, r * 0.94), at.ellipse(r * 0.5, -r * 0.66, r * 0.52)], dye);
        ink.line(
          at.line([
            [-r * 0.6, -r * 0.3],
            [-r * 0.2, -r * 0.66],
          ]),
          dye.light,
          1.2 * size,
        );
        ink.line(
          at.line([
            [-r * 0.6, r * 0.1],
            [-r * 0.1, r * 0.5],
            [r * 0.5, r * 0.2],
            [r * 0.3, -r * 0.3],
            [-r * 0.1, -r * 0.1],
          ]),
          dye.shade,
          1.1 * size,
        );
      },
    }),
  );

/** A string of dough that runs from hand to hand over the head. */
export const doughString = (dough: string): Part => ({
  after: 'behind',
  draw(ink, { near, far, head, size }) {
    const [[ax, ay], [bx, by]] = [near.end, far.end];
    const high = Math.min(head.at(0, -17)[1], (ay + by) / 2 - 8 * size);
    const line: Pt[] = [
      [ax, ay],
      [ax * 0.96 + bx * 0.04 - 2 * size, (ay + high) / 2],
      [ax * 0.7 + bx * 0.3, high],
      [ax * 0.3 + bx * 0.7, high],
      [ax * 0.04 + bx * 0.96 + 2 * size, (by + high) / 2],
      [bx, by],
    ];
    ink.shape(
      Path.band(
        line,
        [2.6, 1.9, 1.5, 1.5, 1.9, 2.6].map((w) => w * size),
      ),
      tone(dough),
      { gloss: true },
    );
  },
});
