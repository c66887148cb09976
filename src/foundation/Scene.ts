import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';

/** The base of every screen and pop-up: builds itself when it enters the stage, cleans up when it leaves. */
export class Scene extends Display {
  /** Place in the stack of pop-ups when it was opened, from 1. */
  index = 0;
  /** The screen whose own touch this pop-up has switched off. */
  pparent: Scene | null = null;

  /** The resource groups that it shows pictures and plays sounds of; those of the menus when it says nothing else. */
  get groups(): readonly string[] {
    return ['ui', 'RES', 'hero_seles'];
  }

  /** Whoever goes back from here leaves the game; from other screens the browser's back button doesn't. */
  get isEntrance(): boolean {
    return false;
  }

  onEnter(): void {}
  onExit(): void {}

  /** Runs once, also when the scene has left the stage by then. */
  setTimeout(fn: () => void, thisObject: unknown, ms: number): void {
    Clock.setTimeout(fn, thisObject, ms);
  }

  /** Runs once, unless the scene has left the stage by then. */
  after(ms: number, act: () => void): void {
    this.setTimeout(() => this.isOnStage && act(), null, ms);
  }

  protected override onAdded(): void {
    this.onEnter();
  }

  protected override onRemoved(): void {
    this.onExit();
  }
}
