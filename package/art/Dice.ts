/** Chance that falls the same way on every build: what is drawn must not change by itself. */
export class Dice {
  constructor(private seed: number) {}

  between(from: number, to: number): number {
    this.seed = (Math.imul(this.seed, 1664525) + 1013904223) | 0;
    return from + (((this.seed >>> 8) & 0xffff) / 0xffff) * (to - from);
  }
}
