import { Dispatcher } from '../engine/Dispatcher';
import { FighterEvent } from './FighterEvent';
import type { IGameSprite } from './IGameSprite';

type FighterListener = (event: FighterEvent) => void;

/** Carries events from sprites to the fight. Listeners run at once, within `dispatchEvent`. */
export class FighterEventDispatcher {
  private static readonly _dispatcher = new Dispatcher();
  private static readonly _addedEvents = new Map<string, FighterListener>();

  static addEventListener(type: string, listener: FighterListener): void {
    FighterEventDispatcher._addedEvents.set(type, listener);
    FighterEventDispatcher._dispatcher.addEventListener(type, listener);
  }

  static removeEventListener(type: string, listener: FighterListener): void {
    FighterEventDispatcher._addedEvents.delete(type);
    FighterEventDispatcher._dispatcher.removeEventListener(type, listener);
  }

  static removeAllListeners(): void {
    for (const [type, listener] of FighterEventDispatcher._addedEvents) {
      FighterEventDispatcher._dispatcher.removeEventListener(type, listener);
    }
    FighterEventDispatcher._addedEvents.clear();
  }

  static hasEventListener(type: string): boolean {
    return FighterEventDispatcher._addedEvents.has(type);
  }

  static dispatchEvent(sender: IGameSprite, type: string, params: unknown = null): void {
    FighterEventDispatcher._dispatcher.dispatchEvent(new FighterEvent(type, sender, params));
  }
}
