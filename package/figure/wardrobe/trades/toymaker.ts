import { clamp } from '../../../../src/engine/clamp';
import { Path, type Pt, type Tone, tone } from '../../../art/Ink';
import { limbPath } from '../../body';
import { drawGrip, drawHand } from '../../hands';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { inHand, onBack } from '../carrying';
import { BRASS, inShade, PALE_WOOD } from '../materials';

/** A wind-up key on the back, as tall as the trunk. */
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

/** Gloves: the hands are drawn once more in leather or rubber, with cuffs. */
export const gloves = (color: string, { cuff = 0.72, trim = color, larger = 1.06 } = {}): Part[] =>
  (['far', 'near'] as const).map((which): Part => {
    const isFar = which === 'far';
    return {
      after: isFar ? 'farArm' : 'nearArm',
      draw(ink, body) {
        const { look, size } = body;
        const limb = body[which];
        const shade = (dye: string): Tone => tone(isFar ? inShade(dye) : dye);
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
    const open = clamp((out - 0.8) / 0.18, 0, 1);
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
        tone(PALE_WOOD),
      );
      ink.shape(chest.ellipse(x, y + 2, 2.6), tone(color), { gloss: true });
    }
  },
});
