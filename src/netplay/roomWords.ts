import { PACK_KEYS } from '../fighter/InputPack';

/** What a room and its players say to each other. Numbers, for some of it is said thirty times a second. */
export const SAY = {
  /** Player: the buttons that he holds, as a number. */
  press: 0,
  /** Room: a frame of the fight. */
  frame: 1,
  /** Player: frames that never came, from and to. Room: those frames. */
  missed: 2,
  /** A text for the other player. */
  text: 3,
  /** Room: both are here; their ids, player 1 first. */
  both: 4,
  /** Player 1: the fight begins. */
  begin: 5,
  /** Player: I have seen its end. */
  end: 6,
  /** Room: the other one is gone. */
  left: 7,
  /** Room: somebody waits for you in another one. */
  move: 11,
  /** Player: I am still here. The room says the same. */
  here: 8,
  /** Room: where others in the same house find this server. */
  address: 9,
  /** Room: the other one's line has broken, and he has so many seconds to come back. The next frame says that he has. */
  away: 10,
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

/** So many bits has a player's pack of buttons. */
export const BUTTONS = PACK_KEYS.length;
/** Characters of a text at most. */
export const LONGEST_TEXT = 1000;
/** Frames that a room remembers: twenty seconds, longer than anybody may sleep. */
export const HISTORY = 600;
/** Milliseconds for whoever loses his line in a fight to come back into it, all breaks of a fight together. */
export const COME_BACK = 20_000;
/** Milliseconds between two signs of life. */
export const HERE_EVERY = 400;
