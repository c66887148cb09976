import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import { footSpace, limbPath, toeSpace, trunk } from '../body';
import type { Part } from '../Look';
import { BALL, turnOf } from '../rig';
import { Space } from '../Space';
import { skirt } from './clothes';
import { inHand, onBack } from './tools';

/*
 * What people fetch, mend and carry about: cobbler, smith, melon farmer, and half of the jobs of one boy.
 */

const WOOD = '#8a5a34';
const STEEL = '#dbe6f2';
const NIGHT = '#231a44';

const rod = (at: Space, from: number, to: number, width: number): Path =>
  at.polygon([
    [from, -width],
    [to, -width],
    [to, width],
    [from, width],
  ]);

/** Only the ankle boot, toes to the right, its opening at 0, 0. */
function shoe(ink: Ink, at: Space, color: string): void {
  ink.shape(
    at.blob(
      [
        [-2.6, -0.6],
        [2.2, -0.8],
        [2.6, 3],
        [6.4, 4.4],
        [7.2, 7.2],
        [-2.8, 7.2],
      ],
      0.12,
    ),
    tone(color),
    { line: ink.lineWidth * 0.9 },
  );
  ink.line(
    at.line([
      [-2.8, 6.4],
      [7, 6.4],
    ]),
    '#3a2420',
    1.1 * at.size,
  );
}

/** Shoes of all her customers on one string round the hips, toes down: they swing like a skirt. */
export function shoeGarland(colors: readonly string[]): Part[] {
  const row = (after: Part['after'], from: number, to: number, dyes: readonly string[]): Part => ({
    after,
    draw(ink, { hips, drag, size }) {
      // From the front to the back, so that every toe is seen.
      for (let i = dyes.length - 1; i >= 0; i--) {
        const share = i / (dyes.length - 1);
        const [x, y] = [from + (to - from) * share, -3.4 + Math.sin(share * Math.PI) * 2.4];
        const at = hips.pin(x, y, 88 - share * 62 - drag[0] * 4, 1.34);
        shoe(ink, at, after === 'behind' ? mix(dyes[i], NIGHT, 0.3) : dyes[i]);
      }
      if (after === 'behind') return;
      const string = hips.line([
        [from - 1, -4.4],
        [(from + to) / 2, -1.6],
        [to + 2, -4.6],
      ]);
      ink.line(string, '#3a2420', 3 * size);
      ink.line(string, '#f4e3b8', 1.5 * size);
    },
  });
  const half = Math.floor(colors.length / 2);
  return [row('behind', -13, 8, colors.slice(0, half)), row('hips', -9.4, 9, colors.slice(half))];
}

/** One old boot, size unknown, patched at the toe. */
export const oldBoot = (color: string): Part =>
  inHand((ink, hand) => {
    const at = hand.pin(0, 0, 0, 3);
    shoe(ink, at, color);
    ink.shape(at.ellipse(4.6, 5, 1.3, 1), tone('#e3a72f'), { line: ink.lineWidth * 0.7 });
    for (const y of [0.6, 1.8, 3])
      ink.line(
        at.line([
          [0.6, y],
          [2.5, y + 0.5],
        ]),
        '#f4e3b8',
        0.45 * at.size,
      );
  });

/** A pair of boots that is none: each has its own colour. */
export const oddBoots = (front: string, back: string): Part => ({
  after: 'legs',
  draw(ink, body) {
    const { build } = body.look;
    for (const which of ['back', 'front'] as const) {
      const limb = body[which];
      const dye = tone(which === 'back' ? mix(back, NIGHT, 0.16) : front);
      const size = body.size * build.foot;
      const [foot, toes] = [footSpace(limb, size), toeSpace(limb, size)];
      const at = (x: number, y: number): Pt =>
        x > BALL[0] ? toes.at(x - BALL[0], y - BALL[1]) : foot.at(x, y);
      const sole = Path.blob(
        [
          at(-3.4, -3.4),
          at(2.8, -3.6),
          at(6.6, -1.2),
          at(8.9, 1.2),
          at(8.2, 2.9),
          at(0.6, 2.7),
          at(-4.2, 2.9),
        ],
        0.13,
      );
      ink.shape(limbPath(limb, build.leg * body.size * 1.2, 0.66), dye);
      ink.shape(sole, dye, { gloss: true });
      ink.line(Path.stroke([at(-3.8, 2.4), at(4.5, 2.4), at(8.2, 2.4)]), '#2a1c20', 1.1 * size);
    }
  },
});

/** Nails between the lips, ready for the next sole. */
export const nails = (): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const [y, long] of [
      [3.6, 4.6],
      [4.8, 5],
      [6, 4],
    ])
      ink.line(
        head.line([
          [6.6, 4.6 + (y - 4.6) * 0.4],
          [6.6 + long, y],
        ]),
        '#eef4fa',
        0.8 * head.size,
      );
  },
});

/** A bun as big as a loaf, and an awl right through it. */
export const awlBun = (hair: string, grip: string): Part => ({
  after: 'behind',
  draw(ink, { head }) {
    const awl = head.pin(-5.4, -10.4, -40);
    ink.shape(
      awl.band(
        [
          [-11.4, 0],
          [9, 0],
        ],
        [0.7, 0.3],
      ),
      tone(STEEL),
      { line: ink.lineWidth * 0.8 },
    );
    ink.shape(awl.ellipse(-10.4, 0, 3.2, 2), tone(grip));
    ink.shape(awl.ellipse(0, 0, 5.4, 5), tone(hair), { gloss: true });
  },
});

/** One arm that has swung the hammer for thirty years, in a glove that stands fire. */
export const smithArm = (glove: string, wide = 2): Part => ({
  after: 'nearArm',
  draw(ink, body) {
    const { near, look, size, hand } = body;
    const width = look.build.arm * size * wide;
    const skin = tone(look.skin);
    ink.shape(limbPath(near, width, 0, 0.68), skin);
    const [x, y] = near.root;
    ink.shape(Path.circle(x, y + 0.4 * size, width * 1.12), skin);
    for (const [dx, dy] of [
      [-1.6, 1],
      [1.4, 2.6],
      [0.4, -1.4],
    ])
      ink.flat(Path.circle(x + dx * size, y + dy * size, 0.75 * size), mix(look.skin, '#7a2a1a', 0.5));
    ink.shape(limbPath(near, width * 1.12, 0.66, 0.9), tone(glove));
    ink.shape(
      hand.blob(
        [
          [-4.6, -3.8],
          [1, -5],
          [4.8, -3.4],
          [5.2, 2.4],
          [2, 4.8],
          [-4, 4],
        ],
        0.16,
      ),
      tone(glove),
      { gloss: true },
    );
    for (const at of [-1.6, 1.4])
      ink.line(
        hand.line([
          [at, 0.4],
          [at + 0.2, 4],
        ]),
        tone(glove).line,
        ink.lineWidth * 0.9,
      );
  },
});

/** A forge hammer on a handle as long as a leg, its face still red. */
export const forgeHammer = (glow: string, length = 30): Part =>
  inHand((ink, hand) => {
    ink.shape(rod(hand, -10, length, 1.3), tone(WOOD));
    ink.shape(
      hand.polygon([
        [length - 4.6, -8],
        [length + 4.6, -8],
        [length + 5, 6],
        [length + 2, 10],
        [length - 2, 10],
        [length - 5, 6],
      ]),
      tone('#4a4854'),
      { gloss: true },
    );
    ink.shape(
      hand.polygon([
        [length - 5.2, -10],
        [length + 5.2, -10],
        [length + 4.8, -6],
        [length - 4.8, -6],
      ]),
      tone(glow),
    );
    ink.flat(
      hand.polygon([
        [length - 3.6, -9.2],
        [length + 3.6, -9.2],
        [length + 3.2, -7.8],
        [length - 3.2, -7.8],
      ]),
      '#ffe28a',
    );
  });

/** A short pipe that glows by itself, and its curl of smoke. */
export const pipe = (glow: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.band(
        [
          [6.4, 4.6],
          [10.4, 6],
          [13, 5],
        ],
        [0.7, 0.8, 0.9],
      ),
      tone('#4a2c20'),
      { line: ink.lineWidth * 0.8 },
    );
    ink.shape(
      head.polygon([
        [11.4, 1],
        [15.4, 1],
        [14.8, 6],
        [12, 6],
      ]),
      tone('#6a3a24'),
      { line: ink.lineWidth * 0.8 },
    );
    ink.flat(head.ellipse(13.4, 1, 2, 1.1), glow);
  },
});

/** Rivets in a belt, straight from the coals. */
export const hotRivets = (glow: string): Part => ({
  after: 'hips',
  draw(ink, { hips, look }) {
    const wide = look.build.hips;
    for (const x of [-0.7, -0.1, 0.5, 1])
      ink.shape(hips.ellipse(wide * x, -2.9, 1.3), tone(glow), { line: ink.lineWidth * 0.6 });
  },
});

const RIND = '#2f8f3c';

function melonAt(ink: Ink, at: Space, radius: number, dark = 0): void {
  const rind = mix(RIND, NIGHT, dark);
  ink.shape(at.ellipse(0, 0, radius * 1.08, radius), tone(rind), { gloss: true });
  for (const x of [-0.66, -0.2, 0.3, 0.74]) {
    const bend = x * radius;
    const high = radius * Math.sqrt(1 - x * x) * 0.94;
    ink.line(
      at.line([
        [bend * 0.8, -high],
        [bend * 1.14, -high * 0.3],
        [bend * 1.02, high * 0.3],
        [bend * 0.8, high],
      ]),
      mix('#123f28', NIGHT, dark),
      radius * 0.2 * at.size,
    );
  }
}

/** A melon like a cart wheel on the forearm. In an opened hand it is split: red, with pips. */
export const melon = (radius: number, far = false): Part => ({
  after: far ? 'farArm' : 'held',
  inFarHand: far,
  draw(ink, body) {
    const hand = far ? body.farHand : body.hand;
    const { x, y, turn, size } = hand.pin(radius * 0.72, far ? -radius * 0.3 : 0);
    const at = new Space(x, Math.min(y, -radius * size), turn, size);
    if (far || !body.unfolded) {
      melonAt(ink, at, radius, far ? 0.22 : 0);
      return;
    }
    const half = (r: number): Path =>
      at.blob(
        [
          [0, -r * 1.1],
          [r * 0.8, -r * 0.8],
          [r * 1.14, 0],
          [r * 0.8, r * 0.8],
          [0, r * 1.1],
        ],
        0.13,
      );
    ink.shape(half(radius), tone(RIND));
    ink.flat(half(radius * 0.84), '#f4f7d0');
    ink.flat(half(radius * 0.72), '#ff4d5e');
    for (const [x, y] of [
      [0.24, -0.5],
      [0.5, -0.16],
      [0.24, 0.1],
      [0.5, 0.34],
      [0.2, 0.6],
    ])
      ink.flat(at.ellipse(x * radius, y * radius, 0.9, 0.6), '#2a1418');
  },
});

/** A straw hat like a roof: whoever wears it stands in its shade. */
export const sunHat = (color: string, wide = 19): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.blob(
        [
          [-wide, -1.6],
          [-wide * 0.5, -7.4],
          [-4, -12.6],
          [1, -15.4],
          [5.4, -12.8],
          [wide * 0.56, -8],
          [wide + 1, -3],
          [wide * 0.5, -3.2],
          [0, -3],
          [-wide * 0.5, -1],
        ],
        0.1,
      ),
      tone(color),
      { gloss: true },
    );
    const dark = tone(color).shade;
    for (const share of [0.36, 0.68])
      ink.line(
        head.line([
          [-wide * share * 0.92, -14.6 + share * 13.4],
          [0, -14 + share * 11],
          [wide * share, -14.8 + share * 12.4],
        ]),
        dark,
        0.8 * head.size,
      );
  },
});

/** White brows like caterpillars. */
export const caterpillars = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const [x, y, long] of [
      [3.4, -3, 3.6],
      [8, -3.2, 2],
    ])
      ink.shape(
        head.blob(
          [
            [x - long, y + 1.6],
            [x - long * 0.4, y - 1.2],
            [x + long * 0.6, y - 0.9],
            [x + long, y + 1.2],
            [x, y + 0.8],
          ],
          0.16,
        ),
        tone(color),
        { line: ink.lineWidth * 0.6 },
      );
  },
});

/** An apron's bib over a cloth that is wound round the chest. */
export const bib = (leather: string, cloth: string): Part => ({
  after: 'trunk',
  draw(ink, body) {
    const { chest, look } = body;
    const s = look.build.shoulders;
    ink.shape(
      chest.blob(
        [
          [-s * 0.98, 2.6],
          [s * 0.2, 3.6],
          [s * 1.04, 2.4],
          [s * 1.06, 8],
          [s * 0.2, 9.2],
          [-s * 0.94, 8],
        ],
        0.1,
      ),
      tone(cloth),
    );
    ink.line(
      chest.line([
        [-s * 0.9, 5.4],
        [s * 0.2, 6.4],
        [s, 5],
      ]),
      tone(cloth).shade,
      ink.lineWidth * 0.8,
    );
    for (const x of [-0.2, 0.8])
      ink.line(
        chest.line([
          [s * x, 6],
          [s * (x * 0.7), -2],
        ]),
        tone(leather).line,
        2 * body.size,
      );
    ink.shape(
      chest.blob(
        [
          [-s * 0.3, 5.4],
          [s * 0.94, 5],
          [s * 0.84, 18],
          [-s * 0.5, 18],
        ],
        0.08,
      ),
      tone(leather),
    );
  },
});

/** A crate that is heavier than its bearer, on neck and shoulders. */
export const crate = (color: string, stencil: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const { x, y, turn, size } = onBack(body, 24).pin(-6, -9);
    // It lies on him rather than hanging from him.
    const back = new Space(x - 6 * size, y - 7 * size, turn * 0.4 - 14, size * 1.1);
    const board = (points: readonly Pt[], dye: string): void => {
      ink.shape(back.polygon(points), tone(dye), { line: ink.lineWidth * 0.9 });
    };
    board(
      [
        [-18, -13],
        [17, -13],
        [17, 13],
        [-18, 13],
      ],
      color,
    );
    for (const at of [-4.4, 4.4])
      ink.line(
        back.line([
          [-17, at],
          [16, at],
        ]),
        tone(color).shade,
        1.2 * size,
      );
    const light = mix(color, '#fff0cc', 0.3);
    for (const at of [-18, 12])
      board(
        [
          [at, -14],
          [at + 5, -14],
          [at + 5, 14],
          [at, 14],
        ],
        light,
      );
    // An anchor: this side up.
    const strokes: readonly (readonly Pt[])[] = [
      [
        [-3, -7],
        [-3, 8.4],
      ],
      [
        [-7, -3.6],
        [1, -3.6],
      ],
      [
        [-9.4, 2.4],
        [-7.4, 6.8],
        [-3, 8.8],
        [1.4, 6.8],
        [3.4, 2.4],
      ],
    ];
    for (const stroke of strokes) ink.line(back.line(stroke), stencil, 2.2 * size);
    ink.line(back.ellipse(-3, -8.4, 1.7), stencil, 1.5 * size);
  },
});

/** A ship's rope, coiled and worn across the chest. */
export const ropeCoil = (color: string): Part => ({
  after: 'hips',
  draw(ink, { chest, size }) {
    const at = chest.pin(0.4, 7.4, 24);
    const ring = (rx: number, ry: number): Path => at.ellipse(0, 0, rx, ry);
    ink.line(ring(7.6, 12.6), tone(color).line, 7.6 * size);
    ink.line(ring(7.6, 12.6), color, 5.8 * size);
    ink.line(ring(7.6, 12.6), tone(color).shade, 0.9 * size);
    for (let i = 0; i < 14; i++) {
      const [c, s] = [Math.cos((i * Math.PI) / 7), Math.sin((i * Math.PI) / 7)];
      ink.line(
        at.line([
          [c * 5.4, s * 10.4],
          [c * 9.4 - s, s * 14.4 + c],
        ]),
        tone(color).shade,
        0.8 * size,
      );
    }
  },
});

/** Stripes of a sailor's shirt. */
export const stripes = (color: string): Part => ({
  after: 'trunk',
  draw(ink, body) {
    const { chest, look, size } = body;
    const { shoulders, waist } = look.build;
    for (const y of [1.4, 5.4, 9.4, 13.4]) {
      const wide = (y < 7 ? shoulders : waist) * 0.88;
      ink.line(
        chest.line([
          [-wide, y - 0.4],
          [0, y + 0.8],
          [wide, y - 0.6],
        ]),
        color,
        1.7 * size,
      );
    }
  },
});

/** A docker's hook: it sits before the fist like a third arm. */
export const cargoHook = (steel = '#a9b4c6'): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.band(
        [
          [0, -5],
          [0, 5],
        ],
        [1.6, 1.6],
      ),
      tone(WOOD),
    );
    ink.shape(
      hand.band(
        [
          [2, 0],
          [10, 0],
          [17, 2.6],
          [18.4, 9],
          [13, 12.4],
          [8, 9],
        ],
        [1.5, 1.6, 1.9, 1.8, 1.4, 0.2],
      ),
      tone(steel),
      { gloss: true },
    );
  });

/** Cut from one beam, for a giant of whom only the hand is ever seen. */
function giantsHand(ink: Ink, at: Space, color: string, nail: string): void {
  const dye = tone(color);
  ink.shape(rod(at.pin(0, 0, -90), -12, 14, 1.7), tone(WOOD));
  const finger = (x: number, y: number, tx: number, ty: number, w: number): void => {
    ink.shape(
      at.band(
        [
          [x, y],
          [(x + tx) / 2, (y + ty) / 2],
          [tx, ty],
        ],
        [w, w * 0.94, w * 0.9],
      ),
      dye,
    );
    ink.shape(at.ellipse((x + tx) / 2, (y + ty) / 2, w * 0.5), tone(nail), {
      line: ink.lineWidth * 0.6,
    });
  };
  finger(-6, -24, -12, -39, 2.8);
  finger(-2, -26, -3.6, -44, 2.9);
  finger(3, -26, 4.8, -42, 2.8);
  finger(7, -22, 12.6, -35, 2.5);
  finger(-7, -17, -17, -22, 2.9);
  ink.shape(
    at.blob(
      [
        [-4.4, -11],
        [-9, -17],
        [-9, -26],
        [0, -28.4],
        [8.8, -25],
        [8.4, -16],
        [4.4, -11],
      ],
      0.14,
    ),
    dye,
    { gloss: true },
  );
  ink.line(
    at.line([
      [-5, -20],
      [0, -17.6],
      [5.4, -20],
    ]),
    dye.shade,
    1 * at.size,
  );
}

/** A giant's wooden hand from the prop room, carried on its stick. */
export const propHand = (color: string, nail: string): Part => ({
  after: 'behind',
  draw: (ink, body) => giantsHand(ink, onBack(body, 24).pin(-12, 2, -22), color, nail),
});

/** The same hand at work. */
export const swungHand = (color: string, nail: string): Part =>
  inHand((ink, hand) => giantsHand(ink, hand.pin(2, 0, 90, 0.86), color, nail));

/** A pulley rope over the chest, and hooks with labels all round the belt: each knows what belongs on it. */
export const hooks = (label: string): Part => ({
  after: 'hips',
  draw(ink, { hips, chest, look, drag, size }) {
    const wide = look.build.hips;
    const rope = Path.stroke([
      chest.at(look.build.shoulders * 0.8, -1.6),
      chest.at(-1, 7),
      hips.at(-wide * 1.1, -2),
    ]);
    ink.line(rope, '#2a1c28', 4.4 * size);
    ink.line(rope, '#e8cf9a', 2.8 * size);
    [-1, -0.4, 0.2, 0.8].forEach((x, i) => {
      const tag = hips.pin(wide * x, -1.4, (i % 2 ? 12 : -10) + drag[0] * 4);
      ink.shape(
        tag.polygon([
          [-1.5, 0.6],
          [0, -0.6],
          [1.5, 0.6],
          [1.5, 5 + (i % 2) * 1.4],
          [-1.5, 5 + (i % 2) * 1.4],
        ]),
        tone(label),
        { line: ink.lineWidth * 0.7 },
      );
    });
  },
});

/** A piece of roof on the back, corners turned up: whatever falls on him runs off. */
export const roofBack = (color: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const { x, y, turn, size } = onBack(body, 26);
    const roof = new Space(x - 12 * size, y - 6 * size, turn * 0.45 - 24, size);
    const dark = tone(mix(color, NIGHT, 0.42));
    ink.shape(
      roof.blob(
        [
          [-11, -13],
          [11, -13],
          [15, 4],
          [22, 7],
          [14, 11],
          [-14, 11],
          [-22, 7],
          [-15, 4],
        ],
        0.07,
      ),
      dark,
    );
    // Each row of tiles ends in a stamped disc.
    for (let i = 0; i < 6; i++) {
      const side = (i - 2.5) / 2.5;
      const foot: Pt = [side * 17, 10.6 - Math.abs(side) ** 3 * 3.4];
      const dye = i % 2 ? color : mix(color, '#dfe9f6', 0.24);
      ink.shape(roof.band([[side * 9.4, -12], [side * 11.6, -1], foot], [1.7, 2.1, 2.5], false), tone(dye), {
        line: ink.lineWidth * 0.8,
      });
      ink.shape(roof.ellipse(...foot, 2.9), tone(mix(color, '#f2f7ff', 0.5)), { line: ink.lineWidth * 0.8 });
    }
    ink.shape(
      roof.band(
        [
          [-17, -18.6],
          [-12, -13.4],
          [0, -12.4],
          [12, -13.4],
          [17, -18.6],
        ],
        [0.6, 2.6, 2.8, 2.6, 0.6],
      ),
      dark,
      { gloss: true },
    );
  },
});

/** Tiles strapped to chest and shins. */
export const tileMail = (color: string): Part[] => [
  {
    after: 'legs',
    draw(ink, body) {
      for (const which of ['back', 'front'] as const) {
        const { joint, end } = body[which];
        const shin = new Space(joint[0], joint[1], turnOf(joint, end), body.size);
        const dye = which === 'back' ? mix(color, NIGHT, 0.26) : color;
        ink.shape(
          shin.blob(
            [
              [-2.4, -2.6],
              [-1, -5.4],
              [6, -5],
              [12, -3.6],
              [12, 0.6],
              [5, 1.6],
              [-1.6, 1.4],
            ],
            0.12,
          ),
          tone(dye),
          { gloss: true },
        );
      }
    },
  },
  {
    after: 'hips',
    draw(ink, { chest, look }) {
      const s = look.build.shoulders;
      for (const [y, shade] of [
        [9, 0.16],
        [4.4, 0.08],
        [-0.2, 0],
      ])
        ink.shape(
          chest.blob(
            [
              [-s * 0.5, y - 1],
              [s * 0.96, y - 1.6],
              [s * 1.26, y + 3.8],
              [s * 0.4, y + 5.8],
              [-s * 0.56, y + 4.4],
            ],
            0.13,
          ),
          tone(mix(color, NIGHT, shade)),
          { line: ink.lineWidth * 0.8 },
        );
    },
  },
];

/** A roof tile in the fist, half a pipe of fired clay: it cuts with its rim. */
export const tileBlade = (color: string, far = false): Part => ({
  after: far ? 'farArm' : 'held',
  inFarHand: far,
  draw(ink, body) {
    const hand = far ? body.farHand : body.hand;
    const dye = far ? mix(color, NIGHT, 0.24) : color;
    const arc = (r: number, x: number, y: number): Pt[] =>
      [-82, -42, 0, 42, 82].map((turn): Pt => {
        const angle = (turn * Math.PI) / 180;
        return [2 + x + Math.cos(angle) * r, y + Math.sin(angle) * r];
      });
    const [rim, rear] = [arc(12, 0, 0), arc(12, -6, -5)];
    ink.shape(
      hand.blob([...rear, ...rim.slice(3).reverse(), ...arc(8, 0, 0).reverse()], 0.1),
      tone(mix(dye, NIGHT, 0.3)),
    );
    ink.shape(hand.band(arc(10, 0, 0), [2, 2.3, 2.4, 2.3, 2], false), tone(mix(dye, '#eaf2ff', 0.3)), {
      gloss: true,
    });
  },
});

/** A ring in the ear, as large as one dares near an anvil. */
export const earring = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.line(head.ellipse(-2.6, 6.6, 2.9, 3.3), '#2a1418', 2.5 * head.size);
    ink.line(head.ellipse(-2.6, 6.6, 2.9, 3.3), color, 1.4 * head.size);
  },
});

/** Shoulder pieces of blown sugar: one sees the arm through them. */
export const candyShoulders = (color: string): Part[] =>
  (['farArm', 'nearArm'] as const).map((after) => ({
    after,
    draw(ink, { near, far, chest, size }) {
      const [x, y] = (after === 'farArm' ? far : near).root;
      const at = new Space(x, y, chest.turn, size);
      const pieces: Pt[][] = [
        [
          [-5, 2],
          [-9.4, -7],
          [-2, -3.6],
        ],
        [
          [-3.6, -1],
          [-2.6, -11.4],
          [2.4, -3],
        ],
        [
          [0, -2],
          [6.4, -8.6],
          [5, 2],
        ],
      ];
      for (const piece of pieces) ink.shape(at.polygon(piece), tone(color), { gloss: true });
      ink.shape(
        at.blob(
          [
            [-5.6, 4],
            [-4.8, -2.6],
            [0, -4.6],
            [5, -2.4],
            [5.4, 4],
            [0, 2.4],
          ],
          0.14,
        ),
        tone(mix(color, '#ffffff', 0.3)),
        { gloss: true },
      );
    },
  }));

/** Sugar animals on sticks, in a tray that hangs behind the hip. */
export const sugarTray = (color: string): Part => ({
  after: 'behind',
  draw(ink, { hips, drag, size }) {
    const tray = hips.pin(-10, -3, drag[0] * 2);
    const sweet = tone(color);
    const sticks: readonly (readonly [number, number, number])[] = [
      [-8, -15, -26],
      [-2, -22, -12],
      [5, -13, 2],
    ];
    sticks.forEach(([x, y, turn], i) => {
      const at = tray.pin(x, 0, turn);
      ink.line(
        at.line([
          [0, 0],
          [0, y],
        ]),
        '#f6e6c0',
        1.3 * size,
      );
      const beast = at.pin(0, y, 0, 1.3);
      const shapes: Pt[][] = [
        // A fish, a hare, a bird.
        [
          [5, 0],
          [1, -3.8],
          [-3, -1],
          [-6.4, -4],
          [-6.4, 4],
          [-3, 1],
          [1, 3.8],
        ],
        [
          [-4, 4],
          [-4, -1],
          [-2.6, -8.4],
          [-0.4, -3],
          [2, -8.4],
          [3.8, -1.6],
          [4, 4],
        ],
        [
          [6, -3.6],
          [2.4, -5],
          [-0.6, -1.6],
          [-7, -3],
          [-4, 3.6],
          [2.4, 3.6],
        ],
      ];
      ink.shape(beast.blob(shapes[i], 0.13), sweet, { gloss: true });
    });
    ink.shape(
      tray.blob(
        [
          [-11, -2.4],
          [7, -2.4],
          [6, 3.4],
          [-10, 3.4],
        ],
        0.07,
      ),
      tone(WOOD),
      { gloss: true },
    );
  },
});

function bubble(ink: Ink, at: Space, color: string, radius: number): void {
  ink.shape(
    at.blob(
      [
        [-radius * 1.2, 0],
        [-radius * 0.6, -radius * 0.86],
        [radius * 0.2, -radius],
        [radius, -radius * 0.4],
        [radius * 0.96, radius * 0.5],
        [radius * 0.1, radius],
        [-radius * 0.64, radius * 0.8],
      ],
      0.17,
    ),
    tone(color),
    { gloss: true },
  );
  ink.flat(
    at.ellipse(radius * 0.2, radius * 0.1, radius * 0.6, radius * 0.56),
    mix(color, '#fff0b8', 0.5),
    0.8,
  );
  ink.flat(at.ellipse(-radius * 0.3, -radius * 0.5, radius * 0.28, radius * 0.18), '#ffffff', 0.95);
}

/** What comes out of the pipe when he has breath enough. */
export const sugarBubble = (color: string): Part => inHand((ink, hand) => bubble(ink, hand, color, 14));

/** A long pipe from mouth to bubble; the sugar is still hot. */
export const blowPipe = (color: string, radius = 8): Part =>
  inHand((ink, hand) => {
    ink.shape(rod(hand, -9, 17, 1), tone('#6a6a76'));
    bubble(ink, hand.pin(16 + radius, 0), color, radius);
  });

type Puppet = (ink: Ink, at: Space) => void;

/** Red face, gold helmet, and two pheasant feathers that say who is in command. */
const general: Puppet = (ink, at) => {
  for (const [side, turn] of [
    [-1, -6],
    [1, 10],
  ]) {
    const feather = at.pin(side * 2, -12, turn);
    ink.shape(
      feather.band(
        [
          [0, 0],
          [side * 3, -9],
          [-4 + side * 4, -17],
          [-12 + side * 5, -19],
        ],
        [0.8, 1.3, 1.3, 0.3],
      ),
      tone('#e8503a'),
      { line: ink.lineWidth * 0.8 },
    );
  }
  ink.shape(at.ellipse(0.4, -4.6, 8, 7.6), tone('#e8604a'));
  ink.shape(
    at.blob(
      [
        [-1, 0],
        [4, -1.6],
        [8, -1.4],
        [7, 3.4],
        [4, 8],
        [1, 4],
      ],
      0.14,
    ),
    tone('#2a2028'),
  );
  ink.shape(
    at.blob(
      [
        [-9, -5],
        [-7, -12],
        [0, -15.6],
        [7, -12],
        [9.6, -7.4],
        [0, -8.6],
        [-4, -3],
      ],
      0.12,
    ),
    tone('#f0b93a'),
    { gloss: true },
  );
  ink.flat(at.ellipse(3.8, -4.6, 2.4, 2), '#ffffff');
  ink.flat(at.ellipse(4.6, -4.4, 1.1, 1.4), '#1a1018');
  ink.line(
    at.line([
      [1, -8],
      [6.4, -6.4],
    ]),
    '#1a1018',
    1.6 * at.size,
  );
};

/** A cook with the neck of a goose and a hat to match. */
const gooseCook: Puppet = (ink, at) => {
  ink.shape(
    at.band(
      [
        [0, 2],
        [-2.4, -5],
        [0.4, -12],
        [1, -16],
      ],
      [4.2, 2.9, 2.5, 2.8],
    ),
    tone('#fbf8ee'),
  );
  ink.shape(
    at.blob(
      [
        [4, -20],
        [13, -17.4],
        [13, -15.6],
        [4, -14.4],
      ],
      0.12,
    ),
    tone('#f59a2c'),
  );
  ink.shape(at.ellipse(1.4, -17.6, 5.2, 4.8), tone('#fbf8ee'));
  ink.flat(at.ellipse(3.4, -18.4, 1.1, 1.3), '#1a1018');
  ink.shape(
    at.blob(
      [
        [-3, -21],
        [-6.4, -27],
        [-2, -29.6],
        [2, -30.4],
        [6.6, -28.4],
        [5.4, -21.4],
      ],
      0.17,
    ),
    tone('#ffffff'),
  );
};

const PUPPETS = { general, gooseCook } as const;

/** A sleeve that ends in somebody else. */
export const puppet = (who: keyof typeof PUPPETS, gown: string, far = false): Part => ({
  after: far ? 'behind' : 'nearArm',
  draw(ink, { near, far: other, look, size }) {
    const limb = far ? other : near;
    const turn = turnOf(limb.joint, limb.end) + 90;
    // Its neck keeps it upright, whatever the arm does.
    const level = ((((turn + 180) % 360) + 360) % 360) - 180;
    const at = new Space(limb.end[0], limb.end[1], level * 0.45, size * 1.12);
    if (far) PUPPETS[who](ink, at.pin(0, -3));
    ink.shape(
      limbPath(limb, look.build.arm * size * 2.1, 0.5, 1, true),
      tone(far ? mix(gown, NIGHT, 0.2) : gown),
    );
    if (!far) PUPPETS[who](ink, at.pin(0, -2));
  },
});

/** Scales of red paper, glued on in rows. */
export const paperScales = (color: string, edge: string): Part => ({
  after: 'trunk',
  draw(ink, body) {
    ink.shape(trunk(body, 0.9), tone(color));
    const { chest, look, size } = body;
    const s = look.build.shoulders;
    [2, 6, 10, 14].forEach((y, row) => {
      for (const x of row % 2 ? [-0.5, 0.1, 0.7] : [-0.8, -0.2, 0.4])
        ink.line(
          chest.line([
            [x * s, y - 2],
            [x * s + 1.6, y + 1],
            [x * s + 3.4, y - 2],
          ]),
          edge,
          1.1 * size,
        );
    });
  },
});

/** The neck of a dragon on bamboo ribs, half covered in paper, its head already finished. */
export const paperDragon = (color: string, gold: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 20);
    const spine: Pt[] = [
      [-4, 12],
      [-14, 4],
      [-18, -9],
      [-13, -22],
      [-4, -30],
    ];
    ink.shape(back.band(spine, [1, 1, 1, 1, 1]), tone('#d9b25a'));
    spine.slice(0, 4).forEach(([x, y], i) => {
      const [nx, ny] = spine[i + 1];
      for (const share of [0.35, 0.85]) {
        const rib = back.pin(x + (nx - x) * share, y + (ny - y) * share, turnOf([x, y], [nx, ny]));
        ink.line(rib.ellipse(0, 0, 1.8, 6.4), '#3a2418', 2.3 * back.size);
        ink.line(rib.ellipse(0, 0, 1.8, 6.4), '#ecd08a', 1.1 * back.size);
      }
    });
    ink.shape(
      back.band([spine[2], [-17, -16], spine[3], [-8, -27], spine[4]], [5.4, 6, 6, 5.6, 5.4], false),
      tone(color),
      { gloss: true },
    );
    const head = new Space(...back.at(-1, -32), back.turn * 0.4 - 4, back.size);
    for (const [x, y, turn] of [
      [-4, -6, -62],
      [0, -7, -42],
    ]) {
      const horn = head.pin(x, y, turn);
      ink.shape(
        horn.band(
          [
            [0, 0],
            [0, -7],
            [3, -12],
          ],
          [1.6, 1.3, 0.3],
        ),
        tone(gold),
      );
    }
    ink.shape(
      head.blob(
        [
          [-8, 3],
          [-13, -1],
          [-8, -2.4],
          [-11, -7],
          [-5, -7],
          [2, -8.6],
          [8, -4.6],
          [16, -5.6],
          [19.4, -2],
          [18, 1],
          [8, 1.4],
          [3, 3],
          [10, 5],
          [15, 4.4],
          [13, 8],
          [4, 8.6],
          [-4, 7],
        ],
        0.1,
      ),
      tone(color),
      { gloss: true },
    );
    for (const x of [8.6, 12, 15.4])
      ink.flat(
        head.polygon([
          [x - 1.4, 0.6],
          [x + 1.4, 0.4],
          [x, 4],
        ]),
        '#ffffff',
      );
    ink.shape(head.ellipse(4, -3.6, 2.8), tone('#ffffff'), { line: ink.lineWidth * 0.7 });
    ink.flat(head.ellipse(4.8, -3.4, 1.3), '#1a1018');
    ink.line(
      head.line([
        [1, -7],
        [5, -7.6],
        [8, -5],
      ]),
      gold,
      1.7 * head.size,
    );
  },
});

/** The dragon's hand, on his own: three claws of gilded bamboo. */
export const dragonClaw = (color: string, gold: string): Part =>
  inHand((ink, hand) => {
    for (const turn of [-34, 0, 34]) {
      const claw = hand.pin(4, 0, turn);
      ink.shape(
        claw.band(
          [
            [0, 0],
            [7, -1.6],
            [13, 2.4],
          ],
          [2, 1.7, 0.2],
        ),
        tone(gold),
      );
    }
    ink.shape(hand.ellipse(3, 0, 5.4, 5.8), tone(color), { gloss: true });
  });

/** One job over the other: three coats, the longest below. */
export const layers = (colors: readonly [string, string, string]): Part[] =>
  colors.map((color, i) => skirtOf(color, 25 - i * 7.6, 11.4 - i * 1.6));

const skirtOf = (color: string, length: number, wide: number): Part =>
  skirt(color, length, { wide, trim: mix(color, '#3a2418', 0.3) });

function lamp(ink: Ink, at: Space, light: string): void {
  ink.flat(at.ellipse(0, 10, 14), light, 0.2);
  ink.shape(at.ellipse(0, 10, 8.8, 8), tone(light), { gloss: true });
  ink.flat(at.ellipse(0.8, 10.4, 4, 5), '#fffbe0');
  for (const y of [1.8, 18.2])
    ink.shape(
      at.band(
        [
          [-3, y],
          [3, y],
        ],
        [1.2, 1.2],
        false,
      ),
      tone('#6a3a24'),
      { line: ink.lineWidth * 0.7 },
    );
}

/** The lantern by itself. */
export const lantern = (light: string): Part => inHand((ink, hand) => lamp(ink, hand, light));

/** A hook on a long pole, and the night's lantern on it, which always hangs straight down. */
export const lanternHook = (light: string, length = 46): Part =>
  inHand((ink, hand, { drag, size }) => {
    const tip = length * 0.66;
    ink.shape(
      hand.band(
        [
          [tip - 1, 0],
          [tip + 2, 0],
          [tip + 5, 2],
          [tip + 6, 7],
        ],
        [1.1, 1.1, 1, 0.7],
      ),
      tone(WOOD),
    );
    ink.shape(rod(hand, -length * 0.34, tip, 1.1), tone(WOOD));
    const [x, y] = hand.at(tip + 6, 7);
    // Let down, it stands on the ground.
    lamp(ink, new Space(x, Math.min(y, -20 * size), drag[0] * 6, size), light);
  });

/** The morning's hat, tall and soft: it sits on top of the others. */
export const morningHat = (morning: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const top = head.pin(-0.4, -20, -9);
    ink.shape(
      top.blob(
        [
          [-4.6, 0],
          [-8.4, -3.6],
          [-5.6, -8],
          [0, -8],
          [5.4, -9],
          [8.6, -4.4],
          [5, 0],
        ],
        0.18,
      ),
      tone(morning),
      { gloss: true },
    );
    ink.shape(
      top.band(
        [
          [-5.6, 0.6],
          [5.8, 0.4],
        ],
        [1.7, 1.7],
        false,
      ),
      tone(mix(morning, '#b8a888', 0.25)),
    );
  },
});

/** A cog wheel on the back: it would fit a tower clock. */
export const cog = (color: string, radius = 15, teeth = 10): Part => ({
  after: 'behind',
  draw(ink, body) {
    const at = onBack(body, radius + 9).pin(-9, -1);
    const rim: Pt[] = [];
    for (let i = 0; i < teeth; i++)
      for (const [turn, r] of [
        [0, 0.78],
        [0.1, 1],
        [0.5, 1],
        [0.6, 0.78],
      ]) {
        const angle = ((i + turn) / teeth) * Math.PI * 2;
        rim.push([Math.cos(angle) * radius * r, Math.sin(angle) * radius * r]);
      }
    ink.shape(at.polygon(rim), tone(color), { gloss: true });
    ink.shape(at.ellipse(0, 0, radius * 0.5), tone(mix(color, '#3a2418', 0.55)), {
      line: ink.lineWidth * 0.8,
    });
    for (const turn of [20, 80, 140])
      ink.shape(
        at.pin(0, 0, turn).band(
          [
            [-radius * 0.56, 0],
            [radius * 0.56, 0],
          ],
          [1.3, 1.3],
          false,
        ),
        tone(color),
        { line: ink.lineWidth * 0.6 },
      );
  },
});

/** The key of a tower clock: two wings to turn it by, and a beard at its end. */
export const clockKey = (color: string, length = 30): Part =>
  inHand((ink, hand) => {
    ink.shape(rod(hand, -6, length, 1.5), tone(color), { gloss: true });
    for (const side of [-1, 1]) {
      ink.shape(
        hand.blob(
          [
            [length - 1, side * 0.6],
            [length - 5, side * 7],
            [length, side * 12],
            [length + 7, side * 10.4],
            [length + 7.4, side * 4],
            [length + 3, side * 0.6],
          ],
          0.17,
        ),
        tone(color),
        { gloss: true },
      );
      ink.shape(hand.ellipse(length + 1.8, side * 6.8, 2.3, 2.4), tone('#4a3420'), {
        line: ink.lineWidth * 0.7,
      });
    }
  });

/** A waistcoat of small drawers, each with its knob; one never shuts. */
export const drawers = (color: string, knob: string): Part => ({
  after: 'hips',
  draw(ink, { chest, look }) {
    const s = look.build.shoulders;
    for (const [y, out] of [
      [0.4, 0],
      [5.4, 2.6],
      [10.4, 0],
    ]) {
      ink.shape(
        chest.polygon([
          [-s * 0.2, y],
          [s * 1.04 + out, y - 0.6],
          [s * 1.04 + out, y + 3.8],
          [-s * 0.2, y + 4.4],
        ]),
        tone(color),
        { line: ink.lineWidth * 0.8 },
      );
      ink.flat(chest.ellipse(s * 0.52 + out, y + 1.9, 1.1), knob);
    }
  },
});

/** A magnifier on one eye: behind it, the eye is twice as large. */
export const magnifier = (frame: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.line(
      head.line([
        [-7, -4.4],
        [0, -3.4],
      ]),
      '#2a2028',
      1.3 * head.size,
    );
    ink.shape(head.ellipse(4.8, -0.4, 4.5, 4.6), tone(frame), { gloss: true });
    ink.flat(head.ellipse(5, -0.4, 3.3, 3.4), '#f2fbff');
    ink.flat(head.ellipse(5.8, -0.2, 1.8, 2.1), '#4a3418');
    ink.flat(head.ellipse(5, -1.3, 0.8), '#ffffff');
  },
});
