import type { Display } from '../engine/Display';
import type { Rectangle } from '../engine/Rectangle';
import type { FighterAttacker } from './FighterAttacker';
import type { FighterMain } from './FighterMain';
import type { HitVO } from './HitVO';
import type { IGameSprite } from './IGameSprite';

/** Borders of the stage. Fighters stand on `playerBottom`. */
export interface StageLines {
  readonly left: number;
  readonly right: number;
  readonly bottom: number;
  readonly playerBottom: number;
}

/** The effects that sprites can call. Some influence the fight: they freeze, slow or pause it. */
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
  /** Ends the sprite's cut-in, if one is running. */
  endCutInOf(caster: IGameSprite): void;
  /** Shows the fight HUD again after a cut-in has hidden it. */
  showHud(): void;
}

/** What sprites can ask the fight. The fight registers itself with `enterFightWorld`. */
export interface FightWorld {
  readonly effects: FightEffects;
  readonly stage: StageLines | null;
  /** True once the round is decided. From then on no fighter dies of the cost of a move. */
  readonly isRoundEnding: boolean;
  /** Reports an error in a row of a table. The fight goes on. */
  tellFault(fault: Error): void;
  /** Returns the next number of the fight's seeded generator, from 0 up to 1. */
  random(): number;
  checkFighterDie(fighter: FighterMain): boolean;
  /** Reports a hit. It counts only if it has hurt a fighter: a guarded hit does not. */
  hitTarget(hit: HitVO, attacker: IGameSprite | null, target: IGameSprite | null): void;
  isTouchBottomFloor(sprite: IGameSprite): boolean;
  isOutRange(sprite: IGameSprite): boolean;
  getAttacker(name: string, sideId: number, hashCode?: number): FighterAttacker | null;
  /** Removes the projectiles and attack animations of a sprite that leaves the fight. */
  removeSpawnsOf(owner: IGameSprite): void;
  /** Whether the owner has attack animations on the stage: those of the given move, or any. */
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
