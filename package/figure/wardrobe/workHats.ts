import { Path, type Pt, tone } from '../../art/Ink';
import type { Part } from '../Look';

/** A letter between the teeth, for want of a third hand. */
export const letter = (paper: string, seal: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const sheet = head.pin(10.4, 5, -14);
    ink.shape(
      sheet.polygon([
        [-5.4, -3.3],
        [6.4, -3.3],
        [6.4, 3.3],
        [-5.4, 3.3],
      ]),
      tone(paper, 0.3),
    );
    const fold: Pt[] = [
      [-5.2, -3],
      [0.5, 0.9],
      [6.2, -3],
    ];
    ink.line(sheet.line(fold), tone(paper).shade, 0.8 * head.size);
    ink.shape(sheet.ellipse(0.5, 0.8, 1.7), tone(seal), { line: ink.lineWidth * 0.5 });
  },
});

/** What flies about while cotton is fluffed, and where it comes down. */
export const cottonCrown = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const puffs = [
      [-10.4, -1.4, 4.2],
      [7.4, -6.6, 3.6],
      [-8, -8, 5],
      [3.6, -10, 4.8],
      [-2.6, -11.4, 5.4],
    ];
    for (const [x, y, r] of puffs) {
      const ring = Array.from({ length: 10 }, (_, i): Pt => {
        const turn = (i * Math.PI) / 5;
        const far = i % 2 ? r * 0.86 : r;
        return [x + Math.cos(turn) * far, y + Math.sin(turn) * far];
      });
      ink.shape(head.blob(ring, 0.24), tone(color), { line: ink.lineWidth * 0.8 });
    }
  },
});

/** A handkerchief with a knot in each corner: the hat of whoever builds roofs and has none. */
export const knotted = (color: string, dots: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const cloth = tone(color);
    const knots: readonly Pt[] = [
      [-10.6, -4.2],
      [9.4, -6.6],
    ];
    for (const [x, y] of knots) {
      const out = Math.sign(x);
      ink.shape(
        head.polygon([
          [x, y],
          [x + out * 5.4, y - 4],
          [x + out * 3.6, y - 0.4],
          [x + out * 5, y + 2.8],
        ]),
        cloth,
      );
    }
    ink.shape(
      head.blob(
        [
          [9.6, -5.4],
          [7.6, -10],
          [1, -13.2],
          [-6.4, -11.6],
          [-10.6, -7],
          [-10.8, -3],
          [-4, -4.6],
          [3, -6],
        ],
        0.13,
      ),
      cloth,
    );
    for (const [x, y] of [
      [-7, -6.6],
      [-2.6, -9.6],
      [2, -7.8],
      [5.6, -9.2],
      [-1.4, -6],
    ])
      ink.flat(head.ellipse(x, y, 0.95), dots);
    for (const [x, y] of knots) ink.shape(head.ellipse(x, y, 1.9), cloth, { line: ink.lineWidth * 0.8 });
  },
});

/** Hair that has met a comb: tied up high, and one strand that knows better. */
export const combed = (color: string, ribbon: string): Part => ({
  after: 'head',
  draw(ink, { head }) {
    const hair = tone(color);
    const plume: Pt[] = [
      [-4, -10],
      [-7, -16],
      [-13, -18.6],
      [-18.6, -14.6],
      [-20, -8],
    ];
    ink.shape(head.band(plume, [2.4, 3.8, 4.2, 3, 0.4]), hair, { gloss: true });
    ink.shape(
      head.blob(
        [
          [7.8, -4.8],
          [6.8, -8.4],
          [1.6, -10.8],
          [-5, -10.4],
          [-9, -6.4],
          [-8.8, -0.4],
          [-6.4, 2.4],
          [-4.6, -1.6],
          [-1.6, -3.8],
          [3.4, -5.6],
        ],
        0.14,
      ),
      hair,
      { gloss: true },
    );
    const strand: Pt[] = [
      [5.4, -8.4],
      [9.6, -11.4],
      [12.4, -8.4],
      [10.4, -5.6],
    ];
    ink.shape(head.band(strand, [1.5, 1.5, 1.2, 0.3]), hair);
    ink.shape(head.pin(-4.6, -11, -112).ellipse(0, 0, 1.7, 3.4), tone(ribbon), { line: ink.lineWidth * 0.8 });
  },
});

/** The cap of the tea-house: soft, round, its brim turned up, and never off before midnight. */
export const waitersCap = (color: string, brim: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.blob(
        [
          [8, -6],
          [8.6, -11.4],
          [4, -15.6],
          [-4, -16.6],
          [-11.6, -13.6],
          [-13, -8.4],
          [-9.4, -4.6],
        ],
        0.15,
      ),
      tone(color),
    );
    ink.shape(
      head.blob(
        [
          [9.4, -4],
          [9.6, -8.6],
          [0, -9.4],
          [-9.8, -7],
          [-10.4, -1.6],
          [-4, -4],
          [3, -4.8],
        ],
        0.1,
      ),
      tone(brim),
    );
  },
});

/** Three cups on a tray on a head: hands are for the guests. */
export const trayOnHead = (metal: string, cup: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const [x, high] of [
      [-8.4, 5],
      [0, 6.4],
      [8.4, 5],
    ])
      ink.shape(
        head.polygon([
          [x - 3, -13 - high],
          [x + 3, -13 - high],
          [x + 2.2, -13],
          [x - 2.2, -13],
        ]),
        tone(x === 0 ? '#ffffff' : cup),
      );
    ink.shape(head.ellipse(0, -12.4, 16, 2), tone(metal), { gloss: true });
  },
});

/** A cowlick that has come too near to the fire. */
export const smoulder = (core: string, edge: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const [x, y] = head.at(-2.6, -19);
    ink.flat(Path.circle(x, y, 4.6 * head.size), edge, 0.35);
    ink.shape(
      head.blob(
        [
          [-5.6, -17.4],
          [-6.4, -21.6],
          [-3.4, -26.6],
          [-2.6, -22.4],
          [0.6, -21.4],
          [-0.6, -17.6],
        ],
        0.15,
      ),
      tone(edge, 0.4),
      { line: ink.lineWidth * 0.7 },
    );
    ink.flat(head.ellipse(-3, -19.4, 1.3, 1.9), core);
  },
});
