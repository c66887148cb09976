import { mix, tone } from '../../art/Ink';
import type { Part } from '../Look';
import { broadInHand, inHand } from './carrying';
import { WOOD } from './materials';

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
  broadInHand({ at: [10, 0], radius: 9 }, (ink, hand) => {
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
  broadInHand({ at: [14, 0], radius: 7 }, (ink, hand) => {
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
  broadInHand({ at: [16, 0], radius: 7 }, (ink, hand) => {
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
