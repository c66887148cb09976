import { ConfigVO } from './ConfigVO';
import { SelectVO } from './SelectVO';

/** Settings, choices and score that outlast a fight. Kept until the page is closed, never stored. */
export class GameData {
  private static instance: GameData | null = null;

  readonly config = new ConfigVO();
  p1Select = new SelectVO();
  p2Select = new SelectVO();
  /** The current arcade score. */
  score = 0;
  selectMap: string | null = null;
  isFristRun = true;

  static get I(): GameData {
    GameData.instance ??= new GameData();
    return GameData.instance;
  }

  loadConfig(): void {}
  loadData(): void {}
  saveData(): void {}
  loadSaveData(): void {}
}
