import { GameConfig } from '../../content/GameConfig';

const DEFAULT_MS = 500;

/** The shake of the stage along one axis. The offset changes its sign with every step and gets smaller. */
export class StageShake {
  offset = 0;
  private power = 0;
  private side = 1;
  private ticks = 0;
  private loss = 0;

  /** Adds a shake. With `ms` -1 it lasts until a later shake with a duration ends it. */
  add(power: number, ms: number): void {
    if (power !== 0) {
      if (this.power === 0) this.side = power > 0 ? 1 : -1;
      this.power = Math.max(this.power, Math.abs(power));
    }
    if (ms === -1) {
      this.loss = 0;
      return;
    }
    const ticks = ((ms > 0 ? ms : DEFAULT_MS) / 1000) * GameConfig.FPS_ANIMATE;
    this.loss = Math.max(this.loss, Math.ceil((this.power / ticks) * 2));
  }

  renderAnimate(): void {
    if (this.power <= 0) return;
    this.offset = this.power * this.side;
    if (this.ticks % 2 === 0) {
      this.power -= this.loss;
      if (this.power < this.loss) {
        this.power = this.offset = this.loss = this.ticks = 0;
        return;
      }
    }
    this.ticks++;
    this.side = -this.side;
  }
}
