import { Clock } from '../engine/Clock';
import type { TextField } from '../engine/TextField';
import { GameCtrl } from '../fight/GameCtrl';
import { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { dropIn } from './arrive';
import { FightResult } from './FightResult';
import { goHome } from './goHome';
import { LanternLine } from './LanternLine';
import { sink } from './sink';
import { LAMPLIGHT, NIGHT } from './style';

/** Shorter interruptions, such as a change from one network to another, show no notice. */
const NOTICE_DELAY_MS = 400;

/**
 * The notice during a lost connection, over a fight or the screens before it. Says what the player waits for, and how
 * long, and has a button that leaves. Other touches pass through it, so that buttons held in the fight stay held.
 */
export class ConnectionNotice extends Scene {
  private static current: ConnectionNotice | null = null;

  private readonly end: number;
  private words!: TextField;

  private constructor(
    private readonly says: string,
    seconds: number,
  ) {
    super();
    this.end = Clock.now + seconds * 1000;
  }

  /** Shows a countdown if `seconds` is given. May be called repeatedly, because the screen below may change. */
  static show(says: string, seconds = 0): void {
    // A decided match and its result need no connection.
    const isNeeded = !GameCtrl.I.isDecided && !(SceneManager.Instance.currentScene instanceof FightResult);
    if (isNeeded && ConnectionNotice.current?.says === says) return;
    ConnectionNotice.remove();
    if (!isNeeded) return;
    ConnectionNotice.current = new ConnectionNotice(says, seconds);
    SceneManager.Instance.pushScene(ConnectionNotice.current);
  }

  static remove(): void {
    if (ConnectionNotice.current) SceneManager.Instance.popSelfScene(ConnectionNotice.current);
  }

  override onEnter(): void {
    this.after(NOTICE_DELAY_MS, () => this.build());
  }

  private build(): void {
    const x = UI.WINSIZE_W / 2;
    UI.addShelter(this).touchEnabled = false;
    const line = this.addChild(new LanternLine());
    line.position.set(x, 96);
    line.call();
    dropIn(line);
    // Below the text of `waitForOther`, which may be on the screen already.
    this.words = UI.addText(this, this.says, x, 330, true, 30, LAMPLIGHT).outline(NIGHT, 5);
    if (this.end > Clock.now) Clock.onFrame(this.tick, this);
    sink(UI.addBtnTouch(this, 'meetStop_png', x, 372, true, goHome));
  }

  override onExit(): void {
    Clock.offFrame(this.tick, this);
    ConnectionNotice.current = null;
  }

  private tick(): void {
    const seconds = Math.max(0, Math.ceil((this.end - Clock.now) / 1000));
    this.words.text = `${this.says}  ${seconds}`;
    this.words.centerAnchor();
  }
}
