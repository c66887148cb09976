import { assists, fighters } from '../../src/content/characters';
import { HitType } from '../../src/content/HitType';
import type { MoveBrief } from '../figure/contract';
import { noiseOf } from './blows';
import type { VoiceOf } from './contract';
import { RATE } from './synth/parts';
import { type Speaker, type Syllable, say } from './synth/throat';

/** What the description of a voice says about the throat it comes from. */
const WORDS: readonly (readonly [word: RegExp, change: Partial<Speaker>])[] = [
  [/tenor|baritone|man\b/i, { pitch: 150, throat: 1 }],
  [/baritone/i, { pitch: 118, throat: 0.95 }],
  [/alto|woman|contralto/i, { pitch: 205, throat: 1.12 }],
  [/mezzo|silvery|sweet/i, { pitch: 250, throat: 1.16 }],
  [/girl|chirp|squeaky|high/i, { pitch: 300, throat: 1.22 }],
  [/\bboy/i, { pitch: 225, throat: 1.16 }],
  [/tiny|shrill|child/i, { pitch: 345, throat: 1.3 }],
  [/bass|booming|deep|low grunts/i, { pitch: 92, throat: 0.88 }],
  [/rough|gravel|crack|creak|hoarse|husky/i, { rough: 0.7 }],
  [/breath|whisper|soft|muffled/i, { breath: 0.55 }],
];

function speakerOf(id: string): Speaker {
  const voice = (fighters[id] ?? assists[id])?.life?.voice ?? '';
  const plain: Speaker = { pitch: 160, throat: 1.02, breath: 0.16, rough: 0.2 };
  const changes = WORDS.filter(([word]) => word.test(voice)).map(([, change]) => change);
  const speaker: Speaker = Object.assign({}, plain, ...changes);
  // Families speak alike; everybody else differs a little even when described in the same words.
  const own = [...voice].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 1000, 7) / 1000;
  return {
    ...speaker,
    pitch: speaker.pitch * (0.94 + own * 0.12),
    throat: speaker.throat * (0.97 + own * 0.06),
  };
}

const cry = (
  vowels: string,
  pitch: Syllable['pitch'],
  length: number,
  onset: 'h' | 'x' | 'd' = 'h',
): Syllable[] => [{ onset, vowels, pitch, length }];

const CRIES: Readonly<Record<string, readonly Syllable[]>> = {
  snd_call1: cry('a', [1.5, 1.75, 1.2], 0.15),
  snd_call2: cry('ei', [1.4, 1.9, 1.5], 0.16),
  snd_call3: cry('o', [1.7, 1.5, 1.1], 0.15),
  snd_call4: cry('ia', [1.5, 2.1, 1.6], 0.2, 'x'),
  snd_shout: [...cry('ei', [1.3, 1.5, 1.6], 0.12), ...cry('a', [1.7, 2.3, 1.5], 0.52)],
  snd_hurt1: [{ vowels: 'u', pitch: [1.7, 1.3, 0.95], length: 0.16 }],
  snd_hurt2: [{ vowels: 'ea', pitch: [1.9, 1.6, 1.1], length: 0.2 }],
  snd_hurtfly: [{ vowels: 'ao', pitch: [1.7, 2.1, 1.2], length: 0.42 }],
  snd_die: [{ vowels: 'ao', pitch: [2, 2.2, 0.85], length: 0.8 }],
  snd_laugh: [1.6, 1.5, 1.4, 1.25].flatMap((height) => cry('a', [height * 1.1, height, height * 0.9], 0.09)),
};

/** The family of a sound whose exact name is a fighter's own affair. */
const criedLike = (name: string): string => {
  if (name in CRIES) return name;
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

/** Strikes are heard before they land; only some of them are worth a shout. */
function heardIn({ label, hits, cues }: MoveBrief): { at: number; sound: string }[] {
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
  const speaker = speakerOf(id);
  const cryOf = (name: string) => () =>
    say(speaker, CRIES[criedLike(name)], {
      drive: 2,
      room: 0.1,
      level: name.startsWith('snd_call') ? 0.55 : 0.75,
    });
  return {
    move: heardIn,
    sound: (name) => ({ name, rate: RATE, render: () => [(noiseOf(name) ?? cryOf(name))()] }),
  };
};
