import { after, drum, filter, GONG, metal, mixed, pressed, RATE } from './synth/parts';
import { type Speaker, type Syllable, say } from './synth/throat';

/** The fire watch calls the rounds: an old man with a big voice, who beats the drum himself. */
const CALLER: Speaker = { pitch: 118, throat: 0.95, breath: 0.12, rough: 0.3 };

const HIGH = [1.35, 1.35, 1.32] as const;
const RISING = [0.95, 1.08, 1.42] as const;
const DIPPING = [0.95, 0.78, 1.05] as const;
const FALLING = [1.5, 1.15, 0.74] as const;

const DI: Syllable = { onset: 'd', vowels: 'i', pitch: FALLING, length: 0.2 };
const JU: Syllable = { onset: 'j', vowels: 'v', pitch: RISING, length: 0.36 };
const round = (number: Syllable): Syllable[] => [DI, number, JU];

const CALLS: Readonly<Record<string, readonly Syllable[]>> = {
  l_1: round({ vowels: 'i', pitch: HIGH, length: 0.26 }),
  l_2: round({ vowels: 'ar', pitch: FALLING, length: 0.3 }),
  l_3: round({ onset: 's', vowels: 'an', pitch: HIGH, length: 0.28 }),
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

/** Three strokes that call everybody to the ring. */
const summons = () =>
  pressed(
    1.6,
    mixed(
      ...[0, 0.16, 0.36].map((at, i) =>
        after(at, drum({ from: 150, to: 62, decay: 0.16, gain: i === 2 ? 1.5 : 0.9 })),
      ),
      after(0.36, metal(175, GONG, 0.9, 0.8)),
    ),
    { room: 0.25, level: 0.6 },
  );

/** Words are told apart between these frequencies, and music is loud there too: this part of a call is lifted above it. */
const [WORDS_FROM, WORDS_TO] = [500, 4000];

export function callOf(name: string): (() => Float32Array) | null {
  if (name === 'l_101') return summons;
  const words = CALLS[name];
  if (!words) return null;
  return () => {
    const voice = say(CALLER, words, { room: 0.22, drive: 2.2 });
    const stroke = pressed(voice.length / RATE, drum({ from: 140, to: 55, decay: 0.16 }), { level: 0.5 });
    const [above, below] = [filter('high'), filter('low')];
    return voice.map((value, i) => {
      const words = below(above(value, WORDS_FROM), WORDS_TO);
      return Math.tanh(value * 0.4 + words * 5 + stroke[i] * 0.4) * 0.9;
    });
  };
}
