import type { MoveBrief } from '../contract';
import type { Element } from '../elements';
import type { Look } from '../Look';
import { between, type Pose } from '../Pose';
import { POSES, type StrikeOrName } from '../poses';
import type { FormName } from './forms';

const KINDS = ['必杀', '上必杀', '超必杀'] as const;
export type Kind = (typeof KINDS)[number];

/** How a look shows one of its super moves: the form that attacks, and the fighter's own pose. */
export interface SuperLook {
  readonly form?: FormName;
  /** Size of the form in stage pixels, where the usual size would hide the target. */
  readonly room?: { readonly width: number; readonly height: number };
  /** What the form is made of, if not of the look's own element. */
  readonly element?: Element;
  /** The colours of the form, if not those of the look. */
  readonly glow?: Look['glow'];
  readonly pose?: Partial<Pose>;
  /** Strikes during the super move. Without them the fighter holds the pose, which is too little for a long one. */
  readonly strikes?: readonly StrikeOrName[];
}

/** Returns the kind of a super move, or of a part of one; null for all other moves. */
export function kindOf({ label, cues }: Pick<MoveBrief, 'label' | 'cues'>): Kind | null {
  if (label.startsWith('超必杀')) return '超必杀';
  if (label.startsWith('上必杀')) return '上必杀';
  return label.includes('必杀') || cues.some(({ what }) => what === 'super') ? '必杀' : null;
}

/** Forms that suit an element, one for each kind of super move, for looks that set none. */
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

/** Returns a changed copy of a look. It is always the same one for a name, so that nothing is drawn twice. */
function variant(look: Look, name: string, change: Partial<Look>): Look {
  const looks = others.get(look) ?? new Map<string, Look>();
  others.set(look, looks);
  const other = looks.get(name) ?? { ...look, ...change };
  looks.set(name, other);
  return other;
}

/** Returns the look for a super move, whose element and colours may differ from the usual ones. */
export function madeFor(kind: Kind, look: Look, borrowed?: Element): Look {
  const own = look.supers?.[kind];
  const element = borrowed ?? own?.element ?? look.element;
  const glow = own?.glow ?? look.glow;
  if (element === look.element && glow === look.glow) return look;
  return variant(look, `${element} ${glow}`, { element, glow });
}

/** Returns the look for a super move that has a label of its own in `arts`. */
export function asIn(label: string, look: Look): Look {
  const art = look.arts?.[label];
  return art ? variant(look, label, { supers: { ...look.supers, 必杀: art } }) : look;
}

/** Returns the fighter's pose for a super move. If the look sets only one pose, all three kinds use it. */
export function poseOf(look: Look, kind: Kind): Pose {
  const own =
    look.supers?.[kind]?.pose ?? KINDS.map((other) => look.supers?.[other]?.pose).find((pose) => pose);
  return { ...between(POSES.burst, POSES.call, 0.4), face: 'shout', ...own };
}
