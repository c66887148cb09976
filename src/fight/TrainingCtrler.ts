import { GameConfig } from '../content/GameConfig';
import { FighterActionState } from '../fighter/FighterActionState';
import type { FighterMain } from '../fighter/FighterMain';
import { StateCtrl } from './StateCtrl';

interface Delays {
  hp: number;
  qi: number;
}

/** Refills health and qi in training. */
export class TrainingCtrler {
  /** Frames until health and qi of each fighter are refilled; 0 when no refill is due. */
  private readonly _trainAddDelay = new Map<FighterMain, Delays>();

  constructor(fighters: readonly FighterMain[]) {
    this.initlize(fighters);
  }

  initlize(fighters: readonly FighterMain[]): void {
    this._trainAddDelay.clear();
    for (const fighter of fighters) {
      fighter.qi = GameConfig.QI_MAX;
      this._trainAddDelay.set(fighter, { hp: 0, qi: 0 });
    }
    StateCtrl.I.transOut();
  }

  render(): void {
    const { HURT_ING, HURT_FLYING } = FighterActionState;
    for (const [fighter, delay] of this._trainAddDelay) {
      if (fighter.actionState === HURT_ING || fighter.actionState === HURT_FLYING)
        delay.hp = GameConfig.FPS_GAME;
      else if (delay.hp > 0 && --delay.hp === 0) fighter.hp = fighter.hpMax;
      if (delay.qi > 0) {
        if (--delay.qi === 0) fighter.qi = GameConfig.QI_MAX;
      } else if (fighter.qi !== GameConfig.QI_MAX) {
        delay.qi = 2 * GameConfig.FPS_GAME;
      }
    }
  }

  destory(): void {
    this._trainAddDelay.clear();
  }
}
