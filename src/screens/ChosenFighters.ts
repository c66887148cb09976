import { Display } from '../engine/Display';
import { Ease, Tween } from '../engine/Tween';
import { UI } from '../foundation/UI';
import type { Side } from './HeroCard';
import { posingHero } from './posingHero';

/** Width of the market stall in the middle of a selection screen, and the width that a fighter needs beside it. */
const [STALL_WIDTH, FIGHTER_WIDTH] = [660, 170];
const [FEET_Y, SCALE] = [430, 2.8];

/** Shows the chosen fighters on both sides of the stall, if the screen is wide enough. */
export class ChosenFighters extends Display {
  private readonly places: Record<Side, { id: string | null; body: Display | null }> = {
    1: { id: null, body: null },
    2: { id: null, body: null },
  };

  /** Shows a fighter on one side, in place of the one before; null shows none. */
  async call(side: Side, id: string | null): Promise<void> {
    const room = (UI.WINSIZE_W - STALL_WIDTH) / 2;
    const place = this.places[side];
    if (room < FIGHTER_WIDTH || place.id === id) return;
    place.id = id;
    const hero = id && (await posingHero(id));
    // Another fighter may have been chosen during the loading.
    if (place.id !== id) return;
    place.body?.detach();
    place.body = hero || null;
    if (!hero) return;
    const way = side === 1 ? 1 : -1;
    const x = UI.WINSIZE_W / 2 - way * (STALL_WIDTH / 2 + room / 2);
    hero.scale.set(way * SCALE, SCALE);
    hero.position.set(x - way * room, FEET_Y);
    this.addChild(hero);
    Tween.get(hero).to({ x }, 200, Ease.quadOut);
  }
}
