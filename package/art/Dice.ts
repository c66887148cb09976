/** Random numbers that are the same in every build, so that drawings don't change by themselves. */
export class Dice {
  constructor(private seed: number) {}

  between(from: number, to: number): number {
    this.seed = (Math.imul(this.seed, 1664525) + 1013904223) | 0;
    return from + (((this.seed >>> 8) & 0xffff) / 0xffff) * (to - from);
  }
}
