import type { IFighterActionCtrl } from '../fighter/IFighterActionCtrl';
import { emptyPack, type InputPack, PACK_KEYS } from '../fighter/InputPack';
import { Buttons } from './Buttons';

/** A player, who uses this device or sends the buttons over a connection. */
export interface Seat {
  readonly id: string;
  /** The player uses this device. */
  readonly isLocal: boolean;
  /** Sends the buttons in online fights. They take effect when they come back from the room. */
  readonly send: ((pack: Readonly<InputPack>) => void) | null;
}

/** A newly pressed direction replaces directions that were pressed and released since the last frame. */
const DIRECTIONS: readonly (keyof InputPack)[] = ['_up', '_down', '_left', '_right'];
/** Of these buttons only the last tap between two frames counts. A tapped super move is never replaced. */
const MOVES: readonly (keyof InputPack)[] = ['_attack', '_jump', '_skill', '_dash'];

/** Holds the state of a player's buttons. The fighter reads which of them are held; there are no events. */
export abstract class PlayerCtrl extends Buttons implements IFighterActionCtrl {
  classicMode = true;
  private _enabled = false;
  /** The buttons that are held on this device. */
  private readonly held = emptyPack();
  /** The buttons that the fighter reads. */
  private readonly buttons = emptyPack();
  /** Buttons that were pressed since the last frame of the fight. */
  private readonly unseen = new Set<keyof InputPack>();
  /** Those that were released again since then. They stay pressed for one frame, so that no tap is too short. */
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
    // Buttons that were sent for the previous fighter may still arrive: this releases them.
    this.sendHeld();
    if (this.seat.isLocal) this.listen();
  }
  destory(): void {
    if (this.seat.isLocal) this.unlisten();
  }
  renderAnimate(): void {}

  protected abstract listen(): void;
  protected abstract unlisten(): void;

  /** Updates the buttons that are held on this device, and sends them if any of them has changed. */
  protected hold(now: Partial<InputPack>): void {
    let isNew = false;
    for (const key of PACK_KEYS) {
      const down = now[key] ?? this.held[key];
      isNew ||= down !== this.held[key];
      this.held[key] = down;
    }
    if (isNew) this.sendHeld();
  }

  /** Sends all buttons. Also called after a reconnect, as the last message may have been lost. */
  sendHeld(): void {
    if (!this.seat.isLocal) return;
    if (this.seat.send) this.seat.send(this.held);
    else this.setvalue(this.held);
  }

  /** Sets the buttons that are held from now on. A button may be pressed and released between two frames. */
  setvalue(pack: Partial<InputPack> | null): void {
    if (!pack) return;
    for (const key of PACK_KEYS) if (pack[key] === false) this.release(key);
    for (const key of PACK_KEYS) if (pack[key]) this.press(key);
  }

  private release(key: keyof InputPack): void {
    if (this.unseen.has(key)) this.toRelease.add(key);
    else this.buttons[key] = false;
  }

  private press(key: keyof InputPack): void {
    if (this.buttons[key] && !this.toRelease.has(key)) return;
    // The thumb has already left a direction that was only tapped, so the fighter need not see it.
    if (DIRECTIONS.includes(key)) this.forget(DIRECTIONS);
    // The direction of a replaced tap is dropped, too, unless a tapped super move needs it.
    if (MOVES.includes(key) && this.forget(MOVES) && !this.unseen.has('_superSkill')) this.forget(DIRECTIONS);
    this.toRelease.delete(key);
    this.unseen.add(key);
    this.buttons[key] = true;
  }

  /** Called in each frame in which the fight moves, before the fighter reads the buttons. */
  render(): void {
    for (const key of this.toRelease) {
      if (this.unseen.has(key)) continue;
      this.toRelease.delete(key);
      this.buttons[key] = false;
    }
    this.unseen.clear();
  }

  /** Drops the taps that were made while the fight was paused. Buttons that are still held count. */
  forgetTaps(): void {
    this.forget(PACK_KEYS);
    this.unseen.clear();
  }

  /** Drops the taps of these buttons. Returns whether there were any. */
  private forget(keys: readonly (keyof InputPack)[]): boolean {
    const tapped = keys.filter((key) => this.toRelease.delete(key));
    for (const key of tapped) {
      this.unseen.delete(key);
      this.buttons[key] = false;
    }
    return tapped.length > 0;
  }

  protected isHeld(key: keyof InputPack): boolean {
    return this.buttons[key];
  }
  protected isPressed(key: keyof InputPack): boolean {
    return this.buttons[key];
  }
}
