import { Log } from '../engine/Log';
import { NewVersion } from '../engine/NewVersion';
import { RoomClient } from '../engine/RoomClient';
import { tabId } from '../engine/tabId';
import type { InputPack } from '../fighter/InputPack';
import { BUILD } from './build';
import { Msg } from './Msg';
import {
  DIRECTION_BITS,
  type FrameMessage,
  HEARTBEAT_MS,
  HELD_HEARTBEAT_MS,
  HISTORY_FRAMES,
  RECONNECT_MS,
  ROOMS,
  SAY,
} from './roomMessages';
import { screenHooks } from './screenHooks';

/** Unanswered heartbeats after which the connection counts as broken. */
const MAX_UNANSWERED = 10;
/** Milliseconds without a frame after which the player is told why the fight is paused. */
const STALL_MS = 800;
/** Milliseconds between two attempts to enter a room again. */
const REOPEN_EVERY_MS = 500;

/** Why a match ends: the opponent has left, or this player's connection is lost. */
export type Farewell = 'left' | 'cut';

/** The player's connection to a room for two, for online matches and for those in a local network. */
export class FightLine {
  /** The error of the last call of `open`; null if it succeeded. */
  static refusal: unknown = null;

  onBoth: (ids: readonly [string, string]) => void = () => {};
  onAddress: (address: string) => void = () => {};
  onText: (text: string) => void = () => {};
  /** Called when no opponent will come to this room. One may be waiting in another. */
  onMove: () => void = () => {};
  /** Called once, when the match has ended. No other event follows. */
  onLeft: (why: Farewell) => void = () => {};

  /** All texts that this player has sent, and the number of texts that have arrived from the opponent. */
  private readonly texts: string[] = [];
  private heardTexts = 0;
  private hearFrame: ((frame: FrameMessage) => void) | null = null;
  private hearMissed: (frames: readonly FrameMessage[]) => void = () => {};
  /** The number of the last accepted frame, and when it arrived. 0 before the first frame. */
  private newest = 0;
  private newestAt = 0;
  private isReady = false;
  private hasEnded = false;
  private hasMet = false;
  private unanswered = 0;
  private fights = 0;
  /** When the connection broke, or null, and the milliseconds that are left to reconnect. */
  private brokenAt: number | null = null;
  private reconnectMsLeft = RECONNECT_MS;
  /** Shows which player the fight is waiting for; null while it isn't. */
  private showWait: (() => void) | null = null;
  private holdsAttack = false;
  /** True after a reconnect, until the missed frames are here. */
  private isCatchingUp = false;
  private readonly heartbeats = [
    setInterval(() => this.sendHeartbeat(), HEARTBEAT_MS),
    setInterval(() => this.holdsAttack && this.room.say(SAY.here), HELD_HEARTBEAT_MS),
  ];

  private constructor(private readonly room: RoomClient) {
    this.hear<readonly [string, string]>(SAY.both, (ids) => {
      // The room repeats this after a reconnect.
      if (this.hasMet) return;
      this.hasMet = true;
      this.onBoth(ids);
    });
    this.hear<string>(SAY.address, (address) => this.onAddress(address));
    this.hear<readonly [number, string]>(SAY.text, ([id, text]) => this.takeText(id, text));
    this.hear<FrameMessage>(SAY.frame, (frame) => this.acceptFrame(frame));
    this.hear<readonly FrameMessage[]>(SAY.missed, (frames) => this.hearMissed(frames));
    this.hear(SAY.here, () => {});
    this.hear(SAY.move, () => this.onMove());
    // Ignored while frames are missing, as the fight may be decided in them. The room repeats the message after them.
    this.hear(SAY.left, () => this.isCatchingUp || this.endMatch('left'));
    this.hear<number>(SAY.away, (seconds) => this.awaitOpponent(seconds));
    this.hear(SAY.back, () => this.repeatTexts());
    room.onLost = () => this.endMatch('cut');
    room.onBroken = () => this.startReconnecting();
    room.onBack = () => this.finishReconnecting();
  }

  /** Enters a room. Fails when there is no server, or no such room to join. */
  static async open(
    way: 'join' | 'create' | 'joinOrCreate',
    room: keyof typeof ROOMS,
    code: string,
  ): Promise<FightLine> {
    FightLine.refusal = null;
    const coming = RoomClient.enter(way, ROOMS[room], { build: BUILD, code, tab: tabId });
    coming.catch((error) => {
      Log.warn('No room:', error.message);
      FightLine.refusal = error;
    });
    return new FightLine(await coming);
  }

  /**
   * Like `open`, for a player who was in a room before. The server may be out of reach for a while, so this tries again
   * for `RECONNECT_MS`, as long as `isWanted` returns true.
   */
  static async reopen(
    way: 'create' | 'joinOrCreate',
    room: keyof typeof ROOMS,
    code: string,
    isWanted: () => boolean,
  ): Promise<FightLine> {
    const end = performance.now() + RECONNECT_MS;
    for (;;) {
      try {
        return await FightLine.open(way, room, code);
      } catch (error) {
        await new Promise((go) => setTimeout(go, REOPEN_EVERY_MS));
        if (!isWanted() || performance.now() > end || NewVersion.isMeant(error)) throw error;
      }
    }
  }

  /** The player's id in the room. */
  get id(): string {
    return this.room.seat;
  }

  /** Seed of the random numbers, the same on both devices: made from the room's id and the number of fights in it. */
  get seed(): number {
    let seed = this.fights;
    for (const letter of this.room.id) seed = (Math.imul(seed, 31) + letter.charCodeAt(0)) | 0;
    return seed >>> 0;
  }

  text(text: string): void {
    this.room.say(SAY.text, [this.texts.push(text), text]);
  }
  press(pack: Readonly<InputPack>): void {
    const bits = Msg.compress(pack) ?? 0;
    this.holdsAttack = (bits & ~DIRECTION_BITS) !== 0;
    this.room.say(SAY.press, bits);
  }
  ask(begin: number, end: number, hear: (frames: readonly FrameMessage[]) => void): void {
    this.hearMissed = hear;
    this.room.say(SAY.missed, [begin, end]);
  }

  /** Resets the frames for the next fight. */
  expectFight(): void {
    this.fights++;
    this.hearFrame = null;
    this.newest = 0;
    this.isReady = this.hasEnded = false;
  }
  /** Tells the room that this player is ready. The room sends frames from when both players are ready until both have seen the end. */
  begin(): void {
    this.isReady = true;
    this.reconnectMsLeft = RECONNECT_MS;
    this.room.say(SAY.begin);
  }
  end(): void {
    this.hasEnded = true;
    this.reconnectMsLeft = RECONNECT_MS;
    this.room.say(SAY.end);
  }
  hearFrames(hear: ((frame: FrameMessage) => void) | null): void {
    this.hearFrame = hear;
  }
  get isInFight(): boolean {
    return this.hearFrame !== null;
  }
  /** True while the fight is paused for a player to reconnect. */
  get isWaiting(): boolean {
    return this.showWait !== null;
  }

  leave(): void {
    this.onLeft = () => {};
    for (const heartbeat of this.heartbeats) clearInterval(heartbeat);
    this.room.leave();
  }

  /** Accepts each frame once and in order. Skips frames that arrive before the missed ones, which will include them. */
  private acceptFrame(frame: FrameMessage): void {
    const id = typeof frame === 'number' ? frame : frame[0];
    if (id !== this.newest + 1) return;
    this.newest = id;
    this.newestAt = performance.now();
    this.resumeFight();
    this.hearFrame?.(frame);
  }

  /** Accepts each text once and in order. */
  private takeText(id: number, text: string): void {
    if (id !== this.heardTexts + 1) return;
    this.heardTexts = id;
    this.onText(text);
  }

  /** Sends all texts again, as some may have been lost with the old connection. */
  private repeatTexts(): void {
    for (const [i, text] of this.texts.entries()) this.room.say(SAY.text, [i + 1, text]);
  }

  private hear<Said>(word: number, act: (said: Said) => void): void {
    this.room.on<Said>(word, (said) => {
      this.unanswered = 0;
      act(said);
    });
  }

  private sendHeartbeat(): void {
    if (this.isStalled) this.startWaiting(screenHooks.awaitConnection);
    // Shown again each time, as another screen may have opened since.
    else this.showWait?.();
    if (this.brokenAt !== null && performance.now() - this.brokenAt > this.reconnectMsLeft) {
      this.endMatch('cut');
    } else if (this.unanswered++ === MAX_UNANSWERED) {
      this.unanswered = 0;
      this.room.dropConnection();
    } else {
      this.room.say(SAY.here);
    }
  }

  /** True when frames stop and the room has given no reason. Then this player's own connection hangs. */
  private get isStalled(): boolean {
    const isFighting = this.hearFrame !== null && this.newest > 0 && !this.hasEnded;
    return isFighting && !this.isWaiting && performance.now() - this.newestAt > STALL_MS;
  }

  private startReconnecting(): void {
    this.unanswered = 0;
    if (this.brokenAt !== null) return;
    this.brokenAt = performance.now();
    if (this.hasMet) this.startWaiting(screenHooks.awaitConnection);
  }

  private finishReconnecting(): void {
    this.unanswered = 0;
    this.reconnectMsLeft -= performance.now() - (this.brokenAt ?? 0);
    this.brokenAt = null;
    this.newestAt = performance.now();
    this.resumeFight();
    this.repeatTexts();
    if (this.isReady && this.newest === 0) this.room.say(SAY.begin);
    // The room may not know yet that this player has seen the end.
    if (this.hasEnded) this.end();
    this.isCatchingUp = true;
    this.ask(this.newest + 1, this.newest + HISTORY_FRAMES, (frames) => {
      this.isCatchingUp = false;
      for (const frame of frames) this.acceptFrame(frame);
    });
  }

  private awaitOpponent(seconds: number): void {
    if (seconds > 0) {
      const end = performance.now() + seconds * 1000;
      this.startWaiting(() => screenHooks.awaitOpponent(Math.ceil((end - performance.now()) / 1000)));
      return;
    }
    this.newestAt = performance.now();
    this.resumeFight();
  }

  private startWaiting(show: () => void): void {
    this.showWait = show;
    show();
  }

  private resumeFight(): void {
    if (!this.isWaiting) return;
    this.showWait = null;
    screenHooks.resumeFight();
  }

  private endMatch(why: Farewell): void {
    const { onLeft } = this;
    this.leave();
    this.resumeFight();
    onLeft(why);
  }
}
