import type { Assister } from '../assist/Assister';
import type { FighterMain } from '../fighter/FighterMain';

/** One side's fighters, its assist, and the fighter who is on stage. */
export class GameRunFighterGroup {
  fighter1: FighterMain | null = null;
  fighter2: FighterMain | null = null;
  fighter3: FighterMain | null = null;
  fuzhu: Assister | null = null;
  currentFighter: FighterMain | null = null;

  getNextFighter(): FighterMain | null {
    if (this.currentFighter === this.fighter1) return this.fighter2;
    if (this.currentFighter === this.fighter2) return this.fighter3;
    return null;
  }

  destoryFighters(keep: FighterMain | null): void {
    for (const fighter of [this.fighter1, this.fighter2, this.fighter3]) {
      if (fighter !== keep) this.disposeFighter(fighter);
    }
    this.disposeFuzhu();
  }

  removeCurrentFighter(): void {
    this.disposeFighter(this.currentFighter);
  }

  disposeFighter(fighter: FighterMain | null): void {
    if (!fighter) return;
    if (fighter === this.currentFighter) this.currentFighter = null;
    fighter.destory(true);
    if (this.fighter1 === fighter) this.fighter1 = null;
    else if (this.fighter2 === fighter) this.fighter2 = null;
    else if (this.fighter3 === fighter) this.fighter3 = null;
  }

  disposeFuzhu(): void {
    this.fuzhu?.destory(true);
    this.fuzhu = null;
  }
}
