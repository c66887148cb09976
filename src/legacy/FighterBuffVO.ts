import { GameConfig } from '../content/GameConfig';

/** A buff that ends after some seconds. */
export class FighterBuffVO {
  finished = false;
  private hold: number;

  constructor(
    readonly param: unknown,
    seconds: number,
  ) {
    this.hold = seconds * GameConfig.FPS_GAME;
  }

  /** Called once per frame of the fight. */
  render(): void {
    if (--this.hold <= 0) this.finished = true;
  }
}
