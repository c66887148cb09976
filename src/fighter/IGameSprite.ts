import type { Display } from '../engine/Display';
import type { Rectangle } from '../engine/Rectangle';

/** One side of the fight. */
export interface ITeam {
  id: number;
  name: string | null;
  children: IGameSprite[];
  getAliveChildren(): IGameSprite[];
}

/** The parts of a hit that the fight loop needs. `HitVO` is the full record. */
export interface IHit {
  id: string | null;
  power: number;
  currentArea: Rectangle | null;
}

/** What the fight loop needs of everything that takes part in a fight. */
export interface IGameSprite {
  readonly hashCode: number;
  readonly isFighter: boolean;
  x: number;
  y: number;
  direct: number;
  team: ITeam | null;
  getx(): number;
  gety(): number;
  setx(v: number): void;
  sety(v: number): void;
  getdirect(): number;
  setteam(team: ITeam | null): void;
  getteam(): ITeam | null;
  render(): void;
  renderAnimate(): void;
  isDestoryed(): boolean;
  destory(dropClip?: boolean): void;
  getDisplay(): Display | null;
  hit(hit: IHit, target: IGameSprite | null): void;
  beHit(hit: IHit, rect?: Rectangle | null): void;
  getCurrentHits(): IHit[] | null;
  getBodyArea(): Rectangle | null;
  getArea(): Rectangle | null;
  allowCrossMapXY(): boolean;
  allowCrossMapBottom(): boolean;
  getIsTouchSide(): boolean;
  setIsTouchSide(touches: boolean): void;
}
