import { Bitmap } from '../../engine/Bitmap';
import type { Display } from '../../engine/Display';
import { digitTexture } from './Digits';

const DIGITS = 10;
const DIGIT_WIDTH = 10;

/** The arcade score, always ten digits. */
export class FightScoreUI {
  private readonly places = Array.from({ length: DIGITS }, () => new Bitmap());

  constructor(panel: Display) {
    this.places.forEach((place, i) => {
      place.x = i * DIGIT_WIDTH;
      panel.addChild(place);
    });
  }

  set number(score: number) {
    const text = String(Math.floor(score)).padStart(DIGITS, '0');
    this.places.forEach((place, i) => {
      place.texture = digitTexture('txtmc_score', Number(text[i]));
    });
  }
}
