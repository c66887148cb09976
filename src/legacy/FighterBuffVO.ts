import { GameConfig } from '../content/GameConfig';

/** Something good that lasts a while. */
export class FighterBuffVO {
  finished = false;
  private hold: number;

  constructor(
    readonly param: unknown,
    seconds: number,
  ) {
    this.hold = seconds * GameConfig.FPS_GAME;
  }

  /** One frame of the fight. */
  render(): void {
    if (--this.hold <= 0) this.finished = true;
  }
}
