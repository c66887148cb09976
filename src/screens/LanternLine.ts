import type { Bitmap } from '../engine/Bitmap';
import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';
import { Ease, Tween } from '../engine/Tween';
import { Ress } from '../foundation/Ress';
import { UI } from '../foundation/UI';
import { UtilSound } from '../foundation/UtilSound';

/** Distance of each lantern from the middle between them. */
const LANTERN_DISTANCE = 110;
/** Shape of the rope: y of its lowest point, rise towards its ends, half its width. */
const [ROPE_LOWEST_Y, ROPE_SAG, ROPE_HALF_WIDTH] = [30, 62, 534];
/** Milliseconds for one flight from lantern to lantern, and how far down the pigeon swoops. */
const [TRIP_MS, SWOOP_PX] = [1100, 44];
const WING_FRAMES = 4;

/**
 * Two lanterns on a rope: the player's own, and one for the opponent, dark until the opponent is there. During the
 * search a pigeon flies between them.
 */
export class LanternLine extends Display {
  private readonly other: Bitmap;
  private readonly bird: Bitmap;
  private since = 0;

  /** The lanterns hang `aside` pixels to the right of the middle of the rope. */
  constructor(private readonly aside = 0) {
    super();
    UI.addPic(this, 'meetRope_png', 0, 0, true);
    this.addLamp('meetLampMine_png', -LANTERN_DISTANCE);
    this.other = this.addLamp('meetLampDark_png', LANTERN_DISTANCE);
    this.bird = UI.addPic(this, 'meetBird1_png', -LANTERN_DISTANCE, 0, true);
    this.rest();
  }

  private addLamp(picture: string, side: number): Bitmap {
    const x = this.aside + side;
    const lamp = UI.addPic(this, picture, x, ROPE_LOWEST_Y - ROPE_SAG * (x / ROPE_HALF_WIDTH) ** 2, true);
    lamp.anchorOffsetY = 6;
    return lamp;
  }

  /** Shows that no search is running. */
  rest(): void {
    Clock.offFrame(this.fly, this);
    this.land(-LANTERN_DISTANCE);
    this.other.texture = Ress.getTexture('meetLampDark_png');
  }

  /** Shows a search, until the opponent is there or the screen closes. */
  call(): void {
    this.since = Clock.now;
    Clock.onFrame(this.fly, this);
  }

  /** Shows that the opponent is there. */
  light(): void {
    Clock.offFrame(this.fly, this);
    this.land(LANTERN_DISTANCE);
    this.other.texture = Ress.getTexture('meetLampHere_png');
    this.other.setScale(0.8);
    Tween.get(this.other.scale).to({ x: 1, y: 1 }, 300, Ease.backOut);
    UtilSound.playUISound('toast');
  }

  protected override onRemoved(): void {
    Clock.offFrame(this.fly, this);
  }

  private land(x: number): void {
    this.bird.texture = Ress.getTexture('meetBird1_png');
    this.bird.scaleX = x < 0 ? 1 : -1;
    this.bird.position.set(this.aside + x, 0);
  }

  private fly(): void {
    const trips = (Clock.now - this.since) / TRIP_MS;
    const share = trips % 1;
    const way = Math.floor(trips) % 2 === 0 ? 1 : -1;
    this.bird.scaleX = way;
    this.bird.position.set(
      this.aside + way * LANTERN_DISTANCE * (2 * share - 1),
      Math.sin(Math.PI * share) * SWOOP_PX,
    );
    const isUp = Math.floor(Clock.frame / WING_FRAMES) % 2 === 0;
    this.bird.texture = Ress.getTexture(isUp ? 'meetBird0_png' : 'meetBird1_png');
  }
}
