import { Clock } from '../engine/Clock';

/** So long a farewell wants to be read, in milliseconds. */
const GOODBYE = 1500;

/** Where the line leads the player; the screens fill it in. */
export const ways = {
  /** To pick fighters: the other one is here. */
  choose: () => {},
  /** Both have picked. */
  load: () => {},
  /** Both have loaded. */
  fight: () => {},
  home: () => {},
  lan: () => {},
  meet: () => {},
  /** Over the screen that is to be seen. */
  notice: (_text: string) => {},
};

let wayHome = 0;

/** Says why it goes no further, and leads home. */
export function sayGoodbye(why: string): void {
  ways.notice(why);
  wayHome = Clock.setTimeout(() => ways.home(), null, GOODBYE);
}

/** Whoever has gone his own way by then is not fetched. */
export function stayAway(): void {
  Clock.clearTimeout(wayHome);
}
