const rotateLeft = (word: number, by: number): number => (word << by) | (word >>> (32 - by));

/** The constants of the four stages of the algorithm, which have twenty steps each. */
const STAGES = [0x5a827999, 0x6ed9eba1, 0x8f1bbcdc, 0xca62c1d6];

const schedule = new Int32Array(80);

/**
 * Returns the SHA-1 of a text with one byte per character. The browser's own function is asynchronous and needs https.
 */
export function hex_sha1(text: string): string {
  const words = padded(text);
  let [h0, h1, h2, h3, h4] = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476, 0xc3d2e1f0];
  for (let block = 0; block < words.length; block += 16) {
    let [a, b, c, d, e] = [h0, h1, h2, h3, h4];
    for (let i = 0; i < 80; i++) {
      schedule[i] =
        i < 16
          ? words[block + i]
          : rotateLeft(schedule[i - 3] ^ schedule[i - 8] ^ schedule[i - 14] ^ schedule[i - 16], 1);
      const stage = Math.floor(i / 20);
      const next = (rotateLeft(a, 5) + mixed(stage, b, c, d) + e + schedule[i] + STAGES[stage]) | 0;
      e = d;
      d = c;
      c = rotateLeft(b, 30);
      b = a;
      a = next;
    }
    h0 = (h0 + a) | 0;
    h1 = (h1 + b) | 0;
    h2 = (h2 + c) | 0;
    h3 = (h3 + d) | 0;
    h4 = (h4 + e) | 0;
  }
  return [h0, h1, h2, h3, h4].map((word) => (word >>> 0).toString(16).padStart(8, '0')).join('');
}

function mixed(stage: number, b: number, c: number, d: number): number {
  if (stage === 0) return (b & c) | (~b & d);
  return stage === 2 ? (b & c) | (b & d) | (c & d) : b ^ c ^ d;
}

/**
 * Returns the text as big-endian words, followed by a 1 bit and, at the end of the last block, by its length in bits.
 */
function padded(text: string): Int32Array {
  const words = new Int32Array((((text.length + 8) >> 6) + 1) * 16);
  const put = (at: number, byte: number) => {
    words[at >> 2] |= byte << (24 - (at & 3) * 8);
  };
  for (let i = 0; i < text.length; i++) put(i, text.charCodeAt(i) & 255);
  put(text.length, 0x80);
  words[words.length - 1] = text.length * 8;
  return words;
}
