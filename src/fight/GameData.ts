import { ConfigVO } from './ConfigVO';

/** What the player brings into a fight and takes out of it. */
export class GameData {
  private static instance: GameData | null = null;

  readonly config = new ConfigVO();
  /** The arcade score of this run. */
  score = 0;

  static get I(): GameData {
    GameData.instance ??= new GameData();
    return GameData.instance;
  }
}
