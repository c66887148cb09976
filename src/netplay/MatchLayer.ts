import type { InputPack } from '../fighter/InputPack';

/** The buttons that players have sent for one frame of a fight; who sent none holds on to his last ones. */
export interface RoomFrame {
  readonly id: number;
  readonly items: readonly { readonly playerId: string; readonly data: Partial<InputPack> }[];
}

export interface RoomFrameEvent {
  readonly data: { readonly frame: RoomFrame };
}

/** Frames that never came, both ends included. */
export interface FrameRange {
  readonly beginFrameId: number;
  readonly endFrameId: number;
}

/** A code other than 0 brings nothing. */
export interface FrameReply {
  readonly code: number;
  readonly data?: { readonly frames: readonly RoomFrame[] };
}

/** A room in which two players meet: it orders what both send into frames, and gives both the same ones. */
export interface Room {
  send(pack: Readonly<InputPack>): void;
  requestFrame(range: FrameRange, reply: (reply: FrameReply) => void): void;
  onRecvFrame: ((event: RoomFrameEvent) => void) | null;
}

/** The match over the network that is under way, if any. */
export class MatchLayer {
  static room: Room | null = null;
  static player1id = '';
  static player2id = '';
  /** Ends a fight that the network has let down. */
  static doNetOut: () => void = () => {};
}
