import { mix, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { broadInHand, inHand, onBack } from '../carrying';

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

/** A tray on the palm of the near or the far hand. */
export const tray = (color: string, mark: string, far = false): Part =>
  broadInHand({ at: [8, 0], radius: 8, far }, (ink, hand) => {
    ink.shape(hand.ellipse(8, 0, 9, 9), tone(color), { gloss: true });
    ink.line(hand.ellipse(8, 0, 6.6), tone(color).shade, 0.8 * hand.size);
    ink.flat(hand.ellipse(8, 0, 2.6), mark);
  });

/** A pot with a very long spout. */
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

/** A towel on the shoulder. */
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

/** A soft, round cap with its brim turned up. */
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

/** A tray with three cups, carried on the head. */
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
