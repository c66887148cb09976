import { GameConfig } from '../content/GameConfig';
import { GameMode } from '../content/GameMode';
import { Dispatcher } from '../engine/Dispatcher';
import type { Display } from '../engine/Display';
import { Rectangle } from '../engine/Rectangle';
import type { MivraClip } from '../foundation/MivraClip';
import { UUID } from '../foundation/UUID';
import { VondUtils } from '../foundation/VondUtils';
import type { IGameSprite, IHit, ITeam } from './IGameSprite';

export interface Vector {
  x: number;
  y: number;
}

interface DelayedCall {
  readonly func: () => void;
  frame: number;
  readonly call_object: unknown;
}

/** Base class of fighters, assists and attack animations. The fight loop steps them. */
export class BaseGameSprite extends Dispatcher implements IGameSprite {
  readonly isFighter: boolean = false;
  isInAir = false;
  /** True on the ground line, false in the air and on the floors above it. */
  isTouchBottom = false;
  isAllowBeHit = true;
  /** True while the sprite can pass through the bodies of others. */
  isCross = false;
  isAlive = true;
  isAllowLoseHP = true;
  isApplyG = true;
  /** Added to the falling speed in each frame. A heavier sprite is also pushed less far by others. */
  heavy = 2;
  hp = 1000;
  hpMax = 1000;
  defense = 0;
  isAllowCrossX = false;
  isAllowCrossBottom = false;
  readonly id = UUID.create();

  protected _mainMc: MivraClip | null;
  protected _destoryed = false;
  private _attackRate = 1;
  private _x: number;
  private _y: number;
  private _g = 0;
  private _isTouchSide = false;
  private readonly _area: Rectangle;
  private readonly stageArea = new Rectangle();
  private _direct = 1;
  private _scale = 1;
  /** Factor on every movement; slow motion lowers it. */
  private speedRate = GameConfig.SPEED_PLUS;
  private readonly _frameFuncs: DelayedCall[] = [];
  private readonly _frameAnimateFuncs: DelayedCall[] = [];
  private _team: ITeam | null = null;
  private readonly _velocity: Vector = { x: 0, y: 0 };
  private readonly _damping: Vector = { x: 0, y: 0 };
  /** A second velocity, added to the first one. Knock-backs use it where the sprite's own movement has to go on. */
  private readonly _velocity2: Vector = { x: 0, y: 0 };
  private readonly _damping2: Vector = { x: 0, y: 0 };

  constructor(clip: MivraClip) {
    super();
    this._mainMc = clip;
    this._x = clip.x;
    this._y = clip.y;
    this._area = clip.getContentBounds();
  }

  get x(): number {
    return this._x;
  }
  set x(value: number) {
    this._x = value;
  }
  get y(): number {
    return this._y;
  }
  set y(value: number) {
    this._y = value;
  }
  getx(): number {
    return this._x;
  }
  gety(): number {
    return this._y;
  }
  setx(value: number): void {
    this._x = value;
  }
  sety(value: number): void {
    this._y = value;
  }

  updatePosition(): void {
    this._mainMc?.position.set(this._x, this._y);
  }

  /** 1 when the sprite faces right, -1 when it faces left. */
  get direct(): number {
    return this._direct;
  }
  set direct(value: number) {
    this._direct = value;
    if (this._mainMc) this._mainMc.scaleX = value * this._scale;
  }
  getdirect(): number {
    return this._direct;
  }

  get scale(): number {
    return this._scale;
  }
  /** Also turns the clip to the right, until `direct` is set again. */
  set scale(value: number) {
    this._scale = value;
    this._mainMc?.setScale(value);
  }

  get team(): ITeam | null {
    return this._team;
  }
  set team(team: ITeam | null) {
    this._team = team;
  }
  getteam(): ITeam | null {
    return this._team;
  }
  setteam(team: ITeam | null): void {
    this._team = team;
  }

  get mc(): MivraClip | null {
    return this._mainMc;
  }
  getDisplay(): Display | null {
    return this._mainMc;
  }

  get attackRate(): number {
    return this._attackRate;
  }
  set attackRate(value: number) {
    this._attackRate = value;
  }

  setVelocity(vx = 0, vy = 0): void {
    this._velocity.x = vx;
    this._velocity.y = vy;
    this.setDamping(0, 0);
  }
  addVelocity(dx = 0, dy = 0): void {
    this._velocity.x += dx;
    this._velocity.y += dy;
  }
  getVelocity(): Vector {
    return this._velocity;
  }
  getVecX(): number {
    return this._velocity.x;
  }
  getVecY(): number {
    return this._velocity.y;
  }
  setVecX(value: number): void {
    this._velocity.x = value;
  }
  setVecY(value: number): void {
    this._velocity.y = value;
  }

  setDamping(dx = 0, dy = 0, factor: number = GameConfig.SPEED_PLUS_DEFAULT): void {
    this._damping.x = dx * factor * 2;
    this._damping.y = dy * factor * 2;
  }
  addDamping(dx = 0, dy = 0): void {
    this._damping.x += dx;
    this._damping.y += dy;
  }
  setDampingX(value: number): void {
    this._damping.x = value;
  }
  setDampingY(value: number): void {
    this._damping.y = value;
  }
  getDampingX(): number {
    return this._damping.x;
  }
  getDampingY(): number {
    return this._damping.y;
  }

  setVec2(vx = 0, vy = 0, dx = 0, dy = 0): void {
    this._velocity2.x = vx;
    this._velocity2.y = vy;
    this._damping2.x = dx * GameConfig.SPEED_PLUS_DEFAULT * 6;
    this._damping2.y = dy * GameConfig.SPEED_PLUS_DEFAULT * 6;
  }
  getVec2(): Vector {
    return this._velocity2;
  }

  setSpeedRate(rate: number): void {
    this.speedRate = rate;
  }

  /** Moves the sprite by the given pixels, or by less in slow motion. */
  move(dx = 0, dy = 0): void {
    if (dx !== 0) this._x += dx * this.speedRate;
    if (dy !== 0) this._y += dy * this.speedRate;
  }

  renderVelocity(): void {
    const dx =
      this.consume(this._velocity, this._damping, 'x') + this.consume(this._velocity2, this._damping2, 'x');
    const dy =
      this.consume(this._velocity, this._damping, 'y') + this.consume(this._velocity2, this._damping2, 'y');
    if (dx !== 0 || dy !== 0) this.move(dx, dy);
  }

  private consume(velocity: Vector, damping: Vector, axis: 'x' | 'y'): number {
    const speed = velocity[axis];
    if (speed !== 0 && damping[axis] > 0) {
      const pace = this.speedRate / GameConfig.SPEED_PLUS_DEFAULT;
      velocity[axis] = VondUtils.num_wake(speed, damping[axis] * pace);
    }
    return speed;
  }

  /** Pixels that the sprite fell in the last frame. */
  get fallStep(): number {
    return this._g * this.speedRate;
  }

  applayG(cap: number): void {
    if (!this.isApplyG || this._velocity.y < 0) {
      this._g = 0;
      return;
    }
    if (this._g < cap) this._g = Math.min(cap, this._g + this.heavy * GameConfig.SPEED_PLUS);
    this.move(0, this._g);
  }

  setInAir(inAir: boolean): void {
    this.isInAir = inAir;
    if (!inAir) this._g = GameConfig.G_ON_FLOOR;
  }

  /** True while a hit has knocked the sprite away. An attacker who carries the sprite then lets go of it. */
  get isThrown(): boolean {
    return false;
  }

  protected resetGravity(): void {
    this._g = 0;
  }

  /** Keeps a sprite that an attacker carries from falling. Its falling speed still grows, for a faster drop afterwards. */
  catchFall(): void {
    if (this.isInAir) this._y -= this.fallStep;
    this._velocity.y = 0;
  }

  /** Takes health. The sprite dies below 0, not at 0; in training its health is refilled instead. */
  loseHp(damage: number): void {
    if (!this.isAllowLoseHP) return;
    this.hp -= damage - this.defense;
    if (this.hp >= 0) return;
    if (GameMode.currentMode === GameMode.TRAINING) {
      this.hp = this.hpMax;
    } else {
      this.isAlive = false;
      this.hp = 0;
    }
  }

  addHp(n: number): void {
    this.hp = Math.min(this.hpMax, this.hp + n);
  }

  /** Draws the attacker in front of the target, unless it would hide the target. */
  hit(_hit: IHit, target: IGameSprite | null): void {
    if (!this.hides(target)) this.standBefore(target);
  }

  /** Whether this sprite would cover the given one if it were drawn in front. */
  hides(_other: IGameSprite | null): boolean {
    return false;
  }

  /** Draws this sprite in front of the given one, by swapping their places in the layer. */
  standBefore(sprite: IGameSprite | null): void {
    const own = this.getDisplay();
    const other = sprite?.getDisplay();
    const layer = own?.parent;
    if (!own || !other || !layer || other.parent !== layer) return;
    const [ownIndex, otherIndex] = [layer.getChildIndex(own), layer.getChildIndex(other)];
    if (ownIndex >= otherIndex) return;
    layer.setChildIndex(other, ownIndex);
    layer.setChildIndex(own, otherIndex);
  }

  beHit(_hit: IHit, _rect: Rectangle | null = null): void {}

  /** Whether the sprite is immune to this hit. */
  passesBy(_hit: IHit): boolean {
    return false;
  }

  getCurrentHits(): IHit[] | null {
    return null;
  }

  getBodyArea(): Rectangle | null {
    return null;
  }

  getArea(): Rectangle | null {
    const { x, y, width, height } = this._area;
    return this.stageArea.set(x + this._x, y + this._y, width, height);
  }

  allowCrossMapXY(): boolean {
    return this.isAllowCrossX;
  }
  allowCrossMapBottom(): boolean {
    return this.isAllowCrossBottom;
  }
  getIsTouchSide(): boolean {
    return this._isTouchSide;
  }
  setIsTouchSide(touches: boolean): void {
    this._isTouchSide = touches;
  }

  render(): void {
    if (this._destoryed) return;
    this.renderVelocity();
    this.renderFrameOut();
    this.updatePosition();
  }

  renderAnimate(): void {
    if (this._destoryed) return;
    this.renderAnimateFrameOut();
  }

  renderFrameOut(): void {
    runDue(this._frameFuncs);
  }
  renderAnimateFrameOut(): void {
    runDue(this._frameAnimateFuncs);
  }

  /** Runs `func` after the given number of frames. */
  delayCall(func: () => void, frames: number, owner: unknown = this): void {
    this._frameFuncs.push({ func, frame: frames, call_object: owner });
  }

  /** Runs `func` after the given number of animation ticks. */
  setAnimateFrameOut(func: () => void, ticks: number, owner: unknown = this): void {
    this._frameAnimateFuncs.push({ func, frame: ticks, call_object: owner });
  }

  destory(dropClip = true): void {
    this._destoryed = true;
    this.isAlive = false;
    this.isAllowBeHit = false;
    this._frameFuncs.length = this._frameAnimateFuncs.length = 0;
    if (!dropClip || !this._mainMc) return;
    this._mainMc.ClearFrameScript();
    this._mainMc = null;
  }

  isDestoryed(): boolean {
    return this._destoryed;
  }

  // For sprites that step themselves. None does: the fight loop steps them all.

  renderSelf(): void {}
  stopRenderSelf(): void {}
  renderSelfEnterFrame(): void {
    this.render();
    this.renderAnimate();
  }
}

/** Counts a queue down and runs the calls that are due. Calls that are added meanwhile count from the next pass on. */
function runDue(calls: DelayedCall[]): void {
  if (calls.length === 0) return;
  for (const call of [...calls]) {
    // An earlier call may have destroyed the sprite and emptied the queue.
    if (--call.frame >= 1 || !calls.includes(call)) continue;
    // Removed before it runs, so that a call that throws is not repeated.
    calls.splice(calls.indexOf(call), 1);
    call.func.call(call.call_object);
  }
}
