import type { Display } from '../engine/Display';
import type { Rectangle } from '../engine/Rectangle';
import type { FighterAttacker } from './FighterAttacker';
import type { FighterMain } from './FighterMain';
import type { HitVO } from './HitVO';
import type { IGameSprite } from './IGameSprite';

/** The marker lines of the stage that sprites stand between. */
export interface StageLines {
  readonly left: number;
  readonly right: number;
  readonly bottom: number;
  readonly playerBottom: number;
}

/** The fight's effects as fighters and assists call them. Some of them decide: they freeze, slow or pause the fight. */
export interface FightEffects {
  doEffectById(id: string, x: number, y: number, direct?: number, target?: IGameSprite | null): void;
  doHitEffect(hit: HitVO, rect: Rectangle, target?: IGameSprite | null): void;
  doDefenseEffect(hit: HitVO, rect: Rectangle, defenseType: number, target?: IGameSprite | null): void;
  doSteelHitEffect(hit: HitVO, rect: Rectangle, target: IGameSprite): void;
  assisterEffect(assist: IGameSprite): void;
  jumpEffect(x: number, y: number): void;
  jumpAirEffect(x: number, y: number): void;
  touchFloorEffect(x: number, y: number): void;
  hitFloorEffect(type: number, x: number, y: number): void;
  shake(x?: number, y?: number, ms?: number): void;
  shine(color?: number, alpha?: number): void;
  slowDown(rate: number, ms?: number): void;
  startShadow(display: Display, r?: number, g?: number, b?: number): void;
  endShadow(display: Display): void;
  bisha(caster: IGameSprite, isSuper?: boolean, face?: Display | null): void;
  endBisha(): void;
  wanKai(fighter: FighterMain, face?: Display | null): void;
  endWanKai(): void;
  ghostStep(fighter: FighterMain): void;
  endGhostStep(): void;
  replaceSkill(fighter: FighterMain): void;
  energyExplode(fighter: FighterMain): void;
  /** Ends whatever cut-in this sprite has running; nothing when it has none. */
  endCutInOf(caster: IGameSprite): void;
  /** Shows the fight HUD again after a cut-in has hidden it. */
  showHud(): void;
}

/** What the sprites of a fight ask of the fight they stand in. The fight hands itself in when it is built. */
export interface FightWorld {
  readonly effects: FightEffects;
  readonly stage: StageLines | null;
  /** The round has been decided: nobody dies a second death. */
  readonly isRoundEnding: boolean;
  /** A row of somebody's table has failed. He goes on all the same. */
  tellFault(fault: Error): void;
  /** The next draw of the fight's seeded generator, from 0 up to 1. */
  random(): number;
  checkFighterDie(fighter: FighterMain): boolean;
  /** Reports a hit that has really hurt a fighter. */
  hitTarget(hit: HitVO, attacker: IGameSprite | null, target: IGameSprite | null): void;
  isTouchBottomFloor(sprite: IGameSprite): boolean;
  isOutRange(sprite: IGameSprite): boolean;
  getAttacker(name: string, sideId: number, hashCode?: number): FighterAttacker | null;
  /** Takes away the projectiles and attack animations of a sprite that leaves the fight. */
  removeSpawnsOf(owner: IGameSprite): void;
  /** Whether an attack animation is live that the fighter spawned, in this move of his or in any. */
  hasAttackersOf(owner: IGameSprite, move?: number): boolean;
}

let current: FightWorld | null = null;

export function enterFightWorld(world: FightWorld | null): void {
  current = world;
}

export function fightWorld(): FightWorld {
  if (!current) throw new Error('No fight is running: a sprite of the fight was used outside of one.');
  return current;
}
