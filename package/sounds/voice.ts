import { assists, fighters } from '../../src/content/characters';
import { HitType } from '../../src/content/HitType';
import { clamp } from '../../src/engine/clamp';
import { Dice } from '../art/Dice';
import type { MoveBrief } from '../figure/contract';
import { kindOf } from '../figure/supers/kinds';
import { noiseOf } from './blows';
import type { VoiceOf } from './contract';
import { RATE } from './synth/parts';
import { type Speaker, type Syllable, say } from './synth/throat';

type Throat = Pick<Speaker, 'pitch' | 'throat'>;

const MAN: Throat = { pitch: 128, throat: 1 };
const WOMAN: Throat = { pitch: 205, throat: 1.13 };
const CHILD: Throat = { pitch: 285, throat: 1.26 };

/** What the description of a voice says about it: how much higher than others it is, and how much narrower the throat. */
const HEIGHTS: readonly (readonly [word: RegExp, higher: number, narrower: number])[] = [
  [/\bbass|booming|deep|low grunts/i, 0.74, 0.91],
  [/baritone|contralto|\blow\b/i, 0.9, 0.97],
  [/tenor|mezzo|light|young/i, 1.17, 1.02],
  [/\bboy/i, 1.4, 1.08],
  [/silvery|sweet|high|squeaky|chirp|tiny|shrill/i, 1.2, 1.05],
];

const COLOURS: readonly (readonly [word: RegExp, change: Partial<Speaker>])[] = [
  [/strong|loud|bright|shout|ringing|enormous|huge|roar|clear|heroic/i, { force: 12 }],
  [/rough|gravel|crack|creak|hoarse|husky/i, { rough: 0.7 }],
  [/breath|whisper|soft|muffled/i, { breath: 0.5, force: 5 }],
];

/** From this age on a voice trembles. */
const OLD = 60;

const seedOf = (text: string): number =>
  [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 1_000_003, 7);

export function speakerOf(id: string): Speaker {
  const life = (fighters[id] ?? assists[id])?.life;
  const told = Object.values(life ?? {}).join(' ');
  const age = Number(/\d+/.exec(life?.who ?? '')?.[0] ?? 35);
  // The first word of this kind is about himself.
  const isWoman = /\b(?:(she|hers?|mother|girl)|he|his|him)\b/i.exec(told)?.[1] !== undefined;
  const body = age < 14 ? CHILD : isWoman ? WOMAN : MAN;
  // What somebody says is not how he says it.
  const voice = (life?.voice ?? '').replace(/".*?"/g, '');
  let { pitch, throat } = body;
  for (const [word, higher, narrower] of HEIGHTS) {
    if (word.test(voice)) [pitch, throat] = [pitch * higher, throat * narrower];
  }
  const plain = { breath: 0.16, rough: 0.2, force: 8, shake: age < OLD ? 0 : 0.02 };
  const colours = COLOURS.filter(([word]) => word.test(voice)).map(([, change]) => change);
  // Families speak alike; everybody else differs a little even when described in the same words.
  const own = (seedOf(voice) % 1000) / 1000;
  return Object.assign(
    { pitch: pitch * (0.94 + own * 0.12), throat: throat * (0.97 + own * 0.06), ...plain },
    ...colours,
  );
}

/** How a temper shouts: length and height of a cry against the usual. */
const TEMPERS: readonly (readonly [word: RegExp, length: number, height: number])[] = [
  [/brisk|quick|eager|impatient|restless|fast|nervous|sharp|short/i, 0.78, 1.05],
  [/slow|lazy|sleepy|calm|patient|thoughtful|gentle|dreamy|easy/i, 1.3, 0.93],
  [/merry|playful|cheek|laugh|fearless|curious|bright|jolly/i, 0.95, 1.12],
  [/laconic|few words|grim|stern|dry|silent|proud/i, 0.82, 0.9],
  [/dramatic|vain|loud|boast|hot|angry|fierce/i, 1.2, 1.1],
];

const ONSETS = ['h', 'x', 'd', 'k', 'j', 'zh', 'sh', undefined] as const;
const OPEN = ['a', 'o', 'ia', 'ao', 'ei', 'ua', 'ai', 'ea'] as const;
const CLOSED = ['e', 'u', 'ei', 'o', 'ou', 'v', 'en', 'i'] as const;

type Cries = Readonly<Record<string, readonly Syllable[]>>;

/** Who should cry otherwise than his life lets expect. */
const OWN: Readonly<Record<string, Partial<Cries>>> = {
  // She calls from terrace to terrace.
  folem: { snd_call4: [{ vowels: 'iou', pitch: [1.3, 1.5, 2.2], length: 0.24 }] },
};

/** The cries of one person: his own syllables, their length and tune, out of what is told of him. */
function criesOf(id: string): Cries {
  const life = (fighters[id] ?? assists[id])?.life;
  const temper = `${life?.temper ?? ''} ${life?.voice ?? ''}`;
  const dice = new Dice(seedOf(`${life?.who ?? id}${temper}`));
  let [long, high] = [dice.between(0.85, 1.18), dice.between(0.95, 1.08)];
  for (const [word, length, height] of TEMPERS) {
    if (word.test(temper)) [long, high] = [long * length, high * height];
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
    ...(OWN[id] as Cries | undefined),
  };
}

/** The family of a sound whose exact name is a fighter's own affair. */
const criedLike = (name: string): string => {
  if (/^snd_(call[1-4]|shout|hurt[12]|hurtfly|die|laugh)$/.test(name)) return name;
  if (/hurtfly/.test(name)) return 'snd_hurtfly';
  if (/hurt/.test(name)) return 'snd_hurt2';
  if (/die|dead/.test(name)) return 'snd_die';
  return `snd_call${([...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 4) + 1}`;
};

const CASTS: Readonly<Record<number, string>> = {
  [HitType.FIRE]: 'snd_cast_fire',
  [HitType.ICE]: 'snd_cast_ice',
  [HitType.ELECTRIC]: 'snd_cast_dian',
};

const BLADES: readonly number[] = [HitType.KAN, HitType.KAN_HEAVY];

/** Less than this apart, two landings would be one noise. */
const APART = 15;

/** When a super move sets down: with its first blow or what it lets go, and again with its worst. */
function landings({ hits, cues }: MoveBrief): number[] {
  const blows = hits.filter(({ power }) => power > 0);
  const first = blows[0]?.from ?? cues.find(({ what }) => what === 'shot' || what === 'call')?.at;
  if (first === undefined) return [];
  const worst = blows.reduce((a, b) => (b.power > a.power ? b : a), blows[0])?.from ?? first;
  return worst - first < APART ? [first] : [first, worst];
}

/** Strikes are heard before they land; only some of them are worth a shout. */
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
      heard.push({ at: Math.max(0, at - 1), sound: CASTS[hits[0]?.hitType ?? 0] ?? 'snd_cast' });
    }
  }
  const first = hits[0]?.from ?? cues.find(({ what }) => what === 'shot')?.at;
  const isSuper = cues.some(({ what }) => what === 'super');
  if (kindOf(brief)) heard.push(...landings(brief).map((at) => ({ at, sound: 'snd_super' })));
  const digit = Number(/\d+/.exec(label)?.[0] ?? 1);
  // In a chain every second blow is silent work.
  if (first !== undefined && !isSuper && (digit % 2 === 1 || /招|摔|跳/.test(label))) {
    const loud = hits.some(({ away }) => away) ? 4 : 1 + ((label.charCodeAt(0) + digit) % 3);
    heard.push({ at: Math.max(0, first - 2), sound: `snd_call${loud}` });
  }
  if (label === '胜利') heard.push({ at: 6, sound: 'snd_laugh' });
  return heard;
}

export const voiceOf: VoiceOf = (id) => {
  const [speaker, cries] = [speakerOf(id), criesOf(id)];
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
