import { PACK_KEYS } from '../fighter/InputPack';

/** What a room and its players say to each other. Numbers, for some of it is said thirty times a second. */
export const SAY = {
  /** Player: the buttons that he holds, as a number. */
  press: 0,
  /** Room: a frame of the fight. */
  frame: 1,
  /** Player: frames that never came, from and to. Room: those frames. */
  missed: 2,
  /** A text for the other player, with its number: whatever a broken line may have lost is said again. */
  text: 3,
  /** Room: both are here; their ids, player 1 first. */
  both: 4,
  /** Player: my fight stands ready. It begins when both do. */
  begin: 5,
  /** Player: I have seen its end. */
  end: 6,
  /** Room: the other one is gone. */
  left: 7,
  /** Room: nobody comes to this one any more. Look for another. */
  move: 11,
  /** Player: I am still here. The room says the same. */
  here: 8,
  /** Room: where others in the same house find this server. */
  address: 9,
  /** Room: the other one has so many seconds to come back; none, and it goes on. */
  away: 10,
  /** Room: the other one has a new line. What was said to him over the old one may be lost. */
  back: 12,
} as const;

/** What a player has said since the last frame, word by word: a tap may begin and end in one. Null for nothing. */
export type Presses = readonly number[] | null;

/** The buttons that both sides have pressed for a frame; just its id when neither has. */
export type FrameWord = number | readonly [id: number, side1: Presses, side2: Presses];

/** Where players meet who don't know each other or share a number, and where those of one house do. */
export const ROOMS = { match: 'match', lan: 'lan' } as const;

/** The room's answer to whoever wants a number that somebody has. */
export const TAKEN = 409;
/** To whoever wants one that nobody can have. */
export const REFUSED = 400;
/** To whoever looks for one while the server only lets its last fights finish. */
export const CLOSING = 503;

/** So many bits has a player's pack of buttons. */
export const BUTTONS = PACK_KEYS.length;
/** The bits of its first four, for ways and guard. All others strike. */
export const WAYS = 0b1111;
/** Characters of a text at most. */
export const LONGEST_TEXT = 1000;
/** Frames that a room remembers: twenty seconds, longer than anybody may sleep. */
export const HISTORY = 600;
/**
 * Milliseconds for whoever loses his line to come back: all breaks on the way into a fight together, and all in it.
 */
export const COME_BACK = 20_000;
/** Milliseconds between two signs of life. */
export const HERE_EVERY = 400;
/** And while a blow is held. */
export const HELD_EVERY = 100;
