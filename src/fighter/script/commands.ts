import type { FighterAttackerCtrler } from '../FighterAttackerCtrler';
import type { FighterCtrler } from '../FighterCtrler';
import type { FighterEffectCtrl } from '../FighterEffectCtrl';
import type { FighterMcCtrler } from '../FighterMcCtrler';
import type {
  AssistScriptOps,
  AttackerParams,
  AttackerScriptOps,
  FcScriptOps,
  FxScriptOps,
  McScriptOps,
} from './ScriptOps';

/** The calls of an interface as rows of a table: ['dash', 2.5], ['fx.shake', 3, 3]. */
type Calls<Ops, Prefix extends string = ''> = {
  [K in keyof Ops & string]: Ops[K] extends (...args: infer A) => unknown
    ? readonly [`${Prefix}${K}`, ...A]
    : never;
}[keyof Ops & string];

export type Condition =
  | readonly ['justHit', hitId: string, countGuarded?: boolean]
  | readonly ['targetState', code: number]
  | readonly ['targetInRange', x: readonly [number, number] | null, y?: readonly [number, number] | null]
  /** Something that the fighter remembers; what was never set is 0. */
  | readonly ['recall', name: string, value: number];

/** What a script gets hold of when plain rows do not suffice. */
export interface MoveScript {
  readonly mc: FighterMcCtrler;
  readonly fc: FighterCtrler;
  readonly fx: FighterEffectCtrl;
  /** Kept for as long as the fighter is in the fight. */
  readonly vars: Record<string, number>;
  readonly random: () => number;
}

export interface AttackScript extends MoveScript {
  readonly attacker: FighterAttackerCtrler;
}

/** Rows of a fighter's own timeline: bare names drive his moves, `fc.` his body, `fx.` his effects. */
export type Command =
  | Calls<McScriptOps>
  | Calls<FcScriptOps, 'fc.'>
  | Calls<FxScriptOps, 'fx.'>
  | readonly ['fc.set', 'speed' | 'jumpPower' | 'heavy' | 'defenseType', number]
  /** An attack animation that has rows of its own. Where the movie does not show it, the rest of the frame is left out. */
  | readonly ['spawn', child: string, params?: AttackerParams | null]
  /** Sends an attack of his that is still out to one of its labels. */
  | readonly ['steer', child: string, label: string]
  | readonly ['remember', name: string, value: number]
  | readonly ['showTarget', visible: boolean]
  | readonly ['showHud']
  | readonly ['if', Condition, readonly Command[], (readonly Command[])?]
  | readonly ['run', (script: MoveScript) => void];

/** Rows of a spawned attack animation: bare names drive it, `owner.` and `ownerfc.` its owner. */
export type AttackCommand =
  | Calls<AttackerScriptOps>
  | Calls<FxScriptOps, 'fx.'>
  | Calls<McScriptOps, 'owner.'>
  | Calls<FcScriptOps, 'ownerfc.'>
  | readonly ['toBack']
  | readonly ['showTarget', visible: boolean]
  | readonly ['if', Condition, readonly AttackCommand[], (readonly AttackCommand[])?]
  | readonly ['run', (script: AttackScript) => void];

/** Rows of an assist. */
export type AssistCommand =
  | Calls<AssistScriptOps>
  | Calls<FxScriptOps, 'fx.'>
  | readonly ['healOwner', hp: number]
  | readonly ['drainTarget', qi: number]
  | readonly ['spawn', child: string, params?: AttackerParams | null]
  | readonly ['if', Condition, readonly AssistCommand[], (readonly AssistCommand[])?];

export type Rows<C> = Readonly<Record<number, readonly C[]>>;
