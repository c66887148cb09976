import { after, air, drum, GONG, mixed, RATE, renderSound, ring, softer } from './synth/parts';
import { type Speaker, type Syllable, say } from './synth/throat';

/** The announcer of the rounds: an old man of the fire watch with a big voice, who also beats the drum. */
const CALLER: Speaker = { pitch: 118, throat: 0.95, breath: 0.1, rough: 0.25, force: 16, shake: 0.008 };

/** The four tones of Chinese: the pitch at the beginning, middle and end of a syllable. */
const HIGH = [1.35, 1.35, 1.32] as const;
const RISING = [0.95, 1.08, 1.42] as const;
const DIPPING = [0.95, 0.78, 1.05] as const;
const FALLING = [1.5, 1.15, 0.74] as const;

const DI: Syllable = { onset: 'd', vowels: 'i', pitch: FALLING, length: 0.2 };
const JU: Syllable = { onset: 'j', vowels: 'v', pitch: RISING, length: 0.36 };
const round = (number: Syllable): Syllable[] => [DI, number, JU];

/** The syllables of each call. "l_1" is 第一局, "l_108" is 开战. */
const CALLS: Readonly<Record<string, readonly Syllable[]>> = {
  l_1: round({ vowels: 'i', pitch: HIGH, length: 0.26 }),
  l_2: round({ vowels: 'ar', pitch: FALLING, length: 0.3 }),
  l_3: round({ onset: 's', vowels: 'aan', pitch: HIGH, length: 0.32 }),
  l_4: round({ onset: 's', vowels: 'e', pitch: FALLING, length: 0.26 }),
  l_108: [
    { onset: 'k', vowels: 'ai', pitch: HIGH, length: 0.26 },
    { onset: 'zh', vowels: 'an', pitch: FALLING, length: 0.48 },
  ],
  l_128: [
    { onset: 'sh', vowels: 'r', pitch: RISING, length: 0.22 },
    { onset: 'j', vowels: 'ian', pitch: HIGH, length: 0.26 },
    { onset: 'd', vowels: 'ao', pitch: FALLING, length: 0.44 },
  ],
  l_13: [{ onset: 'h', vowels: 'ao', pitch: DIPPING, length: 0.4 }],
  l_27: [
    { onset: 'x', vowels: 'ia', pitch: FALLING, length: 0.3 },
    { vowels: 'i', pitch: HIGH, length: 0.2 },
  ],
  l_115: [{ onset: 'sh', vowels: 'en', pitch: FALLING, length: 0.5 }],
  l_131: [{ onset: 'h', vowels: 'o', pitch: FALLING, length: 0.5 }],
};

/** Sticks on the skin of a drum. */
const hide = (seed: number) => air({ from: 1900, to: 700, q: 0.6, decay: 0.02, gain: 1.4, seed });

/** Three drum strokes that call the fighters to the ring. */
const summons = () =>
  renderSound(
    1.6,
    mixed(
      ...[0, 0.16, 0.36].map((at, i) =>
        after(at, softer(i === 2 ? 1.4 : 0.9, mixed(drum({ from: 170, to: 66, decay: 0.14 }), hide(i)))),
      ),
      after(0.36, ring(175, GONG, 0.9, 0.8)),
    ),
    { room: 0.25, level: 0.9 },
  );

export function callOf(name: string): (() => Float32Array) | null {
  if (name === 'l_101') return summons;
  const words = CALLS[name];
  if (!words) return null;
  return () => {
    const voice = say(CALLER, words, { room: 0.12, drive: 1, level: 1.4 });
    const stroke = renderSound(voice.length / RATE, drum({ from: 140, to: 62, decay: 0.12 }), { level: 0.5 });
    return voice.map((value, i) => Math.tanh(value * 1.2 + stroke[i] * 0.3) * 0.9);
  };
}
