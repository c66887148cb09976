import type { Display } from '../engine/Display';
import type { FighterMain } from '../fighter/FighterMain';
import type { IGameSprite } from '../fighter/IGameSprite';
import type { EffectVO } from './EffectVO';
import type { GameRunFighterGroup } from './GameRunFighterGroup';
import type { GameState } from './GameState';

/** How sparks are seen where the rules give them no way of their own; `turn` leads off the level, in degrees downwards. */
export interface Spray {
  readonly x: number;
  readonly y: number;
  readonly direct: number;
  readonly turn: number;
  /** Who or what has struck. */
  readonly by: IGameSprite | null;
  readonly isSuper: boolean;
}

/** What shows the effects of a fight. It is told of them and decides nothing. */
export interface EffectsView {
  /** One frame, also while the fight stands still. */
  render(): void;
  /** The camera has moved. */
  followCamera(): void;
  play(effect: EffectVO, x: number, y: number, direct: number, spray: Spray | null): void;
  /** A state that follows a hurt fighter: fire, ice, shock. */
  follow(effect: EffectVO, fighter: FighterMain): void;
  /** Over the whole screen for so many seconds. */
  playBackground(effect: EffectVO, seconds: number): void;
  shake(x: number, y: number, ms: number): void;
  shine(color: number, alpha: number): void;
  startShadow(display: Display, r: number, g: number, b: number): void;
  endShadow(display: Display): void;
  /** What hides the stage while somebody has the world to himself; a super move's reaches above the screen. */
  showBackdrop(owner: IGameSprite, behindHud: boolean, raised: boolean): void;
  hideBackdrop(): void;
  showFace(side: number, face: Display): void;
  destory(): void;
}

/** What shows the bars, faces, clock, counters and banners of a fight. */
export interface HudView {
  readonly display: Display;
  /** New fighters for the bars and faces. */
  setFighters(side1: GameRunFighterGroup, side2: GameRunFighterGroup): void;
  render(): void;
  fadIn(): void;
  fadOut(): void;
  fadOutQi(): void;
  removeAssistIcons(): void;
  /** The banner's movie stands on this frame, at this place. */
  showBanner(frame: number, x: number, y: number): void;
  showRoundNumber(round: number): void;
  showWinner(isPerfect: boolean): void;
  showHits(hits: number, side: number): void;
  hideHits(side: number): void;
  showWins(side: number, wins: number): void;
  updateScore(score: number): void;
  destory(): void;
}

/** Makes the pictures of a fight; without one it runs unseen. */
export interface FightViews {
  effects(state: GameState): EffectsView;
  hud(): HudView;
}
