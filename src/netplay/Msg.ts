import { type InputPack, PACK_KEYS } from '../fighter/InputPack';

/** Buttons as one small number; nothing new is null. */
export class Msg {
  static compress(pack: Readonly<InputPack> | null): number | null {
    return pack && PACK_KEYS.reduce((bits, key, i) => bits | (pack[key] ? 1 << i : 0), 0);
  }

  static analysis(bits: number | null): InputPack | null {
    if (bits === null) return null;
    return Object.fromEntries(
      PACK_KEYS.map((key, i) => [key, (bits & (1 << i)) !== 0]),
    ) as unknown as InputPack;
  }
}
