import { type Ink, mix, Path, type Pt, type Tone, tone } from '../../art/Ink';
import { limbPath, toeSpace } from '../body';
import { drawGrip, drawHand } from '../hands';
import type { Part } from '../Look';
import { turnOf } from '../rig';
import { Space } from '../Space';
import { inHand, onBack } from './tools';

/*
 * What stands round the stalls: gourds and bottles, clockwork, buckets, an anchor and an eel.
 */

const BRASS = '#e0a83a';
const WOOD = '#c08a4e';
const NIGHT = '#231a44';

/** A gourd that hangs from its neck; y leads down. */
function drawGourd(ink: Ink, at: Space, color: string, cord: string): void {
  const body: Pt[] = [
    [-1, 0],
    [1, 0],
    [2.3, 2.6],
    [1.5, 4.6],
    [4, 7.4],
    [3.2, 11],
    [0, 12.2],
    [-3.2, 11],
    [-4, 7.4],
    [-1.5, 4.6],
    [-2.3, 2.6],
  ];
  ink.shape(at.blob(body, 0.16), tone(color), { gloss: true });
  ink.line(
    at.line([
      [-1.7, 4.6],
      [0, 5.2],
      [1.7, 4.6],
    ]),
    cord,
    1.1 * at.size,
  );
  ink.shape(at.ellipse(0, -0.7, 1.2, 1.1), tone(cord), { line: ink.lineWidth * 0.7 });
}

/** Gourds round the belt, no two of one size, and the largest on the back. */
export const gourds = (colors: readonly string[], cord: string): Part[] => [
  {
    after: 'behind',
    draw(ink, body) {
      const { chest, size } = body;
      // It hangs, however he bends, and stands on the ground beside who has fallen.
      const y = Math.min(chest.y - 8 * size, -28 * size);
      drawGourd(ink, new Space(chest.x - 16 * size, y, 12, size * 2.1), colors[0], cord);
    },
  },
  {
    after: 'hips',
    draw(ink, { hips, drag }) {
      // On who lies they lie too.
      const swing = hips.y > -16 * hips.size ? 0 : -hips.turn + drag[0] * 2;
      for (const [i, [x, y, size]] of (
        [
          [-8, -2.6, 0.95],
          [7.4, -2.4, 0.8],
          [-3.4, -1.8, 0.66],
          [2.2, -1.8, 1.2],
        ] as const
      ).entries())
        drawGourd(ink, hips.pin(x, y, swing + (i % 2 ? -9 : 8), size), colors[(i + 1) % colors.length], cord);
    },
  },
];

/** A gourd as a club, held by its neck. */
export const gourdClub = (color: string, cord: string, far = false): Part =>
  inHand((ink, hand) => drawGourd(ink, hand.pin(-1, 0, -90, 1.9), color, cord), far);

/** A bottle with nothing left in it; y leads from its neck to its foot. */
function drawBottle(ink: Ink, at: Space, color: string): void {
  const glass: Pt[] = [
    [-1, 0],
    [1, 0],
    [1.2, 3],
    [2.9, 4.8],
    [2.9, 10.4],
    [-2.9, 10.4],
    [-2.9, 4.8],
    [-1.2, 3],
  ];
  ink.shape(at.blob(glass, 0.08), tone(color), { gloss: true });
  ink.shape(at.ellipse(0, -0.4, 1.3, 1), tone('#b5824a'), { line: ink.lineWidth * 0.7 });
  ink.flat(at.ellipse(0, 7.6, 2, 1.7), '#f6eed8').flat(at.ellipse(0, 7.6, 1, 0.8), '#c8402e');
}

export const bottle = (color: string): Part =>
  inHand((ink, hand) => drawBottle(ink, hand.pin(-2, 0, -90, 2), color));

/** Empty bottles on a chain that never touches the ground as long as he runs. */
export const bottleChain = (colors: readonly string[], length = 44): Part => ({
  after: 'behind',
  tail: {
    name: 'bottles',
    links: Array.from({ length: 5 }, () => length / 5),
    fall: [-0.96, -0.12],
    weight: 0.2,
    root: ({ hips }) => hips.at(-4, -3),
  },
  draw(ink, { tails, size }) {
    const chain = tails.bottles;
    ink.line(Path.stroke(chain), '#2a2430', 1.8 * size);
    ink.line(Path.stroke(chain), '#c9d2dc', 0.8 * size);
    for (let i = 1; i < chain.length; i++) {
      const [x, y] = chain[i];
      const at = new Space(x, y, turnOf(chain[i - 1], chain[i]) - 90 + (i % 2 ? 52 : -44), size);
      drawBottle(ink, at, colors[i % colors.length]);
    }
  },
});

/** Where he was a moment ago can still be seen. */
export const afterImage = (color: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const { look, size, head, chest, hips } = body;
    for (const [far, alpha] of [
      [15, 0.3],
      [8, 0.5],
    ]) {
      const back = ([x, y]: Pt): Pt => [x - far * size, y];
      const moved = (path: Path) => ink.flat(path, color, alpha);
      moved(
        Path.blob(
          [
            [-7, -6],
            [2, -9],
            [8, -3],
            [6, 8],
            [-5, 6],
          ].map(([x, y]) => back(head.at(x, y))),
        ),
      );
      moved(
        Path.band(
          [chest.at(0, -2), chest.at(0, 8), hips.at(0, 0)].map(back),
          [look.build.shoulders, look.build.waist, look.build.hips].map((wide) => wide * size),
        ),
      );
      for (const limb of [body.front, body.back])
        moved(
          Path.band(
            [limb.root, limb.joint, limb.end].map(back),
            [1.5, 1.3, 1].map((share) => share * look.build.leg * size),
          ),
        );
    }
  },
});

/** What is out for a taste. */
export const tongue = (color = '#ee6f86'): Part => ({
  after: 'head',
  draw(ink, { head }) {
    ink.shape(
      head.blob(
        [
          [4.4, 5],
          [6.8, 4.8],
          [7.2, 7.6],
          [5.9, 9.2],
          [4.6, 7.8],
        ],
        0.16,
      ),
      tone(color),
      { line: ink.lineWidth * 0.7 },
    );
  },
});

/** Leaves that grow where hair should. */
export const sprouts = (color: string, stem = '#4f7a2a'): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const [x, y, turn, long] of [
      [-5, -7, -58, 11],
      [4, -8, 44, 10],
      [-1, -9, -8, 15],
    ]) {
      const leaf = head.pin(x, y, turn);
      ink.shape(
        leaf.blob(
          [
            [0, 1],
            [-long * 0.34, -long * 0.42],
            [-long * 0.2, -long * 0.86],
            [0.6, -long * 1.16],
            [long * 0.26, -long * 0.8],
            [long * 0.32, -long * 0.36],
          ],
          0.14,
        ),
        tone(color),
        { gloss: true },
      );
      ink.line(
        leaf.line([
          [0, 0],
          [0.3, -long * 0.8],
        ]),
        stem,
        0.9 * head.size,
      );
    }
  },
});

/** Veins that shine through the skin of both arms. */
export const veins = (color: string): Part => ({
  after: 'nearArm',
  draw(ink, { near, size, look }) {
    const wide = look.build.arm * size * 0.5;
    const [[rx, ry], [jx, jy], [ex, ey]] = [near.root, near.joint, near.end];
    const mid = (share: number, side: number): Pt => [
      jx + (ex - jx) * share - ((ey - jy) / (10 * size)) * wide * side,
      jy + (ey - jy) * share + ((ex - jx) / (10 * size)) * wide * side,
    ];
    ink.stroke(
      [[rx + (jx - rx) * 0.3, ry + (jy - ry) * 0.3], [jx, jy], mid(0.3, 0.8), mid(0.5, -0.5), mid(0.85, 0.3)],
      color,
      1.9 * size,
    );
    ink.stroke([mid(0.3, 0.8), mid(0.62, 1)], color, 1.3 * size);
  },
});

/** Where something was spilt. */
export const stains = (color: string, where: readonly Pt[]): Part => ({
  after: 'hips',
  draw(ink, { chest }) {
    for (const [i, [x, y]] of where.entries())
      ink.flat(chest.ellipse(x, y, 2.2 + (i % 2), 1.8 + (i % 3) * 0.4), color, 0.8);
  },
});

/** The key that winds her up: as tall as her back. */
export const windUpKey = (color = BRASS, size = 1): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 26 * size).pin(-3, 4, 0, size);
    const brass = tone(color);
    const stem: Pt[] = [
      [0, 0],
      [-18, 0],
    ];
    ink.shape(back.band(stem, [2, 2], false), brass);
    for (const side of [-1, 1]) {
      const loop = Array.from({ length: 10 }, (_, i): Pt => {
        const turn = ((i - 4.5) / 9) * Math.PI * 1.86;
        return [-18 + Math.sin(turn) * 5.6, side * (8.6 + Math.cos(turn) * 7)];
      });
      const widths = loop.map(() => 2);
      ink.shape(back.band(loop, widths, false), brass);
    }
    ink.shape(back.ellipse(-18, 0, 4, 3.8), brass, { gloss: true });
  },
});

/** Two stiff plaits bound with wire: they stand off and bounce. */
export const springPlaits = (color: string, wire: string): Part[] => {
  const plait = (root: Pt, [dx, dy]: Pt, after: Part['after']): Part => ({
    after,
    draw(ink, { head, drag }) {
      const at = (i: number): Pt => [
        root[0] + dx * i - drag[0] * i * 0.12,
        root[1] + dy * i + i * i * 0.22 - drag[1] * i * 0.2,
      ];
      const spine = Array.from({ length: 12 }, (_, i) => at(i / 2));
      const beads = spine.map((_, i) => (i > 9 ? 3.6 - (i - 10) * 3.2 : i % 2 ? 2.9 : 2));
      ink.shape(head.band(spine, beads, false), tone(color), { gloss: true });
      for (const i of [1, 2, 3, 4]) {
        const [x, y] = at(i);
        ink.line(
          head.line([
            [x - dy * 0.6, y + dx * 0.6],
            [x + dy * 0.6, y - dx * 0.6],
          ]),
          wire,
          1.3 * head.size,
        );
      }
    },
  });
  return [plait([4, -7.6], [2.8, -2.3], 'behind'), plait([-5.4, -6.4], [-2.9, -2.2], 'hat')];
};

/** Gloves: the hand is drawn once more, in leather or rubber, with a cuff. */
export const gloves = (color: string, { cuff = 0.72, trim = color, larger = 1.06 } = {}): Part[] =>
  (['far', 'near'] as const).map((which): Part => {
    const isFar = which === 'far';
    return {
      after: isFar ? 'farArm' : 'nearArm',
      draw(ink, body) {
        const { look, size } = body;
        const limb = body[which];
        const shade = (dye: string): Tone => tone(isFar ? mix(dye, NIGHT, 0.26) : dye);
        ink.shape(limbPath(limb, look.build.arm * size * 1.26, cuff), shade(trim), { gloss: true });
        const hand = isFar ? body.farHand : body.hand;
        const r = look.build.hand * larger;
        if (look.parts.some((part) => (isFar ? part.inFarHand : part.after === 'held'))) {
          drawGrip(ink, hand, r, shade(color));
          return;
        }
        const wrist = new Space(hand.x, hand.y, turnOf(limb.joint, limb.end), size);
        drawHand(body.hands[isFar ? 1 : 0], ink, wrist, r, shade(color));
      },
    };
  });

/** A claw on crossed rods: it shoots out as the arm does. */
export const crane = (rods: string, claw: string): Part =>
  inHand((ink, hand, { near, look, size }) => {
    const [dx, dy] = [near.end[0] - near.root[0], near.end[1] - near.root[1]];
    const out = Math.hypot(dx, dy) / (20.6 * look.build.arms * size);
    const open = Math.max(0, Math.min(1, (out - 0.8) / 0.18));
    const [cell, high] = [5 + open * 6, 5 - open * 2];
    const end = 4 + cell * 3;
    ink.shape(
      hand.band(
        [
          [-4, 0],
          [5, 0],
        ],
        [1.4, 1.4],
      ),
      tone('#7a4a2c'),
    );
    for (const side of [-1, 1])
      ink.shape(
        hand.band(
          Array.from({ length: 4 }, (_, i): Pt => [4 + cell * i, high * side * (i % 2 ? 1 : -1)]),
          [1, 1, 1, 1],
          false,
        ),
        tone(rods),
      );
    for (const side of [-1, 1])
      ink.shape(
        hand.band(
          [
            [end - 1, side * 1.4],
            [end + 3, side * 6.6],
            [end + 9, side * 7],
            [end + 12.4, side * 3.4],
          ],
          [1.6, 2.2, 1.9, 0.4],
        ),
        tone(claw),
        { gloss: true },
      );
    ink.shape(hand.ellipse(end, 0, 2.6, 2.8), tone(claw));
  });

/** Boots whose shafts are springs. */
export const springBoots = (color: string): Part => ({
  after: 'legs',
  draw(ink, { back, front, look, size }) {
    for (const { joint, end } of [back, front]) {
      const wide = look.build.leg * size * 1.2;
      const long = Math.hypot(end[0] - joint[0], end[1] - joint[1]) || 1;
      const [ux, uy] = [(end[0] - joint[0]) / long, (end[1] - joint[1]) / long];
      const coil = Array.from({ length: 6 }, (_, i): Pt => {
        const [along, aside] = [long * (0.28 + i * 0.11), i % 2 ? wide : -wide];
        return [joint[0] + ux * along - uy * aside, joint[1] + uy * along + ux * aside];
      });
      ink.line(Path.open(coil), '#1a1320', 3.4 * size);
      ink.line(Path.open(coil), color, 1.9 * size);
    }
  },
});

/** Screwdrivers in the loops of a belt, their handles up. */
export const screwdrivers = (colors: readonly string[]): Part => ({
  after: 'hips',
  draw(ink, { hips }) {
    colors.forEach((color, i) => {
      const at = hips.pin(-5 + i * 4.2, -3, -10 + i * 8);
      ink.shape(
        at.band(
          [
            [0, 1],
            [0, -4.4],
          ],
          [1.5, 1.3],
        ),
        tone(color),
        { line: ink.lineWidth * 0.7 },
      );
    });
  },
});

/** Tin wings of a beetle, open, with what flies under them and a lamp at every dot. */
export const beetleWings = (color: string, lamp = '#ffe25a'): Part => ({
  after: 'behind',
  draw(ink, body) {
    // Pressed to the ground they fold.
    const turn = body.chest.turn;
    const folded = Math.max(0, Math.min(1, (Math.abs(turn) - 45) / 30));
    const flat = onBack(body, 12);
    const back = new Space(flat.x, flat.y - 4 * folded * body.size, turn, body.size * (1 - folded * 0.45));
    const gauze: Pt[] = [
      [-2, 4],
      [-18, 6],
      [-34, 15],
      [-30, 23],
      [-12, 17],
    ];
    ink.shape(back.blob(gauze, 0.14), tone('#cfeee0'), { gloss: true });
    for (const [x, y] of [
      [-30, 16],
      [-27, 21],
    ])
      ink.line(
        back.line([
          [-4, 5],
          [x, y],
        ]),
        '#6fae98',
        0.7 * body.size,
      );
    for (const [open, dye] of [
      [14, mix(color, NIGHT, 0.3)],
      [-46, color],
    ] as const) {
      const wing = back.pin(-3, 2, open + (62 - open) * folded, 1.42);
      ink.shape(
        wing.blob(
          [
            [1, 2],
            [-1, -6],
            [-7, -18],
            [-16, -27],
            [-24, -25],
            [-24, -13],
            [-15, -3],
            [-6, 3],
          ],
          0.16,
        ),
        tone(dye),
        { gloss: true },
      );
      ink.stroke([wing.at(-3, -1), wing.at(-11, -10), wing.at(-20, -21)], '#d8ff9a', 2 * body.size, 0.8);
      for (const [x, y] of [
        [-8, -14],
        [-15, -22],
        [-20, -14],
      ]) {
        ink.shape(wing.ellipse(x, y, 2), tone(lamp), { line: ink.lineWidth * 0.8 });
        ink.flat(wing.ellipse(x + 0.3, y - 0.4, 0.8), '#ffffff');
      }
    }
  },
});

/** Feelers, with a knob at each end. */
export const feelers = (color: string, knob: string): Part => ({
  after: 'hat',
  draw(ink, { head, drag }) {
    for (const [x, far] of [
      [5, 14],
      [-1, -5],
    ]) {
      const line: Pt[] = [
        [x, -7],
        [x + 1, -17],
        [far - drag[0] * 0.4, -23],
      ];
      ink.shape(head.band(line, [0.9, 0.8, 0.7]), tone(color), { line: ink.lineWidth * 0.8 });
      ink.shape(head.ellipse(line[2][0], line[2][1], 1.9), tone(knob), { gloss: true });
    }
  },
});

/** A drumming rabbit of tin. */
export const tinRabbit = (color: string, drum: string): Part => ({
  after: 'behind',
  draw(ink, { chest }) {
    for (const [x, tilt] of [
      [-3, -1.6],
      [3, 2.6],
    ])
      ink.shape(
        chest.band(
          [
            [x, -8],
            [x + tilt, -16],
            [x + tilt * 1.6, -22],
          ],
          [1.8, 2.6, 1.4],
        ),
        tone(color),
        { gloss: true },
      );
    ink.shape(chest.ellipse(0, 8, 8, 9), tone(color), { gloss: true });
    ink.shape(chest.ellipse(1, -5, 6.6, 6), tone(color), { gloss: true });
    for (const x of [1, 5.4]) ink.flat(chest.ellipse(x, -6, 1.2, 1.6), '#1a1320');
    ink.flat(chest.ellipse(4, -2.6, 1.2, 0.9), '#e0506a');
    ink.shape(
      chest.blob(
        [
          [-2, 3],
          [12, 3],
          [12, 12],
          [-2, 12],
        ],
        0.08,
      ),
      tone(drum),
    );
    ink.shape(chest.ellipse(5, 3, 7.4, 2.2), tone('#fff4de'));
    for (const x of [-5, 6]) ink.shape(chest.ellipse(x, 17, 5, 2.6), tone(color));
    for (const [x, y] of [
      [-9, -6],
      [15, -8],
    ]) {
      ink.shape(
        chest.band(
          [
            [x, y],
            [5 + (x - 3) * 0.2, 1.4],
          ],
          [0.9, 0.9],
          false,
        ),
        tone(WOOD),
      );
      ink.shape(chest.ellipse(x, y + 2, 2.6), tone(color), { gloss: true });
    }
  },
});

/** A clockwork beetle, as it looks when it comes down on somebody. */
export const tinBeetle = (color: string): Part => ({
  after: 'behind',
  draw(ink, { chest }) {
    // The key in its back, wound up three times.
    for (const x of [-9, 1]) ink.line(chest.ellipse(x, -22, 3.6), tone(BRASS).line, 4.4 * chest.size);
    for (const x of [-9, 1]) ink.line(chest.ellipse(x, -22, 3.6), BRASS, 2.6 * chest.size);
    ink.shape(chest.ellipse(-4, -16, 1.6, 7), tone(BRASS));
    for (const x of [-9, -1, 7])
      ink.shape(
        chest.band(
          [
            [x, 4],
            [x + 3, 10],
            [x + 1, 15],
          ],
          [1.6, 1.3, 0.8],
        ),
        tone('#3a3440'),
      );
    ink.shape(
      chest.band(
        [
          [14, -2],
          [22, -5],
          [24, -13],
        ],
        [2.6, 2, 0.6],
      ),
      tone('#3a3440'),
    );
    ink.shape(chest.ellipse(13, 2, 6, 5.4), tone(BRASS), { gloss: true });
    ink.flat(chest.ellipse(15.6, 0.6, 1.6, 2), '#1a1320');
    ink.shape(
      chest.blob(
        [
          [11, 6],
          [10, -6],
          [0, -13],
          [-13, -9],
          [-18, 4],
          [-14, 8],
        ],
        0.16,
      ),
      tone(color),
      { gloss: true },
    );
    ink.line(
      chest.line([
        [10, -3],
        [-3, -4],
        [-17, 3],
      ]),
      tone(color).line,
      1,
    );
  },
});

/** A wooden bucket that swings from the fist, full to the brim. */
export const bucket = (hoops: string, water: string, far = false): Part =>
  inHand((ink, hand) => {
    const dye = tone(far ? mix(WOOD, NIGHT, 0.2) : WOOD);
    ink.shape(
      hand.band(
        [
          [8, -6.6],
          [2, -4],
          [0, 0],
          [2, 4],
          [8, 6.6],
        ],
        [0.7, 0.8, 0.8, 0.8, 0.7],
      ),
      tone('#6a6a76'),
    );
    ink.shape(
      hand.blob(
        [
          [7, -7.4],
          [21, -5.8],
          [21.6, 0],
          [21, 5.8],
          [7, 7.4],
        ],
        0.06,
      ),
      dye,
      { gloss: true },
    );
    for (const y of [-3.6, 0.6, 4.4])
      ink.line(
        hand.line([
          [9, y * 1.2],
          [20.4, y],
        ]),
        dye.shade,
        0.7 * hand.size,
      );
    for (const [x, wide] of [
      [11, 6.7],
      [18, 5.9],
    ])
      ink.line(
        hand.line([
          [x, -wide],
          [x + 0.5, 0],
          [x, wide],
        ]),
        hoops,
        1.7 * hand.size,
      );
    ink.shape(hand.ellipse(7.2, 0, 1.7, 7), tone(water), { gloss: true });
  }, far);

/** A wet cloth, folded three times, that stays where it is put. */
export const foldedCloth = (color: string, stripe: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const [y, wide] of [
      [-9, 7.4],
      [-11.6, 6.6],
    ])
      ink.shape(
        head.blob(
          [
            [-wide, y - 1],
            [0, y - 2.4],
            [wide, y - 0.8],
            [wide + 0.8, y + 1.8],
            [0, y + 1],
            [-wide - 0.8, y + 1.8],
          ],
          0.1,
        ),
        tone(color),
      );
    ink.line(
      head.line([
        [-4, -13.4],
        [-4.6, -7.6],
      ]),
      stripe,
      1.8 * head.size,
    );
  },
});

/** A moustache like a broom: one hears him through it. */
export const broomMoustache = (color: string): Part => ({
  after: 'head',
  draw(ink, { head }) {
    ink.shape(
      head.polygon([
        [7.4, 2.6],
        [10.8, 4.4],
        [11, 7.8],
        [9, 6.8],
        [8.4, 8.8],
        [6.4, 7],
        [4.8, 9],
        [3.2, 7],
        [0.8, 8.8],
        [0.2, 6.4],
        [-2.2, 7],
        [1.4, 3.4],
      ]),
      tone(color),
    );
  },
});

/** A long towel over both shoulders; its striped ends hang to the knee. */
export const shawl = (color: string, stripe: string, length = 24): Part[] => {
  const end = (name: string, after: Part['after'], x: number): Part => ({
    after,
    tail: {
      name,
      links: Array.from({ length: 3 }, () => length / 3),
      fall: [0, 1],
      weight: 0.75,
      root: ({ chest }) => chest.at(x, 0),
    },
    draw(ink, { tails, size }) {
      const points = tails[name];
      const wide = points.map(() => 3.7 * size);
      ink.shape(Path.band(points, wide, false), tone(color));
      const [[ax, ay], [bx, by]] = [points[2], points[3]];
      const long = Math.hypot(bx - ax, by - ay) || 1;
      const [nx, ny] = [(-(by - ay) / long) * 3.4 * size, ((bx - ax) / long) * 3.4 * size];
      for (const share of [0.4, 0.75]) {
        const [x, y] = [ax + (bx - ax) * share, ay + (by - ay) * share];
        ink.line(
          Path.stroke([
            [x - nx, y - ny],
            [x + nx, y + ny],
          ]),
          stripe,
          1.5 * size,
        );
      }
    },
  });
  return [
    end('towelFar', 'hips', 9.2),
    {
      after: 'neck',
      draw(ink, { chest, look }) {
        const s = look.build.shoulders;
        ink.shape(
          chest.blob(
            [
              [-s * 0.86, 1],
              [-s * 0.7, -4.6],
              [0, -5.4],
              [s * 0.8, -4.2],
              [s * 1.04, 1],
              [s * 0.5, 2],
              [-s * 0.3, 2.4],
            ],
            0.14,
          ),
          tone(color),
        );
      },
    },
    end('towelNear', 'hips', -4.2),
  ];
};

/** A loincloth with a flap in front, waves on it when there is a second colour. */
export const loincloth = (color: string, waves = ''): Part => ({
  after: 'hips',
  draw(ink, { hips, look, size, drag }) {
    const { hips: w, belly } = look.build;
    ink.shape(
      hips.blob(
        [
          [-w * 1.16, -4.6],
          [w * 1.04 + belly * 0.7, -4.8],
          [w * 1.06 + belly * 0.6, 1],
          [w * 0.5, 5.4],
          [-w * 0.4, 5.4],
          [-w * 1.2, 1],
        ],
        0.1,
      ),
      tone(color),
    );
    const flap = new Space(...hips.at(w * 0.36, -2), drag[0] * -2, size);
    ink.shape(
      flap.blob(
        [
          [-4.6, 0],
          [4.6, 0],
          [5.2, 13],
          [-5, 13.6],
        ],
        0.06,
      ),
      tone(color),
    );
    if (!waves) return;
    for (const y of [4, 8])
      ink.line(
        flap.line([
          [-4, y + 1],
          [-2, y - 1],
          [0, y + 1],
          [2, y - 1],
          [4, y + 1],
        ]),
        waves,
        1.2 * size,
      );
  },
});

/** Wooden clogs: they stay down when the heel comes up. */
export const clogs = (color: string): Part => ({
  after: 'legs',
  draw(ink, body) {
    for (const which of ['back', 'front'] as const) {
      const sole = toeSpace(body[which], body.size * body.look.build.foot);
      ink.shape(
        sole.polygon([
          [-8.6, -1.8],
          [4.2, -1.8],
          [3.6, 0.3],
          [-8.2, 0.3],
        ]),
        tone(which === 'back' ? mix(color, NIGHT, 0.26) : color),
      );
    }
  },
});

/** Steam off hot shoulders: one sees the wall through it. */
export const steam = (color: string): Part => ({
  after: 'behind',
  draw(ink, { chest, look, size, drag }) {
    const s = look.build.shoulders;
    for (const [from, high, bend] of [
      [-0.2, 34, 4],
      [-1, 25, -4],
      [0.7, 27, -3],
    ]) {
      const [x, y] = chest.at(s * from, 2);
      const up = new Space(x, y, 0, size);
      const wisp = [0, 0.25, 0.5, 0.75, 1].map(
        (share, i): Pt => [
          [0, -bend, bend * 0.6, -bend * 0.4, bend][i] + drag[0] * share * 1.4,
          -high * share,
        ],
      );
      ink.flat(up.band(wisp, [6, 7, 5.6, 3.8, 0.6]), color, 0.55);
      ink.flat(up.band(wisp, [3, 3.8, 2.8, 1.7, 0.3]), '#ffffff', 0.75);
    }
  },
});

/** An anchor, carried as others carry a coat. */
export const anchor = (iron: string, tips: string, length = 36): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.band(
        Array.from({ length: 8 }, (_, i): Pt => {
          const turn = (i / 7) * Math.PI * 2;
          return [-9 + Math.cos(turn) * 3, Math.sin(turn) * 3];
        }),
        Array.from({ length: 8 }, () => 1.1),
      ),
      tone(mix(iron, '#ffffff', 0.16)),
    );
    ink.shape(
      hand.band(
        [
          [-4.6, -7.4],
          [-4, 0],
          [-4.6, 7.4],
        ],
        [1.4, 1.9, 1.4],
      ),
      tone(tips),
    );
    ink.shape(
      [
        hand.band(
          [
            [-6, 0],
            [length, 0],
          ],
          [1.9, 2.6],
          false,
        ),
        hand.band(
          [
            [length - 12, -17],
            [length - 4, -13],
            [length + 1.4, -6],
            [length + 3, 0],
            [length + 1.4, 6],
            [length - 4, 13],
            [length - 12, 17],
          ],
          [0.8, 2.4, 3.1, 3.6, 3.1, 2.4, 0.8],
        ),
      ],
      tone(iron),
    );
    for (const side of [-1, 1])
      ink.shape(
        hand.polygon([
          [length - 16, side * 18],
          [length - 4, side * 18.6],
          [length - 5, side * 9],
        ]),
        tone(tips),
        { gloss: true },
      );
  });

/** Links round the hips. */
export const chainBelt = (color: string): Part => ({
  after: 'hips',
  draw(ink, { hips, look }) {
    const { hips: w, belly } = look.build;
    const [from, to] = [-w * 1.06, w * 1.04 + belly * 0.7];
    for (let i = 0; i < 6; i++) {
      const share = i / 5;
      const x = from + (to - from) * share;
      ink.shape(hips.ellipse(x, -3 + Math.sin(share * Math.PI) * 2.2, 2.3, i % 2 ? 1.1 : 1.9), tone(color), {
        line: ink.lineWidth * 0.9,
      });
    }
  },
});

/** A plait wound round the head like rope round a bollard. */
export const ropeCrown = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const dye = tone(color);
    const at = (share: number, up = 0): Pt => [
      -9.4 + 18.4 * share,
      -3.6 - share * 3 - Math.sin(share * Math.PI) * 2.6 + up,
    ];
    ink.shape(
      head.band(
        [0, 0.33, 0.66, 1].map((share) => at(share)),
        [2.9, 3.2, 3.2, 2.8],
      ),
      dye,
      { gloss: true },
    );
    for (const share of [0.06, 0.27, 0.48, 0.69, 0.9])
      ink.stroke(
        [at(share - 0.07, -2.8), at(share + 0.05), at(share - 0.07, 2.8)].map(([x, y]) => head.at(x, y)),
        dye.line,
        1.7 * head.size,
      );
  },
});

/** The one sleeve that is left. */
export const farSleeve = (color: string, to = 0.84): Part => ({
  after: 'farArm',
  draw(ink, { far, look, size }) {
    ink.shape(limbPath(far, look.build.arm * size * 1.2, 0, to, true), tone(mix(color, NIGHT, 0.26)));
  },
});

/** A long wet eel round the shoulders; it looks where she looks. */
export const eel = (color: string, belly: string, length = 44): Part[] => [
  {
    after: 'behind',
    tail: {
      name: 'eel',
      links: Array.from({ length: 5 }, () => length / 5),
      fall: [-0.42, 0.9],
      weight: 0.3,
      root: ({ chest }) => chest.at(-4, -1.5),
    },
    draw(ink, { tails, size }) {
      const points = tails.eel.map(([x, y], i): Pt => [x + [0, 1, -3, 2.6, -2.4, 2][i] * size, y]);
      const widths = [2.9, 3.3, 3.2, 2.8, 2.1, 0.3].map((wide) => wide * size);
      ink.shape(Path.band(points, widths), tone(color), { gloss: true });
    },
  },
  {
    after: 'neck',
    draw(ink, body) {
      // However she bends, it keeps its head in front of hers.
      const chest = new Space(body.chest.x, body.chest.y, body.chest.turn * 0.3 + 8, body.size);
      const spine: Pt[] = [
        [-6, -2],
        [-2, 2.4],
        [5, 3.4],
        [11, 0.6],
        [13.6, -5],
        [17.4, -8.4],
      ];
      ink.shape(chest.band(spine, [2.8, 3.2, 3.2, 3, 2.9, 2.4]), tone(color), { gloss: true });
      ink.stroke(
        spine.slice(1, 5).map(([x, y]) => chest.at(x + 0.6, y + 1.6)),
        belly,
        1.9 * chest.size,
      );
      const face = chest.pin(17, -8.6, -14);
      ink.shape(
        face.blob(
          [
            [-3, -2.6],
            [2, -3.6],
            [7.4, -0.8],
            [3, 0.4],
            [7, 2.2],
            [1, 3.4],
            [-3, 2.4],
          ],
          0.14,
        ),
        tone(color),
      );
      ink.flat(face.ellipse(1.4, -1.6, 1.2), '#fff2a0');
      ink.flat(face.ellipse(1.8, -1.6, 0.6), '#1a1320');
    },
  },
];

/** A towel twisted to a rope and knotted over the brow: it is getting serious. */
export const twistedTowel = (color: string, stripe: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const [x, turn] of [
      [2.6, -26],
      [5, 30],
    ]) {
      const end = head.pin(x, -7.6, turn);
      ink.shape(
        end.blob(
          [
            [-1.2, 0],
            [-2.4, -5.4],
            [0, -7],
            [2.2, -5],
            [1.2, 0],
          ],
          0.12,
        ),
        tone(color),
      );
      ink.line(
        end.line([
          [-1.8, -4.6],
          [1.6, -4.4],
        ]),
        stripe,
        1.5 * head.size,
      );
    }
    const at = (share: number, up = 0): Pt => [
      -8.8 + 17 * share,
      -2.6 - share * 3 - Math.sin(share * 3) * 1.8 + up,
    ];
    ink.shape(
      head.band(
        [0, 0.33, 0.66, 1].map((share) => at(share)),
        [2, 2.2, 2.2, 2],
      ),
      tone(color),
    );
    for (const share of [0.1, 0.3, 0.5, 0.92])
      ink.line(head.line([at(share - 0.05, 1.8), at(share + 0.05, -1.8)]), stripe, 1.3 * head.size);
    ink.shape(head.ellipse(3.8, -7, 2.8, 2.5), tone(color), { gloss: true });
  },
});
