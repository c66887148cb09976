import { Log } from '../engine/Log';
import type { GameCtrl } from '../fight/GameCtrl';
import { GameRender } from '../fight/GameRender';
import type { FromServer } from './FromServer';
import { Msg } from './Msg';

/** Runs a fight between two devices. Until it is decided, each frame waits for the buttons of both sides. */
export class Netrender {
  constructor(
    private readonly fight: GameCtrl,
    private readonly frames: FromServer,
    /** True when no more frames will arrive. */
    private readonly isOver: () => boolean,
    private readonly onLost: () => void,
  ) {}

  /** Runs once per display frame. */
  readonly render = (): void => {
    const { fight, frames } = this;
    // No button counts from here on, so the fight runs on to its result even if a player is away or has left.
    if (fight.isDecided) {
      fight.render();
      return;
    }
    if (!frames.has(fight.getRunid())) {
      // Asked only after all frames that have arrived were played: the fight may end with them.
      if (!this.isOver()) return;
      GameRender.remove(fight.renderfun);
      this.onLost();
      return;
    }
    for (let left = frames.CongestionTest(); left > 0 && fight.isRunning && !fight.isDecided; left--) {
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
