import { PACK_KEYS } from '../fighter/InputPack';

/** The messages between a room and its clients. They are numbers, as some are sent 30 times a second. */
export const SAY = {
  /** Client: the buttons that the player holds, as a number. */
  press: 0,
  /** Room: a frame of the fight. */
  frame: 1,
  /** Client: the first and the last frame that it has missed. Room: those frames. */
  missed: 2,
  /** Both: a text for the other player, with its number. After a reconnect all texts are sent again. */
  text: 3,
  /** Room: both players are here; their ids, player 1 first. */
  both: 4,
  /** Client: the player is ready for the fight. It begins when both are. */
  begin: 5,
  /** Client: the player has seen the end of the fight. */
  end: 6,
  /** Room: the other player has left. */
  left: 7,
  /** Room: no opponent will come to this room. The client should search for another. */
  move: 11,
  /** Client: a heartbeat. The room answers with the same. */
  here: 8,
  /** Room: the game's address for other devices in the local network. */
  address: 9,
  /** Room: the seconds that the other player has to come back; 0 when the fight goes on. */
  away: 10,
  /** Room: the other player has reconnected. Messages over the old connection may be lost. */
  back: 12,
} as const;

/** A player's button changes since the last frame, in order: a tap may begin and end within one. Null for none. */
export type Presses = readonly number[] | null;

/** The id of a frame and the button changes of both sides; only the id when there are none. */
export type FrameMessage = number | readonly [id: number, side1: Presses, side2: Presses];

/** The kinds of rooms: for online matches, with or without a number, and for matches in a local network. */
export const ROOMS = { match: 'match', lan: 'lan' } as const;

/** Error code: the room number is taken. */
export const TAKEN_CODE = 409;
/** Error code: the request has no valid build or room number. */
export const REFUSED_CODE = 400;
/** Error code: the server is closing, and only lets running fights finish. */
export const CLOSING_CODE = 503;

/** Number of buttons, and of bits in a player's packed buttons. */
export const BUTTONS = PACK_KEYS.length;
/** The bits of the first four buttons: the directions, of which "down" is also the guard. */
export const DIRECTION_BITS = 0b1111;
/** Maximum length of a text, in characters. */
export const MAX_TEXT_LENGTH = 1000;
/** Frames that a room keeps for clients that missed them: 20 seconds, longer than a client may be silent. */
export const HISTORY_FRAMES = 600;
/** Milliseconds that a player may be disconnected in total before a fight, and again during it. */
export const RECONNECT_MS = 20_000;
/** Milliseconds between two heartbeats. */
export const HEARTBEAT_MS = 400;
/** Milliseconds between two heartbeats while an attack button is held. */
export const HELD_HEARTBEAT_MS = 100;
