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
  /** All stands still: the other one isn't there, and has so many seconds to come back. */
  awaitOther: (_seconds: number) => {},
  /** It does so because this line has broken, and is looked for. */
  awaitLine: () => {},
  /** Nobody is waited for any more. What is held here may not have been heard meanwhile. */
  goOn: () => {},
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
