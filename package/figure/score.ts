import type { Cue, HitBrief, MoveBrief } from './contract';
import type { Look } from './Look';
import { between, type Pose } from './Pose';
import { POSES, type PoseName, STRIKES, type Strike, type StrikeName } from './poses';

/** A pose at a frame, and how the body comes to it: at once, quickly at first, or evenly. */
export interface Key {
  readonly at: number;
  readonly pose: Pose;
  readonly by: 'snap' | 'out' | 'even';
}

/** A trail that the eye sees in the air, over the box that it must cover. */
export interface Trail {
  readonly at: number;
  readonly kind: Strike['trail'];
  readonly box: HitBrief['box'];
  readonly heavy: boolean;
}

export interface Score {
  readonly keys: readonly Key[];
  readonly trails: readonly Trail[];
  /** Power gathers between these frames. */
  readonly glow: readonly (readonly [from: number, to: number])[];
}

/** Something that the body does at a moment and holds. */
interface Act {
  readonly from: number;
  readonly to: number;
  readonly coil: Pose | null;
  readonly hit: Pose;
  readonly follow: Pose | null;
}

/** Blows of a flurry follow each other as fast as the eye can part them. */
const FLURRY = 5;

const poseOf = (look: Look, name: PoseName): Pose => ({ ...POSES[name], ...look.poses?.[name] });

/** Turns what a move does into poses in time: wound up, snapped, held while it hurts, and let go. */
export function scoreOf(brief: MoveBrief, look: Look): Score {
  const known = STANDING[brief.label];
  if (known && brief.hits.length === 0)
    return { keys: known(brief.length, (name) => poseOf(look, name)), trails: [], glow: [] };
  const trails: Trail[] = [];
  const acts = [...blows(brief, look, trails), ...gestures(brief, look)].sort((a, b) => a.from - b.from);
  const rest = poseOf(look, brief.air ? 'top' : 'stand');
  const keys: Key[] = [{ at: 0, pose: startOf(brief, look, rest), by: 'snap' }];
  let free = 0;
  let last: Act | null = null;
  for (const act of acts) {
    if (last && act.from < last.from + 2) continue;
    if (last?.follow && act.from - free >= 4) keys.push({ at: free + 2, pose: last.follow, by: 'out' });
    const room = act.from - free;
    if (act.coil && room >= 2) {
      const wound = Math.max(free + 1, act.from - Math.max(2, Math.round(room * 0.45)));
      if (wound < act.from - 1) keys.push({ at: wound, pose: act.coil, by: 'out' });
      keys.push({ at: act.from - 1, pose: between(act.coil, act.hit, room > 3 ? 0.3 : 0.12), by: 'even' });
    }
    keys.push({ at: act.from, pose: act.hit, by: act.coil ? 'snap' : 'out' });
    if (act.to - act.from > 2) keys.push({ at: act.to - 1, pose: settle(act.hit), by: 'even' });
    free = act.to;
    last = act;
  }
  if (last) {
    const left = brief.length - free;
    if (last.follow && left >= 3) keys.push({ at: free + 2, pose: last.follow, by: 'out' });
    if (left >= 5)
      keys.push({
        at: Math.min(brief.length - 1, free + Math.max(6, Math.round(left * 0.75))),
        pose: rest,
        by: 'even',
      });
  } else {
    keys.push(
      { at: brief.length * 0.4, pose: poseOf(look, 'call'), by: 'out' },
      { at: brief.length - 1, pose: rest, by: 'even' },
    );
  }
  return { keys: ordered(keys), trails, glow: gathered(brief.cues, brief.length) };
}

const ordered = (keys: readonly Key[]): Key[] =>
  [...keys]
    .sort((a, b) => a.at - b.at)
    .filter((key, i, all) => i === all.length - 1 || all[i + 1].at > key.at);

/** A held extreme still breathes a little. */
const settle = (pose: Pose): Pose => ({
  ...pose,
  hip: [pose.hip[0] + 1.2, pose.hip[1] + 0.6],
  lean: pose.lean + 2,
});

function startOf({ after, air }: MoveBrief, look: Look, rest: Pose): Pose {
  if (!after || air) return rest;
  const before = strikesOf(after, look, null).at(-1);
  return before ? between(rest, STRIKES[before].follow, 0.55) : rest;
}

function blows(brief: MoveBrief, look: Look, trails: Trail[]): Act[] {
  const starts = [...new Set(brief.hits.map((hit) => hit.from))].sort((a, b) => a - b);
  const acts: Act[] = [];
  let count = 0;
  starts.forEach((from, i) => {
    const together = brief.hits.filter((hit) => hit.from === from);
    const hit = together.reduce((a, b) => (b.box[2] * b.box[3] > a.box[2] * a.box[3] ? b : a));
    const end = Math.min(
      Math.max(...together.map(({ to }) => to)),
      starts[i + 1] ?? brief.length,
      brief.length,
    );
    if (brief.label.startsWith('摔') && hit.power === 0) {
      acts.push({ from, to: end, coil: null, hit: poseOf(look, 'grab'), follow: null });
      return;
    }
    const names = strikesOf(brief.label, look, hit);
    for (let at = from; at < end; at += FLURRY) {
      const strike: Strike = STRIKES[names[count++ % names.length]];
      const to = end - at < FLURRY + 3 ? end : at + FLURRY;
      // Between two blows of a flurry the arm comes back, and each finds another gap.
      const hurts = to === end ? to : to - 2;
      const dealt = varied(aimed(strike.hit, hit.box), (at - from) / FLURRY);
      acts.push({ from: at, to: hurts, coil: strike.coil, hit: dealt, follow: strike.follow });
      trails.push({ at, kind: strike.trail, box: hit.box, heavy: hit.away || hit.power >= 100 });
      if (to === end) break;
    }
  });
  return acts;
}

const GAPS = [0, -6, 5];

const varied = (hit: Pose, count: number): Pose => {
  const gap = GAPS[count % GAPS.length];
  return { ...hit, near: [hit.near[0], hit.near[1] + gap], arm: hit.arm + gap * 2.4, lean: hit.lean + gap };
};

/** Leans into a blow whose box lies far away, or high or low. */
function aimed(hit: Pose, [x, y, width, height]: HitBrief['box']): Pose {
  const far = Math.max(0, Math.min(14, x + width - 56)) * 0.4;
  const middle = y + height / 2 + 36;
  const down = Math.max(-8, Math.min(8, middle * 0.25));
  return {
    ...hit,
    hip: [hit.hip[0] + far, hit.hip[1] + Math.max(0, down * 0.4)],
    near: [hit.near[0], hit.near[1] + down],
  };
}

/** Which blows a move is made of: its own, or what suits its name and the place that it strikes. */
function strikesOf(label: string, look: Look, hit: HitBrief | null): readonly StrikeName[] {
  const own = look.strikes?.[label] ?? look.strikes?.[label.replace(/\d+$/, '')];
  if (own) return typeof own === 'string' ? [own] : own;
  if (label.startsWith('跳砍')) return ['dive'];
  if (label.startsWith('跳') || label.startsWith('空中')) return ['airSpin', 'dive'];
  if (label.startsWith('摔')) return ['upper'];
  if (hit) {
    const [x, y, width, height] = hit.box;
    if (x < -30 && width > 90) return ['whirl', 'slam'];
    if (y + height / 2 > -16) return ['sweepKick'];
    if (y + height / 2 < -56) return ['rising', 'upper'];
  }
  const order: readonly StrikeName[] = ['across', 'rising', 'chop', 'thrust', 'whirl', 'kick'];
  const number = Number(/\d/.exec(label)?.[0] ?? 1);
  if (/^砍\d/.test(label)) return [order[(number - 1) % order.length]];
  if (label.startsWith('砍技')) return number === 1 ? ['thrust', 'across'] : ['rising', 'chop'];
  if (label.startsWith('招')) return [order[(number + 2) % order.length], 'across'];
  return ['across', 'chop', 'thrust', 'rising'];
}

/** What a body does besides blows: throwing, calling up, dashing, gathering power, holding on. */
function gestures({ cues, length, hits }: MoveBrief, look: Look): Act[] {
  const pose = (name: PoseName) => poseOf(look, name);
  const until = (at: number, what: Cue['what'], most: number) =>
    Math.min(length, cues.find((cue) => cue.what === what && cue.at > at)?.at ?? at + most);
  const acts: Act[] = [];
  for (const cue of cues) {
    const { at, what } = cue;
    if (what === 'shot') {
      acts.push({
        from: at,
        to: at + 3,
        coil: STRIKES.toss.coil,
        hit: STRIKES.toss.hit,
        follow: STRIKES.toss.follow,
      });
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
    } else if (what === 'super') {
      const release = until(at, 'release', 20);
      acts.push({ from: at + 2, to: release, coil: null, hit: pose('gather'), follow: null });
      acts.push({
        from: release,
        to: Math.min(length, release + 4),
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

function gathered(cues: readonly Cue[], length: number): (readonly [number, number])[] {
  return cues
    .filter(({ what }) => what === 'super')
    .map(({ at }) => [at, cues.find((cue) => cue.what === 'release' && cue.at > at)?.at ?? length] as const);
}

type Named = (name: PoseName) => Pose;

const held =
  (name: PoseName) =>
  (_length: number, pose: Named): Key[] => [{ at: 0, pose: pose(name), by: 'snap' }];

/** Poses spread evenly over a move. */
const through =
  (...names: readonly PoseName[]) =>
  (length: number, pose: Named): Key[] =>
    names.map((name, i) => ({
      at: (i * length) / names.length,
      pose: pose(name),
      by: i === 0 ? 'snap' : 'even',
    }));

/** Poses at shares of a move. */
const at =
  (...stops: readonly (readonly [share: number, name: PoseName, by?: Key['by']])[]) =>
  (length: number, pose: Named): Key[] =>
    stops.map(([share, name, by]) => ({
      at: Math.round(share * (length - 1)),
      pose: pose(name),
      by: by ?? 'out',
    }));

/** Moves that everybody has and that strike nobody. */
const STANDING: Readonly<Record<string, (length: number, pose: Named) => Key[]>> = {
  站立: through('stand', 'breath'),
  走: through('walkReach', 'walkPass', 'walkReach2', 'walkPass2'),
  起跳: held('crouch'),
  跳: held('rise'),
  跳中: held('top'),
  落: held('fall'),
  落地: at([0, 'land', 'snap'], [0.35, 'land'], [1, 'stand', 'even']),
  防御: at([0, 'guard', 'snap'], [1, 'guard']),
  防御恢复: held('guard'),
  被打: at([0, 'hurtHigh', 'snap'], [0.5, 'hurtBack'], [1, 'hurtHigh', 'even']),
  击飞: held('flyUp'),
  击飞_落: at([0, 'flyUp', 'snap'], [1, 'flyDown', 'even']),
  击飞_弹: held('bounce'),
  击飞_倒: held('lie'),
  击飞_起: at([0, 'lie', 'snap'], [0.55, 'kneelUp', 'even'], [1, 'stand', 'even']),
  起身: at([0, 'bounce', 'snap'], [0.3, 'spring'], [0.6, 'land'], [1, 'stand', 'even']),
  开场: at(
    [0, 'away', 'snap'],
    [0.38, 'away'],
    [0.5, 'call'],
    [0.72, 'call'],
    [0.9, 'stand', 'even'],
    [1, 'stand'],
  ),
  胜利: at([0, 'stand', 'snap'], [0.3, 'win'], [0.6, 'winUp'], [1, 'win', 'even']),
  失败: at([0, 'hurtHigh', 'snap'], [0.35, 'kneelUp', 'even'], [0.7, 'lose', 'even'], [1, 'lose']),
};

/** Where the body is on a frame. `repeat` leads from the last key back to the first. */
export function poseAt(keys: readonly Key[], frame: number, length: number, repeat: boolean): Pose {
  const next = keys.findIndex((key) => key.at > frame);
  const to = next < 0 ? (repeat ? { ...keys[0], at: length, by: 'even' as const } : null) : keys[next];
  const from = next < 0 ? keys[keys.length - 1] : (keys[next - 1] ?? keys[0]);
  if (!to || to.by === 'snap') return from.pose;
  const share = Math.max(0, (frame - from.at) / (to.at - from.at));
  return between(
    from.pose,
    to.pose,
    to.by === 'out' ? 1 - (1 - share) * (1 - share) : share * share * (3 - 2 * share),
  );
}
