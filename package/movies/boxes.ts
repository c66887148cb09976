import { BOX_HEIGHT, BOX_WIDTH } from '../../src/fighter/boxes';
import type { Rows } from '../../src/fighter/script/commands';
import type { Box, Part } from '../../src/fighter/script/FighterTable';
import type { Keyframe } from '../../src/foundation/MovieData';

/** The picture key of every box. No sheet contains it, so boxes are invisible. */
export const UNSEEN = 'box';

export function marker(mcName: string, [x, y, width, height]: Box): Keyframe {
  const scale = (size: number, natural: number) => Math.round((size / natural) * 1e5) / 1e5;
  const key: Keyframe = { libName: UNSEEN, x, y, mcName };
  return width > 0 ? { ...key, a: scale(width, BOX_WIDTH), d: scale(height, BOX_HEIGHT) } : key;
}

const reach = (left: number, top: number, right: number, bottom: number): Box => [
  left,
  top,
  right - left,
  bottom - top,
];

/** The body box of a fighter. The computer opponent stops walking where two of them touch. */
export const BODY = reach(-15, -68, 15, 0);

/** The default hit box of each kind of move, for parts without a rectangle in the table. */
const USUAL = {
  chain: reach(5, -58, 55, -18),
  lunge: reach(5, -62, 75, -10),
  grab: reach(0, -60, 35, -10),
  air: reach(-5, -50, 60, 18),
  superMove: reach(0, -110, 120, 0),
  /** Reaches from the top of a jump down to a target on the ground. */
  airSuper: reach(-30, -110, 120, 110),
};

/** The default hit boxes of loose clips. */
export const LOOSE = { shot: reach(-22, -16, 22, 16), attack: reach(-45, -100, 45, 0) };

/** The timeline that contains a part: its label and its rows. */
export interface Setting {
  readonly label: string;
  readonly frames?: Rows<readonly [call: string, ...args: unknown[]]>;
}

export const strikeBox = (move: Setting, part: Part): Box => part.box ?? USUAL[kindOf(move, part.name)];

export const isSuper = ({ label, frames }: Setting): boolean =>
  label.includes('必杀') ||
  Object.values(frames ?? {}).some((rows) => rows.some(([call]) => call === 'fx.bisha'));

function kindOf(move: Setting, part: string): keyof typeof USUAL {
  const { label } = move;
  if (label.startsWith('空中')) return 'airSuper';
  if (isSuper(move)) return 'superMove';
  if (label.startsWith('跳')) return 'air';
  if (label.startsWith('摔')) return 'grab';
  if (/^k\d/.test(part) || /^砍\d/.test(label)) return 'chain';
  return 'lunge';
}

/** Returns the id of the hit that a child deals: the child's name, or that name without the first "atm". */
export function hitIdOf(name: string, ids: ReadonlySet<string>): string | null {
  if (ids.has(name)) return name;
  const bare = name.replace('atm', '');
  return ids.has(bare) ? bare : null;
}
