import type { InputPack } from '../fighter/InputPack';
import type { FromServer } from './FromServer';
import type { LanPair } from './LanRender';

/** The line to another phone in the same room of the house. */
export class LanLine {
  static isHost = false;
  static connect = false;
  /** The newest frame for which both sides' buttons are here. */
  static fpsNum = 1;
  /** Frames that have come over it. */
  static frames: FromServer<LanPair> | null = null;
  /** What goes out with the next frame. */
  static currentMsg: Readonly<InputPack> | null = null;
}
