import { Log } from '../engine/Log';
import type { GameCtrl } from '../fight/GameCtrl';
import { FromServer } from './FromServer';
import { MatchLayer, type Room, type RoomFrame, type RoomFrameEvent } from './MatchLayer';

/** A frame that stays away is asked for this often, and given up after so many display frames. */
const ASK_AGAIN = 30;
const GIVE_UP = 300;

type Gap = readonly [begin: number, end: number];

/** Drives a fight over the network: a frame runs when the room has sent both players' buttons for it. */
export class Netrender {
  private readonly cache = new FromServer<RoomFrame['items']>();
  /** The newest frame that has come. */
  private _framememoryid = 0;
  /** The frame that has been missing longest though later ones are here, and for how many display frames. */
  private missing = 0;
  private waited = 0;

  constructor(
    private readonly fight: GameCtrl,
    private readonly room: Room,
  ) {
    room.onRecvFrame = (event) => this.onRecvFrame(event);
  }

  private onRecvFrame({ data }: RoomFrameEvent): void {
    const { id, items } = data.frame;
    Log.info('onRecvFrame');
    if (!this.fight.isRunning || id < this.fight.getRunid()) return;
    if (id > this._framememoryid + 1) this.requestFrame(this._framememoryid + 1, id - 1);
    this._framememoryid = Math.max(this._framememoryid, id);
    this.cache.CacheOperFromServer(id, items);
  }

  private requestFrame(beginFrameId: number, endFrameId: number): void {
    Log.info('requestFrame', beginFrameId, endFrameId);
    this.room.requestFrame({ beginFrameId, endFrameId }, ({ code, data }) => {
      if (code !== 0 || !data) return;
      for (const { id, items } of data.frames) {
        if (id >= this.fight.getRunid()) this.cache.CacheOperFromServer(id, items);
      }
    });
  }

  /** Once for each frame of the display. */
  readonly render = (): void => {
    const { fight, cache } = this;
    if (fight.getRunid() > this._framememoryid) {
      if (MatchLayer.farewell) MatchLayer.doNetOut(MatchLayer.farewell);
      return;
    }
    this.watchGaps();
    for (let left = cache.CongestionTest(); left > 0 && fight.isRunning; left--) {
      const items = cache.GetOperFromServer(fight.getRunid());
      if (!items) {
        Log.info('seconde return :,runid: ', fight.getRunid(), ',memoryid: ', this._framememoryid);
        return;
      }
      for (const { playerId, data } of items)
        fight.takeButtons(playerId === MatchLayer.player1id ? 1 : 2, data);
      fight.render();
    }
  };

  /** Questions and answers get lost too: what is missing is asked for again and again, but not for ever. */
  private watchGaps(): void {
    const gaps = this.gaps();
    const missing = gaps.length > 0 ? gaps[0][0] : 0;
    if (missing !== this.missing) this.waited = 0;
    this.missing = missing;
    if (missing === 0 || this.waited === GIVE_UP) return;
    this.waited++;
    if (this.waited === GIVE_UP) MatchLayer.doNetOut();
    else if (this.waited % ASK_AGAIN === 0) for (const [begin, end] of gaps) this.requestFrame(begin, end);
  }

  private gaps(): Gap[] {
    const gaps: Gap[] = [];
    let begin = this.fight.getRunid();
    for (let id = begin; id <= this._framememoryid; id++) {
      if (!this.cache.has(id)) continue;
      if (begin < id) gaps.push([begin, id - 1]);
      begin = id + 1;
    }
    return gaps;
  }
}
