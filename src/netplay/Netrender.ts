import { Log } from '../engine/Log';
import type { GameCtrl } from '../fight/GameCtrl';
import { GameRender } from '../fight/GameRender';
import type { FromServer } from './FromServer';
import { Msg } from './Msg';

/** Drives a fight over a line, through the network or in one house: a frame runs when both sides' buttons for it are here. */
export class Netrender {
  constructor(
    private readonly fight: GameCtrl,
    private readonly frames: FromServer,
    /** Nothing more will come. */
    private readonly isOver: () => boolean,
    private readonly onLost: () => void,
  ) {}

  /** Once for each frame of the display. */
  readonly render = (): void => {
    const { fight, frames } = this;
    if (!frames.has(fight.getRunid())) {
      // What had come until the line broke is still fought: it may have been the end.
      if (!this.isOver()) return;
      // Whoever has won sees it, though the other one is gone.
      if (fight.isDecided) {
        fight.render();
        return;
      }
      GameRender.remove(fight.renderfun);
      this.onLost();
      return;
    }
    for (let left = frames.CongestionTest(); left > 0 && fight.isRunning; left--) {
      const pair = frames.GetOperFromServer(fight.getRunid());
      if (!pair) return;
      if (pair.some(Boolean)) Log.debug('order:', fight.getRunid(), JSON.stringify(pair));
      pair.forEach((presses, i) => {
        for (const bits of presses ?? []) fight.takeButtons(i + 1, Msg.analysis(bits));
      });
      fight.render();
    }
  };
}
