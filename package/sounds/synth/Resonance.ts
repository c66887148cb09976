import { RATE } from './parts';

/** A resonance: the sound that passes through rings on for a moment at its frequency. */
export class Resonance {
  private share = 1;
  private turn = 0;
  private loss = 0;
  private last = 0;
  private before = 0;

  /** The larger `width`, the sooner the sound fades. */
  tune(frequency: number, width: number): void {
    const radius = Math.exp((-Math.PI * width) / RATE);
    this.loss = -(radius ** 2);
    this.turn = 2 * radius * Math.cos((2 * Math.PI * frequency) / RATE);
    this.share = 1 - this.turn - this.loss;
  }

  pass(value: number): number {
    const out = this.share * value + this.turn * this.last + this.loss * this.before;
    this.before = this.last;
    this.last = out;
    return out;
  }
}
