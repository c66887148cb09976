import type { AssistTable } from '../../src/assist/AssistTable';
import type { Rows } from '../../src/fighter/script/commands';
import type { Box, Form, HitRow, LooseClip, Move, Part } from '../../src/fighter/script/FighterTable';
import type { ClipBrief, Cue, HitBrief, MoveBrief } from '../figure/contract';
import { hitIdOf, LOOSE, strikeBox } from './boxes';

/** Moves that the game leaves early, with the number of frames that are visible. */
const LEFT_EARLY: Readonly<Record<string, number>> = { 起跳: 1, 防御恢复: 1, 击飞_落: 4 };

/** Returns the hits of a form, after those of all earlier forms. Of several hits with one id, the last counts. */
export const hitsOf = (forms: readonly Form[], index: number): readonly HitRow[] =>
  forms.slice(0, index + 1).flatMap((form) => form.hits);

/** Describes a move for the figure, frame by frame. */
export function moveBrief(
  form: Form,
  index: number,
  move: Move,
  end: number,
  hits: readonly HitRow[] = form.hits,
): MoveBrief {
  const { from, parts = [] } = move;
  const label = move.pose ?? move.label;
  return {
    label,
    form: index,
    length: framesSeen(move, end),
    repeat:
      !!move.repeat ||
      rowsOf(move.frames).some(([, [call, to]]) => /^(loop|gotoAndPlay)$/.test(call) && to === move.label),
    air: /^(跳|空中)/.test(label) && !form.moves.some((other) => landsIn(other, move.label)),
    pace: form.tuning.speed,
    after: form.moves.find((other) => other !== move && leadsTo(other, move.label))?.label,
    hits: parts
      .filter((part) => part.kind === 'hit')
      .flatMap((part) => hitBrief(hits, part.name, part.at, from, strikeBox(move, part))),
    cues: cuesOf(move.frames, parts, from, form.tuning.speed),
  };
}

/** Describes the single long move of an assist: it enters, attacks and leaves. */
export function assistBrief({ hits, length, frames, parts }: AssistTable): MoveBrief {
  const move = { label: ASSIST, frames };
  return {
    label: ASSIST,
    form: 0,
    length: length - 1,
    repeat: false,
    air: false,
    hits: parts
      .filter((part) => part.kind === 'hit' && !part.clip)
      .flatMap((part) => hitBrief(hits, part.name, part.at, 1, strikeBox(move, part))),
    cues: cuesOf(frames, parts, 1, 1),
  };
}

const ASSIST = '援护';

/** Describes a loose clip. `child` is the part that launches it: a shot deals the hit with that part's name. */
export function clipBrief(
  hits: readonly HitRow[],
  form: number,
  clip: LooseClip,
  child: Part,
  superMove?: string,
): ClipBrief {
  const kind = child.kind === 'shot' ? 'shot' : 'attack';
  const labels = clipLabels(clip, kind);
  const brief = {
    name: child.clip ?? child.name,
    kind,
    form,
    superMove,
    above: Math.max(0, -(child.box?.[1] ?? 0)),
    look: clip.look,
    length: clip.length,
    labels,
  } as const;
  if (kind === 'shot') {
    const flight = labels.find((label) => label.name === 'hit')?.from ?? clip.length;
    return { ...brief, hits: hitBrief(hits, child.name, [0, flight - 1], 0, mainBox(clip, kind)) };
  }
  const boxes = clipParts(clip).filter((part) => part.kind === 'hit');
  return {
    ...brief,
    hits: boxes.flatMap((part) => hitBrief(hits, part.name, part.at, 0, part.box ?? mainBox(clip, kind))),
  };
}

export const clipParts = (clip: LooseClip): Part[] => [
  ...(clip.parts ?? []),
  ...(clip.moves ?? []).flatMap((move) => move.parts ?? []),
];

/** Returns the box with which a loose clip hits. */
export const mainBox = (clip: LooseClip, kind: ClipBrief['kind']): Box =>
  clipParts(clip).find((part) => part.name === 'main')?.box ?? LOOSE[kind];

/** Returns the labels of a clip. A projectile without labels flies in the first half and bursts in the second. */
export function clipLabels(clip: LooseClip, kind: ClipBrief['kind']): ClipBrief['labels'] {
  const moves = [...(clip.moves ?? [])].sort((a, b) => a.from - b.from);
  if (moves.length > 0) {
    return moves.map((move, i) => ({
      name: move.label,
      from: move.from,
      to: moves[i + 1]?.from ?? clip.length,
    }));
  }
  if (kind === 'attack') return [];
  const loop = Math.max(1, Math.ceil(clip.length / 2) - 1);
  return [
    { name: 'loop', from: loop, to: loop + 1 },
    { name: 'hit', from: loop + 1, to: clip.length },
  ];
}

function hitBrief(
  rows: readonly HitRow[],
  name: string,
  [first, last]: readonly [number, number],
  origin: number,
  box: Box,
): HitBrief[] {
  const id = hitIdOf(name, new Set(rows.map((row) => row.id)));
  const row = rows.findLast((candidate) => candidate.id === id);
  if (!row) return [];
  return [
    {
      from: first - origin,
      to: last - origin + 1,
      box: drawable(box),
      id: row.id,
      power: row.power ?? 0,
      hitType: row.hitType ?? 0,
      away: row.hurtType === 1,
      push: row.hitx ?? 0,
      ...(box[2] > MAX_BOX_WIDTH && isAhead(box) && { reach: box[0] + box[2] }),
    },
  ];
}

/** True if most of the box lies in front of the fighter. */
const isAhead = ([x, , width]: Box): boolean => x + width > -2 * x;

/** Limits a hit box that fills the screen to the area round the fighter. Light and shaking show the rest. */
const drawable = ([x, y, width, height]: Box): Box =>
  width > MAX_BOX_WIDTH ? [-MAX_BOX_WIDTH / 2, -200, MAX_BOX_WIDTH, 200] : [x, y, width, height];
const MAX_BOX_WIDTH = 360;

/** A row of any table: the name of a call, and its arguments. */
export type Row = readonly [call: string, ...args: unknown[]];

export const rowsOf = (frames: Rows<Row> = {}): [number, Row][] =>
  Object.entries(frames).flatMap(([frame, rows]) => rows.map((row): [number, Row] => [Number(frame), row]));

/** Returns the number of visible frames. A move ends where its rows stop the fighter or play another move. */
function framesSeen(move: Move, end: number): number {
  const length = end - move.from;
  const seen = LEFT_EARLY[move.label];
  if (seen) return Math.min(seen, length);
  for (const [frame, [call]] of rowsOf(move.frames)) {
    if (call === 'idle' || call === 'loop' || call === 'gotoAndPlay') return Math.max(1, frame - move.from);
    if (call === 'stop') return frame - move.from + 1;
  }
  return length;
}

const leadsTo = (move: Move, label: string): boolean =>
  rowsOf(move.frames).some(
    ([, [call, to, also]]) =>
      (to === label || also === label) &&
      /^(set(Attack|Skill|Zhao|Dash|HitTarget)|gotoAndPlay|justHitToPlay)/.test(call),
  );

/** True if `move` continues with the move `label` on landing. */
const landsIn = (move: Move, label: string): boolean =>
  rowsOf(move.frames).some(([, [call, to]]) => call === 'setTouchFloor' && to === label);

function cuesOf(frames: Rows<Row> | undefined, parts: readonly Part[], from: number, speed: number): Cue[] {
  return rowsOf(frames).flatMap(([frame, row]) => cueOf(row, frame - from, speed, parts));
}

function cueOf(row: Row, at: number, speed: number, parts: readonly Part[]): Cue[] {
  const [x, y] = [row[1], row[2]].map((value) => (typeof value === 'number' ? value : 0));
  switch (row[0]) {
    case 'move':
      return [{ at, what: 'push', x, y }];
    case 'movePercent':
      return [{ at, what: 'push', x: x * speed, y: y * speed }];
    case 'stopMove':
      return [{ at, what: 'brake' }];
    case 'dash':
      return [{ at, what: 'dash', x: (x || 3) * speed }];
    case 'dashStop':
      return [{ at, what: 'dashEnd' }];
    case 'fire':
    case 'addAttacker':
    case 'spawn': {
      const box = parts.find(({ name }) => name === row[1])?.box;
      return [{ at, what: row[0] === 'fire' ? 'shot' : 'call', x: box?.[0] ?? 0, y: box?.[1] ?? 0 }];
    }
    case 'fx.bisha':
    case 'fx.startWanKai':
      return [{ at, what: 'super' }];
    case 'fx.endBisha':
    case 'fx.endWanKai':
      return [{ at, what: 'release' }];
    case 'moveTarget':
      return row[1] ? [{ at, what: 'carry' }] : [];
    case 'moveToTarget':
    case 'fc.moveToTarget':
      return [{ at, what: 'jumpToTarget' }];
    case 'if':
      return [row[2], row[3] ?? []].flatMap((rows) =>
        (rows as readonly Row[]).flatMap((inner): Cue[] =>
          inner[0] === 'gotoAndPlay' ? [{ at, what: 'goesOn' }] : cueOf(inner, at, speed, parts),
        ),
      );
    default:
      return [];
  }
}
