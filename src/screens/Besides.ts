import { Display } from '../engine/Display';
import { Ease, Tween } from '../engine/Tween';
import { UI } from '../foundation/UI';
import type { Side } from './HeroCard';
import { posingHero } from './posingHero';

/** Of the stall in the middle, and of whoever stands beside it. */
const [STALL, BODY] = [660, 170];
const [FOOT, SCALE] = [430, 2.8];

/** On wide screens those who are chosen come to stand on both sides of the stall. */
export class Besides extends Display {
  private readonly places: Record<Side, { id: string | null; body: Display | null }> = {
    1: { id: null, body: null },
    2: { id: null, body: null },
  };

  /** Nobody sends whoever stands there away. */
  async call(side: Side, id: string | null): Promise<void> {
    const room = (UI.WINSIZE_W - STALL) / 2;
    const place = this.places[side];
    if (room < BODY || place.id === id) return;
    place.id = id;
    const hero = id && (await posingHero(id));
    // By then another one may have been called.
    if (place.id !== id) return;
    place.body?.detach();
    place.body = hero || null;
    if (!hero) return;
    const way = side === 1 ? 1 : -1;
    const x = UI.WINSIZE_W / 2 - way * (STALL / 2 + room / 2);
    hero.scale.set(way * SCALE, SCALE);
    hero.position.set(x - way * room, FOOT);
    this.addChild(hero);
    Tween.get(hero).to({ x }, 200, Ease.quadOut);
  }
}
