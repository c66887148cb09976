import { type Ink, mix, type Pt, tone } from '../../art/Ink';
import { BROWS, EYES, isYoung } from '../features';
import type { Look } from '../Look';
import { MIENS, type Mien } from '../mien';
import type { Face } from '../Pose';
import type { Space } from '../Space';
import { penOn } from './pen';

/** The centre of each eye, half its width, and how much is seen of its corners. */
const EYE = [
  { x: 3.65, y: -0.1, reach: 1.85, turned: 1 },
  { x: 7.1, y: -0.25, reach: 0.82, turned: 0.45 },
] as const;

export function drawEyesNear(ink: Ink, head: Space, look: Look, mien: Mien): void {
  for (const eye of EYE) drawEye(ink, head, look, eye, mien);
}

function drawEye(
  ink: Ink,
  head: Space,
  look: Look,
  { x, y, reach, turned }: (typeof EYE)[number],
  mien: Mien,
): void {
  const { eyes: cut = 'wide', lashes, old } = look.features ?? {};
  const { lids, slant = 0, squeezed } = mien;
  const shape = EYES[cut];
  const large = lashes && !old ? 1.07 : 1;
  const wide = reach * large * (0.15 + shape.wide * 0.85);
  const tall = 1.62 * large * shape.tall;
  const dark = mix(look.skin, '#150a14', 0.92);
  const skin = tone(look.skin);
  const line = penOn(ink, head, dark);
  const corner = shape.corner * 0.75 * turned;
  const [left, right]: [Pt, Pt] = [
    [x - wide, y + 0.15 + corner],
    [x + wide, y + 0.35],
  ];
  const isShut = squeezed || lids[0] === 0 || cut === 'slits' || (mien.wink && turned === 1);
  if (isShut) {
    const bow = lids[0] === 0 && lids[1] === 0 ? 0.75 : -0.6;
    line([left, [x - wide * 0.3, y + 0.2 + bow], [x + wide * 0.4, y + 0.25 + bow], right], 1);
    line(
      [
        [x - wide * 0.8, y - 0.8],
        [x, y - 1.1 + bow * 0.3],
        [x + wide * 0.8, y - 0.6],
      ],
      0.34,
      0.6,
    );
    if (lashes) line([left, [x - wide * 1.4, y - 0.1 + bow * 0.5]], 0.6);
    return;
  }
  const up = tall * Math.min(lids[0], cut === 'narrow' ? lids[0] * shape.lid : shape.lid);
  const floor = 0.92 * shape.tall * (1 - lids[1] * 0.75);
  const [temple, nose] = [1 + Math.min(0, slant) * 0.8, 1 - Math.max(0, slant) * 0.85];
  const lid: Pt[] = [
    left,
    [x - wide * 0.5, y - up * 0.86 * temple + corner * 0.5],
    [x + wide * 0.25, y - up * (1 - Math.abs(slant) * 0.25)],
    [x + wide * 0.78, y - up * 0.42 * nose],
    right,
  ];
  const ball = head.blob([...lid, [x + wide * 0.4, y + floor * 0.9], [x - wide * 0.35, y + floor]], 0.14);
  ink.flat(ball, '#fbf6f2');
  const [ix, iy, r] = [x + wide * 0.22, y - 0.12 - up * 0.08, 1.12 * (0.4 + shape.tall * 0.6)];
  const rx = r * (turned === 1 ? 0.94 : 0.56);
  ink.within(ball, head.ellipse(ix, iy, rx, r), mix(look.eyes, '#0c0612', 0.62));
  ink.within(ball, head.ellipse(ix, iy + 0.06, rx * 0.8, r * 0.8), look.eyes);
  ink.within(ball, head.ellipse(ix, iy + r * 0.42, rx * 0.55, r * 0.34), mix(look.eyes, '#ffffff', 0.45));
  ink.within(ball, head.ellipse(ix, iy, rx * 0.42, r * 0.44), '#0c0612');
  // The lid throws a shadow on the ball.
  ink.within(ball, head.band(lid, [0.2, 0.4, 0.42, 0.4, 0.2], false), '#1c1440', 0.42);
  ink.flat(head.ellipse(ix - rx * 0.42, iy - r * 0.32, rx * 0.26, r * 0.22), '#ffffff');
  const outer: Pt = [x - wide * 1.16, y - 0.1 + corner * 1.3];
  ink.flat(head.band([outer, ...lid.slice(1)], [0.08, 0.36, 0.33, 0.26, 0.1]), dark);
  line(
    [
      [x + wide * 0.9, y + 0.5],
      [x + wide * 0.3, y + floor + 0.12],
      [x - wide * 0.5, y + floor + 0.12],
      [x - wide * 0.95, y + 0.4 + corner],
    ],
    0.32,
    0.8,
  );
  // The fold above the lid, then the one below the eye.
  line(
    lid.slice(0, 4).map(([px, py]): Pt => [px, py - 0.62]),
    0.3,
    0.75,
    skin.line,
  );
  if (old || (lids[1] > 0.3 && !isYoung(look.features ?? {})))
    line(
      [
        [x - wide * 0.7, y + floor + 0.75],
        [x, y + floor + 1],
        [x + wide * 0.7, y + floor + 0.6],
      ],
      0.3,
      0.55,
      skin.line,
    );
  if (!lashes) return;
  for (const [from, far, rise] of [
    [0.82, 1.55, 0.5],
    [0.6, 1.2, 0.95],
  ] as const)
    ink.flat(
      head.band(
        [
          [x - wide * from, y - up * (1 - from) * 1.6],
          [x - wide * far, y - up * rise - 0.1],
        ],
        [0.24, 0.05],
        false,
      ),
      dark,
    );
}

/** Draws the brows over the hair, so that a fringe hides no expression. */
export function drawBrowsNear(ink: Ink, head: Space, { brows, skin, features = {} }: Look, face: Face): void {
  const { brow } = MIENS[face];
  const [inner, outer] = brow.map((y) => -2.2 + (y + 4.2) * 0.6);
  const [thick, rise] = BROWS[features.brow ?? 'plain'];
  const bold = 0.24 + thick * 0.4;
  const middle = (inner + outer) / 2 - 0.4 - rise * 0.7;
  const bushy = features.brow === 'bushy' ? 0.5 : 0;
  const near: Pt[] = [
    [1, outer + 0.5],
    [2.7, middle - bold * 0.7],
    [4.4, (middle + inner) / 2 - bold * 0.8],
    [5.3, inner - bold * 1.1 - bushy],
    [5.9, inner - bold * 0.2],
    [5.5, inner + bold],
    [4.2, (middle + inner) / 2 + bold * 0.8],
    [2.6, middle + bold * 0.4],
  ];
  ink.flat(head.blob(near, 0.1), brows);
  // A proud or winking face lifts one brow.
  const lift = face === 'proud' || face === 'wink' ? 0.75 : 0;
  const far = [
    [6.6, inner - bold * 0.9],
    [7.5, middle - bold * 0.6 - lift],
    [8.4, middle + 0.6 - lift],
    [7.5, middle + bold * 0.6 - lift],
    [6.6, inner + bold * 0.8],
  ].map(([x, y]): Pt => [x, y - lift * 0.5]);
  ink.flat(head.blob(far, 0.1), brows);
  if (inner < -1.9) return;
  for (const [x, lean] of [
    [6, -0.15],
    [6.5, 0.2],
  ])
    ink.stroke(
      [head.at(x, inner + 0.5), head.at(x + lean, inner - 0.7), head.at(x + lean * 0.4, inner - 1.7)],
      tone(skin).line,
      (isYoung(features) ? 0.26 : 0.42) * head.size,
      0.8,
    );
}
