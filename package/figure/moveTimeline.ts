import { clamp } from '../../src/engine/clamp';
import { IDLE_POSES, type IdlePose } from '../../src/fighter/idlePoses';
import { actKeys, pressed } from './acting';
import type { Moment } from './acts';
import { type Aloft, aloft, borne, flinchOf, guardOf, lieOf, standOf, strideOf } from './bearing';
import type { Cue, HitBrief, MoveBrief } from './contract';
import { faceFree, faceShown } from './faceFree';
import { pastimeKeys } from './idling';
import type { Look } from './Look';
import { between, distance, type Pose } from './Pose';
import { POSES, type PoseName, STRIKES, type Strike, type StrikeOrName } from './poses';
import { type Kind, kindOf, poseOf as superPose } from './supers/kinds';
import { around } from './supers/superMoves';
import { beatsOf, risen, spansOf } from './supers/swell';

/**
 * A pose at a frame, and how the body reaches it: at once, quickly at first, from rest to rest, or at a steady speed.
 */
export interface Key {
  readonly at: number;
  readonly pose: Pose;
  readonly by: 'snap' | 'out' | 'even' | 'along';
}

/** The trail that a strike leaves in the air, up to the hit box that it must cover. */
export interface Trail {
  readonly at: number;
  readonly strike: Strike;
  /** The strike's `hit` pose, adapted to this body and hit box. */
  readonly hit: Pose;
  readonly box: HitBrief['box'];
  readonly heavy: boolean;
}

export interface MoveTimeline {
  readonly keys: readonly Key[];
  readonly trails: readonly Trail[];
  /** Frames between which power gathers for a super move. */
  readonly glow: readonly (readonly [from: number, to: number])[];
}

/** A pose that is held for some frames, with the poses before and after it. */
interface HeldPose {
  readonly from: number;
  readonly to: number;
  readonly coil: Pose | null;
  readonly hit: Pose;
  readonly follow: Pose | null;
}

/**
 * Frames from one strike of a flurry to the next. A flurry is a row of quick strikes during one long hit. Faster
 * strikes could not be told apart.
 */
const FLURRY_FRAMES = 5;

/** Frames from the end of a strike back to the stand. */
const RECOVERY_FRAMES = 8;

const poseOf = (look: Look, name: PoseName | Aloft): Pose => {
  if (name === 'stand') return standOf(look);
  return name === 'rise' || name === 'top' || name === 'fall' ? aloft(look, name) : borne(POSES[name], look);
};

/** A recovery pose must differ from the stand by more than this, or the two would be confused. */
const MIN_STAND_DISTANCE = 15;
/** Direction of a weapon that hangs down, in degrees. */
const HANGING = 70;

/**
 * Lowers a recovery pose that looks like the stand, so that the fighter doesn't seem ready while still open to attacks.
 */
function lowered(follow: Pose, look: Look): Pose {
  if (distance(follow, standOf(look)) > MIN_STAND_DISTANCE) return follow;
  const { hip, near, far, front, back, lean, head, arm } = follow;
  return {
    ...follow,
    hip: [hip[0] + 4, hip[1] + 7],
    lean: lean + 20,
    head: head - 8,
    near: [near[0] + 1, near[1] + 7],
    far: [far[0] - 3, far[1] + 7],
    front: [front[0] + 6, front[1] / 2],
    back: [back[0] - 4, back[1] / 2],
    // The weapon turns the shorter way: from over the shoulder it sinks behind the back, not past the face.
    arm: arm + clamp(((HANGING - arm + 540) % 360) - 180, -50, 50),
  };
}

export function strikeOf(look: Look, strike: StrikeOrName): Strike {
  // A look's own strike is drawn as written: the bearing doesn't change it.
  const isOwn = typeof strike !== 'string';
  const { coil, hit, follow, trail } = isOwn ? strike : STRIKES[strike];
  return {
    coil: isOwn ? coil : borne(coil, look),
    hit: faceFree(isOwn ? hit : borne(hit, look), look),
    follow: faceShown(isOwn ? lowered(follow, look) : borne(follow, look), look),
    trail,
  };
}

/**
 * Returns the poses of a move and their frames: the body winds up, hits at once, holds the pose while the hit box is
 * active, and recovers.
 */
export function timelineOf(brief: MoveBrief, look: Look): MoveTimeline {
  // The end of a jump without an attack looks like any other landing.
  const isSoft = hasLanded(brief) && !brief.cues.some(({ what }) => what === 'shot' || what === 'call');
  const known = COMMON_MOVES[isSoft ? '落地' : brief.label];
  if (known && brief.hits.length === 0) return { keys: known(brief, look), trails: [], glow: [] };
  const trails: Trail[] = [];
  const kind = kindOf(brief);
  const acts = [
    ...(kind && !look.supers?.[kind]?.strikes
      ? superPoses(brief, look, kind)
      : strikePoses(brief, look, trails)),
    ...gestures(brief, look),
    ...spansOf(brief).flatMap(([from, to]) => rising(from + 2, to, look, kind)),
  ].sort((a, b) => a.from - b.from);
  const rest = poseOf(look, brief.air ? 'top' : 'stand');
  const keys: Key[] = [{ at: 0, pose: startOf(brief, look, rest), by: 'snap' }];
  let free = 0;
  let last: HeldPose | null = null;
  for (const act of acts) {
    if (last && act.from < last.from + 2) continue;
    // A new action cuts the last one short: keys after its start are removed.
    while (keys.length > 1 && keys[keys.length - 1].at >= act.from) keys.pop();
    if (last?.follow && act.from - free >= 4) keys.push({ at: free + 2, pose: last.follow, by: 'out' });
    const room = act.from - free;
    // The body winds up early, and holds that pose until the strike.
    if (act.coil && room >= 2) {
      const wound = Math.max(free + (room > 2 ? 1 : 0), act.from - Math.max(2, Math.round(room * 0.45)));
      keys.push({ at: wound, pose: act.coil, by: 'out' });
    }
    keys.push({ at: act.from, pose: act.hit, by: act.coil ? 'snap' : 'out' });
    if (act.to - act.from > 2) keys.push({ at: act.to - 1, pose: settle(act.hit), by: 'even' });
    free = act.to;
    last = act;
  }
  if (last) {
    const left = brief.length - free;
    const end = brief.length - 1;
    const isShort = left < 5;
    if (last.follow && left >= 3) keys.push({ at: free + (isShort ? 1 : 2), pose: last.follow, by: 'out' });
    // The fighter stays in the recovery pose, which shows how long the opening lasts, and then returns quickly.
    const back = Math.min(free + 12, brief.length - RECOVERY_FRAMES);
    if (last.follow && back > free + 3) keys.push({ at: back, pose: panting(last.follow), by: 'even' });
    if (!isShort)
      keys.push({ at: Math.min(end, Math.max(back, free) + RECOVERY_FRAMES), pose: rest, by: 'even' });
    else if (left >= 2) keys.push({ at: end, pose: between(last.follow ?? last.hit, rest, 0.6), by: 'even' });
  } else if (brief.air && brief.label.startsWith('跳')) {
    // This part of a jump has no hit. It shows the jump's attack before or after the part that hits.
    const [strike] = strikesOf(brief, look, null);
    const { coil, hit, follow } = strikeOf(look, strike);
    if (brief.repeat) keys[0] = { at: 0, pose: hit, by: 'snap' };
    else keys.push({ at: 2, pose: /[2-9]$/.test(brief.label) ? follow : coil, by: 'out' });
  } else if (brief.length > RECOVERY_FRAMES) {
    // A move without any action shows a gesture. In a shorter move that would look like a twitch.
    keys.push(
      { at: brief.length * 0.4, pose: poseOf(look, 'call'), by: 'out' },
      { at: brief.length - 1, pose: rest, by: 'even' },
    );
  }
  return { keys: crisp(ordered(keys)), trails, glow: spansOf(brief) };
}

const ordered = (keys: readonly Key[]): Key[] =>
  [...keys]
    .sort((a, b) => a.at - b.at)
    .filter((key, i, all) => i === all.length - 1 || all[i + 1].at > key.at);

/** Holds poses and leaves them quickly: a body that always moves seems to weigh nothing. */
const crisp = (keys: readonly Key[]): Key[] =>
  keys.flatMap((key, i) => {
    const last = keys[i - 1];
    const isSlow = last && key.by !== 'snap' && key.at - last.at > RECOVERY_FRAMES + 2;
    return isSlow ? [{ at: key.at - RECOVERY_FRAMES, pose: last.pose, by: 'even' as const }, key] : [key];
  });

/** A pose that is held during a hit still moves a little. */
const settle = (pose: Pose): Pose => ({
  ...pose,
  hip: [pose.hip[0] + 1.2, pose.hip[1] + 0.6],
  lean: pose.lean + 2,
});

/** Breathing, during a recovery or a long stagger. */
const panting = (pose: Pose): Pose => ({
  ...pose,
  hip: [pose.hip[0] - 0.6, pose.hip[1] - 1.8],
  lean: pose.lean - 5,
});

/** True for the part of a jump that plays after the landing. */
const hasLanded = ({ label, air }: Pick<MoveBrief, 'label' | 'air'>): boolean =>
  label.startsWith('跳') && !air;

function startOf(brief: MoveBrief, look: Look, rest: Pose): Pose {
  const { after, air } = brief;
  if (hasLanded(brief)) return poseOf(look, 'land');
  if (!after || air) return rest;
  const before = strikesOf({ label: after, air }, look, null).at(-1);
  return before ? between(rest, strikeOf(look, before).follow, 0.55) : rest;
}

/** Poses of the strikes of a move, one for each hit or several for a long hit. Adds their trails to `trails`. */
function strikePoses(brief: MoveBrief, look: Look, trails: Trail[]): HeldPose[] {
  const starts = [...new Set(brief.hits.map((hit) => hit.from))].sort((a, b) => a - b);
  const acts: HeldPose[] = [];
  let count = 0;
  starts.forEach((from, i) => {
    const together = brief.hits.filter((hit) => hit.from === from);
    const largest = together.reduce((a, b) => (b.box[2] * b.box[3] > a.box[2] * a.box[3] ? b : a));
    const hit = { ...largest, box: around(together) };
    const end = Math.min(
      Math.max(...together.map(({ to }) => to)),
      starts[i + 1] ?? brief.length,
      brief.length,
    );
    if (brief.label.startsWith('摔') && hit.power === 0) {
      acts.push({ from, to: end, coil: null, hit: poseOf(look, 'grab'), follow: null });
      return;
    }
    const names = strikesOf(brief, look, hit);
    for (let at = from; at < end; at += FLURRY_FRAMES) {
      const strike = withWeight(strikeOf(look, names[count++ % names.length]));
      // An attack on the way down keeps its pose until the landing.
      const falls = brief.air && /down|thrust|burst/.test(strike.trail);
      const to = falls || end - at < FLURRY_FRAMES + 3 ? end : at + FLURRY_FRAMES;
      // Between two strikes of a flurry the arm comes back, and the next one aims a little higher or lower.
      const hurts = to === end ? to : to - 2;
      const dealt = varied(aimed(strike.hit, hit.box), (at - from) / FLURRY_FRAMES);
      acts.push({ from: at, to: hurts, coil: strike.coil, hit: dealt, follow: strike.follow });
      trails.push({ at, strike, hit: dealt, box: hit.box, heavy: hit.away || hit.power >= 100 });
      if (to === end) break;
    }
  });
  return acts;
}

/** Frames for which the pose of a super move without an attack is held: an assist that heals, for example. */
const HELP_FRAMES = 30;

/**
 * Poses while a super move attacks by itself: the fighter holds the pose of that super move, and changes it a little
 * with every hit.
 */
function superPoses({ hits, cues, length }: MoveBrief, look: Look, kind: Kind): HeldPose[] {
  const own = superPose(look, kind);
  const coil = between(poseOf(look, 'gather'), own, -0.15);
  const sent = cues.filter(({ what }) => what === 'shot' || what === 'call').map(({ at }) => at);
  const starts = [...new Set([...hits.map(({ from }) => from), ...sent])].sort((a, b) => a - b);
  const last = cues.at(-1);
  if (starts.length === 0 && last?.what === 'release' && length - last.at > HELP_FRAMES * 1.5) {
    const from = last.at + 5;
    return [{ from, to: from + HELP_FRAMES, coil, hit: faceShown(own, look), follow: null }];
  }
  return starts
    .filter((from, i) => i === 0 || from - starts[i - 1] >= 3)
    .map((from, i, all) => {
      const to =
        all[i + 1] ?? Math.max(...hits.filter((hit) => hit.from >= from).map((hit) => hit.to), from + 8);
      const hit = faceShown(varied(own, i), look);
      return { from, to: Math.min(length, to), coil: i ? null : coil, hit, follow: null };
    });
}

/** Sets `strikes` in all three poses, so that both hands hold a heavy weapon. */
const withWeight = ({ coil, hit, follow, trail }: Strike): Strike => ({
  coil: { ...coil, strikes: true },
  hit: { ...hit, strikes: true },
  follow: { ...follow, strikes: true },
  trail,
});

/** Pixels by which the attacks of a flurry differ in height. */
const FLURRY_OFFSETS = [0, -7, 6];

const varied = (hit: Pose, count: number): Pose => {
  const gap = FLURRY_OFFSETS[count % FLURRY_OFFSETS.length];
  return { ...hit, near: [hit.near[0], hit.near[1] + gap], arm: hit.arm + gap * 2.4, lean: hit.lean + gap };
};

/** Leans into a strike whose hit box is far away, high or low. */
function aimed(hit: Pose, [x, y, width, height]: HitBrief['box']): Pose {
  const far = clamp(x + width - 56, 0, 14) * 0.4;
  const middle = y + height / 2 + 36;
  const down = clamp(middle * 0.25, -8, 8);
  return {
    ...hit,
    hip: [hit.hip[0] + far, hit.hip[1] + Math.max(0, down * 0.4)],
    near: [hit.near[0], hit.near[1] + down],
  };
}

/** Attacks of looks that have none of their own. */
const SHARED_STRIKES: readonly StrikeOrName[] = ['across', 'chop', 'thrust', 'rising', 'whirl', 'kick'];

/** The strikes that belong only to this look, without those in the air. */
const ownStrikes = ({ strikes = {} }: Look): Strike[] => [
  ...new Set(
    Object.entries(strikes)
      .filter(([label]) => !label.startsWith('跳'))
      .flatMap(([, ofMove]) => [ofMove].flat())
      .filter((strike) => typeof strike !== 'string'),
  ),
];

const trailOf = (strike: StrikeOrName) => (typeof strike === 'string' ? STRIKES[strike] : strike).trail;

/** The direction that a strike needs for a hit box around the fighter, at the feet or above the head. */
function wayTo([x, y, width, height]: HitBrief['box']): Strike['trail'] | null {
  const middle = y + height / 2;
  if (x < -30 && width > 90) return 'round';
  if (middle > -16) return 'down';
  return middle < -56 ? 'up' : null;
}

/** Returns the strikes of a move: those that the look sets for it, else those that suit its label and hit box. */
function strikesOf(
  brief: Pick<MoveBrief, 'label' | 'air'>,
  look: Look,
  hit: HitBrief | null,
): readonly StrikeOrName[] {
  const { label, air } = brief;
  const kind = kindOf({ label, cues: [] });
  const given =
    (kind && look.supers?.[kind]?.strikes) ??
    look.strikes?.[label] ??
    // "跳招2" and "跳招loop" are parts of one jump, until the landing.
    (hasLanded(brief) ? null : look.strikes?.[label.replace(/\w+$/, '')]);
  if (given) return [given].flat();
  if (air) return [look.strikes?.跳砍 ?? 'dive'].flat();
  const own = ownStrikes(look);
  const known = own.length > 0 ? own : SHARED_STRIKES;
  const isThrow = label.startsWith('摔');
  const way = hit && !isThrow && wayTo(hit.box);
  const fitting = known.filter((strike) => trailOf(strike) === way);
  if (fitting.length > 0) return fitting;
  // Moves of the same kind begin with different strikes.
  const first = Number(/[1-9]/.exec(label)?.[0] ?? 1) - 1;
  const inTurn = (strikes: readonly StrikeOrName[]) =>
    strikes.map((_, i) => strikes[(i + first) % strikes.length]);
  if (!isThrow) return inTurn(known);
  // A grabbed opponent is too near for a long weapon: strikes with the body come first.
  const isFar = (strike: StrikeOrName) => Number(trailOf(strike) !== 'burst');
  return inTurn(known.toSorted((a, b) => isFar(a) - isFar(b)));
}

/** What a body does besides strikes: throwing, summoning, dashing, releasing power, grabbing. */
function gestures(brief: MoveBrief, look: Look): HeldPose[] {
  const { cues, length, hits } = brief;
  const pose = (name: PoseName) => poseOf(look, name);
  // If only projectiles or separate attacks hit, the look's own strikes release them.
  const own =
    hits.length > 0
      ? []
      : strikesOf(brief, look, null)
          .filter((strike) => typeof strike !== 'string')
          .map((strike) => strikeOf(look, strike));
  const until = (at: number, what: Cue['what'], most: number) =>
    Math.min(length, cues.find((cue) => cue.what === what && cue.at > at)?.at ?? at + most);
  const acts: HeldPose[] = [];
  for (const cue of cues) {
    const { at, what } = cue;
    if (what === 'shot' || (what === 'call' && own.length > 0)) {
      const { coil, hit, follow } = own[acts.length % own.length] ?? strikeOf(look, 'toss');
      acts.push({ from: at, to: at + 3, coil, hit, follow });
    } else if (what === 'call' && !hits.some((hit) => Math.abs(hit.from - at) < 4)) {
      acts.push({
        from: at,
        to: Math.min(length, at + 9),
        coil: pose('gather'),
        hit: pose('call'),
        follow: null,
      });
    } else if (what === 'dash') {
      acts.push({
        from: at,
        to: until(at, 'dashEnd', 9),
        coil: null,
        hit: pose('dash'),
        follow: pose('dashEnd'),
      });
    } else if (what === 'release') {
      acts.push({
        from: at,
        to: Math.min(length, at + 4),
        coil: null,
        hit: pose('burst'),
        follow: null,
      });
    } else if (what === 'carry') {
      acts.push({ from: at, to: Math.min(length, at + 8), coil: null, hit: pose('grab'), follow: null });
    }
  }
  return acts;
}

/** The waves of power lift the fighter off the ground, and the last one brings the fighter down. */
function rising(from: number, to: number, look: Look, kind: Kind | null): HeldPose[] {
  const beats = beatsOf(from, to);
  const own = faceShown(superPose(look, kind ?? '必杀'), look);
  return beats.map((at, i) => ({
    from: at,
    to: beats[i + 1] ?? to,
    coil: null,
    hit: risen(i, beats.length, look, own),
    follow: null,
  }));
}

/** Returns the keys of a move that all fighters have. */
type KeyMaker = (brief: MoveBrief, look: Look) => Key[];

const held =
  (pose: (look: Look) => Pose): KeyMaker =>
  (_, look) => [{ at: 0, pose: pose(look), by: 'snap' }];

const usual = (name: PoseName | Aloft): KeyMaker => held((look) => poseOf(look, name));

/** Poses at shares of a move's length. */
const at =
  (
    ...stops: readonly (readonly [
      share: number,
      pose: PoseName | Aloft | ((look: Look) => Pose),
      by?: Key['by'],
    ])[]
  ): KeyMaker =>
  ({ length }, look) =>
    stops.map(([share, pose, by]) => ({
      at: Math.round(share * (length - 1)),
      pose: typeof pose === 'string' ? poseOf(look, pose) : pose(look),
      by: by ?? 'out',
    }));

/** How far a body is pressed together for a moment when it stops suddenly. */
const JOLT = 0.08;

const act =
  (moment: Moment): KeyMaker =>
  ({ length, isOnSpot }, look) =>
    ordered(actKeys(length, look, moment, isOnSpot));

/** Moves that all fighters have and that attack nobody. */
const COMMON_MOVES: Readonly<Record<string, KeyMaker>> = {
  // Only the stand: the waiting animations are moves of their own, made in `idling.ts`.
  站立: held(standOf),
  走: ({ length, pace = 10 }, look) =>
    Array.from({ length }, (_, i) => ({
      at: i,
      pose: strideOf(look, i / length, length, pace),
      // Every frame needs its own drawing: with an older one, a foot on the ground would slide.
      by: 'snap',
    })),
  起跳: usual('crouch'),
  跳: at([0, 'rise', 'snap'], [1, (look) => between(poseOf(look, 'rise'), poseOf(look, 'top'), 0.7)]),
  跳中: at([0, 'top', 'snap'], [0.25, 'top'], [0.75, 'fall', 'even']),
  落: usual('fall'),
  落地: at([0, 'land', 'snap'], [0.35, 'land'], [1, 'stand', 'even']),
  防御: at([0, (look) => pressed(guardOf(look), JOLT), 'snap'], [0.3, guardOf]),
  防御恢复: held((look) => between(guardOf(look), standOf(look), 0.5)),
  被打: at(
    [0, (look) => flinchOf(look)[0], 'snap'],
    [0.16, (look) => flinchOf(look)[1]],
    [0.5, (look) => flinchOf(look)[1]],
    [1, (look) => panting(flinchOf(look)[1]), 'even'],
  ),
  击飞: at([0, 'flyUp', 'snap'], [1, 'flyDown', 'even']),
  击飞_落: usual('crash'),
  击飞_弹: usual('bounce'),
  击飞_倒: at([0, (look) => pressed(lieOf(look), JOLT), 'snap'], [0.3, lieOf]),
  击飞_起: at([0, lieOf, 'snap'], [0.55, 'kneelUp', 'even'], [1, 'stand', 'even']),
  起身: at([0, 'bounce', 'snap'], [0.3, 'spring'], [0.6, 'land'], [1, 'stand', 'even']),
  开场: act('entrance'),
  胜利: act('victory'),
  失败: act('defeat'),
  ...Object.fromEntries(
    (Object.keys(IDLE_POSES) as IdlePose[]).map((pastime): [string, KeyMaker] => [
      pastime,
      ({ length }, look) => pastimeKeys(pastime, length, look),
    ]),
  ),
};

const EASES: Readonly<Record<Exclude<Key['by'], 'snap'>, (share: number) => number>> = {
  out: (share) => 1 - (1 - share) * (1 - share),
  even: (share) => share * share * (3 - 2 * share),
  along: (share) => share,
};

/** Returns the pose on a frame. With `repeat`, the last key leads back to the first. */
export function poseAt(keys: readonly Key[], frame: number, length: number, repeat: boolean): Pose {
  const next = keys.findIndex((key) => key.at > frame);
  const to = next < 0 ? (repeat ? { ...keys[0], at: length, by: 'even' as const } : null) : keys[next];
  const from = next < 0 ? keys[keys.length - 1] : (keys[next - 1] ?? keys[0]);
  if (!to || to.by === 'snap') return from.pose;
  const share = Math.max(0, (frame - from.at) / (to.at - from.at));
  return between(from.pose, to.pose, EASES[to.by](share));
}
