import { Log } from '../engine/Log';
import type { GameCtrl } from '../fight/GameCtrl';
import { GameRender } from '../fight/GameRender';
import type { FromServer } from './FromServer';
import { LanLine } from './LanLine';
import { Msg } from './Msg';
import type { Presses } from './roomWords';

/** Both sides' buttons for one frame, small as they travel. */
export type LanPair = readonly [side1: Presses, side2: Presses];

/** Drives a fight between two phones in one place. */
export class LanRender {
  constructor(
    private readonly fight: GameCtrl,
    private readonly cache: FromServer<LanPair>,
    /** The line has broken. The fight goes no further. */
    private readonly onLost: () => void,
  ) {}

  readonly render = (): void => {
    const { fight, cache } = this;
    if (!cache.has(fight.getRunid())) {
      // What had come until the line broke is still fought: it may have been the end.
      if (LanLine.I.connect) return;
      GameRender.remove(fight.renderfun);
      this.onLost();
      return;
    }
    for (let left = cache.CongestionTest(); left > 0 && fight.isRunning; left--) {
      const pair = cache.GetOperFromServer(fight.getRunid());
      if (!pair) return;
      if (pair.some(Boolean)) Log.info('order:', fight.getRunid(), JSON.stringify(pair));
      pair.forEach((presses, i) => {
        for (const bits of presses ?? []) fight.takeButtons(i + 1, Msg.analysis(bits));
      });
      fight.render();
    }
  };
}
