import { GameMode } from '../src/content/GameMode';
import { PlayerCtrl } from '../src/control/PlayerCtrl';
import type { FightHost } from '../src/fight/FightHost';
import { FightSetup } from '../src/fight/FightSetup';
import { GameCtrl } from '../src/fight/GameCtrl';
import { GameRender } from '../src/fight/GameRender';
import type { GameState } from '../src/fight/GameState';
import { UNSEEN } from '../src/fight/UnseenViews';
import type { FighterMain } from '../src/fighter/FighterMain';
import { type InputPack, packOf } from '../src/fighter/InputPack';
import { openFight } from '../src/startup/openFight';
import { Subcontractor } from '../src/startup/Subcontractor';
import { startInNode } from './playMatch';

/** A controller whose buttons are set by a test. */
class TestCtrl extends PlayerCtrl {
  constructor() {
    super({ id: '', isLocal: true, send: null });
  }
  protected listen(): void {}
  protected unlisten(): void {}
  setHeld(...held: (keyof InputPack)[]): void {
    this.hold(packOf((button) => held.includes(button)));
  }
}

export interface ArenaWish {
  readonly fighters?: readonly [string, string];
  readonly assists?: readonly [string, string];
  readonly map?: string;
  readonly mode?: number;
  readonly seed?: number;
  /** Pixels between the fighters, around the middle of the stage. Without it they stay where the fight puts them. */
  readonly distance?: number;
}

/** A fight in which a test presses the buttons of both sides, frame by frame. */
export class Arena {
  readonly errors: unknown[] = [];
  result: boolean | null = null;
  private readonly controllers: TestCtrl[] = [];
  private state!: GameState;

  static async open(wish: ArenaWish = {}): Promise<Arena> {
    const [one, two] = wish.fighters ?? ['folem', 'pimux'];
    const assists = wish.assists ?? ['', ''];
    const map = wish.map ?? 'pubu';
    GameMode.currentMode = wish.mode ?? GameMode.TRAINING;
    FightSetup.setFightData(one, two, assists[0], assists[1], FightSetup.map_lst.indexOf(map));
    await startInNode([one, two, ...assists, map]);
    await new Subcontractor().load(FightSetup.groups(GameMode.isTeamMode()));
    const arena = new Arena();
    arena.begin(wish);
    return arena;
  }

  private begin({ seed = 1, distance }: ArenaWish): void {
    GameRender.onError = (error) => this.errors.push(error);
    const controller = () => {
      const made = new TestCtrl();
      // Side 1's controller is made last.
      this.controllers.unshift(made);
      return made;
    };
    const host: FightHost = {
      views: UNSEEN,
      seed,
      isEve: false,
      playerController: controller,
      computerController: controller,
      isLocalSide: (side) => side === 1,
      clearButtons: () => {},
      lineLost: () => {},
      showResult: (won) => {
        this.result = won;
      },
    };
    this.state = openFight(host);
    this.step(5);
    if (distance === undefined) return;
    this.one.x = 800 - distance / 2;
    this.two.x = 800 + distance / 2;
    this.step(1);
  }

  get one(): FighterMain {
    return GameCtrl.I.gameRunData.p1FighterGroup.currentFighter as FighterMain;
  }
  get two(): FighterMain {
    return GameCtrl.I.gameRunData.p2FighterGroup.currentFighter as FighterMain;
  }
  get round(): number {
    return GameCtrl.I.gameRunData.round;
  }

  /** Sets the buttons that a side holds from now on. */
  press(side: 1 | 2, ...held: (keyof InputPack)[]): this {
    this.controllers[side - 1].setHeld(...held);
    return this;
  }

  step(frames = 1): this {
    for (let i = 0; i < frames && this.result === null; i++) GameRender.render();
    if (this.errors.length > 0) throw this.errors[0];
    return this;
  }

  /** Steps until `holds` returns true. Returns the number of frames, or -1 if it takes more than `most`. */
  until(holds: () => boolean, most = 300): number {
    for (let i = 0; i < most; i++) {
      if (holds()) return i;
      this.step();
    }
    return -1;
  }

  close(): void {
    if (this.result === null) this.state.destory();
  }
}

/** The label that the fighter's clip plays. */
export const labelOf = (fighter: FighterMain): string => fighter.getMC()?.innerClip.currentLabel ?? '';

export type Buttons = readonly (keyof InputPack)[];

/** The buttons that start each attack on the ground, by its label. */
export const GROUND_ATTACKS: Readonly<Record<string, Buttons>> = {
  砍1: ['_attack'],
  砍技1: ['_down', '_attack'],
  砍技2: ['_up', '_attack'],
  招1: ['_skill'],
  招2: ['_down', '_skill'],
  招3: ['_up', '_skill'],
  必杀: ['_superSkill'],
  上必杀: ['_up', '_superSkill'],
  超必杀: ['_down', '_superSkill'],
};
