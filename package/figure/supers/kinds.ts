import type { MoveBrief } from '../contract';
import type { Element } from '../elements';
import type { Look } from '../Look';
import { between, type Pose } from '../Pose';
import { type Blow, POSES } from '../poses';
import type { FormName } from './forms';

const KINDS = ['必杀', '上必杀', '超必杀'] as const;
export type Kind = (typeof KINDS)[number];

/** One super move of somebody: what it turns into, and how he stands in it as nobody else does. */
export interface SuperLook {
  readonly form?: FormName;
  /** How much room it takes, in stage pixels, where the usual would hide whom it strikes. */
  readonly room?: { readonly width: number; readonly height: number };
  /** What it is made of, when that is not what his blows are. */
  readonly element?: Element;
  /** Its colours, when they are not those of his blows. */
  readonly glow?: Look['glow'];
  readonly pose?: Partial<Pose>;
  /** What he strikes with meanwhile. Without it he stands in his pose, which is too little for a long one. */
  readonly blows?: readonly Blow[];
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
  cog: ['wheel', 'tower', 'bell'],
  chain: ['hand', 'tower', 'bell'],
  dough: ['boar', 'hand', 'bell'],
  sherd: ['bloom', 'tower', 'kiln'],
  bee: ['hand', 'tower', 'wave'],
  ticket: ['tower', 'stall', 'bell'],
  petal: ['bloom', 'tower', 'lanterns'],
  bubble: ['bell', 'tower', 'wave'],
  bone: ['bloom', 'tower', 'hand'],
  door: ['bell', 'bloom', 'pagoda'],
  horse: ['bell', 'horses', 'wheel'],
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

const others = new WeakMap<Look, Map<string, Look>>();

/** The same person, a little otherwise: always the same one, so that nothing is drawn twice. */
function variant(look: Look, name: string, change: Partial<Look>): Look {
  const looks = others.get(look) ?? new Map<string, Look>();
  others.set(look, looks);
  const other = looks.get(name) ?? { ...look, ...change };
  looks.set(name, other);
  return other;
}

/** The same person in a super move, which may be made of something else than his blows. */
export function madeFor(kind: Kind, look: Look, borrowed?: Element): Look {
  const own = look.supers?.[kind];
  const element = borrowed ?? own?.element ?? look.element;
  const glow = own?.glow ?? look.glow;
  if (element === look.element && glow === look.glow) return look;
  return variant(look, `${element} ${glow}`, { element, glow });
}

/** The same person in a super move with a name of its own, when that looks like none of his usual three. */
export function asIn(label: string, look: Look): Look {
  const art = look.arts?.[label];
  return art ? variant(look, label, { supers: { ...look.supers, 必杀: art } }) : look;
}

/** His own pose for a super move; one is enough for all three. */
export function poseOf(look: Look, kind: Kind): Pose {
  const own =
    look.supers?.[kind]?.pose ?? KINDS.map((other) => look.supers?.[other]?.pose).find((pose) => pose);
  return { ...between(POSES.burst, POSES.call, 0.4), face: 'shout', ...own };
}
