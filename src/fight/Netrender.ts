import { Log } from '../engine/Log';
import { MatchLayer, type Room, type RoomFrame } from '../netplay/MatchLayer';
import { FromServer } from './FromServer';
import type { GameCtrl } from './GameCtrl';

/** A frame that stays away is asked for this often, and given up after so many display frames. */
const ASK_AGAIN = 30;
const GIVE_UP = 300;

/** Drives a fight over the network: a frame runs when the room has sent both players' buttons for it. */
export class Netrender {
  private readonly cache = new FromServer<RoomFrame['items']>();
  private _framememoryid = 0;
  /** Display frames for which the next frame has been missing though later ones are here. */
  private waited = 0;

  constructor(
    private readonly fight: GameCtrl,
    private readonly room: Room,
  ) {
    room.onRecvFrame = (frame) => this.receive(frame);
  }

  private receive({ id, items }: RoomFrame): void {
    if (id < this.fight.runid) return;
    if (id > this._framememoryid + 1) this.requestFrame(this._framememoryid + 1, id - 1);
    this._framememoryid = Math.max(this._framememoryid, id);
    this.cache.CacheOperFromServer(id, items);
  }

  private requestFrame(begin: number, end: number): void {
    Log.info('requestFrame', begin, end);
    this.room.getMissingFrames(begin, end, (code, frames) => {
      if (code !== 0) return;
      for (const { id, items } of frames) {
        if (id >= this.fight.runid) this.cache.CacheOperFromServer(id, items);
      }
    });
  }

  /** Once for each frame of the display. */
  readonly render = (): void => {
    const { fight, cache } = this;
    if (fight.runid > this._framememoryid) return;
    for (let left = cache.CongestionTest(); left > 0 && fight.isRunning; left--) {
      const items = cache.GetOperFromServer(fight.runid);
      if (!items) {
        this.waitForGap();
        return;
      }
      this.waited = 0;
      for (const { playerId, data } of items)
        fight.takeButtons(playerId === MatchLayer.player1id ? 1 : 2, data);
      fight.render();
    }
  };

  private waitForGap(): void {
    this.waited++;
    if (this.waited === GIVE_UP) MatchLayer.doNetOut();
    if (this.waited >= GIVE_UP || this.waited % ASK_AGAIN !== 0) return;
    let end = this.fight.runid;
    while (end < this._framememoryid && !this.cache.has(end + 1)) end++;
    this.requestFrame(this.fight.runid, end);
  }
}
