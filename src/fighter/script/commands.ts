import type { SlotName } from '../actions/slots';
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
  | readonly ['recall', name: string, value: number]
  | readonly ['recallAbove', name: string, value: number]
  /** His own health, in points. */
  | readonly ['hpAbove', hp: number]
  /** An attack animation of his side is still out. */
  | readonly ['attackOut', child: string]
  /** Drawn from the fight's own seed; 0.8 holds four times in five. */
  | readonly ['chance', share: number];

/** What a script gets hold of when plain rows do not suffice. */
export interface MoveScript {
  /** Under which his sounds are stored. */
  readonly clipName: string;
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

/** What the rows of a fighter and those of his attack animations have in common. */
type SharedCommand<Script> =
  /** Sends an attack of his that is still out to one of its labels. */
  | readonly ['steer', child: string, label: string]
  | readonly ['remember', name: string, value: number]
  /** Adds to what he remembers. */
  | readonly ['count', name: string, by: number]
  | readonly ['showTarget', visible: boolean]
  | readonly ['drainTarget', qi: number]
  /** One of his own sounds, by the name that his voice gives it. */
  | readonly ['sound', name: string]
  /** What no row says. The labels of this timeline that the function plays or arms stand behind it. */
  | readonly ['run', act: (script: Script) => void, ...plays: string[]];

/** Rows of a fighter's own timeline: bare names drive his moves, `fc.` his body, `fx.` his effects. */
export type Command =
  | Calls<McScriptOps>
  | Calls<FcScriptOps, 'fc.'>
  | Calls<FxScriptOps, 'fx.'>
  | SharedCommand<MoveScript>
  | readonly ['fc.set', 'speed' | 'jumpPower' | 'heavy' | 'defenseType', number]
  /** His armour stays on when moves end, up to the end of the match. */
  | readonly ['fc.set', 'keepsSteelBody', boolean]
  /** An attack animation that has rows of its own. Where the movie does not show it, the rest of the frame is left out. */
  | readonly ['spawn', child: string, params?: AttackerParams | null]
  /** Closes slots that the move has armed. */
  | readonly ['disarm', ...SlotName[]]
  /** While it is on, a reeling opponent can be hit on every frame. Ends with the move. */
  | readonly ['keepTargetOpen', boolean]
  | readonly ['showHud']
  | readonly ['if', Condition, readonly Command[], (readonly Command[])?];

/** Rows of a spawned attack animation: bare names drive it, `owner.` and `ownerfc.` its owner. */
export type AttackCommand =
  | Calls<AttackerScriptOps>
  | Calls<FxScriptOps, 'fx.'>
  | Calls<McScriptOps, 'owner.'>
  | Calls<FcScriptOps, 'ownerfc.'>
  | SharedCommand<AttackScript>
  | readonly ['toBack']
  | readonly ['if', Condition, readonly AttackCommand[], (readonly AttackCommand[])?];

/** Rows of an assist. */
export type AssistCommand =
  | Calls<AssistScriptOps>
  | Calls<FxScriptOps, 'fx.'>
  | readonly ['healOwner', hp: number]
  | readonly ['drainTarget', qi: number]
  | readonly ['spawn', child: string, params?: AttackerParams | null]
  | readonly ['if', Condition, readonly AssistCommand[], (readonly AssistCommand[])?];

export type Rows<C> = Readonly<Record<number, readonly C[]>>;
