import { type Ink, mix, tone } from '../../../art/Ink';
import { limbPath } from '../../body';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { besideFace } from '../carrying';
import { NIGHT } from '../materials';

type Puppet = (ink: Ink, at: Space) => void;

/** A puppet of a general: a red face, a gold helmet and two pheasant feathers. */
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

/** A puppet of a cook with the neck of a goose. */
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

/** A hand puppet on the near or the far hand. */
export const puppet = (who: keyof typeof PUPPETS, gown: string, far = false): Part => ({
  after: far ? 'behind' : 'nearArm',
  draw(ink, { near, far: other, head, look, size }) {
    const limb = far ? other : near;
    const turn = turnOf(limb.joint, limb.end) + 90;
    // The puppet's neck keeps it upright, whatever the arm does.
    const level = ((((turn + 180) % 360) + 360) % 360) - 180;
    const upright = new Space(limb.end[0], limb.end[1], level * 0.45, size * 1.12);
    const at = far ? upright : besideFace(upright, head, { at: [1, -17], radius: 8 });
    if (far) PUPPETS[who](ink, at.pin(0, -3));
    ink.shape(
      limbPath(limb, look.build.arm * size * 2.1, 0.5, 1, true),
      tone(far ? mix(gown, NIGHT, 0.2) : gown),
    );
    if (!far) PUPPETS[who](ink, at.pin(0, -2));
  },
});

/** The white patch in the painted face of a stage fool. */
export const foolsPatch = (ground: string, rouge: string): Part => ({
  after: 'head',
  draw(ink, { head }) {
    ink.flat(
      head.blob(
        [
          [5.5, -2.6],
          [6.3, -2.6],
          [7.6, 0.4],
          [8.8, 1.6],
          [7.6, 3.2],
          [3.4, 4],
          [0.6, 3],
          [1, 1.4],
          [4, 2.5],
          [5.7, 1],
        ],
        0.1,
      ),
      ground,
      0.95,
    );
    ink.flat(head.ellipse(0.4, 5.2, 1.8, 1.3), rouge, 0.85);
  },
});

/** A stage crown: a plate of gold with a ball on each side. */
export const stageCrown = (gold: string, ball: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.polygon([
        [9.6, -5.4],
        [11, -12],
        [5.4, -11],
        [1.4, -19],
        [-3, -12],
        [-11, -14.4],
        [-10.6, -4.4],
        [-1, -6.6],
      ]),
      tone(gold),
      { gloss: true },
    );
    for (const [x, y, r] of [
      [11, -13, 2.6],
      [1.4, -20.4, 3.2],
      [-11.6, -15.6, 2.8],
    ])
      ink.shape(head.ellipse(x, y, r), tone(ball), { gloss: true });
    ink.shape(head.ellipse(1.2, -10.4, 2.4), tone(ball), { line: ink.lineWidth * 0.7 });
  },
});
