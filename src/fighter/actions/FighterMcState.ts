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

/** Nobody who is dead, or about to be, does anything more. */
export const takesInput = (s: FighterMcState): boolean =>
  s._fighter.isAlive && s._actionCtrler?.enabled() === true;

/** Everything the action state machine of one fighter remembers. The modules beside this file work on it. */
export class FighterMcState {
  effectCtrler!: FighterEffectCtrl;
  _actionCtrler: IFighterActionCtrl | null = null;
  _mc!: FighterMC;
  readonly _action = new FighterAction();

  /** The running move, and the same label again when it was started in the air. */
  _doingAction: string | null = null;
  _doingAirAction: string | null = null;
  _doActionFrame = 0;
  /** A row has just called `idle`: a label that is played now is a free one. */
  _justIdled = false;
  /** Played after `idle`: it is no move, its fighter can do anything, yet no fall cuts it off. */
  _freeLabel: string | null = null;
  /** Grows with every move that starts or ends: what was begun in a move can tell that it is over. */
  _moveSerial = 0;
  /** Runs on every frame until the move ends. */
  _moveChecks: (() => void)[] = [];

  _isFalling = false;
  _isTouchFloor = true;
  /** Hits taken now are guarded. */
  _isDefense = false;
  _jumpDelayFrame = 0;
  _defenseFrameDelay = 0;
  /** A guard raised while this runs is effective at once. */
  _justDefenseFrame = 0;
  _autoDirectFrame = 0;
  /** Counts the window in which a fallen fighter may spring up. */
  _hurtDownFrame = 0;
  _justHurtResume = false;
  _hurtHoldFrame = 0;
  /** Whose blow holds the fighter for as long as he goes on striking, and the frames left after that. */
  _heldBy: FighterMain | null = null;
  _letGoFrame = 0;
  /** What has struck him in this combo, what it has cost him, and for how long he has been out of it. */
  readonly _comboStrokes = new Set<Stroke>();
  _comboDamage = 0;
  _freeFrame = 0;
  /** What the last counter has answered, and the move that it is. */
  _answered: Stroke | HitVO | null = null;
  _answeredIn = 0;
  _defenseHoldFrame = 0;
  /** Ticks until a fighter that was just hit can be hit again. */
  _beHitGap = 0;

  _moveTargetParam: MoveTargetParamVO | null = null;
  /** The opponent whom a move of this fighter has hidden, and the move. */
  _hiddenTarget: FighterMain | null = null;
  _hiddenInMove = 0;

  _ghostStepIng = false;
  _ghostStepFrame = 0;
  _ghostType: number = GhostType.FORWARD;

  /** This death has been told; cleared when the fighter lives again. */
  _deathAnnounced = false;

  constructor(readonly _fighter: FighterMain) {}
}
