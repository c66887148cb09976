import { GameMode } from '../content/GameMode';
import { GameData } from '../fight/GameData';
import type { InputPack } from '../fighter/InputPack';
import { Login } from '../platform/Login';
import { type Farewell, FightLine } from './FightLine';
import { FromServer } from './FromServer';
import { readMessage } from './readMessage';
import { readSetup, type SideSetup, takeSetups } from './SideSetup';
import { sayGoodbye, stayAway, ways } from './ways';

const FAREWELLS: Readonly<Record<Farewell, string>> = {
  left: '对方已离开，即将回到主页',
  cut: '断开连接，即将回到主页',
};

/** What the two say to each other: what one has chosen, that he has loaded the fight, that he goes. */
const [SETUP, LOADED, LEAVING] = [1, 'res', 'leave'];

export type MatchState = 'idle' | 'searching' | 'found' | 'failed';

/** The match over the network that is under way, if any. */
export class MatchLayer {
  static player1id = '';
  static player2id = '';
  /** What each side brings into the fight, as soon as it is known here. */
  static dataP1: SideSetup | null = null;
  static dataP2: SideSetup | null = null;
  /** The other player has loaded the fight. */
  static PVP_RES_OK = false;
  static onState: ((state: MatchState) => void) | null = null;
  /** A friend's invitation has led here. */
  static isInvited = false;

  private static line: FightLine | null = null;
  private static _state: MatchState = 'idle';
  /** Counts searches: whoever has been found for one that was given up is left alone. */
  private static searches = 0;
  private static hasSetup = false;
  /** Why nothing more will come. What had come until then is still fought. */
  private static farewell: Farewell | null = null;

  static get state(): MatchState {
    return MatchLayer._state;
  }

  /** In a room, whether somebody else is there or not. */
  static get isInRoom(): boolean {
    return MatchLayer.line !== null;
  }

  /** Looks for anybody, or with a number for whoever enters the same one. */
  static async search(code: string, isInvited = false): Promise<void> {
    MatchLayer.FinishRoom();
    GameData.I.config.followSettings();
    MatchLayer.isInvited = isInvited;
    GameMode.SINGLE_VS_PEOPLE_TYPE = code === '' ? 0 : 1;
    const search = MatchLayer.searches;
    MatchLayer.tell('searching');
    const line = await FightLine.open('joinOrCreate', 'match', code).catch(() => null);
    if (search !== MatchLayer.searches) {
      line?.leave();
    } else if (line) {
      MatchLayer.line = line;
      line.onBoth = (ids) => MatchLayer.getRoom(ids);
      line.onLeft = () => MatchLayer.tell('failed');
      line.onMove = () => void MatchLayer.search(code, isInvited);
    } else {
      MatchLayer.tell('failed');
    }
  }

  /** A friend's invitation leads both into the same room. */
  static invite(code: string): void {
    void MatchLayer.search(code, true);
  }

  /** The room is complete. */
  static getRoom([player1id, player2id]: readonly [string, string]): void {
    const { line } = MatchLayer;
    if (!line) return;
    Object.assign(MatchLayer, { player1id, player2id });
    Login.Battle_Player_id = line.id;
    GameMode.currentMode = GameMode.SINGLE_VS_PEOPLE;
    line.onText = (text) => MatchLayer.hear(text);
    line.onLeft = (why) => {
      if (line.isInFight) MatchLayer.farewell = why;
      else MatchLayer.doNetOut(why);
    };
    MatchLayer.tell('found');
    ways.choose();
  }

  private static hear(text: string): void {
    if (text === LOADED) MatchLayer.PVP_RES_OK = true;
    if (text === LEAVING) MatchLayer.doNetOut('left');
    const { type, data } = readMessage(text) as { type?: unknown; data?: unknown };
    if (type !== SETUP || MatchLayer.hasSetup) return;
    const side = MatchLayer.isFirst ? 2 : 1;
    const setup = readSetup(data, side, false);
    if (setup) MatchLayer.take(setup, side);
  }

  private static get isFirst(): boolean {
    return MatchLayer.player1id === Login.Battle_Player_id;
  }

  /** Tells the other one what is chosen here. */
  static tellSetup(setup: SideSetup): void {
    MatchLayer.sendTarget(JSON.stringify({ type: SETUP, data: setup }));
    MatchLayer.take(setup, MatchLayer.isFirst ? 1 : 2);
  }

  /** And that nobody need wait for this side any more. */
  static tellLoaded(): void {
    MatchLayer.sendTarget(LOADED);
  }

  private static take(setup: SideSetup, side: 1 | 2): void {
    if (side === 1) MatchLayer.dataP1 = setup;
    else MatchLayer.dataP2 = setup;
    MatchLayer.synchronization();
  }

  /** Goes into the fight when both sides have chosen: once in a match. */
  static synchronization(): void {
    const { dataP1, dataP2, line } = MatchLayer;
    if (!dataP1 || !dataP2 || !line || MatchLayer.hasSetup) return;
    MatchLayer.hasSetup = true;
    takeSetups(dataP1, dataP2, false);
    line.expectFight();
    ways.load();
  }

  /** Where the random draws of this fight begin, on both devices. */
  static get seed(): number {
    return MatchLayer.line?.seed ?? 0;
  }

  static sendTarget(text: string): void {
    MatchLayer.line?.text(text);
  }

  /** The fight stands ready here: when it does so for both, the room lets the frames run. */
  static StartFrame(): void {
    MatchLayer.line?.begin();
  }

  /** What the room sends from now on. Null without a room. */
  static hearFrames(): FromServer | null {
    const { line } = MatchLayer;
    if (!line) return null;
    const frames = new FromServer();
    line.hearFrames((frame) => frames.hear(frame));
    return frames;
  }

  static press(pack: Readonly<InputPack>): void {
    MatchLayer.line?.press(pack);
  }

  /** The fight is over here: the room needs to send this player no more frames. */
  static StopFrame(): void {
    MatchLayer.line?.end();
  }

  /** Leaves the room. Whoever is still in it learns of it. */
  static FinishRoom(): void {
    MatchLayer.StopFrame();
    MatchLayer.Destory();
  }

  /** Gives up the search, if there is one: whoever is led home because he was left stays on his way. */
  static CancelMatch(): void {
    if (MatchLayer.state !== 'idle') MatchLayer.FinishRoom();
  }

  /** All stands still until somebody's line is whole again. */
  static get isWaiting(): boolean {
    return MatchLayer.line?.isWaiting ?? false;
  }

  static get isOver(): boolean {
    return MatchLayer.farewell !== null;
  }

  /** The match can't go on: says so, and goes home. */
  static doNetOut(this: void, why = MatchLayer.farewell ?? 'cut'): void {
    MatchLayer.FinishRoom();
    sayGoodbye(FAREWELLS[why]);
  }

  static Destory(): void {
    stayAway();
    MatchLayer.searches++;
    MatchLayer.line?.leave();
    MatchLayer.line = MatchLayer.dataP1 = MatchLayer.dataP2 = null;
    MatchLayer.PVP_RES_OK = MatchLayer.hasSetup = false;
    MatchLayer.farewell = null;
    MatchLayer.tell('idle');
  }

  private static tell(state: MatchState): void {
    if (state === MatchLayer._state) return;
    MatchLayer._state = state;
    MatchLayer.onState?.(state);
  }
}
