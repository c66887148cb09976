import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';

/** Base class of all screens and pop-ups. They build themselves in `onEnter` and clean up in `onExit`. */
export class Scene extends Display {
  /** Position in the stack of pop-ups when it was opened, from 1. */
  index = 0;
  /** The screen whose `touchEnabled` is off until this pop-up closes. */
  pparent: Scene | null = null;

  /** The resource groups that the screen needs. By default those of the menus. */
  get groups(): readonly string[] {
    return ['ui', 'RES', 'hero_seles'];
  }

  /** Whether the browser's back button leaves the game from here. From other screens it doesn't. */
  get isEntrance(): boolean {
    return false;
  }

  onEnter(): void {}
  onExit(): void {}

  /** Calls `fn` once, even if the scene has left the stage by then. */
  setTimeout(fn: () => void, thisObject: unknown, ms: number): void {
    Clock.setTimeout(fn, thisObject, ms);
  }

  /** Calls `act` once, unless the scene has left the stage by then. */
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
