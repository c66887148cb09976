import { DefAssist } from '../content/DefAssist';
import { Unlocks } from './Unlocks';

/** The assists that the player has unlocked. */
export class DataAssis {
  static readonly assists = new Unlocks('assis_unlock', DefAssist.DEF_MAX_ASSIS);

  /** Row of the selected assist. */
  static get select_assis_index(): number {
    return DataAssis.assists.selected;
  }

  static unlockAssist(row: number): void {
    DataAssis.assists.unlock(row);
  }
}
