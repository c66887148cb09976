import { LanLine } from '../netplay/LanLine';
import { Msg } from '../netplay/Msg';
import type { FromServer } from './FromServer';
import type { GameCtrl } from './GameCtrl';

/** Both sides' buttons for one frame, small as they travel. */
export type LanPair = readonly [side1: number | null, side2: number | null];

/** Drives a fight between two phones in one place. */
export class LanRender {
  private isLost = false;

  constructor(
    private readonly fight: GameCtrl,
    private readonly cache: FromServer<LanPair>,
    /** The line has broken; called once. */
    private readonly onLost: () => void,
  ) {}

  readonly render = (): void => {
    const { fight, cache } = this;
    if (!LanLine.connect && !this.isLost) {
      this.isLost = true;
      this.onLost();
    }
    if (fight.runid > LanLine.fpsNum) return;
    for (let left = cache.CongestionTest(); left > 0 && fight.isRunning; left--) {
      const pair = cache.GetOperFromServer(fight.runid);
      if (!pair) return;
      pair.forEach((bits, i) => {
        fight.takeButtons(i + 1, Msg.analysis(bits));
      });
      fight.render();
    }
  };
}
