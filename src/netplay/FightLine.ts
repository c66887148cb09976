import { Log } from '../engine/Log';
import { RoomClient } from '../engine/RoomClient';
import { tab } from '../engine/tab';
import type { InputPack } from '../fighter/InputPack';
import { BUILD } from './build';
import { Msg } from './Msg';
import { COME_BACK, type FrameWord, HELD_EVERY, HERE_EVERY, HISTORY, ROOMS, SAY, WAYS } from './roomWords';
import { ways } from './ways';

/** So many signs of life without an answer, and the line counts as broken. */
const PATIENCE = 10;
/** Milliseconds without a frame, after which a player wonders why his fight stands still. */
const STILL = 800;

/** The other one has left, or one's own line is gone. */
export type Farewell = 'left' | 'cut';

/** A player's line to a room for two, whether they have met over the network or in one house. */
export class FightLine {
  /** Why the last try to open one has failed, if it has. */
  static refusal: unknown = null;

  onBoth: (ids: readonly [string, string]) => void = () => {};
  onAddress: (address: string) => void = () => {};
  onText: (text: string) => void = () => {};
  /** Nobody comes to this room any more: somebody may wait in another one. */
  onMove: () => void = () => {};
  /** Told once, and nothing comes after it. */
  onLeft: (why: Farewell) => void = () => {};

  /** All texts of this player, and how many have come from the other one. */
  private readonly texts: string[] = [];
  private heardTexts = 0;
  private hearFrame: ((frame: FrameWord) => void) | null = null;
  private hearMissed: (frames: readonly FrameWord[]) => void = () => {};
  /** The last frame that has come with all before it. */
  private newest = 0;
  private newestAt = 0;
  private isReady = false;
  private hasEnded = false;
  private unanswered = 0;
  private fights = 0;
  /** When this line broke, if it has, and how long it may still be looked for. */
  private brokenAt: number | null = null;
  private patience = COME_BACK;
  /** Says who is waited for, as long as somebody is. */
  private tellWait: (() => void) | null = null;
  private holdsBlow = false;
  private readonly pulses = [
    setInterval(() => this.sayHere(), HERE_EVERY),
    setInterval(() => this.holdsBlow && this.room.say(SAY.here), HELD_EVERY),
  ];

  private constructor(private readonly room: RoomClient) {
    this.hear<readonly [string, string]>(SAY.both, (ids) => {
      room.isPatient = true;
      this.onBoth(ids);
    });
    this.hear<string>(SAY.address, (address) => this.onAddress(address));
    this.hear<readonly [number, string]>(SAY.text, ([id, text]) => this.takeText(id, text));
    this.hear<FrameWord>(SAY.frame, (frame) => this.take(frame));
    this.hear<readonly FrameWord[]>(SAY.missed, (frames) => this.hearMissed(frames));
    this.hear(SAY.here, () => {});
    this.hear(SAY.move, () => this.onMove());
    this.hear(SAY.left, () => this.lose('left'));
    this.hear<number>(SAY.away, (seconds) => this.awaitOther(seconds));
    this.hear(SAY.back, () => this.repeatTexts());
    room.onLost = () => this.lose('cut');
    room.onBroken = () => this.lookForLine();
    room.onBack = () => this.comeBack();
  }

  /** Fails when there is no server, or nobody to join. */
  static async open(
    way: 'join' | 'create' | 'joinOrCreate',
    room: keyof typeof ROOMS,
    code: string,
  ): Promise<FightLine> {
    FightLine.refusal = null;
    const coming = RoomClient.enter(way, ROOMS[room], { build: BUILD, code, tab });
    coming.catch((error) => {
      Log.warn('No room:', error.message);
      FightLine.refusal = error;
    });
    return new FightLine(await coming);
  }

  /** Who sits here. */
  get id(): string {
    return this.room.seat;
  }

  /** What both sides know and nobody chose: the room's id, and how often they have fought in it. */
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
    this.holdsBlow = (bits & ~WAYS) !== 0;
    this.room.say(SAY.press, bits);
  }
  ask(begin: number, end: number, hear: (frames: readonly FrameWord[]) => void): void {
    this.hearMissed = hear;
    this.room.say(SAY.missed, [begin, end]);
  }

  /** Both go into a fight. */
  expectFight(): void {
    this.fights++;
    this.hearFrame = null;
    this.newest = 0;
    this.isReady = this.hasEnded = false;
  }
  /** The fight stands ready here. When it does so for both the frames run, until both have seen the end. */
  begin(): void {
    this.isReady = true;
    this.patience = COME_BACK;
    this.room.say(SAY.begin);
  }
  end(): void {
    this.hasEnded = true;
    this.room.say(SAY.end);
  }
  hearFrames(hear: ((frame: FrameWord) => void) | null): void {
    this.hearFrame = hear;
  }
  get isInFight(): boolean {
    return this.hearFrame !== null;
  }
  /** All stands still until somebody has come back. */
  get isWaiting(): boolean {
    return this.tellWait !== null;
  }

  leave(): void {
    this.onLeft = () => {};
    for (const pulse of this.pulses) clearInterval(pulse);
    this.room.leave();
  }

  /** Each frame once, and none before its turn: whoever has just come back has asked for those before it. */
  private take(frame: FrameWord): void {
    const id = typeof frame === 'number' ? frame : frame[0];
    if (id !== this.newest + 1) return;
    this.newest = id;
    this.newestAt = performance.now();
    this.goOn();
    this.hearFrame?.(frame);
  }

  /** Each text once, and in its turn. */
  private takeText(id: number, text: string): void {
    if (id !== this.heardTexts + 1) return;
    this.heardTexts = id;
    this.onText(text);
  }

  /** Whoever was away has not heard all of them. */
  private repeatTexts(): void {
    for (const [i, text] of this.texts.entries()) this.room.say(SAY.text, [i + 1, text]);
  }

  private hear<Said>(word: number, act: (said: Said) => void): void {
    this.room.on<Said>(word, (said) => {
      this.unanswered = 0;
      act(said);
    });
  }

  private sayHere(): void {
    if (this.standsStill) this.wait(ways.awaitLine);
    // Another screen may have opened since.
    else this.tellWait?.();
    if (this.brokenAt !== null && performance.now() - this.brokenAt > this.patience) {
      this.lose('cut');
    } else if (this.unanswered++ === PATIENCE) {
      this.unanswered = 0;
      this.room.giveUpLine();
    } else {
      this.room.say(SAY.here);
    }
  }

  /** Nobody has said why no frame comes: then it is this line that says nothing. */
  private get standsStill(): boolean {
    const isFighting = this.hearFrame !== null && this.newest > 0 && !this.hasEnded;
    return isFighting && !this.isWaiting && performance.now() - this.newestAt > STILL;
  }

  private lookForLine(): void {
    this.unanswered = 0;
    if (this.brokenAt !== null) return;
    this.brokenAt = performance.now();
    this.wait(ways.awaitLine);
  }

  private comeBack(): void {
    this.unanswered = 0;
    this.patience -= performance.now() - (this.brokenAt ?? 0);
    this.brokenAt = null;
    this.newestAt = performance.now();
    this.goOn();
    this.repeatTexts();
    if (this.isReady && this.newest === 0) this.room.say(SAY.begin);
    // Its last frames were here already.
    if (this.hasEnded) this.end();
    this.ask(this.newest + 1, this.newest + HISTORY, (frames) => {
      for (const frame of frames) this.take(frame);
    });
  }

  private awaitOther(seconds: number): void {
    if (seconds > 0) {
      const end = performance.now() + seconds * 1000;
      this.wait(() => ways.awaitOther(Math.ceil((end - performance.now()) / 1000)));
      return;
    }
    this.newestAt = performance.now();
    this.goOn();
  }

  private wait(tell: () => void): void {
    this.tellWait = tell;
    tell();
  }

  private goOn(): void {
    if (!this.isWaiting) return;
    this.tellWait = null;
    ways.goOn();
  }

  private lose(why: Farewell): void {
    const { onLeft } = this;
    this.leave();
    this.goOn();
    onLeft(why);
  }
}
