import type { IFighterActionCtrl } from '../fighter/IFighterActionCtrl';
import { emptyPack, type InputPack, PACK_KEYS } from '../fighter/InputPack';

/** Where a player sits: at this device, or behind a line that brings his buttons. */
export interface Seat {
  readonly id: string;
  /** His fingers or keys are here. */
  readonly isLocal: boolean;
  /** In fights over a line the buttons go out first and count when they come back. */
  readonly send: ((pack: Readonly<InputPack>) => void) | null;
}

/** A player's buttons, and what a fighter reads from them: always what is held, never an event. */
export abstract class PlayerCtrl implements IFighterActionCtrl {
  classicMode = true;
  private _enabled = false;
  /** What the fighter sees. */
  private readonly b = emptyPack();
  /** What fingers or keys say. */
  private readonly pressed = emptyPack();
  /** Pressed, and no frame of the fight has seen it yet. */
  private readonly unseen = new Set<keyof InputPack>();
  /** Let go before that: released as soon as it has been seen, so that no tap is too short. */
  private readonly toRelease = new Set<keyof InputPack>();

  constructor(readonly seat: Seat) {}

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
    if (this.seat.isLocal) this.listen();
  }
  destory(): void {
    if (this.seat.isLocal) this.unlisten();
  }
  renderAnimate(): void {}

  protected abstract listen(): void;
  protected abstract unlisten(): void;

  setvalue(pack: Partial<InputPack> | null): void {
    for (const key of PACK_KEYS) this.b[key] = pack?.[key] ?? this.b[key];
  }

  /** Once a frame, before the fighter reads his buttons. */
  render(): void {
    if (this.toRelease.size === 0 && this.unseen.size === 0) return;
    let changed = false;
    for (const key of this.toRelease) {
      if (this.unseen.has(key)) continue;
      this.toRelease.delete(key);
      this.pressed[key] = false;
      changed = true;
    }
    for (const key of this.unseen) if (this.b[key]) this.unseen.delete(key);
    if (changed) this.passOn();
  }

  /** Takes over what fingers or keys hold now. */
  protected hold(now: Partial<InputPack>): void {
    for (const key of PACK_KEYS) {
      const down = now[key];
      if (down === undefined) continue;
      if (down) {
        if (!this.pressed[key]) this.unseen.add(key);
        this.toRelease.delete(key);
        this.pressed[key] = true;
      } else if (this.unseen.has(key)) {
        this.toRelease.add(key);
      } else {
        this.pressed[key] = false;
      }
    }
    this.passOn();
  }

  /** What was tapped while the fight could not see it is not made up for; what is still held counts. */
  forgetTaps(): void {
    for (const key of this.toRelease) this.pressed[key] = false;
    this.toRelease.clear();
    this.unseen.clear();
    this.passOn();
  }

  private passOn(): void {
    if (this.seat.send) this.seat.send(this.pressed);
    else this.setvalue(this.pressed);
  }

  moveLEFT = () => this.b._left && !this.b._right;
  moveRIGHT = () => this.b._right && !this.b._left;
  defense = () => this.b._down;
  attack = () => this.b._attack && !this.b._up && !this.b._down && !this.b._jump;
  jump = () => this.b._jump && !this.b._attack;
  jumpQuick = () => !this.classicMode && this.jump();
  jumpDown = () => this.b._down && this.b._jump;
  dash = () => this.b._dash && !this.b._down;
  dashJump = () => this.b._dash && !this.b._down;
  skill1 = () => this.b._down && this.b._attack;
  skill2 = () => this.b._up && this.b._attack;
  zhao1 = () => this.b._skill && !this.b._up && !this.b._down;
  zhao2 = () => this.b._skill && this.b._down;
  zhao3 = () => this.b._skill && this.b._up;
  catch1 = () => this.b._attack && (this.b._left || this.b._right);
  catch2 = () => this.b._skill && (this.b._left || this.b._right);
  bisha = () => this.b._superSkill && !this.b._up && !this.b._down;
  bishaUP = () => this.b._superSkill && this.b._up;
  bishaSUPER = () => this.b._superSkill && this.b._down;
  assist = () => this.b._Assister;
  specailSkill = () => this.b._Assister;
  attackAIR = () => this.b._attack;
  skillAIR = () => this.b._skill;
  bishaAIR = () => this.b._superSkill;
  waiKai = () => this.b._wankai;
  ghostStep = () => this.b._dash && this.b._down;
  ghostJump = () => this.b._dash && this.b._up;
  ghostJumpDown = () => this.b._dash && this.b._down;
}
