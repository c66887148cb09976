import { HitType } from '../../src/content/HitType';
import { clamp } from '../../src/engine/clamp';
import { Dice } from '../art/Dice';
import type { MoveBrief } from '../figure/contract';
import { kindOf } from '../figure/supers/kinds';
import type { VoiceOf } from './contract';
import { noiseOf } from './effectSounds';
import { RATE } from './synth/parts';
import { type Speaker, type Syllable, say } from './synth/throat';
import type { Colour, Cries, Height, Temper, Voicing } from './Voicing';

type Throat = Pick<Speaker, 'pitch' | 'throat'>;

const MAN: Throat = { pitch: 128, throat: 1 };
const WOMAN: Throat = { pitch: 205, throat: 1.13 };
const CHILD: Throat = { pitch: 285, throat: 1.26 };

const BODIES = { man: MAN, woman: WOMAN, child: CHILD };

/** Factors for the pitch of a voice and for its resonances. */
const HEIGHTS: Readonly<Record<Height, readonly [higher: number, narrower: number]>> = {
  deep: [0.74, 0.91],
  low: [0.9, 0.97],
  light: [1.17, 1.02],
  boyish: [1.4, 1.08],
  sweet: [1.2, 1.05],
};

const COLOURS: Readonly<Record<Colour, Partial<Speaker>>> = {
  strong: { force: 12 },
  rough: { rough: 0.7 },
  breathy: { breath: 0.5, force: 5 },
};

/** Age from which a voice trembles. */
const TREMBLE_AGE = 60;

export function speakerOf({ body, age, sound, seeds }: Voicing): Speaker {
  let { pitch, throat } = BODIES[body];
  let colours: Partial<Speaker> = {};
  for (const word of sound) {
    if (word in COLOURS) colours = { ...colours, ...COLOURS[word as Colour] };
    else {
      const [higher, narrower] = HEIGHTS[word as Height];
      [pitch, throat] = [pitch * higher, throat * narrower];
    }
  }
  // Voices with the same description still differ a little.
  const own = seeds[0] / 1000;
  return {
    pitch: pitch * (0.94 + own * 0.12),
    throat: throat * (0.97 + own * 0.06),
    breath: 0.16,
    rough: 0.2,
    force: 8,
    shake: age < TREMBLE_AGE ? 0 : 0.02,
    ...colours,
  };
}

/** Factors for the length and the pitch of cries. */
const TEMPERS: Readonly<Record<Temper, readonly [length: number, height: number]>> = {
  brisk: [0.78, 1.05],
  slow: [1.3, 0.93],
  merry: [0.95, 1.12],
  dry: [0.82, 0.9],
  dramatic: [1.2, 1.1],
};

const ONSETS = ['h', 'x', 'd', 'k', 'j', 'zh', 'sh', undefined] as const;
const OPEN = ['a', 'o', 'ia', 'ao', 'ei', 'ua', 'ai', 'ea'] as const;
const CLOSED = ['e', 'u', 'ei', 'o', 'ou', 'v', 'en', 'i'] as const;

/** Returns the cries of one fighter or assist, with their syllables, length and tune. */
function criesOf({ temper, seeds, cries }: Voicing): Cries {
  const dice = new Dice(seeds[1]);
  let [long, high] = [dice.between(0.85, 1.18), dice.between(0.95, 1.08)];
  for (const word of temper) {
    const [length, height] = TEMPERS[word];
    [long, high] = [long * length, high * height];
  }
  long = clamp(long, 0.65, 1.6);
  const pick = <T>(from: readonly T[]): T => from[Math.floor(dice.between(0, from.length - 0.001))];
  const habit = pick(ONSETS);
  const cry = (vowels: string, tune: Syllable['pitch'], length: number, onset = habit): Syllable => {
    const bent = tune.map((pitch) => pitch * high * dice.between(0.92, 1.08));
    const syllable = {
      vowels,
      pitch: bent as unknown as Syllable['pitch'],
      length: length * long * dice.between(0.9, 1.12),
    };
    return onset ? { ...syllable, onset } : syllable;
  };
  const pain = (vowels: string, tune: Syllable['pitch'], length: number) => ({
    ...cry(vowels, tune, length),
    onset: undefined,
  });
  const laugh = cry(pick(['a', 'e', 'o', 'i']), [1.1, 1, 0.9], 0.09, 'h');
  return {
    snd_call1: [cry(pick(OPEN), [1.5, 1.75, 1.2], 0.15)],
    snd_call2: [cry(pick(CLOSED), [1.4, 1.9, 1.5], 0.16)],
    snd_call3: [cry(pick(OPEN), [1.7, 1.5, 1.1], 0.15, pick(ONSETS))],
    snd_call4: [cry(pick(OPEN), [1.5, 2.1, 1.6], 0.2, pick(ONSETS))],
    snd_shout: [cry(pick(CLOSED), [1.3, 1.5, 1.6], 0.12), cry(pick(OPEN), [1.7, 2.3, 1.5], 0.5)],
    snd_hurt1: [pain(pick(CLOSED), [1.7, 1.3, 0.95], 0.16)],
    snd_hurt2: [pain(pick(OPEN), [1.9, 1.6, 1.1], 0.2)],
    snd_hurtfly: [pain(pick(OPEN), [1.7, 2.1, 1.2], 0.42)],
    snd_die: [pain(pick(OPEN), [2, 2.2, 0.85], 0.75)],
    snd_laugh: [1.6, 1.5, 1.4, 1.25].map((height) => ({
      ...laugh,
      pitch: [height * 1.1, height, height * 0.9] as const,
    })),
    ...cries,
  };
}

/** Returns the cry that fits a sound name, since each fighter's table may use names of its own. */
const criedLike = (name: string): string => {
  if (/^snd_(call[1-4]|shout|hurt[12]|hurtfly|die|laugh)$/.test(name)) return name;
  if (/hurtfly/.test(name)) return 'snd_hurtfly';
  if (/hurt/.test(name)) return 'snd_hurt2';
  if (/die|dead/.test(name)) return 'snd_die';
  return `snd_call${([...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 4) + 1}`;
};

/** The sound of launching a projectile or an attack, by its type of hit. */
const CAST_SOUNDS: Readonly<Record<number, string>> = {
  [HitType.FIRE]: 'snd_cast_fire',
  [HitType.ICE]: 'snd_cast_ice',
  [HitType.ELECTRIC]: 'snd_cast_dian',
};

const BLADES: readonly number[] = [HitType.KAN, HitType.KAN_HEAVY];

/** Frames below which two landings would be heard as one. */
const MIN_LANDING_GAP_FRAMES = 15;

/** Returns the frames on which a super move lands: its first hit or launch, and its strongest hit. */
function landings({ hits, cues }: MoveBrief): number[] {
  const damaging = hits.filter(({ power }) => power > 0);
  const first = damaging[0]?.from ?? cues.find(({ what }) => what === 'shot' || what === 'call')?.at;
  if (first === undefined) return [];
  const worst = damaging.reduce((a, b) => (b.power > a.power ? b : a), damaging[0])?.from ?? first;
  return worst - first < MIN_LANDING_GAP_FRAMES ? [first] : [first, worst];
}

/** Returns the sounds of a move. A swing is heard before its hit; only some attacks have a cry. */
function heardIn(brief: MoveBrief): { at: number; sound: string }[] {
  const { label, hits, cues } = brief;
  const heard: { at: number; sound: string }[] = [];
  let last = -9;
  hits.forEach(({ from, hitType, away }) => {
    if (from - last < 4) return;
    last = from;
    const swing = away || HitType.isHeavy(hitType) ? 'snd_swing_heavy' : 'snd_swing';
    heard.push({
      at: Math.max(0, from - 2),
      sound: BLADES.includes(hitType) && !away ? 'snd_swing_blade' : swing,
    });
  });
  for (const { at, what } of cues) {
    if (what === 'super') heard.push({ at, sound: 'snd_shout' });
    if (what === 'shot' || what === 'call') {
      heard.push({ at: Math.max(0, at - 1), sound: CAST_SOUNDS[hits[0]?.hitType ?? 0] ?? 'snd_cast' });
    }
  }
  const first = hits[0]?.from ?? cues.find(({ what }) => what === 'shot')?.at;
  const isSuper = cues.some(({ what }) => what === 'super');
  if (kindOf(brief)) heard.push(...landings(brief).map((at) => ({ at, sound: 'snd_super' })));
  const digit = Number(/\d+/.exec(label)?.[0] ?? 1);
  // In a chain, every second attack has no cry.
  if (first !== undefined && !isSuper && (digit % 2 === 1 || /招|摔|跳/.test(label))) {
    const loud = hits.some(({ away }) => away) ? 4 : 1 + ((label.charCodeAt(0) + digit) % 3);
    heard.push({ at: Math.max(0, first - 2), sound: `snd_call${loud}` });
  }
  if (label === '胜利') heard.push({ at: 6, sound: 'snd_laugh' });
  return heard;
}

export const voiceOf: VoiceOf = (voicing) => {
  const [speaker, cries] = [speakerOf(voicing), criesOf(voicing)];
  const cryOf = (name: string) => () =>
    say(speaker, cries[criedLike(name)], {
      drive: 1.4,
      room: 0.1,
      level: name.startsWith('snd_call') ? 0.48 : 0.7,
    });
  return {
    move: heardIn,
    sound: (name) => ({ name, rate: RATE, render: () => [(noiseOf(name) ?? cryOf(name))()] }),
  };
};
