import { type InputPack, PACK_KEYS, packOf } from '../fighter/InputPack';

/** Packs a player's buttons into one number, a bit for each, and unpacks them. */
export class Msg {
  static compress(pack: Readonly<InputPack> | null): number | null {
    return pack && PACK_KEYS.reduce((bits, key, i) => bits | (pack[key] ? 1 << i : 0), 0);
  }

  static analysis(bits: number | null): InputPack | null {
    return bits === null ? null : packOf((_, i) => (bits & (1 << i)) !== 0);
  }
}
