import { clamp } from '../../../src/engine/clamp';
import type { Drawing } from '../../art/Drawing';
import { radians } from '../../art/forms';
import { borne } from '../bearing';
import type { Cel, MoveBrief } from '../contract';
import type { Look } from '../Look';
import type { Pose } from '../Pose';
import { POSES, pose } from '../poses';
import { flying, gathering, SHARE } from './stills';

/**
 * Power that gathers while a super move pauses the fight. It comes in waves: something flies in, reaches the fighter,
 * and makes the fighter stronger. At the end all of it goes into the fighter. The number of waves depends on the time
 * there is.
 */
export interface Swell {
  /** Which wave it is, how many there are, and how far this one has come. */
  readonly wave: number;
  readonly waves: number;
  readonly share: number;
  /** How far the gathered power has gone into the fighter: 0 until shortly before the end. */
  readonly drawnIn: number;
}

export type Span = readonly [from: number, to: number];

/** A fighter who would only stand for more frames than this gathers power instead. */
const MAX_IDLE_FRAMES = 20;

/**
 * Returns when power gathers: while a super move pauses the fight, and wherever the fighter would otherwise only stand.
 */
export function spansOf({ cues, hits, length }: MoveBrief): Span[] {
  return cues.flatMap(({ at, what }): Span[] => {
    if (what === 'super') {
      const to = cues.find((cue) => cue.what === 'release' && cue.at > at)?.at ?? length;
      const isFirst =
        !hits.some(({ from }) => from < at) &&
        cues.every((cue) => cue.at >= at || cue.what === 'jumpToTarget');
      return [[isFirst ? 0 : at, to]];
    }
    if (what !== 'goesOn') return [];
    const busy = Math.max(0, ...hits.map(({ to }) => to), ...cues.map((cue) => (cue.at < at ? cue.at : 0)));
    return at - busy > MAX_IDLE_FRAMES ? [[busy + 6, at]] : [];
  });
}

/** Frames from one wave to the next. */
const WAVE_FRAMES = 26;
/** Frames at the end in which the gathered power goes into the fighter. */
const ABSORB_FRAMES = 10;

export function swellAt(frame: number, from: number, to: number): Swell {
  const last = Math.min(ABSORB_FRAMES, (to - from) / 4);
  const room = to - from - last;
  const waves = Math.max(1, Math.round(room / WAVE_FRAMES));
  const at = clamp(((frame - from) / room) * waves, 0, waves - 0.001);
  const drawnIn = clamp((frame - from - room) / last, 0, 1);
  return { wave: Math.floor(at), waves, share: drawnIn > 0 ? 1 : at % 1, drawnIn };
}

/** Returns the frames on which the fighter reacts: when a wave begins, and when the power goes in. */
export function beatsOf(from: number, to: number): number[] {
  const stages = Array.from({ length: to - from }, (_, i) => {
    const { wave, drawnIn } = swellAt(from + i, from, to);
    return wave + Math.ceil(drawnIn);
  });
  return stages.flatMap((stage, i) => (i > 0 && stage === stages[i - 1] ? [] : [from + i]));
}

/**
 * Returns the fighter's pose for a wave: low and closed, then open and higher each time, and closed again for the last
 * one. Every third wave shows the pose of the attack.
 */
export function risen(beat: number, beats: number, look: Look, own: Pose): Pose {
  if (beat === 0 || beat === beats - 1) return borne(POSES.gather, look);
  const high = MAX_RISE * (beat / (beats - 2));
  const pose = beat % 3 === 0 ? own : borne(beat % 3 === 1 ? HANGING : POSES.call, look);
  return { ...pose, at: [0, -high] };
}

/** How far the fighter rises: the screen ends not far above the head. */
const MAX_RISE = 11;
/** Hangs as if held by the chest. */
const HANGING = pose([0, -31], -14, -14, [-16, 4], [17, 1], [5, -4], [-4, -4], 150, 'shout', {
  bow: -22,
  hands: 'open',
});

/** Height of the chest, where the power goes into the fighter. */
const HEART = -40;
/** Height of the middle of the pieces that fly in. */
const MIDDLE = -64;

/** Comes quickly and a little too far, then settles. */
const thrown = (share: number): number => {
  const back = share - 1;
  return 1 + 2.7 * back ** 3 + 1.7 * back ** 2;
};

/**
 * Returns the cels of gathering power. `shadow` is the drawing of the form that will attack, which already rises behind
 * the fighter. Without it only the ring round the feet is drawn.
 */
export function gatherCels(from: number, to: number, look: Look, shadow: Drawing | null): Cel[] {
  const cels: Cel[] = [];
  for (let at = from; at < to; ) {
    const swell = swellAt(at, from, to);
    const time = { from: at, hold: Math.min(swell.drawnIn > 0 ? 2 : 3, to - at) };
    cels.push({ ...time, drawing: gathering(look, Math.floor((at - from) / 3) % 3), ...ringAt(swell) });
    if (shadow && swell.waves > 1 && swell.drawnIn === 0)
      cels.push({ ...time, drawing: flying(look, swell.wave % 3), ...flightAt(swell) });
    const behind = shadow && shadowAt(swell);
    if (behind) cels.push({ ...time, drawing: shadow, ...behind });
    at += time.hold;
  }
  return cels;
}

type Place = Omit<Cel, 'from' | 'hold' | 'drawing'>;

/** A ring round the feet, which gets higher and wider with every wave. */
function ringAt({ wave, waves, share, drawnIn }: Swell): Place {
  const grown = (wave + (waves > 1 ? thrown(Math.min(1, share * 2.4)) : share)) / waves;
  const size = ((0.6 + 0.8 * grown) * (1 - 0.75 * drawnIn ** 2)) / SHARE;
  // Where more than the ring is drawn, it stays low, so that the fighter is seen above it.
  const high = waves > 2 ? 0.3 + 0.35 * grown : 1;
  return { layer: 'round', stretchX: size, stretchY: size * high };
}

/** Pieces that fly to the chest, faster and faster: from all sides, then from above, then out of the ground. */
function flightAt({ wave, share }: Swell): Place {
  const far = 1 - share ** 2;
  const way = wave % 3;
  const size = 0.3 + (way === 0 ? 1.2 : 0.7) * far;
  const turn = [50, -24, 24][way] * share;
  const lift = [0, -110, 90][way] * far;
  const [sin, cos] = [Math.sin(radians(turn)), Math.cos(radians(turn))];
  return {
    layer: 'front',
    x: MIDDLE * size * sin,
    y: HEART - MIDDLE * size * cos + lift,
    turn,
    stretchX: size / SHARE,
    stretchY: size / SHARE,
    alpha: Math.min(1, share * 5),
  };
}

/**
 * The form that will attack. After the first waves it rises out of the ground, higher with each, and at the end goes
 * into the fighter.
 */
function shadowAt({ wave, waves, share, drawnIn }: Swell): Place | null {
  const begins = Math.max(1, Math.floor(waves / 3));
  if (wave < begins) return null;
  const grown = (wave - begins + thrown(Math.min(1, share * 2))) / (waves - begins);
  return {
    layer: 'far',
    grounded: true,
    stretchX: ((0.7 + 0.25 * grown) * (1 - 0.9 * drawnIn)) / SHARE,
    stretchY: ((0.12 + 0.83 * grown) * (1 - 0.4 * drawnIn)) / SHARE,
    alpha: (0.35 + 0.35 * grown) * (1 - 0.5 * drawnIn),
  };
}
