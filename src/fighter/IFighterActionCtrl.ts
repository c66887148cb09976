import type { InputPack } from './InputPack';

/** The inputs of a fighter. A move starts when its query is true and its slot is armed. */
export interface FighterQueries {
  moveLEFT(): boolean;
  moveRIGHT(): boolean;
  defense(): boolean;
  attack(): boolean;
  jump(): boolean;
  jumpQuick(): boolean;
  jumpDown(): boolean;
  dash(): boolean;
  dashJump(): boolean;
  skill1(): boolean;
  skill2(): boolean;
  zhao1(): boolean;
  zhao2(): boolean;
  zhao3(): boolean;
  catch1(): boolean;
  catch2(): boolean;
  bisha(): boolean;
  bishaUP(): boolean;
  bishaSUPER(): boolean;
  assist(): boolean;
  specailSkill(): boolean;
  attackAIR(): boolean;
  skillAIR(): boolean;
  bishaAIR(): boolean;
  waiKai(): boolean;
  ghostStep(): boolean;
  ghostJump(): boolean;
  ghostJumpDown(): boolean;
}

/** Controls a fighter: touch buttons, keys, a remote player or the computer. */
export interface IFighterActionCtrl extends FighterQueries {
  /** In classic mode the second jump has to wait until the first one is near its top. */
  classicMode?: boolean;
  _inputType(): string;
  initlize(): void;
  render(): void;
  renderAnimate(): void;
  destory(): void;
  setenabled(on: boolean): void;
  enabled(): boolean;
  /** Sets the held buttons. Only controllers of players have it. */
  setvalue?(pack: Partial<InputPack> | null): void;
  /** Sends the held buttons again after a reconnect. */
  sendHeld?(): void;
  /** Forgets buttons that were pressed and released while the fight was paused. */
  forgetTaps?(): void;
  /** Shows which of the touch buttons can be used now. */
  showButtons?(qi: number, canTransform: boolean, canCall: boolean): void;
}
