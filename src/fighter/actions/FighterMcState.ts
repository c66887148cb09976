import { FighterAction } from '../FighterAction';
import type { FighterEffectCtrl } from '../FighterEffectCtrl';
import type { FighterMain } from '../FighterMain';
import type { FighterMC } from '../FighterMC';
import type { HitVO } from '../HitVO';
import type { IFighterActionCtrl } from '../IFighterActionCtrl';
import type { MoveTargetParamVO } from '../MoveTargetParamVO';
import type { Stroke } from '../Stroke';

/** Kinds of ghost step. */
export const GhostType = { FORWARD: 0, RISE: 1, DROP: 2 } as const;

/** Whether the fighter reacts to inputs: alive and with an enabled controller. */
export const takesInput = (s: FighterMcState): boolean =>
  s._fighter.isAlive && s._actionCtrler?.enabled() === true;

/** The state of a fighter's action state machine. The modules in this folder work on it. */
export class FighterMcState {
  effectCtrler!: FighterEffectCtrl;
  _actionCtrler: IFighterActionCtrl | null = null;
  _mc!: FighterMC;
  readonly _action = new FighterAction();

  /** The label of the current move. `_doingAirAction` repeats it for a move that was started in the air. */
  _doingAction: string | null = null;
  _doingAirAction: string | null = null;
  _doActionFrame = 0;
  /** A script has called `idle` in this frame: the label that it plays next becomes the free label. */
  _justIdled = false;
  /** A label that a script plays after `idle`. It is no move: any input interrupts it, but a fall does not. */
  _freeLabel: string | null = null;
  /** Grows whenever a move starts or ends. A stored number shows later whether its move is over. */
  _moveSerial = 0;
  /** Functions that run in every frame until the move ends. */
  _moveChecks: (() => void)[] = [];

  _isFalling = false;
  _isTouchFloor = true;
  /** True while the guard stops hits. */
  _isDefense = false;
  _jumpDelayFrame = 0;
  _defenseFrameDelay = 0;
  /** Frames left in which a new guard stops hits at once. */
  _justDefenseFrame = 0;
  _autoDirectFrame = 0;
  /** Counts the frames after a bounce, for the quick get-up. */
  _hurtDownFrame = 0;
  _justHurtResume = false;
  _hurtHoldFrame = 0;
  /** The attacker who keeps the fighter in a long stun, and the ticks that remain after the attacker's last attack. */
  _heldBy: FighterMain | null = null;
  _letGoFrame = 0;
  /** The strokes and the damage of the current combo, and the ticks for which the fighter has been free. */
  readonly _comboStrokes = new Set<Stroke>();
  _comboDamage = 0;
  _freeFrame = 0;
  /** The stroke or hit that the last counter has answered, and the `_moveSerial` of that counter. */
  _answered: Stroke | HitVO | null = null;
  _answeredIn = 0;
  _defenseHoldFrame = 0;
  /** Ticks until the fighter can be hit again after a hit. */
  _beHitGap = 0;

  _moveTargetParam: MoveTargetParamVO | null = null;
  /** The opponent that a move of this fighter has hidden, and the `_moveSerial` of that move. */
  _hiddenTarget: FighterMain | null = null;
  _hiddenInMove = 0;

  _ghostStepIng = false;
  _ghostStepFrame = 0;
  _ghostType: number = GhostType.FORWARD;

  /** True once the fight was told of this death. Reset when the fighter lives again. */
  _deathAnnounced = false;

  constructor(readonly _fighter: FighterMain) {}
}
