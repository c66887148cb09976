import type { InputPack } from './InputPack';

/** What a fighter wants to do now. A move starts when its query is true and its slot is armed. */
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

/** Whoever drives a fighter: a player's fingers or keys, a distant player, the computer. */
export interface IFighterActionCtrl extends FighterQueries {
  /** A player's way of jumping: in classic mode a second jump waits until the first is near its top. */
  classicMode?: boolean;
  _inputType(): string;
  initlize(): void;
  render(): void;
  renderAnimate(): void;
  destory(): void;
  setenabled(on: boolean): void;
  enabled(): boolean;
  /** Controllers of players take over the buttons that a frame brings. */
  setvalue?(pack: Partial<InputPack> | null): void;
  /** Says once more what is held, after the line was away. */
  sendHeld?(): void;
  /** Taps that the fight has not seen are not made up for. */
  forgetTaps?(): void;
  /** Controllers with buttons on the screen show those that can be used now. */
  showButtons?(qi: number, canTransform: boolean, canCall: boolean): void;
}
