import { mix, type Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { Space } from '../../Space';
import { inHand, onBack } from '../carrying';
import { WOOD } from '../materials';

/** A crate that is heavier than its bearer, on neck and shoulders. */
export const crate = (color: string, stencil: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const { x, y, turn, size } = onBack(body, 24).pin(-6, -9);
    // The crate lies on the back rather than hanging from it.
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
    // An anchor, painted on the crate to show which side is up.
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

/** A docker's hook in the fist. */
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

/** A knitted cap with a rolled edge. */
export const dockersCap = (wool: string, roll: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const dome: Pt[] = [
      [10, -5.8],
      [8.4, -11.4],
      [2, -15.4],
      [-6, -15],
      [-11, -9.4],
      [-11.6, -3.4],
    ];
    ink.shape(head.blob(dome, 0.14), tone(wool), { gloss: true });
    for (const [x, lean] of [
      [-6.4, -1.6],
      [-1.4, -0.6],
      [3.8, 0.6],
    ])
      ink.line(
        head.line([
          [x, -6.8],
          [x - lean, -13.4],
        ]),
        tone(wool).shade,
        1 * head.size,
      );
    ink.shape(
      head.band(
        [
          [-12, -3.4],
          [-2, -6.2],
          [10.8, -7.4],
        ],
        [2.5, 2.7, 2.3],
      ),
      tone(roll),
    );
  },
});
