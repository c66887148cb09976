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
  /** Compares a remembered number. One that was never set is 0. */
  | readonly ['recall', name: string, value: number]
  | readonly ['recallAbove', name: string, value: number]
  /** The fighter's own health, in points. */
  | readonly ['hpAbove', hp: number]
  /** An attack animation of the fighter's side is still on the stage. */
  | readonly ['attackOut', child: string]
  /** True with this probability, drawn from the fight's seeded generator: 0.8 is four times in five. */
  | readonly ['chance', share: number];

/** What the function of a `run` row can use. */
export interface MoveScript {
  /** The name under which the fighter's sounds are stored. */
  readonly clipName: string;
  readonly mc: FighterMcCtrler;
  readonly fc: FighterCtrler;
  readonly fx: FighterEffectCtrl;
  /** Numbers that scripts remember. They are kept until the fighter leaves the match. */
  readonly vars: Record<string, number>;
  readonly random: () => number;
}

export interface AttackScript extends MoveScript {
  readonly attacker: FighterAttackerCtrler;
}

/** Rows that fighters and attack animations share. */
type SharedCommand<Script> =
  /** Plays a label of an attack animation that is still on the stage. */
  | readonly ['steer', child: string, label: string]
  | readonly ['remember', name: string, value: number]
  /** Adds to a remembered number. */
  | readonly ['count', name: string, by: number]
  | readonly ['showTarget', visible: boolean]
  | readonly ['drainTarget', qi: number]
  /** Plays one of the fighter's own sounds. */
  | readonly ['sound', name: string]
  /** Runs a function. The labels that it plays or arms are listed after it. */
  | readonly ['run', act: (script: Script) => void, ...plays: string[]];

/** Rows of a fighter. Plain names call the move controller, `fc.` the fighter controller, `fx.` the effects. */
export type Command =
  | Calls<McScriptOps>
  | Calls<FcScriptOps, 'fc.'>
  | Calls<FxScriptOps, 'fx.'>
  | SharedCommand<MoveScript>
  | readonly ['fc.set', 'speed' | 'jumpPower' | 'heavy' | 'defenseType', number]
  /** The armour stays on when moves end, up to the end of the match. */
  | readonly ['fc.set', 'keepsSteelBody', boolean]
  /** Releases an attack animation with rows of its own. If the movie does not show it, later rows are skipped. */
  | readonly ['spawn', child: string, params?: AttackerParams | null]
  /** Clears slots that the move has armed. */
  | readonly ['disarm', ...SlotName[]]
  /** While on, a stunned opponent can be hit in every frame. Ends with the move. */
  | readonly ['keepTargetOpen', boolean]
  | readonly ['showHud']
  | readonly ['if', Condition, readonly Command[], (readonly Command[])?];

/** Rows of an attack animation. Plain names call its own controller, `owner.` and `ownerfc.` those of its owner. */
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
