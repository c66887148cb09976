import { GameMode } from '../content/GameMode';
import { GameData } from '../fight/GameData';
import type { InputPack } from '../fighter/InputPack';
import { Login } from '../platform/Login';
import { type Farewell, FightLine } from './FightLine';
import { FromServer } from './FromServer';
import { readMessage } from './readMessage';
import { applySetups, readSetup, type SideSetup } from './SideSetup';
import { cancelReturn, sayGoodbye, screenHooks } from './screenHooks';

const FAREWELLS: Readonly<Record<Farewell, string>> = {
  left: '对方已离开，即将回到主页',
  cut: '断开连接，即将回到主页',
};

/** Messages between the players: the choices of one side, "I have loaded the fight", and "I am leaving". */
const [SETUP, LOADED, LEAVING] = [1, 'res', 'leave'];

export type MatchState = 'idle' | 'searching' | 'found' | 'failed';

/** The online match, from the search for an opponent to the end. */
export class MatchLayer {
  static player1id = '';
  static player2id = '';
  /** The choices of each side; null until they are known. */
  static dataP1: SideSetup | null = null;
  static dataP2: SideSetup | null = null;
  /** True when the opponent has loaded the fight. */
  static PVP_RES_OK = false;
  static onState: ((state: MatchState) => void) | null = null;
  /** True if the match began with a friend's invitation. */
  static isInvited = false;

  private static connection: FightLine | null = null;
  private static _state: MatchState = 'idle';
  /** Changes when a search is given up, so that a room which is found too late is left again. */
  private static searches = 0;
  private static hasSetup = false;
  /** Why the connection ended in the fight; null while it lasts. Frames that have arrived are still played. */
  private static farewell: Farewell | null = null;

  static get state(): MatchState {
    return MatchLayer._state;
  }

  /** True in a room, with or without an opponent. */
  static get isInRoom(): boolean {
    return MatchLayer.connection !== null;
  }

  /**
   * Searches for any opponent, or with a room number for a player who enters the same one. A search that goes on in
   * another room (`isRepeated`) doesn't fail at once when the server can't be reached.
   */
  static async search(code: string, isInvited = false, isRepeated = false): Promise<void> {
    MatchLayer.FinishRoom();
    MatchLayer.isInvited = isInvited;
    GameMode.SINGLE_VS_PEOPLE_TYPE = code === '' ? 0 : 1;
    const search = MatchLayer.searches;
    MatchLayer.setState('searching');
    const isWanted = () => search === MatchLayer.searches;
    const coming = isRepeated
      ? FightLine.reopen('joinOrCreate', 'match', code, isWanted)
      : FightLine.open('joinOrCreate', 'match', code);
    const connection = await coming.catch(() => null);
    if (search !== MatchLayer.searches) {
      connection?.leave();
    } else if (connection) {
      MatchLayer.connection = connection;
      connection.onBoth = (ids) => MatchLayer.getRoom(ids);
      const searchAgain = () => void MatchLayer.search(code, isInvited, true);
      connection.onMove = searchAgain;
      // The room keeps no seat free for a player who waits alone. It says "left" when this tab has another seat.
      connection.onLeft = (why) => (why === 'cut' ? searchAgain() : MatchLayer.setState('failed'));
    } else {
      MatchLayer.setState('failed');
    }
  }

  /** Searches for the friend who has opened the same invitation. */
  static invite(code: string): void {
    void MatchLayer.search(code, true);
  }

  /** Runs when both players are in the room. */
  static getRoom([player1id, player2id]: readonly [string, string]): void {
    const { connection } = MatchLayer;
    if (!connection) return;
    Object.assign(MatchLayer, { player1id, player2id });
    Login.Battle_Player_id = connection.id;
    GameMode.currentMode = GameMode.SINGLE_VS_PEOPLE;
    connection.onText = (text) => MatchLayer.hear(text);
    connection.onLeft = (why) => {
      if (connection.isInFight) MatchLayer.farewell = why;
      else MatchLayer.doNetOut(why);
    };
    MatchLayer.setState('found');
    screenHooks.choose();
  }

  private static hear(text: string): void {
    if (text === LOADED) MatchLayer.PVP_RES_OK = true;
    if (text === LEAVING) MatchLayer.doNetOut('left');
    const { type, data } = readMessage(text) as { type?: unknown; data?: unknown };
    if (type !== SETUP || MatchLayer.hasSetup) return;
    const side = MatchLayer.isFirst ? 2 : 1;
    const setup = readSetup(data, side, false);
    if (setup) MatchLayer.applySetup(setup, side);
  }

  private static get isFirst(): boolean {
    return MatchLayer.player1id === Login.Battle_Player_id;
  }

  /** Sends this player's choices to the opponent. */
  static tellSetup(setup: SideSetup): void {
    MatchLayer.sendTarget(JSON.stringify({ type: SETUP, data: setup }));
    MatchLayer.applySetup(setup, MatchLayer.isFirst ? 1 : 2);
  }

  /** Tells the opponent that this side has loaded the fight. */
  static tellLoaded(): void {
    MatchLayer.sendTarget(LOADED);
  }

  private static applySetup(setup: SideSetup, side: 1 | 2): void {
    if (side === 1) MatchLayer.dataP1 = setup;
    else MatchLayer.dataP2 = setup;
    MatchLayer.synchronization();
  }

  /** Starts to load the fight when both sides have chosen, once in a match. */
  static synchronization(): void {
    const { dataP1, dataP2, connection } = MatchLayer;
    if (!dataP1 || !dataP2 || !connection || MatchLayer.hasSetup) return;
    MatchLayer.hasSetup = true;
    applySetups(dataP1, dataP2, false);
    connection.expectFight();
    screenHooks.load();
  }

  /** Seed of the fight's random numbers, the same on both devices. */
  static get seed(): number {
    return MatchLayer.connection?.seed ?? 0;
  }

  static sendTarget(text: string): void {
    MatchLayer.connection?.text(text);
  }

  /** Tells the room that this player is ready for the fight. The frames begin when both are. */
  static StartFrame(): void {
    MatchLayer.connection?.begin();
  }

  /** Returns a queue that collects the room's frames from now on; null without a room. */
  static hearFrames(): FromServer | null {
    const { connection } = MatchLayer;
    if (!connection) return null;
    const frames = new FromServer();
    connection.hearFrames((frame) => frames.hear(frame));
    return frames;
  }

  static press(pack: Readonly<InputPack>): void {
    MatchLayer.connection?.press(pack);
  }

  /** Tells the room that this player has seen the end of the fight. */
  static StopFrame(): void {
    MatchLayer.connection?.end();
  }

  /** Leaves the room. The opponent is told. */
  static FinishRoom(): void {
    MatchLayer.StopFrame();
    MatchLayer.Destory();
  }

  /** Ends a search or match. Without one it does nothing, so that a pending return to the menu isn't cancelled. */
  static CancelMatch(): void {
    if (MatchLayer.state !== 'idle') MatchLayer.FinishRoom();
  }

  /** True while the fight is paused for a player to reconnect. */
  static get isWaiting(): boolean {
    return MatchLayer.connection?.isWaiting ?? false;
  }

  static get isOver(): boolean {
    return MatchLayer.farewell !== null;
  }

  /** Ends a match that can't go on: shows the reason, then returns to the menu. */
  static doNetOut(this: void, why = MatchLayer.farewell ?? 'cut'): void {
    MatchLayer.FinishRoom();
    sayGoodbye(FAREWELLS[why]);
  }

  static Destory(): void {
    cancelReturn();
    MatchLayer.searches++;
    if (MatchLayer.connection) {
      MatchLayer.connection.leave();
      GameData.I.config.forgetAgreed();
    }
    MatchLayer.connection = MatchLayer.dataP1 = MatchLayer.dataP2 = null;
    MatchLayer.PVP_RES_OK = MatchLayer.hasSetup = false;
    MatchLayer.farewell = null;
    MatchLayer.setState('idle');
  }

  private static setState(state: MatchState): void {
    if (state === MatchLayer._state) return;
    MatchLayer._state = state;
    MatchLayer.onState?.(state);
  }
}
