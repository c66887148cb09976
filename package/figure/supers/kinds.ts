import type { MoveBrief } from '../contract';
import type { Element } from '../elements';
import type { Look } from '../Look';
import { between, type Pose } from '../Pose';
import { POSES, type StrikeName } from '../poses';
import type { FormName } from './forms';

export const KINDS = ['必杀', '上必杀', '超必杀'] as const;
export type Kind = (typeof KINDS)[number];

/** One super move of somebody: what it turns into, and how he stands in it as nobody else does. */
export interface SuperLook {
  readonly form?: FormName;
  /** What it is made of, when that is not what his blows are. */
  readonly element?: Element;
  readonly pose?: Partial<Pose>;
  /** What he strikes with meanwhile. Without it he stands in his pose, which is too little for a long one. */
  readonly blows?: readonly StrikeName[];
}

/** Which super move this is, or part of which; null for all others. */
export function kindOf({ label, cues }: Pick<MoveBrief, 'label' | 'cues'>): Kind | null {
  if (label.startsWith('超必杀')) return '超必杀';
  if (label.startsWith('上必杀')) return '上必杀';
  return label.includes('必杀') || cues.some(({ what }) => what === 'super') ? '必杀' : null;
}

/** What suits an element when the look does not say more. */
const USUAL: Readonly<Record<Element, readonly [FormName, FormName, FormName]>> = {
  leaf: ['tower', 'bloom', 'bloom'],
  flame: ['wave', 'serpent', 'fan'],
  lightning: ['bloom', 'serpent', 'canopy'],
  ice: ['bloom', 'tower', 'fan'],
  wave: ['serpent', 'tower', 'fan'],
  blade: ['bloom', 'tower', 'fan'],
  ware: ['hail', 'tower', 'fan'],
  parcel: ['wave', 'tower', 'bell'],
  bird: ['wave', 'tower', 'fan'],
  slashes: ['bloom', 'tower', 'fan'],
  burst: ['tower', 'bloom', 'fan'],
  smoke: ['boar', 'serpent', 'bell'],
  dust: ['boar', 'wave', 'bell'],
  gust: ['serpent', 'tower', 'fan'],
  rock: ['bloom', 'wave', 'bell'],
  brick: ['tower', 'wave', 'bell'],
  cane: ['serpent', 'bloom', 'tower'],
  glass: ['lanterns', 'tower', 'bloom'],
  cotton: ['hand', 'boar', 'tower'],
  crack: ['wave', 'bloom', 'bell'],
  water: ['tower', 'serpent', 'wave'],
  bun: ['boar', 'tower', 'bell'],
  ring: ['tower', 'bloom', 'bell'],
  clone: ['bloom', 'tower', 'fan'],
};

export const formOf = (look: Look, kind: Kind): FormName =>
  look.supers?.[kind]?.form ?? USUAL[look.element][KINDS.indexOf(kind)];

const others = new WeakMap<Look, Map<Element, Look>>();

/** The same person in a super move, which may be made of something else than his blows. */
export function madeFor(kind: Kind, look: Look, borrowed?: Element): Look {
  const element = borrowed ?? look.supers?.[kind]?.element ?? look.element;
  if (element === look.element) return look;
  const looks = others.get(look) ?? new Map<Element, Look>();
  others.set(look, looks);
  const other = looks.get(element) ?? { ...look, element };
  looks.set(element, other);
  return other;
}

/** His own pose for a super move; one is enough for all three. */
export function poseOf(look: Look, kind: Kind): Pose {
  const own =
    look.supers?.[kind]?.pose ?? KINDS.map((other) => look.supers?.[other]?.pose).find((pose) => pose);
  return { ...between(POSES.burst, POSES.call, 0.4), face: 'shout', ...own };
}
