import { GameConfig } from '../content/GameConfig';
import { GameMode } from '../content/GameMode';
import { MessionModel } from '../content/MessionModel';
import type { BaseGameSprite } from '../fighter/BaseGameSprite';
import { FighterActionState } from '../fighter/FighterActionState';
import { FighterAttacker } from '../fighter/FighterAttacker';
import { FighterEvent, type HitTargetParams } from '../fighter/FighterEvent';
import { FighterEventDispatcher } from '../fighter/FighterEventDispatcher';
import { FighterMain } from '../fighter/FighterMain';
import type { HitVO } from '../fighter/HitVO';
import type { IGameSprite } from '../fighter/IGameSprite';
import { GameEvent } from '../foundation/GameEvent';
import type { FloorVO } from './FloorVO';
import type { GameCamera } from './GameCamera';
import { GameData } from './GameData';
import type { GameRunDataVO } from './GameRunDataVO';
import type { MapMain } from './MapMain';

/** Combo counter of one attacker. */
export interface HitCounter {
  hits: number;
  targetID: string | null;
  /** Side whose counter in the HUD shows it. */
  uiID: number | null;
}

/** Rules that several parts of the fight share: ground and bounds, combos, score, health. */
export class GameLogic {
  private static _map: MapMain | null = null;
  static _camera: GameCamera | null = null;
  private static _match: GameRunDataVO | null = null;
  private static readonly _floorContact = new Map<number, FloorVO>();
  private static readonly _hitsObj = new Map<string, HitCounter>();

  static initGameLogic(
    map: MapMain,
    camera: GameCamera | null = null,
    match: GameRunDataVO | null = null,
  ): void {
    GameLogic._map = map;
    GameLogic._camera = camera;
    GameLogic._match = match;
  }

  static clear(): void {
    GameLogic._map = GameLogic._camera = GameLogic._match = null;
    GameLogic._floorContact.clear();
    GameLogic._hitsObj.clear();
  }

  /** Returns whether a sprite is in the air. A sprite that stands is moved exactly onto its floor. */
  static isInAir(sprite: BaseGameSprite): boolean {
    const map = GameLogic._map;
    if (!map) return false;
    const vy = sprite.getVecY();
    if (vy < 0) {
      sprite.isTouchBottom = false;
      return true;
    }
    if (sprite.y > map.playerBottom - 12) {
      sprite.y = map.playerBottom;
      sprite.isTouchBottom = true;
      return false;
    }
    sprite.isTouchBottom = false;
    if (vy >= GameConfig.NO_TOUCH_BAN_ON_VECY * GameConfig.SPEED_PLUS) return true;
    const tolerance = (sprite instanceof FighterAttacker ? 60 : 10) * GameConfig.SPEED_PLUS_DEFAULT;
    const contact = GameLogic._floorContact.get(sprite.hashCode);
    if (contact) {
      if (contact.hitTest(sprite.x, sprite.y, tolerance)) {
        sprite.y = contact.y;
        return false;
      }
      GameLogic._floorContact.delete(sprite.hashCode);
      return true;
    }
    // A fast fall could skip the floor between two frames, so the whole distance of the last frame is searched.
    const way = Math.max(0, sprite.fallStep - tolerance) / 2;
    const floor = map.getFloorHitTest(sprite.x, sprite.y - way, tolerance + way);
    if (!floor) return true;
    sprite.y = floor.y;
    GameLogic._floorContact.set(sprite.hashCode, floor);
    return false;
  }

  static isTouchBottomFloor(sprite: IGameSprite): boolean {
    return !!GameLogic._map && sprite.gety() > GameLogic._map.playerBottom;
  }

  /** True when a sprite is so far off the stage, sideways or below, that it can be removed. */
  static isOutRange(sprite: IGameSprite): boolean {
    const map = GameLogic._map;
    if (!map) return false;
    const [x, y] = [sprite.getx(), sprite.gety()];
    if (y > map.bottom + 20) return true;
    // Most sprites are well inside the stage: their width matters only at the edges.
    if (x <= map.right + 20 && x >= map.left - 20) return false;
    const width = sprite.getDisplay()?.width ?? 0;
    return x - width > map.right + 20 || x < map.left - 20 - width;
  }

  /** Keeps a sprite between the sides of the stage and above its bottom. */
  static fixGameSpritePosition(sprite: IGameSprite): void {
    const map = GameLogic._map;
    if (!map) return;
    if (!sprite.allowCrossMapXY()) {
      const low = map.left + GameConfig.X_SIDE_OFFSET;
      const high = map.right - GameConfig.X_SIDE_OFFSET;
      const x = sprite.getx();
      const touches = x <= low || x >= high;
      if (touches) sprite.setx(x <= low ? low : high);
      sprite.setIsTouchSide(touches);
    }
    if (!sprite.allowCrossMapBottom() && sprite.gety() > map.bottom) sprite.sety(map.bottom);
  }

  static checkFighterDie(fighter: FighterMain): boolean {
    return GameMode.currentMode !== GameMode.TRAINING && fighter.hp <= 0;
  }

  /** Dispatches `HIT_TARGET` for a hit that has hurt its target. Guarded hits do not count. */
  static hitTarget(hit: HitVO, attacker: IGameSprite | null, target: IGameSprite | null): void {
    if (!(attacker instanceof FighterMain) || !(target instanceof FighterMain)) return;
    const { HURT_ING, HURT_FLYING } = FighterActionState;
    if (target.actionState !== HURT_ING && target.actionState !== HURT_FLYING) return;
    const params: HitTargetParams = { target, hitvo: hit };
    FighterEventDispatcher.dispatchEvent(attacker, FighterEvent.HIT_TARGET, params);
  }

  static addHits(id: string, targetId: string | null, uiId: number): number {
    let counter = GameLogic._hitsObj.get(id);
    if (!counter) {
      counter = { hits: 0, targetID: targetId, uiID: uiId };
      GameLogic._hitsObj.set(id, counter);
    }
    counter.targetID = targetId;
    return ++counter.hits;
  }

  static getHitsObj(id: string): HitCounter | null {
    return GameLogic._hitsObj.get(id) ?? null;
  }

  static getHitsObjByTargetId(targetId: string): HitCounter | null {
    for (const counter of GameLogic._hitsObj.values()) if (counter.targetID === targetId) return counter;
    return null;
  }

  static clearHitsByTargetId(targetId: string): void {
    for (const [id, counter] of GameLogic._hitsObj) {
      if (counter.targetID === targetId) GameLogic._hitsObj.delete(id);
    }
  }

  /** Clears all combo counters before a new round. */
  static clearAllHits(): void {
    GameLogic._hitsObj.clear();
  }

  static addScoreByHitTarget(hit: HitVO, attacker: FighterMain): void {
    const hits = GameLogic.getHitsObj(attacker.id)?.hits ?? 0;
    let score = hit.isBisha() ? hit.power * 2 : hit.power;
    if (hit.id === 'sh1' || hit.id === 'sh2') score += 500;
    if (hit.isBreakDef) score += 200;
    if (hit.knocksAway) score += 200;
    score += hits * (hits < 4 ? 50 : 100);
    GameLogic.addScore(score);
    GameEvent.dispatchEvent2(GameEvent.SCORE_UPDATE);
  }

  static addScoreByKO(): void {
    const fighter = GameLogic._match?.p1FighterGroup.currentFighter;
    if (fighter?.lastHitVO?.isBisha()) GameLogic.addScore(2000);
    GameLogic.addScore(fighter && fighter.hp === fighter.hpMax ? 20000 : 3000);
    GameEvent.dispatchEvent2(GameEvent.SCORE_UPDATE);
  }

  static addScore(points: number): void {
    GameData.I.score += points * (GameData.I.config.keyInputMode === 0 ? 1 : 0.8);
  }

  /** Gives a fighter full health for a new round. */
  static resetFighterHP(fighter: FighterMain): void {
    const stage = GameMode.isAcrade() ? MessionModel.I.getCurrentMessionStage() : null;
    const base = fighter.customHpMax > 0 ? fighter.customHpMax : GameConfig.FIGHTER_HP_MAX;
    fighter.hpMax = fighter.hp = base * GameData.I.config.fighterHP * (stage?.hpRate ?? 1);
    fighter.isAlive = true;
  }

  static loseScoreByContinue(): void {
    GameData.I.score = Math.max(0, GameData.I.score - 10000);
  }

  // Nothing calls these yet.

  static clearHits(id: string): void {
    const counter = GameLogic._hitsObj.get(id);
    if (counter) Object.assign(counter, { hits: 0, targetID: null, uiID: null });
  }

  /** A team that has needed only its first fighter gets more points. */
  static addScoreByPassMission(): void {
    const group = GameLogic._match?.p1FighterGroup;
    const isFirst =
      GameMode.currentMode === GameMode.TEAM_ACRADE && group?.currentFighter === group?.fighter1;
    GameLogic.addScore(isFirst ? 15000 : 5000);
  }

  /** Sets an arcade opponent's attack to the rate of the stage. */
  static setMessionEnemyAttack(fighter: FighterMain): void {
    const stage = MessionModel.I.getCurrentMessionStage();
    if (stage) fighter.attackRate = stage.attackRate;
  }
}
