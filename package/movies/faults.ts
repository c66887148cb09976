import type { AssistTable } from '../../src/assist/AssistTable';
import type { Rows } from '../../src/fighter/script/commands';
import type { FighterTable, Form, LooseClip, Move, Part } from '../../src/fighter/script/FighterTable';
import type { CarryParams } from '../../src/fighter/script/ScriptOps';
import { hitIdOf } from './boxes';
import { clipLabels, clipParts, hitsOf, type Row, rowsOf } from './briefs';

/** Calls that play a label, with the position of the label among their arguments, from 1. */
const LABEL_ARGUMENTS: Readonly<Record<string, number>> = {
  gotoAndPlay: 1,
  gotoAndStop: 1,
  loop: 1,
  setTouchFloor: 1,
  setHurtAction: 1,
  setHitTarget: 2,
  justHitToPlay: 2,
  justHit: 2,
};
/** Calls that allow a follow-up. Without a label they allow the default one, which a fighter may lack. */
const FOLLOW_UP_CALL = /^set(Attack|Skill|Zhao|Catch|Bisha|Dash|Jump|Wankai)/;

/** Moves that the game itself plays, with the call without which the fighter would never leave them. */
const NEEDED: Readonly<Record<string, 'idle' | null>> = {
  站立: null,
  走: null,
  瞬步: 'idle',
  起跳: null,
  跳: null,
  跳中: null,
  落: null,
  落地: 'idle',
  防御: null,
  防御恢复: null,
  被打: null,
  击飞: null,
  击飞_落: null,
  击飞_弹: null,
  击飞_倒: null,
  击飞_起: 'idle',
  开场: 'idle',
  胜利: null,
  失败: null,
};

/** A timeline, and everything that its rows can refer to. */
interface Scene {
  readonly labels: ReadonlySet<string>;
  readonly parts: readonly Part[];
  readonly clips: Readonly<Record<string, LooseClip>>;
  readonly hits: ReadonlySet<string>;
  /** Names under which rows store or count something that later rows ask for. */
  readonly memories: ReadonlySet<string>;
  readonly faces: ReadonlySet<string>;
  /** The timeline that launched this one. */
  readonly owner?: Scene;
}

/** Returns what a table refers to but doesn't define, one line each, except for the gaps that it declares. */
export function faultsOf(table: FighterTable): string[] {
  const gaps = new Set(table.gaps);
  return [...table.forms.flatMap((_, i) => formFaults(table, i)), ...clipFaults(table.forms)]
    .filter(({ name }) => !gaps.has(name))
    .map(({ text }) => `src/roster/${table.id}.ts: ${text}`);
}

/** Returns the moves that a look draws but the table lacks, since they would never be seen. */
export function unusedStrikes({ id, forms }: FighterTable, drawn: readonly string[]): string[] {
  const labels = forms.flatMap(({ moves }) => moves.flatMap(({ label, pose = label }) => [label, pose]));
  // "跳招" also serves "跳招2", and "援护" is the fighter's move as an assist.
  const known = new Set([...labels, ...labels.map((label) => label.replace(/\w+$/, '')), '援护']);
  return drawn
    .filter((label) => !known.has(label))
    .map((label) => `package/looks/${id}.ts: it draws "${label}", but no move has this label`);
}

export function assistFaults({ id, hits, frames, parts, labels, clips = {} }: AssistTable): string[] {
  const scene: Scene = {
    labels: new Set(Object.keys(labels ?? {})),
    parts,
    clips,
    hits: new Set(hits.map((hit) => hit.id)),
    memories: new Set(),
    faces: new Set(),
  };
  return [...rowFaults(frames, scene), ...partFaults(scene)].map(
    ({ text }) => `src/assist/${id}.ts: ${text}`,
  );
}

interface Fault {
  /** The label or child with the fault. */
  readonly name: string;
  readonly text: string;
}

function formFaults({ forms, faces }: FighterTable, index: number): Fault[] {
  const form = forms[index];
  const moves = [...form.moves].sort((a, b) => a.from - b.from);
  const scene: Scene = {
    labels: new Set(moves.map((move) => move.label)),
    parts: moves.flatMap((move) => move.parts ?? []),
    clips: form.clips ?? {},
    hits: new Set(hitsOf(forms, index).map((hit) => hit.id)),
    memories: memoriesOf(form),
    faces: new Set(Object.keys(faces)),
  };
  return [
    ...neededFaults(moves),
    ...moves.flatMap((move, i) => orderFaults(move, moves[i + 1]?.from ?? form.length)),
    ...moves.flatMap((move) => rowFaults(move.frames, scene)),
    ...partFaults(scene),
    ...idleHits(form, scene),
  ];
}

/** Finds hits that no box, shot or clip deals. */
function idleHits({ hits, clips = {} }: Form, scene: Scene): Fault[] {
  const parts = [...scene.parts, ...Object.values(clips).flatMap(clipParts)];
  const dealt = new Set(parts.map(({ name }) => hitIdOf(name, scene.hits)));
  return [...new Set(hits.map(({ id }) => id))]
    .filter((id) => !dealt.has(id))
    .map((id) => ({ name: id, text: `the hit "${id}" never lands: no box, shot or clip has its name` }));
}

/** Returns every call of a form, including those of its loose clips. */
function callsOf({ moves, clips = {} }: Form): Row[] {
  const timelines = [...moves, ...Object.values(clips).flatMap((clip) => [clip, ...(clip.moves ?? [])])];
  return timelines.flatMap(({ frames }) => flat(rowsOf(frames)).map(([, row]) => row));
}

const memoriesOf = (form: Form): Set<string> =>
  new Set(
    callsOf(form)
      .filter(([call]) => call === 'remember' || call === 'count')
      .map(([, name]) => String(name)),
  );

/** Returns the keys of the portraits that super moves show. */
export const facesNamed = (form: Form): string[] =>
  callsOf(form)
    .filter(([call]) => call === 'fx.bisha')
    .map(([, , key]) => String(key));

export const soundsNamed = (form: Form): string[] =>
  callsOf(form)
    .filter(([call]) => call === 'sound')
    .map(([, name]) => String(name));

/** Finds different clips with the same name. All forms share one movie, in which names are unique. */
function clipFaults(forms: readonly Form[]): Fault[] {
  const clips = forms.flatMap((form) => Object.entries(form.clips ?? {}));
  return clips
    .filter(([name, clip]) => clips.some(([other, otherClip]) => other === name && otherClip !== clip))
    .map(([name]) => ({ name, text: `two clips are called "${name}"` }));
}

function neededFaults(moves: readonly Move[]): Fault[] {
  return Object.entries(NEEDED).flatMap(([label, end]) => {
    const move = moves.find((candidate) => candidate.label === label);
    if (!move) return [{ name: label, text: `the game plays "${label}", which is missing` }];
    if (!end || comesTo(moves, move, end)) return [];
    return [{ name: label, text: `"${label}" never reaches "${end}": the fighter would be stuck in it` }];
  });
}

/** True if the move reaches the call `end`: in its own rows, in a move that it jumps to, or in the next one. */
function comesTo(moves: readonly Move[], move: Move, end: string, seen: readonly Move[] = []): boolean {
  const calls = flat(rowsOf(move.frames)).map(([, row]) => row);
  if (calls.some(([call]) => call === end)) return true;
  const jumps = calls.filter(([call]) => call === 'gotoAndPlay').map(([, label]) => label);
  const next =
    jumps.length > 0 ? moves.filter(({ label }) => jumps.includes(label)) : [moves[moves.indexOf(move) + 1]];
  return next.some((other) => other && !seen.includes(other) && comesTo(moves, other, end, [...seen, move]));
}

/** Finds rows and parts outside the frames of their move. */
function orderFaults(move: Move, end: number): Fault[] {
  const inside = (frame: number) => frame >= move.from && frame < end;
  const rows = Object.keys(move.frames ?? {}).filter((frame) => !inside(Number(frame)));
  const parts = (move.parts ?? []).filter(({ at }) => !inside(at[0]) || !inside(at[1]) || at[0] > at[1]);
  return [...rows.map((frame) => `frame ${frame}`), ...parts.map(({ name }) => `"${name}"`)].map((what) => ({
    name: move.label,
    text: `${what} lies outside "${move.label}" (${move.from} to ${end - 1})`,
  }));
}

const rowFaults = (frames: Rows<Row> | undefined, scene: Scene): Fault[] =>
  flat(rowsOf(frames)).flatMap(([frame, row]) => callFaults(row, frame, scene));

function callFaults(row: Row, frame: number, scene: Scene): Fault[] {
  if (row[0].startsWith('owner.') && scene.owner) {
    const [call, ...args] = row;
    // Only the label is checked, since the owner plays it on another frame.
    return missingLabel([call.slice('owner.'.length), ...args], frame, scene.owner);
  }
  return [
    ...missingLabel(row, frame, scene),
    ...missingMark(row, frame, scene),
    ...missingLaunch(row, frame, scene),
    ...missingName(row, frame, scene),
  ];
}

function missingLabel(row: Row, frame: number, { labels }: Scene): Fault[] {
  const at = LABEL_ARGUMENTS[row[0]] ?? (FOLLOW_UP_CALL.test(row[0]) ? 1 : 0);
  const named = row[0] === 'run' ? row.slice(2) : at === 0 ? [] : [row[at]];
  return named
    .filter((label): label is string => typeof label === 'string' && !labels.has(label))
    .map((label) => ({ name: label, text: `frame ${frame} calls for "${label}", which is missing` }));
}

/** Finds hits, memories, portraits and attacks that a row names but that don't exist. */
function missingName([call, first, second]: Row, frame: number, scene: Scene): Fault[] {
  const lacks = (name: unknown, what: string): Fault[] => [
    { name: String(name), text: `frame ${frame} asks for the ${what} "${name}", which is missing` },
  ];
  switch (call) {
    case 'justHit':
    case 'justHitToPlay':
      return scene.hits.has(String(first)) ? [] : lacks(first, 'hit');
    case 'recall':
    case 'recallAbove':
      return scene.memories.has(String(first)) ? [] : lacks(first, 'memory');
    case 'fx.bisha':
      return !second || scene.faces.has(String(second)) ? [] : lacks(second, 'portrait');
    case 'fx.startWanKai':
      return !first || scene.faces.has(String(first)) ? [] : lacks(first, 'portrait');
    case 'attackOut':
    case 'steer': {
      const { parts, clips } = scene.owner ?? scene;
      const sent = parts
        .filter((part) => part.name === first && part.clip)
        .map(({ clip = '' }) => clips[clip]);
      if (sent.length === 0) return lacks(first, 'attack');
      const plays = sent.some((clip) => clip?.moves?.some((move) => move.label === second));
      return call === 'attackOut' || plays ? [] : lacks(second, 'label');
    }
    default:
      return [];
  }
}

/** Finds rows that watch a missing part: a box that waits for a touch, or a point that carries the opponent. */
function missingMark([call, mark]: Row, frame: number, { parts }: Scene): Fault[] {
  const name = call === 'moveTarget' ? (mark as CarryParams | null | undefined)?.followmc : mark;
  if (!['setHitTarget', 'moveTarget'].includes(call) || typeof name !== 'string') return [];
  if (parts.some((part) => part.name === name && part.at[1] >= frame)) return [];
  return [{ name, text: `frame ${frame} uses "${name}", which is on no frame from then on` }];
}

function missingLaunch([call, child]: Row, frame: number, { parts, hits }: Scene): Fault[] {
  if (!['fire', 'addAttacker', 'spawn'].includes(call)) return [];
  const name = String(child);
  if (!parts.some((part) => part.name === name && part.clip && part.at[0] <= frame && frame <= part.at[1])) {
    return [{ name, text: `frame ${frame} launches "${name}", which is not placed on it` }];
  }
  if (call !== 'fire' || hitIdOf(name, hits)) return [];
  return [{ name, text: `frame ${frame} fires "${name}", for which there is no hit` }];
}

/** Finds hit boxes without a hit. The `main` box of a shot deals the hit of the shot. */
function emptyBox({ name, kind }: Part, { hits, owner }: Scene): Fault[] {
  if (kind !== 'hit' || (owner && name === 'main') || hitIdOf(name, hits)) return [];
  return [{ name, text: `the box "${name}" hits nobody: "hits" has no row "${name.replace(/atm$/, '')}"` }];
}

function partFaults(scene: Scene): Fault[] {
  return scene.parts.flatMap((part): Fault[] => {
    if (!part.clip) return emptyBox(part, scene);
    const clip = scene.clips[part.clip];
    if (!clip)
      return [{ name: part.name, text: `"${part.name}" is the clip "${part.clip}", which is missing` }];
    const labels = clipLabels(clip, part.kind === 'shot' ? 'shot' : 'attack').map(({ name }) => name);
    const owner = scene.owner ?? scene;
    const inner: Scene = { ...scene, labels: new Set(labels), parts: clipParts(clip), owner };
    const rows = [clip.frames, ...(clip.moves ?? []).map((move) => move.frames)];
    const stuck = part.kind === 'shot' && labels.includes('loop') && !labels.includes('hit');
    return [
      ...(stuck
        ? [{ name: part.name, text: `the shot "${part.clip}" has a "loop" and no "hit": it would never end` }]
        : []),
      ...rows.flatMap((frames) => rowFaults(frames, inner)),
    ];
  });
}

/** Returns all rows, including conditions and the rows inside them. */
function flat(rows: readonly (readonly [number, Row])[]): (readonly [number, Row])[] {
  return rows.flatMap(([frame, row]) => {
    if (row[0] !== 'if') return [[frame, row] as const];
    const [, condition, then, otherwise = []] = row as readonly [
      string,
      Row,
      readonly Row[],
      (readonly Row[])?,
    ];
    return [[frame, condition], ...flat([...then, ...otherwise].map((each) => [frame, each] as const))];
  });
}
