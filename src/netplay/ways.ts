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

/** Says why it goes no further, and leads home. Answers with the timer that does. */
export function sayGoodbye(why: string): number {
  ways.notice(why);
  return Clock.setTimeout(() => ways.home(), null, GOODBYE);
}
