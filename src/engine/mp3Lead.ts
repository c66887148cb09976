const SAMPLES = 1152;
/** What encoder and decoder put before the first sample; every one of our files has it. */
const DELAY = 576 + 529;
const KBITS = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];
const RATES = [44100, 48000, 32000];

/**
 * Seconds of silence before an MP3's sound begins, once unpacked to the given length. Some browsers leave out a part of
 * it: what they have left out is what the length lacks. 0 for a file of another kind.
 */
export function mp3Lead(file: ArrayBuffer, unpacked: number): number {
  const bytes = new Uint8Array(file);
  let [frames, rate] = [0, 0];
  for (let at = 0; bytes[at] === 0xff && (bytes[at + 1] & 0xfe) === 0xfa; frames++) {
    const [kbits, padding] = [KBITS[bytes[at + 2] >> 4], (bytes[at + 2] >> 1) & 1];
    rate = RATES[(bytes[at + 2] >> 2) & 3];
    if (!kbits || !rate) break;
    at += Math.floor((144_000 * kbits) / rate) + padding;
  }
  if (frames === 0 || !rate) return 0;
  const leftOut = Math.max(0, (frames * SAMPLES) / rate - unpacked);
  return Math.max(0, DELAY / rate - leftOut);
}
