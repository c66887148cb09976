import type { IFighterActionCtrl } from '../fighter/IFighterActionCtrl';
import { emptyPack, type InputPack, PACK_KEYS } from '../fighter/InputPack';
import { Buttons } from './Buttons';

/** Where a player sits: at this device, or behind a line that brings his buttons. */
export interface Seat {
  readonly id: string;
  /** His fingers or keys are here. */
  readonly isLocal: boolean;
  /** In fights over a line the buttons go out first and count when they come back. */
  readonly send: ((pack: Readonly<InputPack>) => void) | null;
}

/** Of these a thumb holds one at a time. */
const WAYS: readonly (keyof InputPack)[] = ['_up', '_down', '_left', '_right'];
/** Of these the last tap counts. A super move waits, however much is tapped after it. */
const MOVES: readonly (keyof InputPack)[] = ['_attack', '_jump', '_skill', '_dash'];

/** A player's buttons, and what a fighter reads from them: always what is held, never an event. */
export abstract class PlayerCtrl extends Buttons implements IFighterActionCtrl {
  classicMode = true;
  private _enabled = false;
  /** What fingers or keys say. */
  private readonly held = emptyPack();
  /** What the fighter sees. */
  private readonly b = emptyPack();
  /** Pressed, and the fight has not moved since. */
  private readonly unseen = new Set<keyof InputPack>();
  /** Let go before that: released as soon as it has been seen, so that no tap is too short. */
  private readonly toRelease = new Set<keyof InputPack>();

  constructor(readonly seat: Seat) {
    super();
  }

  _inputType(): string {
    return this.seat.id;
  }
  setenabled(on: boolean): void {
    this._enabled = on;
  }
  enabled(): boolean {
    return this._enabled;
  }
  initlize(): void {
    // What was pressed for the fighter whose place this one takes may still be on its way.
    this.sendHeld();
    if (this.seat.isLocal) this.listen();
  }
  destory(): void {
    if (this.seat.isLocal) this.unlisten();
  }
  renderAnimate(): void {}

  protected abstract listen(): void;
  protected abstract unlisten(): void;

  /** Takes over what fingers or keys hold now. Only a change is told. */
  protected hold(now: Partial<InputPack>): void {
    let isNew = false;
    for (const key of PACK_KEYS) {
      const down = now[key] ?? this.held[key];
      isNew ||= down !== this.held[key];
      this.held[key] = down;
    }
    if (isNew) this.sendHeld();
  }

  /** All that is held, once more: for a line that may have lost the last word. */
  sendHeld(): void {
    if (!this.seat.isLocal) return;
    if (this.seat.send) this.seat.send(this.held);
    else this.setvalue(this.held);
  }

  /** What is held from now on. Between two frames a button may well be pressed and let go. */
  setvalue(pack: Partial<InputPack> | null): void {
    if (!pack) return;
    for (const key of PACK_KEYS) if (pack[key] === false) this.release(key);
    for (const key of PACK_KEYS) if (pack[key]) this.press(key);
  }

  private release(key: keyof InputPack): void {
    if (this.unseen.has(key)) this.toRelease.add(key);
    else this.b[key] = false;
  }

  private press(key: keyof InputPack): void {
    if (this.b[key] && !this.toRelease.has(key)) return;
    // A thumb that goes another way has left the last one, whether that was seen or not.
    if (WAYS.includes(key)) this.forget(WAYS);
    // With a tap goes the way that was held for it, unless a super move needs it too.
    if (MOVES.includes(key) && this.forget(MOVES) && !this.unseen.has('_superSkill')) this.forget(WAYS);
    this.toRelease.delete(key);
    this.unseen.add(key);
    this.b[key] = true;
  }

  /** Once in each frame in which the fight moves, before the fighter reads his buttons. */
  render(): void {
    for (const key of this.toRelease) {
      if (this.unseen.has(key)) continue;
      this.toRelease.delete(key);
      this.b[key] = false;
    }
    this.unseen.clear();
  }

  /** What was tapped while the fight could not see it is not made up for; what is still held counts. */
  forgetTaps(): void {
    this.forget(PACK_KEYS);
    this.unseen.clear();
  }

  /** Of these, whatever has been tapped; false when nothing has. */
  private forget(keys: readonly (keyof InputPack)[]): boolean {
    const tapped = keys.filter((key) => this.toRelease.delete(key));
    for (const key of tapped) {
      this.unseen.delete(key);
      this.b[key] = false;
    }
    return tapped.length > 0;
  }

  protected isHeld(key: keyof InputPack): boolean {
    return this.b[key];
  }
  protected isPressed(key: keyof InputPack): boolean {
    return this.b[key];
  }
}
