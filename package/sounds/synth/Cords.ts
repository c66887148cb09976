import type { Dice } from '../../art/Dice';
import { RATE } from './parts';

/** Steps per sample, since the cords may close between two samples. */
const STEPS_PER_SAMPLE = 4;

/** The vocal cords. They open slowly and close abruptly, each time a little differently. */
export class Cords {
  private phase = 0;
  private beats = 0;
  private period = 1;
  private weight = 1;
  private drift = 0;
  private last = 0;

  constructor(
    /** From 0, clear, to 1, a growl, in which every second beat comes late and weak. */
    private readonly rough: number,
    /** How abruptly the cords close. This adds high tones, by which a shout carries. */
    private readonly force: number,
    private readonly dice: Dice,
  ) {}

  /** Returns the flow of air into the throat, and how far the cords are open. */
  beat(pitch: number): { flow: number; open: number } {
    let [flow, open] = [0, 0];
    for (let i = 0; i < STEPS_PER_SAMPLE; i++) {
      this.phase += pitch / this.period / RATE / STEPS_PER_SAMPLE;
      if (this.phase >= 1) this.begin();
      const share = this.phase / 0.55;
      if (share >= 1) continue;
      flow += (2 * share - 3 * share ** 2) * this.weight;
      open += 6.75 * share ** 2 * (1 - share);
    }
    flow /= STEPS_PER_SAMPLE;
    const edge = flow - this.last;
    this.last = flow;
    return { flow: flow + edge * this.force, open: open / STEPS_PER_SAMPLE };
  }

  private begin(): void {
    this.phase -= 1;
    this.beats++;
    const { dice, rough } = this;
    this.drift = this.drift * 0.9 + dice.between(-1, 1) * 0.006;
    const late = this.beats % 2 ? rough * dice.between(0.3, 1) : 0;
    this.period = 1 + this.drift + dice.between(-1, 1) * (0.006 + rough * 0.02) + late * 0.07;
    this.weight = 1 - late * 0.5 + dice.between(-1, 1) * (0.05 + rough * 0.15);
  }
}
