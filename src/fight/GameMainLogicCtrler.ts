import { GameConfig } from '../content/GameConfig';
import { clamp } from '../engine/clamp';
import { Rectangle } from '../engine/Rectangle';
import { BaseGameSprite } from '../fighter/BaseGameSprite';
import { FighterMain } from '../fighter/FighterMain';
import type { IGameSprite, IHit } from '../fighter/IGameSprite';
import { GameLogic } from './GameLogic';
import type { GameState } from './GameState';
import { TeamMap } from './TeamMap';

interface Shares {
  a: number;
  b: number;
}

/** Bodies that overlap by less than this many pixels do not push each other. */
const PUSH_OVERLAP = 2;
const MAX_PUSH = 5;

/** Runs one frame of all sprites: bounds, ground, their own step, pushes and hits. */
export class GameMainLogicCtrler {
  /** While false, bodies do not push each other and no hit lands. */
  renderHit = true;
  /** While true, no hit lands, but bodies still push each other. */
  isTruce = false;
  /** Nothing reads it yet. */
  _gameState: GameState | null = null;
  private _teamMap = new TeamMap();
  private _renderAnimate = false;
  /** Index of the side that steps first in the next frame. */
  private first = 0;
  private readonly step = (sprite: IGameSprite): void => this.renderGameSprite(sprite);
  private readonly shares: Shares = { a: 0, b: 0 };
  private readonly overlapA = new Rectangle();
  private readonly overlapB = new Rectangle();

  initlize(gameState: GameState | null, teamMap: TeamMap): void {
    this._gameState = gameState;
    this._teamMap = teamMap;
  }

  /** Makes the next `render` step the animations and exchange hits, too. */
  renderAnimate(): void {
    this._renderAnimate = true;
  }

  render(): void {
    this.renderMainLogic();
  }

  /** All sprites step before pushes and hits are checked. The sides take turns in stepping first, for fairness. */
  private renderMainLogic(): void {
    const teams = this._teamMap.teams;
    for (let i = 0; i < teams.length; i++) teams[(i + this.first) % teams.length].walk(this.step);
    this.first = 1 - this.first;
    for (const team of teams) team.walk(carry);
    for (let i = 0; i < teams.length; i++) {
      teams[i].walk((sprite) => {
        for (let j = i + 1; j < teams.length; j++) this.meet(sprite, teams[j].children);
      });
    }
    this._renderAnimate = false;
  }

  private meet(sprite: IGameSprite, others: readonly IGameSprite[]): void {
    for (const other of others) {
      if (other.isDestoryed()) continue;
      this.checkBodyHit(sprite, other);
      if (this._renderAnimate) this.checkHit(sprite, other);
    }
  }

  renderGameSprite(sprite: IGameSprite): void {
    GameLogic.fixGameSpritePosition(sprite);
    if (sprite instanceof BaseGameSprite) {
      const airborne = GameLogic.isInAir(sprite);
      if (airborne) sprite.applayG(GameConfig.FALL_SPEED_MAX);
      sprite.setInAir(airborne);
    }
    sprite.render();
    if (this._renderAnimate && !sprite.isDestoryed()) sprite.renderAnimate();
  }

  checkBodyHit(a: IGameSprite, b: IGameSprite): void {
    if (!this.renderHit || !(a instanceof BaseGameSprite) || !(b instanceof BaseGameSprite)) return;
    if (a.isCross || b.isCross) return;
    const bodyA = a.getBodyArea();
    const bodyB = bodyA && b.getBodyArea();
    if (!bodyA || !bodyB?.intersects(bodyA)) return;
    const [va, vb] = [a.getVecX(), b.getVecX()];
    // The direction in which `a` moves away from `b`.
    const away = a.x < b.x ? -1 : 1;
    const partByThemselves = va * away > vb * away;
    if (partByThemselves) return;
    // How much closer the bodies get in this frame. The code below undoes that, so the push leaves it out. Otherwise
    // the bodies would tremble.
    const closing = (vb - va) * away;
    const rest = bodyA.intersection(bodyB, this.overlapA).width - closing - PUSH_OVERLAP;
    if (rest > 0) {
      const push = this.getVec(a, b, Math.min(MAX_PUSH, rest) * GameConfig.SPEED_PLUS);
      a.move(push.a * away);
      b.move(-push.b * away);
    }
    // A moving sprite pushes the other along and is slowed by it.
    if (va !== 0) {
      const push = this.getVec(a, b, va);
      a.move(-push.a);
      b.move(push.b);
    }
    if (vb !== 0) {
      const push = this.getVec(a, b, vb);
      a.move(push.a);
      b.move(-push.b);
    }
  }

  /** Splits a push by weight; a sprite against the side of the stage is not moved. */
  private getVec(a: BaseGameSprite, b: BaseGameSprite, amount: number): Shares {
    const shares = this.shares;
    const rate = clamp((b.heavy / a.heavy) * 0.5, 0.1, 0.9);
    shares.a = amount * rate;
    shares.b = amount * (1 - rate);
    const [sideA, sideB] = [a.getIsTouchSide(), b.getIsTouchSide()];
    if (sideA || sideB) {
      shares.a = sideA && !sideB ? 0 : amount;
      shares.b = sideB && !sideA ? 0 : amount;
    }
    return shares;
  }

  /** Finds the hits of both sprites before either lands, so that both can hurt each other on the same frame. */
  checkHit(a: IGameSprite, b: IGameSprite): void {
    if (!this.renderHit || this.isTruce) return;
    const hitsA = a.getCurrentHits();
    const hitsB = b.getCurrentHits();
    if (!hitsA && !hitsB) return;
    const onB = hitsA && getHitObj(hitsA, b, this.overlapB);
    const onA = hitsB && getHitObj(hitsB, a, this.overlapA);
    if (onB) {
      b.beHit(onB, this.overlapB);
      a.hit(onB, b);
    }
    if (onA) {
      a.beHit(onA, this.overlapA);
      b.hit(onA, a);
    }
  }
}

function carry(sprite: IGameSprite): void {
  if (sprite instanceof FighterMain) sprite.getCtrler().getMcCtrl().renderMoveTarget();
}

function bodyToHit(sprite: IGameSprite): Rectangle | null {
  return sprite instanceof BaseGameSprite && !sprite.isAllowBeHit ? null : sprite.getBodyArea();
}

/** Returns the first hit that touches the target's body box, and writes the area of contact to `overlap`. */
function getHitObj(hits: readonly IHit[], target: IGameSprite, overlap: Rectangle): IHit | null {
  const body = bodyToHit(target);
  if (!body) return null;
  for (const hit of hits) {
    if (!hit.currentArea?.intersects(body)) continue;
    if (target instanceof BaseGameSprite && target.passesBy(hit)) continue;
    hit.currentArea.intersection(body, overlap);
    return hit;
  }
  return null;
}
