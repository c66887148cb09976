import { ConfigVO } from './ConfigVO';
import { SelectVO } from './SelectVO';

/** What the player brings into a fight and takes out of it. Lives for the whole run and is never stored. */
export class GameData {
  private static instance: GameData | null = null;

  readonly config = new ConfigVO();
  p1Select = new SelectVO();
  p2Select = new SelectVO();
  /** The arcade score of this run. */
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
