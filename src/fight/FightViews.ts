import type { Display } from '../engine/Display';
import type { FighterMain } from '../fighter/FighterMain';
import type { IGameSprite } from '../fighter/IGameSprite';
import type { EffectVO } from './EffectVO';
import type { GameRunFighterGroup } from './GameRunFighterGroup';
import type { GameState } from './GameState';

/** Where and in which direction the sparks of a hit fly. `turn` is their angle below the horizontal, in degrees. */
export interface Spray {
  readonly x: number;
  readonly y: number;
  readonly direct: number;
  readonly turn: number;
  /** The sprite that dealt the hit. */
  readonly by: IGameSprite | null;
  readonly isSuper: boolean;
}

/** Shows the effects of a fight, without influence on the fight itself. */
export interface EffectsView {
  /** Runs every frame, also while the fight is held. */
  render(): void;
  /** Called after the camera has moved. */
  followCamera(): void;
  play(effect: EffectVO, x: number, y: number, direct: number, spray: Spray | null): void;
  /** Plays an effect that follows a hit fighter: fire, ice or shock. */
  follow(effect: EffectVO, fighter: FighterMain): void;
  /** Plays an effect over the whole screen for this many seconds; -1 for the length of its clip. */
  playBackground(effect: EffectVO, seconds: number): void;
  shake(x: number, y: number, ms: number): void;
  shine(color: number, alpha: number): void;
  startShadow(display: Display, r: number, g: number, b: number): void;
  endShadow(display: Display): void;
  /** Covers the stage while a cut-in or burst holds the fight. `raised` moves the cover up, for super moves. */
  showBackdrop(owner: IGameSprite, behindHud: boolean, raised: boolean): void;
  hideBackdrop(): void;
  showFace(side: number, face: Display): void;
  destory(): void;
}

/** Shows the bars, faces, clock, counters and banners of a fight. */
export interface HudView {
  readonly display: Display;
  /** Sets the fighters that the bars and faces show. */
  setFighters(side1: GameRunFighterGroup, side2: GameRunFighterGroup): void;
  render(): void;
  /** Shows or hides the whole HUD, with the combo counters, which are outside of `display`. */
  setVisible(on: boolean): void;
  fadIn(): void;
  fadOut(): void;
  fadOutQi(): void;
  removeAssistIcons(): void;
  /** Shows this frame of the banner's movie at this position. */
  showBanner(frame: number, x: number, y: number): void;
  showRoundNumber(round: number): void;
  showWinner(isPerfect: boolean): void;
  showHits(hits: number, side: number): void;
  hideHits(side: number): void;
  showWins(side: number, wins: number): void;
  updateScore(score: number): void;
  destory(): void;
}

/** Creates the views of a fight. `UNSEEN` is for fights without a screen. */
export interface FightViews {
  effects(state: GameState): EffectsView;
  hud(): HudView;
}
