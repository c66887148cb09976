const SAMPLES_PER_FRAME = 1152;
/** Silent samples that encoder and decoder add before the sound. They are the same for all files of the game. */
const SILENT_SAMPLES = 576 + 529;
/** Bit rates in kbit/s and sample rates in Hz, by their numbers in the header of an MP3 frame. */
const BIT_RATES = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];
const SAMPLE_RATES = [44100, 48000, 32000];

/**
 * Seconds of silence at the start of an MP3 that was decoded to a length of `unpacked` seconds. Some browsers remove a
 * part of the silence, and the decoded sound is shorter by that part. 0 for other files.
 */
export function mp3Lead(file: ArrayBuffer, unpacked: number): number {
  const bytes = new Uint8Array(file);
  let [frames, rate] = [0, 0];
  for (let at = 0; bytes[at] === 0xff && (bytes[at + 1] & 0xfe) === 0xfa; frames++) {
    const [kbits, padding] = [BIT_RATES[bytes[at + 2] >> 4], (bytes[at + 2] >> 1) & 1];
    rate = SAMPLE_RATES[(bytes[at + 2] >> 2) & 3];
    if (!kbits || !rate) break;
    at += Math.floor((144_000 * kbits) / rate) + padding;
  }
  if (frames === 0 || !rate) return 0;
  const leftOut = Math.max(0, (frames * SAMPLES_PER_FRAME) / rate - unpacked);
  return Math.max(0, SILENT_SAMPLES / rate - leftOut);
}
