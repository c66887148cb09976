import { lerp } from '../../../art/forms';
import { type Ink, mix, Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { SWING } from '../drape';
import { mantle } from '../mantle';
import { STEEL, WOOD } from '../materials';

/** A cape of rushes, laid over each other like a thatched roof. */
export const rushCape = (color: string): Part => ({
  after: 'neck',
  tail: SWING,
  draw(ink, body) {
    for (const [length, wide, shade] of [
      [26, 18, mix(color, '#3a3020', 0.34)],
      [18, 16.4, mix(color, '#3a3020', 0.14)],
      [10, 13.6, color],
    ] as const) {
      const { outline, hem, top } = mantle(body, length, wide, 11, 3.6);
      ink.shape(Path.polygon(outline), tone(shade));
      for (const i of [2, 4, 6, 8])
        ink.line(
          Path.open([lerp(lerp(top[0], top[3], i / 10), hem[i], 0.5), hem[i]]),
          tone(shade).shade,
          0.8 * body.size,
        );
    }
  },
});

/** A fishing float, with its nose towards x: a long spindle with a quill through it and three rings of colour. */
function drawFloat(ink: Ink, at: Space, color: string): void {
  ink.shape(
    at.band(
      [
        [-8.6, 0],
        [9.4, 0],
      ],
      [0.8, 0.8],
    ),
    tone('#f2c23c'),
    { line: ink.lineWidth * 0.8 },
  );
  ink.shape(
    at.blob(
      [
        [-6.4, 0],
        [-3, -3],
        [1, -3.6],
        [4.4, -2],
        [6.4, 0],
        [4.4, 2],
        [1, 3.6],
        [-3, 3],
      ],
      0.14,
    ),
    tone(color),
    {
      gloss: true,
    },
  );
  for (const [x, r] of [
    [-2.4, 2.7],
    [2.4, 2.9],
  ])
    ink.line(
      at.line([
        [x, -r],
        [x + 0.5, 0],
        [x, r],
      ]),
      '#ffffff',
      1.7 * at.size,
    );
}

/** A plait as long as she is, that swings like a rope thrown ashore, with a fishing float at its end. */
export const floatPlait = (
  color: string,
  float: string,
  { length = 36, width = 2.5, root = [-7, -1] as Pt, fall = [-0.8, -0.5] as Pt, swing = 4.4 } = {},
): Part => ({
  after: 'behind',
  tail: {
    name: 'hair',
    links: Array.from({ length: 6 }, () => length / 6),
    fall,
    weight: 0.4,
    root: ({ head }) => head.at(...root),
  },
  draw(ink, { tails, size }) {
    const line = tails.hair;
    const last = line.length - 1;
    const points = line.map(([x, y], i): Pt => {
      const [px, py] = line[Math.max(0, i - 1)];
      const [nx, ny] = line[Math.min(last, i + 1)];
      const long = Math.hypot(nx - px, ny - py) || 1;
      const out = Math.sin((i / last) * Math.PI * 1.7) * swing * size;
      return [x + ((ny - py) / long) * out, Math.min(y - ((nx - px) / long) * out, -width * size)];
    });
    const widths = points.map((_, i) => width * size * (0.8 + 0.3 * Math.sin((i / last) * Math.PI)));
    ink.shape(Path.band(points, widths), tone(color), { gloss: true });
    for (let i = 1; i <= last; i++) {
      const [[ax, ay], [bx, by]] = [points[i - 1], points[i]];
      const [dx, dy] = [(by - ay) * 0.26, (bx - ax) * 0.26];
      ink.line(
        Path.open([
          [ax - dx, ay + dy],
          [bx + dx, by - dy],
        ]),
        '#5a4a56',
        0.9 * size,
      );
    }
    const [x, y] = points[last];
    const at = new Space(x, Math.min(y, -9 * size), turnOf(points[last - 1], points[last]), size);
    drawFloat(ink, at.pin(5, 0), float);
  },
});

/** The plait goes once round the neck, and its float hangs on the chest. */
export const woundPlait = (color: string, float: string): Part => ({
  after: 'hat',
  draw(ink, { chest, head }) {
    const path: Pt[] = [
      head.at(-7, -1),
      chest.at(-7, -3),
      chest.at(-2, 1.4),
      chest.at(4, 1.6),
      chest.at(7.4, -1.4),
    ];
    ink.shape(
      Path.band(
        path,
        [2, 2.5, 2.6, 2.5, 1.8].map((w) => w * chest.size),
      ),
      tone(color),
      { gloss: true },
    );
    for (const x of [-4.6, -1.6, 1.4, 4.4])
      ink.line(
        chest.line([
          [x - 1, -1],
          [x + 1, 2.8],
        ]),
        '#5a4a52',
        0.7 * chest.size,
      );
    drawFloat(ink, chest.pin(7.6, 7, 84), float);
  },
});

/** The long oar from the stern, with iron round its blade. */
export const sternOar = (color: string, length = 58): Part => ({
  after: 'held',
  draw(ink, { hand }) {
    const [from, to] = [-length * 0.34, length * 0.42];
    ink.shape(
      hand.band(
        [
          [from, 0],
          [to, 0],
        ],
        [1.1, 1.2],
      ),
      tone(WOOD),
    );
    ink.shape(
      hand.band(
        [
          [from - 0.4, -3],
          [from - 0.4, 3],
        ],
        [1.2, 1.2],
      ),
      tone(WOOD),
    );
    const leaf = (r: number): Pt[] => [
      [to - 2 + r, -1],
      [to + 4, -4.8 + r],
      [to + 17 - r, -5.8 + r],
      [to + 19 - r, 0],
      [to + 17 - r, 5.8 - r],
      [to + 4, 4.8 - r],
      [to - 2 + r, 1],
    ];
    ink.shape(hand.blob(leaf(0), 0.1), tone(STEEL), { gloss: true });
    ink.flat(hand.blob(leaf(1.7), 0.1), color);
    ink.line(
      hand.line([
        [to + 1, 0],
        [to + 14, 0],
      ]),
      tone(color).shade,
      0.9 * hand.size,
    );
  },
});

/** A wet cloth, twisted and tied round the crown, with its knot over the brow. */
export const rolledCloth = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const ring: Pt[] = [
      [-10, -0.6],
      [-6, -3.8],
      [0, -6],
      [5, -7],
      [8.2, -6.6],
    ];
    ink.shape(head.band(ring, [2.4, 3.1, 3.3, 3.1, 2.2]), tone(color), { gloss: true });
    for (const [x, y] of ring.slice(1, 4))
      ink.line(
        head.line([
          [x - 2, y + 2],
          [x + 0.6, y + 0.2],
          [x + 1, y - 2.6],
        ]),
        tone(color).shade,
        1.1 * head.size,
      );
    for (const [x, y] of [
      [12.6, -12.4],
      [14.6, -6],
    ])
      ink.shape(
        head.band(
          [
            [7.6, -7],
            [x, y],
          ],
          [1.5, 2.5],
        ),
        tone(color),
      );
    ink.shape(head.ellipse(7.8, -7.2, 2.5, 2.7), tone(color), { line: ink.lineWidth * 0.8 });
  },
});

/** Wet rope, wound round the hips as thick as a swimming ring. */
export const ropeCoil = (color: string, turns = 3): Part => ({
  after: 'hips',
  draw(ink, { hips, look }) {
    const w = look.build.hips + 3;
    for (let i = turns - 1; i >= 0; i--) {
      const y = -6.4 + i * 3;
      ink.shape(
        hips.band(
          [
            [-w, y - 0.6],
            [-w * 0.4, y + 1],
            [w * 0.4, y + 1],
            [w, y - 0.8],
          ],
          [1.9, 2, 2, 1.9],
        ),
        tone(color),
      );
      for (let x = -w + 2; x < w; x += 3.4)
        ink.line(
          hips.line([
            [x, y - 0.6],
            [x + 1.4, y + 2],
          ]),
          tone(color).shade,
          0.7 * hips.size,
        );
    }
  },
});
