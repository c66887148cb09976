import { lerp } from '../../../art/forms';
import { mix, Path, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { Space } from '../../Space';
import { above, onBack, wire } from '../carrying';
import { SWING } from '../drape';
import { mantle } from '../mantle';
import { STEEL, WOOD } from '../materials';

/** A cape that closes from the collar to the shins, wet and heavy; `slit` lets light out of it. */
export const stormCape = (color: string, light: string): Part => ({
  after: 'neck',
  tail: SWING,
  draw(ink, body) {
    const { chest, look, size } = body;
    const { outline, hem, top } = mantle(body, 31, 9.4, 7, 4, 15);
    ink.shape(Path.blob(outline, 0.07), tone(color), { gloss: true });
    const from = lerp(top[2], hem[4], 0.34);
    ink.flat(Path.blob([from, hem[5], lerp(hem[4], hem[5], 0.2)], 0.06), mix(color, '#000000', 0.5));
    // The lantern shows only where the cape parts.
    const at = lerp(from, lerp(hem[4], hem[5], 0.6), 0.62);
    const lamp = new Space(at[0], at[1], 0, size);
    ink.flat(lamp.ellipse(0, 0, 5.4, 6.6), light, 0.3);
    ink.shape(
      lamp.blob(
        [
          [-2.6, -3],
          [2.6, -3],
          [3.2, 0],
          [2.6, 3.6],
          [-2.6, 3.6],
          [-3.2, 0],
        ],
        0.1,
      ),
      tone(light, 0.4),
    );
    ink.flat(lamp.ellipse(0, 0.6, 1.2, 1.8), '#fff0c8');
    const s = look.build.shoulders;
    ink.shape(
      chest.blob(
        [
          [-s * 1.1, 2],
          [-s * 1.3, -9.6],
          [-s * 0.3, -4],
          [s * 0.6, -4],
          [s * 1.5, -8.4],
          [s * 1.2, 1.6],
          [s * 0.2, 4.4],
        ],
        0.07,
      ),
      tone(mix(color, '#8a86a8', 0.2)),
    );
  },
});

/** A snuffer's pole, its bell still smoking from the last wick. */
export const snuffer = (metal: string, ember: string, length = 54): Part => ({
  after: 'held',
  draw(ink, { hand }) {
    const [from, to] = [-length * 0.36, length * 0.5];
    ink.shape(
      hand.band(
        [
          [from, 0],
          [to, 0],
        ],
        [1, 1],
      ),
      tone(WOOD),
    );
    ink.shape(
      hand.band(
        [
          [from, 0],
          [from - 5, -1],
          [from - 8, -5],
          [from - 5, -9],
        ],
        [1.3, 1.5, 1.2, 0.2],
      ),
      tone(STEEL),
    );
    ink.flat(hand.ellipse(to + 9.4, 0, 2.4, 3.6), ember);
    ink.shape(
      hand.blob(
        [
          [to - 1, -1.4],
          [to + 3, -2.4],
          [to + 9, -6],
          [to + 9, 6],
          [to + 3, 2.4],
          [to - 1, 1.4],
        ],
        0.12,
      ),
      tone(metal),
      { gloss: true },
    );
  },
});

/** A can of lamp oil as wide as its bearer, with a tap on top. */
export const oilCan = (color: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 24);
    ink.shape(
      back.band(
        [
          [-13, -14],
          [-13, -19],
        ],
        [1.6, 1.6],
        false,
      ),
      tone('#8a5a2a'),
    );
    ink.shape(
      back.band(
        [
          [-17.4, -19.4],
          [-8.6, -19.4],
        ],
        [1.5, 1.5],
      ),
      tone('#d8482f'),
    );
    ink.shape(
      back.blob(
        [
          [-22.6, -7],
          [-18, -13.6],
          [-8, -13.6],
          [-3.6, -7],
          [-3.6, 10],
          [-7, 13],
          [-19.6, 13],
          [-22.6, 10],
        ],
        0.1,
      ),
      tone(color),
      { gloss: true },
    );
    for (const y of [-6.4, 7.6])
      ink.line(
        back.line([
          [-22, y],
          [-13, y + 1.4],
          [-4, y],
        ]),
        mix(color, '#5a2c10', 0.6),
        1.6 * back.size,
      );
    ink.shape(back.ellipse(-14.6, 1.4, 3.4), tone('#fff4d8'), { line: ink.lineWidth * 0.8 });
    ink.line(
      back.line([
        [-14.6, 1.4],
        [-13, -0.6],
      ]),
      '#d8482f',
      0.9 * back.size,
    );
  },
});

/** A lance that spits oil, tied by its hose to the can, with a pilot light at its mouth. */
export const oilLance = (color: string, length = 34): Part => ({
  after: 'held',
  draw(ink, body) {
    const { size } = body;
    const hand = body.hand;
    const back = onBack(body, 24);
    const [from, to] = [back.at(-9, 11), hand.at(-length * 0.3, 0)];
    const sag = Math.min(-2 * size, Math.max(from[1], to[1]) + 9 * size);
    wire(
      ink,
      Path.stroke([from, [(from[0] * 2 + to[0]) / 3, sag], [(from[0] + to[0] * 2) / 3, sag], to]),
      '#6a4632',
      2 * size,
    );
    ink.shape(
      hand.band(
        [
          [-length * 0.3, 0],
          [length * 0.6, 0],
        ],
        [1.5, 1.2],
      ),
      tone(color),
      { gloss: true },
    );
    const x = length * 0.6;
    ink.shape(
      hand.blob(
        [
          [x + 4, -2.2],
          [x + 8, -5],
          [x + 15, -1.4],
          [x + 9, 0],
          [x + 12, 3.4],
          [x + 4, 2.2],
        ],
        0.13,
      ),
      tone('#ff7a1f', 0.5),
    );
    ink.flat(hand.ellipse(x + 6, 0, 2.4, 1.5), '#fff2a8');
    ink.shape(
      hand.polygon([
        [x - 1, -1.8],
        [x + 4.4, -3.6],
        [x + 4.4, 3.6],
        [x - 1, 1.8],
      ]),
      tone('#8a5a2a'),
    );
  },
});

/** A round paper lantern tied round the fist: it glows, and hits like a stone. */
export const fistLantern = (which: 'near' | 'far', color: string, radius = 8): Part => ({
  after: which === 'near' ? 'front' : 'farArm',
  draw(ink, body) {
    const { joint, end } = body[which];
    const long = Math.hypot(end[0] - joint[0], end[1] - joint[1]) || 1;
    const out = 4 * body.size;
    const at = above(
      [end[0] + ((end[0] - joint[0]) / long) * out, end[1] + ((end[1] - joint[1]) / long) * out],
      radius + 3,
      body.size,
    );
    const shade = which === 'far' ? mix(color, '#4a1030', 0.22) : color;
    ink.shape(at.ellipse(0, 0, radius * 1.08, radius * 0.94), tone(shade, 0.8), { gloss: true });
    ink.flat(at.ellipse(0.6, 0.6, radius * 0.6, radius * 0.56), '#ffb03a', 0.85);
    ink.flat(at.ellipse(0.8, 0.8, radius * 0.3, radius * 0.3), '#fff2b0');
    for (const x of [-0.62, 0, 0.62])
      ink.line(
        at.line([
          [x * radius * 0.7, -radius * 0.8],
          [x * radius * 1.12, 0],
          [x * radius * 0.7, radius * 0.8],
        ]),
        tone(shade).shade,
        0.8 * at.size,
      );
    for (const y of [-1, 1])
      ink.shape(
        at.band(
          [
            [-radius * 0.46, y * radius * 0.92],
            [radius * 0.46, y * radius * 0.92],
          ],
          [1.3, 1.3],
        ),
        tone('#2a1c24'),
        { line: ink.lineWidth * 0.7 },
      );
  },
});
