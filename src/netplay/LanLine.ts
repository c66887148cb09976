import { GameMode } from '../content/GameMode';
import { Clock } from '../engine/Clock';
import { GameData } from '../fight/GameData';
import type { InputPack } from '../fighter/InputPack';
import { Login } from '../platform/Login';
import { type Farewell, FightLine } from './FightLine';
import { FromServer } from './FromServer';
import { readMessage } from './readMessage';
import { type FrameMessage, TAKEN_CODE } from './roomMessages';
import { applySetups, readSetup, type SideSetup } from './SideSetup';
import { sayGoodbye, screenHooks } from './screenHooks';

/** Messages between two players in a local network: their choices, the host's mode, "loaded", and "play again". */
export type LanMessage =
  SideSetup | { readonly mode: number } | { readonly loadOpp: boolean } | { readonly continueGame: boolean };

/** The phases of a match in a local network, in their order. */
export const LAN_PHASE = { choosing: 1, loading: 2, fighting: 3, result: 4 } as const;

/** Room numbers have four digits. If one is taken, this many others are tried. */
const [MIN_NUMBER, NUMBER_COUNT, MAX_TRIES] = [1000, 9000, 5];
const FAREWELLS: Readonly<Record<Farewell, string>> = { left: '对方已离开', cut: '断开连接' };
const LOCALHOST = /^(localhost|127\..*|\[::1\])$/;

/** The match against a player in the same local network. */
export class LanLine {
  private static instance: LanLine | null = null;

  static get I(): LanLine {
    LanLine.instance ??= new LanLine();
    return LanLine.instance;
  }

  /** True for the player who has made the room. The host is side 1. */
  isHost = false;
  /** True while the opponent is in the room. */
  connect = false;
  /** The newest frame that has arrived. */
  fpsNum = 1;
  /** The frames that have arrived in this fight; null outside of one. */
  frames: FromServer | null = null;
  roleP1: SideSetup | null = null;
  roleP2: SideSetup | null = null;
  loadOwn = false;
  loadOpp = false;
  continueGameOwn = false;
  continueGameOpp = false;
  onState: (() => void) | null = null;

  private phase: number = LAN_PHASE.choosing;
  private connection: FightLine | null = null;
  /** Changes when an attempt to enter a room begins or is given up. An older attempt that succeeds late is undone. */
  private attempts = 0;
  /** The room's number. */
  private code = '';
  private lanAddress = '';
  private farewell = '';

  get type(): number {
    return this.phase;
  }
  set type(phase: number) {
    // This player needs no more frames. The opponent still gets the rest.
    if (phase === LAN_PHASE.result) this.connection?.end();
    this.phase = phase;
  }

  /** The game's address for other devices in the local network; empty if there is none. */
  get address(): string {
    return this.lanAddress;
  }

  /** Makes a room and returns its number. Fails when there is no server. */
  async create(): Promise<string> {
    const attempt = ++this.attempts;
    for (let triesLeft = MAX_TRIES; ; triesLeft--) {
      const code = String(MIN_NUMBER + Math.floor(Math.random() * NUMBER_COUNT));
      try {
        this.useConnection(await FightLine.open('create', 'lan', code), code, true, attempt);
        return code;
      } catch (error) {
        if (triesLeft === 0 || (error as { code?: number }).code !== TAKEN_CODE) throw error;
      }
    }
  }

  /** Enters the room with this number. Returns false if there is none. */
  async join(code: string): Promise<boolean> {
    const attempt = ++this.attempts;
    const connection = await FightLine.open('join', 'lan', code).catch(() => null);
    if (connection) this.useConnection(connection, code, false, attempt);
    return connection !== null;
  }

  private useConnection(connection: FightLine, code: string, isHost: boolean, attempt: number): void {
    if (attempt !== this.attempts) {
      connection.leave();
      return;
    }
    this.leaveRoom();
    this.connection = connection;
    this.code = code;
    this.isHost = isHost;
    connection.onAddress = (address) => {
      // A page that isn't at localhost already has an address that other devices can open.
      this.lanAddress = LOCALHOST.test(location.hostname) ? address : location.href.split('?')[0];
      this.onState?.();
    };
    connection.onBoth = () => this.meet();
    connection.onText = (text) => this.hear(text);
    connection.onLeft = (why) => this.handleLeft(why);
  }

  /** Runs when both players are in the room. They play the host's mode. */
  private meet(): void {
    this.connect = true;
    if (!this.isHost) return;
    if (!GameMode.isLan()) GameMode.currentMode = GameMode.LAN_VS;
    this.currentMsg = { mode: GameMode.currentMode };
    this.choose();
  }

  private choose(): void {
    Login.Battle_Player_id = this.isHost ? '1' : '2';
    this.onState?.();
    screenHooks.choose();
  }

  /** Sends this player's buttons during a fight, or a message to the opponent. */
  set currentMsg(message: Readonly<InputPack> | LanMessage) {
    if ('_attack' in message) {
      if (this.phase === LAN_PHASE.fighting) this.connection?.press(message);
      return;
    }
    this.connection?.text(JSON.stringify(message));
    if ('hero' in message) this[this.isHost ? 'roleP1' : 'roleP2'] = message;
    if ('loadOpp' in message) this.loadOwn = message.loadOpp;
    if ('continueGame' in message) this.continueGameOwn = message.continueGame;
    this.onMeet();
  }

  private hear(text: string): void {
    const message = readMessage(text);
    if ('mode' in message) this.roleChoice(message.mode);
    else if ('loadOpp' in message) this.loadOpp = message.loadOpp === true;
    else if ('continueGame' in message) this.continueGameOpp = message.continueGame === true;
    else this.hearRole(message);
    this.onMeet();
  }

  /** Sets the mode that the host has chosen, unless this player has already chosen fighters. */
  private roleChoice(mode: unknown): void {
    const isKnown = mode === GameMode.LAN_VS || mode === GameMode.LAN_TEAM_VS;
    if (this.isHost || !isKnown || this.phase !== LAN_PHASE.choosing || this.roleP2) return;
    GameMode.currentMode = mode;
    this.choose();
  }

  private hearRole(message: object): void {
    if (this.phase !== LAN_PHASE.choosing) return;
    const setup = readSetup(message, this.isHost ? 2 : 1, GameMode.isTeamMode());
    if (!setup) return;
    if (this.isHost) this.roleP2 = setup;
    else this.roleP1 = setup;
  }

  /** Starts the next phase when both players are ready for it. */
  onMeet(): void {
    const { phase, roleP1, roleP2 } = this;
    if (phase === LAN_PHASE.choosing && roleP1 && roleP2) {
      applySetups(roleP1, roleP2, GameMode.isTeamMode());
      this.phase = LAN_PHASE.loading;
      this.connection?.expectFight();
      screenHooks.load();
    } else if (phase === LAN_PHASE.loading && this.loadOwn && this.loadOpp) {
      this.startFight();
    } else if (phase === LAN_PHASE.result && this.continueGameOwn) {
      if (!this.connection) this.goHome();
      else if (this.continueGameOpp) this.playAgain();
    }
  }

  private playAgain(): void {
    this.clear();
    this.connect = true;
    screenHooks.choose();
  }

  private startFight(): void {
    this.phase = LAN_PHASE.fighting;
    this.frames = new FromServer();
    this.connection?.hearFrames((frame) => this.hearFrame(frame));
    screenHooks.fight();
    // Waits for the next frame: a page in the background runs none, so its player does not count as ready.
    Clock.setTimeout(() => this.connection?.begin(), null, 0);
  }

  private hearFrame(frame: FrameMessage): void {
    this.fpsNum = typeof frame === 'number' ? frame : frame[0];
    this.frames?.hear(frame);
  }

  /** Seed of the fight's random numbers, the same on both devices. */
  get seed(): number {
    return this.connection?.seed ?? 0;
  }

  /** Opens the host's room again, under the same number, after the connection broke while the host was alone. */
  private async reopen(): Promise<void> {
    const attempt = ++this.attempts;
    const isWanted = () => attempt === this.attempts;
    const connection = await FightLine.reopen('create', 'lan', this.code, isWanted).catch(() => null);
    if (connection) this.useConnection(connection, this.code, true, attempt);
    else if (attempt === this.attempts) this.backToRooms();
  }

  private handleLeft(why: Farewell): void {
    const wasAlone = !this.connect;
    this.farewell = FAREWELLS[why];
    this.connection = null;
    this.connect = false;
    this.onState?.();
    if (wasAlone && this.isHost && why === 'cut') {
      void this.reopen();
    } else if (this.phase < LAN_PHASE.fighting) {
      this.backToRooms();
    } else {
      // A running fight notices the loss by itself. A result stays open until the player asks for another fight.
      this.onMeet();
    }
  }

  private backToRooms(): void {
    this.close();
    screenHooks.lan();
    screenHooks.notice(this.farewell);
  }

  private goHome(): void {
    this.close();
    sayGoodbye(`${this.farewell}，即将回到主页`);
  }

  /** Resets the match to the choice of fighters. */
  clear(): void {
    this.phase = LAN_PHASE.choosing;
    this.roleP1 = this.roleP2 = null;
    this.loadOwn = this.loadOpp = this.continueGameOwn = this.continueGameOpp = false;
    this.connect = false;
    this.fpsNum = 1;
    this.connection?.hearFrames(null);
    this.frames?.destroy();
    this.frames = null;
  }

  /** Leaves the room, and drops the rules of its fights. */
  close(): void {
    this.attempts++;
    this.leaveRoom();
    GameData.I.config.forgetAgreed();
  }

  private leaveRoom(): void {
    this.connection?.leave();
    this.connection = null;
    this.clear();
  }
}
