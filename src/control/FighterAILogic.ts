import { Assister } from '../assist/Assister';
import { GameConfig } from '../content/GameConfig';
import { Bullet } from '../fighter/Bullet';
import { FighterActionState } from '../fighter/FighterActionState';
import { FighterAttacker } from '../fighter/FighterAttacker';
import { FighterHitRange } from '../fighter/FighterHitRange';
import { DEFAULT_LABELS } from '../fighter/FighterLabel';
import { FighterMain } from '../fighter/FighterMain';
import type { IGameSprite } from '../fighter/IGameSprite';
import type { ByClass, Decision } from './aiTables';
import * as table from './aiTables';
import { FighterAILogicBase } from './FighterAILogicBase';

/** Moves that can continue a combo. Only one of them is wanted at a time. */
export type Combo =
  | 'attack'
  | 'attackAIR'
  | 'skill1'
  | 'skill2'
  | 'zhao1'
  | 'zhao2'
  | 'zhao3'
  | 'skillAIR'
  | 'bisha'
  | 'bishaUP'
  | 'bishaSUPER'
  | 'bishaAIR'
  | 'catch1'
  | 'catch2'
  | 'jump';

interface Skill {
  readonly id: Combo;
  /** Id of the hit that tells whether the move breaks a guard, and whether it knocks away. */
  readonly hit: string;
  readonly range: string;
}

interface Super extends Skill {
  readonly id: keyof typeof GameConfig.SUPER_QI;
  /** Priority as a follow-up. */
  readonly order: number;
}

const SKILLS: readonly Skill[] = [
  { id: 'skill1', hit: 'kj1', range: FighterHitRange.SKILL1 },
  { id: 'skill2', hit: 'kj2', range: FighterHitRange.SKILL2 },
  { id: 'zhao1', hit: 'zh1', range: FighterHitRange.ZHAO1 },
  { id: 'zhao2', hit: 'zh2', range: FighterHitRange.ZHAO2 },
  { id: 'zhao3', hit: 'zh3', range: FighterHitRange.ZHAO3 },
  { id: 'skillAIR', hit: 'tz', range: FighterHitRange.JUMP_SKILL },
];

const SUPERS: readonly Super[] = [
  { id: 'bisha', hit: 'bs', range: FighterHitRange.BISHA, order: 100 },
  { id: 'bishaUP', hit: 'sbs', range: FighterHitRange.BISHA_UP, order: 100 },
  { id: 'bishaSUPER', hit: 'cbs', range: FighterHitRange.BISHA_SUPER, order: 200 },
  { id: 'bishaAIR', hit: 'kbs', range: FighterHitRange.BISHA_AIR, order: 210 },
];

/** Distance in pixels at which the fighter stops walking to the target, usually and for a throw. */
const WALK_STOP_DISTANCE = 30;
const THROW_STOP_DISTANCE = 10;
/** Distance beyond which the fighter dashes more often. */
const DASH_DISTANCE = 200;
/** Difference in height beyond which the target is on another floor. */
const FLOOR_HEIGHT = 50;
/** Energy below which the fighter hardly dashes any more. */
const MIN_DASH_ENERGY = 40;
/** Ticks for which a decision to walk lasts. */
const WALK_TICKS = 30;
/** Ticks before the first attack, and before the first movement. */
const ATTACK_DELAY_TICKS = 44;
const MOVE_DELAY_TICKS = 33;

/** Decides once a tick what the computer opponent does. The decisions are valid until the next tick. */
export class FighterAILogic extends FighterAILogicBase<Combo> {
  moveLeft = false;
  moveRight = false;
  jump = false;
  jumpDown = false;
  dashJump = false;
  defense = false;
  specialSkill = false;
  ghostStep = false;
  dash = false;
  attack = false;
  attackAIR = false;
  skill1 = false;
  skill2 = false;
  zhao1 = false;
  zhao2 = false;
  zhao3 = false;
  skillAIR = false;
  bisha = false;
  bishaUP = false;
  bishaSUPER = false;
  bishaAIR = false;
  catch1 = false;
  catch2 = false;
  assist = false;

  /** Ticks by which the first movement and the first attack come earlier. */
  protected readonly leadTicks: number = 0;
  private _moveFrame = 0;
  private _waitSecond = 0;
  private _waitMoveSecond = 0;

  protected canStart(id: Combo): boolean {
    return !!this._fighterAction?.[id];
  }
  protected cancel(id: Combo): void {
    this[id] = false;
  }

  override render(): void {
    super.render();
    const target = this._target;
    if (!target) return;
    if (this._waitMoveSecond < MOVE_DELAY_TICKS - this.leadTicks) {
      this._waitMoveSecond++;
      return;
    }
    this.updateMoveAI(target);
    this.updateJumpAI(target);
    this.updateJumpDownAI(target);
    this.dashJump = this.getAIByFighterState(table.RISE_QUICKLY);
    this.updateDefenseAI(target);
    if (this._fighter.actionState === FighterActionState.HURT_ING) {
      this.specialSkill = this.getAIByFighterState(table.BREAK_HURT);
    }
    this.updateGhostStep(target);
  }

  protected updateActionAI(): void {
    if (this._waitSecond < ATTACK_DELAY_TICKS - this.leadTicks) {
      this._waitSecond++;
      return;
    }
    const target = this._target;
    if (!target) return;
    this.updateDashAI(target);
    this.updateAttackAI(target);
    for (const skill of SKILLS) this[skill.id] = this.canStart(skill.id) && this.getSkillAI(skill);
    for (const move of SUPERS) this[move.id] = this.canStart(move.id) && this.getBishaAI(move);
    this.updatecatch(target);
    this.assist = this.getAIByFighterState(table.CALL_ASSIST);
  }

  updateMoveAI(target: IGameSprite): void {
    this.moveLeft = this.moveRight = false;
    if (this._fighter.actionState === FighterActionState.DEFENCE_ING) {
      if (this.getAIResult(table.TURN_GUARD)) this.walkTo(target, 1);
      return;
    }
    if (this.decidesToWalk())
      this.walkTo(target, this.catch1 || this.catch2 ? THROW_STOP_DISTANCE : WALK_STOP_DISTANCE);
    if (!this.moveLeft && !this.moveRight) this.turnToTarget(target);
  }

  /** Each decision to walk lasts for a second. */
  private decidesToWalk(): boolean {
    if (this._moveFrame < WALK_TICKS) {
      this._moveFrame++;
      return true;
    }
    if (!this.getAIByFighterState(table.WALK)) return false;
    this._moveFrame = 0;
    return true;
  }

  protected walkTo(target: IGameSprite, keep: number): void {
    this.moveLeft = this._fighter.x > target.getx() + keep;
    this.moveRight = this._fighter.x < target.getx() - keep;
  }

  /** For a fighter that doesn't walk: turns to the target if both face the same way. */
  private turnToTarget(target: IGameSprite): void {
    this._moveFrame = WALK_TICKS;
    if (this._fighter.direct !== target.getdirect()) return;
    if (this._fighter.x > target.getx()) this.moveLeft = true;
    else this.moveRight = true;
  }

  updateJumpAI(target: IGameSprite): void {
    const below = this._fighter.y > target.gety() + FLOOR_HEIGHT;
    const climb = below ? table.CHANGE_FLOOR : table.JUMP_IDLY;
    this.jump = this.getAIByFighterState(this._isConting ? table.JUMP_IN_COMBO : climb);
    if (this.jump && this._isConting) this.addContOrder('jump', 10);
  }

  updateJumpDownAI(target: IGameSprite): void {
    const above = this._fighter.y < target.gety() - FLOOR_HEIGHT;
    this.jumpDown = this.getAIByFighterState(above ? table.CHANGE_FLOOR : table.JUMP_IDLY);
  }

  updateDefenseAI(target: IGameSprite): void {
    if (this.defense) {
      this.defense = this.getAIByFighterState(table.KEEP_GUARD);
      if (this.defense) return;
    }
    const near = this.distanceX(target) < 100 && this.distanceY(target) < 100;
    this.defense = this.getAIByFighterState(near ? table.GUARD_NEAR : table.GUARD_FAR);
    if (this.defense) return;
    for (const threat of this._fighter.getTargets() ?? []) {
      if (threat === target) continue;
      const chances = this.guardAgainst(threat);
      if (!chances) continue;
      this.defense = this.getAIResult(chances);
      if (this.defense) return;
    }
  }

  private guardAgainst(threat: IGameSprite): table.Chances | null {
    if (threat instanceof Bullet) {
      if (!threat.isAttacking()) return null;
      const near = this.distanceX(threat) < 200 && this.distanceY(threat) < 150;
      return near ? table.GUARD_SHOT_NEAR : table.GUARD_SHOT_FAR;
    }
    if (threat instanceof FighterAttacker) return threat.isAttacking ? table.GUARD_SPAWN : null;
    return threat instanceof Assister && threat.isAttacking ? table.GUARD_ASSIST : null;
  }

  updateGhostStep(target: IGameSprite): void {
    const { ATTACK_ING, SKILL_ING } = FighterActionState;
    const state = this._fighter.actionState;
    if (this.distanceX(target) > 80 || this.distanceY(target) > 80) return;
    if (state === ATTACK_ING || state === SKILL_ING)
      this.ghostStep = this.getAIByFighterState(table.GHOST_STEP);
  }

  updateDashAI(target: IGameSprite): void {
    const fighter = this._fighter;
    const far = this.distanceX(target) > DASH_DISTANCE;
    const towards = target.getx() > fighter.x ? 1 : -1;
    let decision: Decision;
    if (fighter.energy < MIN_DASH_ENERGY) {
      decision = far && fighter.direct === towards ? table.DASH_TIRED_FAR : table.DASH_TIRED;
    } else {
      decision = far && fighter.direct !== target.getdirect() ? table.DASH_FAR : table.DASH_NEAR;
    }
    this.dash = this.getAIByFighterState(decision);
  }

  updateAttackAI(target: IGameSprite): void {
    this.attack = this.attackAIR = false;
    if (!this.canStart('attack') && !this.canStart('attackAIR')) return;
    if (!this.targetCanBeHit()) return;
    if (!this.getAIByFighterState(this._isConting ? table.ATTACK_IN_COMBO : table.ATTACK)) return;
    const higher = this._fighter.y < target.gety();
    let order = 300;
    if (this._isConting) {
      this.attack = true;
      this.attackAIR = higher;
      order = this._fighter.getCtrler().getMcCtrl().getCurAction() === DEFAULT_LABELS.attack ? 200 : 10;
    } else {
      this.attack = this.targetInRange(FighterHitRange.ATTACK);
      this.attackAIR = higher && this.targetInRange(FighterHitRange.JUMP_ATTACK);
    }
    if (this.attack) this.addContOrder('attack', order);
    if (this.attackAIR) this.addContOrder('attackAIR', order);
  }

  getSkillAI({ id, hit, range }: Skill): boolean {
    if (!this.wants(table.SKILL, hit, range)) return false;
    // Moves that don't knock the target away are preferred, so that the combo can go on.
    if (this._isConting) this.addContOrder(id, this.isHitDownAct(hit) ? 10 : 110);
    return true;
  }

  getBishaAI({ id, hit, range, order }: Super): boolean {
    if (this._fighter.qi < GameConfig.SUPER_QI[id] || !this.wants(table.BISHA, hit, range)) return false;
    if (this._isConting) this.addContOrder(id, order);
    return true;
  }

  private wants(moves: ByClass, hit: string, range: string): boolean {
    const decisions = this.isBreakAct(hit) ? moves.breaking : moves.other;
    const wanted = this.getAIByFighterState(this._isConting ? decisions.combo : decisions.open);
    return wanted && this.targetCanBeHit() && this.targetInRange(range);
  }

  updatecatch(target: IGameSprite): void {
    this.catch1 = this.catch2 = false;
    const { HURT_ING, HURT_DOWN } = FighterActionState;
    const state = target instanceof FighterMain ? target.actionState : 0;
    if (state >= HURT_ING && state <= HURT_DOWN) return;
    const decision = this.distanceX(target) < 50 ? table.CATCH_NEAR : table.CATCH_FAR;
    this.catch1 = this.getAIByFighterState(decision) && this.targetCanBeHit();
    this.catch2 = this.getAIByFighterState(decision) && this.targetCanBeHit();
    if (this.catch1) this.addContOrder('catch1', 150);
    if (this.catch2) this.addContOrder('catch2', 110);
  }
}
