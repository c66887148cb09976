import { GameMode } from '../content/GameMode';
import { isAttackOwner } from '../fighter/AttackOwner';
import { BaseGameSprite } from '../fighter/BaseGameSprite';
import { Bullet } from '../fighter/Bullet';
import { FighterAttacker } from '../fighter/FighterAttacker';
import { FighterEvent, type HitTargetParams } from '../fighter/FighterEvent';
import { FighterEventDispatcher } from '../fighter/FighterEventDispatcher';
import { FighterMain } from '../fighter/FighterMain';
import type { IGameSprite } from '../fighter/IGameSprite';
import type { AttackerParams, FireParams } from '../fighter/script/ScriptOps';
import type { SpawnRequest } from '../fighter/spawnChild';
import { EffectCtrl } from './EffectCtrl';
import type { GameCtrl } from './GameCtrl';
import { GameLogic } from './GameLogic';

/** Handles the events of the fight's sprites. */
export class FighterEventCtrl {
  /** The instance of the running fight. */
  static instance: FighterEventCtrl;

  private readonly _attackers: FighterAttacker[] = [];
  private readonly bullets: Bullet[] = [];

  constructor(private readonly fight: GameCtrl) {
    FighterEventCtrl.instance = this;
  }

  initlize(): void {
    const bus = FighterEventDispatcher;
    bus.removeAllListeners();
    bus.addEventListener(FighterEvent.FIRE_BULLET, (event) => this.fireBullet(event));
    bus.addEventListener(FighterEvent.ADD_ATTACKER, (event) => this.addAttacker(event));
    bus.addEventListener(FighterEvent.ADD_ASSISTER, (event) => this.addAssister(event));
    bus.addEventListener(FighterEvent.HIT_TARGET, (event) => this.onHitTarget(event));
    bus.addEventListener(FighterEvent.HURT_RESUME, (event) => this.onHurtResume(event));
    bus.addEventListener(FighterEvent.HURT_DOWN, (event) => this.onHurtDown(event));
    bus.addEventListener(FighterEvent.DIE, (event) => this.onDie(event));
  }

  destory(): void {
    FighterEventDispatcher.removeAllListeners();
  }

  fireBullet({ fighter, params }: FighterEvent): void {
    const request = params as (SpawnRequest & FireParams) | null;
    if (!request?.mc || !request.hitVO) return;
    request.mc.unControlerFlag = true;
    const bullet = new Bullet(request.mc, request);
    bullet.onRemove = (gone) => this.removeBullet(gone);
    bullet.setHitVO(request.hitVO);
    this.bullets.push(bullet);
    this.fight.addGameSprite(sideOf(fighter), bullet);
  }

  removeBullet(bullet: Bullet): void {
    remove(this.bullets, bullet);
    if (bullet.mc) bullet.mc.unControlerFlag = false;
    this.fight.removeGameSprite(bullet);
  }

  addAttacker({ fighter, params }: FighterEvent): void {
    const request = params as (SpawnRequest & AttackerParams) | null;
    if (!request?.mc || !isAttackOwner(fighter)) return;
    const attacker = new FighterAttacker(request.mc, request);
    request.mc.unControlerFlag = true;
    attacker.onRemove = (gone) => this.removeAttacker(gone);
    attacker.setOwner(fighter);
    attacker.init();
    this._attackers.push(attacker);
    this.fight.addGameSprite(sideOf(fighter), attacker);
  }

  removeAttacker(attacker: FighterAttacker): void {
    remove(this._attackers, attacker);
    if (attacker.mc) attacker.mc.unControlerFlag = false;
    this.fight.removeGameSprite(attacker);
  }

  getAttacker(name: string, sideId: number, hashCode = -1): FighterAttacker | null {
    for (const attacker of this._attackers) {
      if (attacker.name !== name || sideOf(attacker) !== sideId) continue;
      if (hashCode === -1 || attacker.mc?.hashCode === hashCode) return attacker;
    }
    return null;
  }

  hasAttackersOf(owner: IGameSprite, move?: number): boolean {
    return this._attackers.some((attacker) => attacker.isSpawnOf(owner, move));
  }

  /** Removes the bullets and attackers that a sprite has spawned, when it leaves the fight. */
  removeSpawnsOf(owner: IGameSprite): void {
    for (const bullet of [...this.bullets]) if (bullet.owner === owner) bullet.removeSelf();
    for (const attacker of [...this._attackers]) if (attacker.getOwner() === owner) attacker.removeSelf();
  }

  /** Brings in the side's assist, behind the fighter who called it. */
  addAssister({ fighter }: FighterEvent): void {
    if (!(fighter instanceof FighterMain)) return;
    const assist = this.fight.gameRunData.groupOf(sideOf(fighter)).fuzhu;
    if (!assist) return;
    assist.setOwner(fighter);
    assist.direct = fighter.direct;
    assist.x = fighter.x - 30 * fighter.direct;
    assist.y = fighter.y;
    assist.onRemove = (gone) => this.removeAssister(gone);
    this.fight.addGameSprite(sideOf(fighter), assist);
    EffectCtrl.I.assisterEffect(assist);
    assist.goFight();
  }

  /** Takes the assist off the stage. It can be called again. */
  removeAssister(assist: IGameSprite): void {
    this.fight.removeGameSprite(assist);
  }

  private onHitTarget({ fighter, params }: FighterEvent): void {
    if (!(fighter instanceof FighterMain)) return;
    const { target, hitvo } = params as HitTargetParams;
    this.addHits(fighter, target);
    if (GameMode.isAcrade() && sideOf(fighter) === 1) GameLogic.addScoreByHitTarget(hitvo, fighter);
  }

  private addHits(attacker: FighterMain, target: IGameSprite): void {
    const side = sideOf(attacker) === 2 ? 2 : 1;
    const hits = GameLogic.addHits(attacker.id, target instanceof BaseGameSprite ? target.id : null, side);
    if (hits > 1) this.fight.ui?.showHits(hits, side);
  }

  private onHurtResume({ fighter }: FighterEvent): void {
    if (fighter instanceof BaseGameSprite) this.removeHits(fighter.id);
  }
  private onHurtDown({ fighter }: FighterEvent): void {
    if (fighter instanceof BaseGameSprite) this.removeHits(fighter.id);
  }

  /** Clears the HUD counter when the target recovers or lies down. For `actions/combo` a combo can last longer. */
  private removeHits(targetId: string): void {
    const side = GameLogic.getHitsObjByTargetId(targetId)?.uiID;
    if (side) this.fight.ui?.hideHits(side);
    GameLogic.clearHitsByTargetId(targetId);
  }

  private onDie({ fighter: loser }: FighterEvent): void {
    if (!(loser instanceof FighterMain)) return;
    const end = () => this.endRound(loser);
    if (!this.fight.host.offerRevival?.(loser, end)) end();
  }

  private endRound(loser: FighterMain): void {
    this.fight.disablePlayers();
    this.fight.gameRunData.isTimeRuning = false;
    const enemies = this.fight.getEnemyTeam(loser)?.children ?? [];
    const winner = enemies.find((sprite) => sprite instanceof FighterMain);
    if (winner) this.fight.gameEnd(winner as FighterMain, loser);
  }

  // Nothing calls this yet.

  static addAssisterAct(event: FighterEvent): void {
    FighterEventCtrl.instance.addAssister(event);
  }
}

function sideOf(sprite: IGameSprite | null): number {
  return sprite?.getteam()?.id ?? 0;
}

function remove<T>(list: T[], item: T): void {
  const index = list.indexOf(item);
  if (index >= 0) list.splice(index, 1);
}
