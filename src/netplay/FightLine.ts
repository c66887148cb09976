import { Log } from '../engine/Log';
import { RoomClient } from '../engine/RoomClient';
import { tab } from '../engine/tab';
import type { InputPack } from '../fighter/InputPack';
import { BUILD } from './build';
import { Msg } from './Msg';
import { COME_BACK, type FrameWord, HERE_EVERY, HISTORY, ROOMS, SAY } from './roomWords';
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
  /** Somebody waits for this player, but in another room. */
  onMove: () => void = () => {};
  /** Told once, and nothing comes after it. */
  onLeft: (why: Farewell) => void = () => {};

  /** Frames that come before the fight is there wait for it. */
  private early: FrameWord[] = [];
  private hearFrame: ((frame: FrameWord) => void) | null = null;
  private hearMissed: (frames: readonly FrameWord[]) => void = () => {};
  /** The last frame that has come with all before it. */
  private newest = 0;
  private newestAt = 0;
  private hasEnded = false;
  private unanswered = 0;
  private fights = 0;
  /** When this line broke, if it has, and how long it may still be looked for in this fight. */
  private brokenAt: number | null = null;
  private patience = COME_BACK;
  /** The fight stands still, for whomever. */
  private isWaiting = false;
  private readonly pulse = setInterval(() => this.sayHere(), HERE_EVERY);

  private constructor(private readonly room: RoomClient) {
    this.hear<readonly [string, string]>(SAY.both, (ids) => this.onBoth(ids));
    this.hear<string>(SAY.address, (address) => this.onAddress(address));
    this.hear<string>(SAY.text, (text) => this.onText(text));
    this.hear<FrameWord>(SAY.frame, (frame) => this.take(frame));
    this.hear<readonly FrameWord[]>(SAY.missed, (frames) => this.hearMissed(frames));
    this.hear(SAY.here, () => {});
    this.hear(SAY.move, () => this.onMove());
    this.hear(SAY.left, () => this.lose('left'));
    this.hear<number>(SAY.away, (seconds) => this.wait(() => ways.awaitOther(seconds)));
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
    this.room.say(SAY.text, text);
  }
  press(pack: Readonly<InputPack>): void {
    this.room.say(SAY.press, Msg.compress(pack));
  }
  ask(begin: number, end: number, hear: (frames: readonly FrameWord[]) => void): void {
    this.hearMissed = hear;
    this.room.say(SAY.missed, [begin, end]);
  }

  /** Both go into a fight. */
  expectFight(): void {
    this.fights++;
    this.early = [];
    this.hearFrame = null;
    this.newest = 0;
    this.hasEnded = false;
    this.patience = COME_BACK;
  }
  /** Player 1's word lets the frames run, until both have seen the end. */
  begin(): void {
    this.room.say(SAY.begin);
  }
  end(): void {
    this.hasEnded = true;
    this.room.say(SAY.end);
  }
  /** Whoever hears them is in the fight, where a broken line is looked for. */
  hearFrames(hear: ((frame: FrameWord) => void) | null): void {
    this.hearFrame = hear;
    this.room.isPatient = hear !== null;
    if (!hear) return;
    for (const frame of this.early.splice(0)) hear(frame);
  }
  /** Whether the fight has begun, seen or not. */
  get hasFrames(): boolean {
    return this.hearFrame !== null || this.early.length > 0;
  }

  leave(): void {
    this.onLeft = () => {};
    clearInterval(this.pulse);
    this.room.leave();
  }

  /** Each frame once, and none before its turn: whoever has just come back has asked for those before it. */
  private take(frame: FrameWord): void {
    const id = typeof frame === 'number' ? frame : frame[0];
    if (id !== this.newest + 1) return;
    this.newest = id;
    this.newestAt = performance.now();
    this.goOn();
    if (this.hearFrame) this.hearFrame(frame);
    else this.early.push(frame);
  }

  private hear<Said>(word: number, act: (said: Said) => void): void {
    this.room.on<Said>(word, (said) => {
      this.unanswered = 0;
      act(said);
    });
  }

  private sayHere(): void {
    if (this.standsStill) this.wait(ways.awaitLine);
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
    // Its last frames were here already.
    if (this.hasEnded) this.end();
    this.ask(this.newest + 1, this.newest + HISTORY, (frames) => {
      for (const frame of frames) this.take(frame);
    });
  }

  private wait(tell: () => void): void {
    this.isWaiting = true;
    tell();
  }

  private goOn(): void {
    if (!this.isWaiting) return;
    this.isWaiting = false;
    ways.goOn();
  }

  private lose(why: Farewell): void {
    const { onLeft } = this;
    this.leave();
    this.goOn();
    onLeft(why);
  }
}
