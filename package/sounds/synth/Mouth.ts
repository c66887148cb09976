import { Resonance } from './Resonance';

type Vowel = readonly [first: number, second: number, third: number];

/** The three resonances that distinguish vowels, in hertz, for a grown man. */
const VOWELS: Readonly<Record<string, Vowel>> = {
  a: [800, 1250, 2600],
  e: [520, 1500, 2500],
  i: [290, 2250, 3000],
  o: [480, 860, 2450],
  u: [320, 700, 2300],
  v: [280, 1850, 2250],
  n: [260, 1350, 2300],
  r: [470, 1320, 1700],
};

/** Two higher resonances that hardly move. They make a voice carry. */
const CARRYING = [3350, 4250] as const;
/** Bandwidth of each resonance in hertz: the wider, the sooner it fades. */
const WIDTHS = [90, 110, 170, 220, 300] as const;
/** Speed of the change between vowels. Above 1, so that a vowel is reached early and then held. */
const VOWEL_SPEED = 1.5;

export const between = (from: number, to: number, share: number): number => from + (to - from) * share;
export const softly = (share: number): number => share * share * (3 - 2 * share);

/** Throat and mouth, moving from vowel to vowel. */
export class Mouth {
  private readonly hollows = WIDTHS.map(() => new Resonance());
  private readonly vowels: readonly Vowel[];

  constructor(
    vowels: string,
    private readonly throat: number,
    private readonly breath: number,
    /** The second resonance of the consonant, from which the tongue starts. */
    private readonly tongue: number | undefined,
  ) {
    this.vowels = [...vowels].map((vowel) => VOWELS[vowel]);
  }

  /** Sets the resonances. `way` runs through the vowels, `settled` from the consonant into the first, 0 to 1. */
  shape(way: number, settled: number, pitch: number): void {
    const { vowels, throat, tongue } = this;
    const place = way * (vowels.length - 1);
    const at = Math.floor(place);
    const next = vowels[Math.min(vowels.length - 1, at + 1)];
    const share = softly(Math.min(1, (place - at) * VOWEL_SPEED));
    const tones = [...vowels[at].map((tone, k) => between(tone, next[k], share)), ...CARRYING];
    if (tongue) tones[1] = between(tongue, tones[1], softly(settled));
    // A high cry needs an open mouth, which raises the first resonance.
    tones[0] = Math.max(tones[0], (pitch * 1.05) / throat);
    tones.forEach((tone, k) => {
      this.hollows[k].tune(tone * throat, WIDTHS[k] * (1 + this.breath * 0.6));
    });
  }

  pass(sound: number): number {
    return this.hollows.reduce((value, hollow) => hollow.pass(value), sound);
  }
}
