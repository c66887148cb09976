import { Bitmap } from '../../engine/Bitmap';
import type { Display } from '../../engine/Display';
import { Resources } from '../../engine/Resources';

/** Returns the texture of a digit. The names in the sheet begin at 1, which shows 0. */
export function digitTexture(kind: 'hits_num_mc' | 'time_txtmc' | 'txtmc_score', digit: number) {
  return Resources.getSheet('score_num_json')?.getTexture(`${kind}_${digit + 1}`) ?? null;
}

/** Shows a number from 0 to 99. Each digit is centred in its place. */
export class TwoDigits {
  private readonly tens = new Bitmap();
  private readonly ones = new Bitmap();
  private shown = -1;

  constructor(
    parent: Display,
    private readonly kind: Parameters<typeof digitTexture>[0],
    tensX: number,
    onesX: number,
    private readonly hidesZero: boolean,
  ) {
    this.tens.x = tensX;
    this.ones.x = onesX;
    parent.addChild(this.tens, this.ones);
  }

  set number(wanted: number) {
    const value = Math.min(99, wanted);
    if (value === this.shown) return;
    this.shown = value;
    const tens = Math.floor(value / 10);
    this.put(this.tens, tens);
    this.put(this.ones, Math.floor(value % 10));
    this.tens.visible = tens > 0 || !this.hidesZero;
  }

  private put(place: Bitmap, digit: number): void {
    place.texture = digitTexture(this.kind, digit);
    place.centerAnchor();
  }
}
