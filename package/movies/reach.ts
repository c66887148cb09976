import { FighterHitRange } from '../../src/fighter/FighterHitRange';
import type { Box, Form, Move } from '../../src/fighter/script/FighterTable';
import type { AttackerAxisParams, FireParams } from '../../src/fighter/script/ScriptOps';
import { strikeBox } from './boxes';

/** The moves that the computer opponent starts by itself, by the box that tells it how far they reach. */
const RANGES: Readonly<Record<string, string>> = {
  [FighterHitRange.JUMP_ATTACK]: '跳砍',
  [FighterHitRange.JUMP_SKILL]: '跳招',
  [FighterHitRange.ATTACK]: '砍1',
  [FighterHitRange.SKILL1]: '砍技1',
  [FighterHitRange.SKILL2]: '砍技2',
  [FighterHitRange.ZHAO1]: '招1',
  [FighterHitRange.ZHAO2]: '招2',
  [FighterHitRange.ZHAO3]: '招3',
  [FighterHitRange.BISHA]: '必杀',
  [FighterHitRange.BISHA_AIR]: '空中必杀',
  [FighterHitRange.BISHA_UP]: '上必杀',
  [FighterHitRange.BISHA_SUPER]: '超必杀',
};

/** What strikes from afar is worth starting up to this distance. */
const FAR = 350;
const HEAD = -68;

/**
 * Where an opponent must stand for each move to reach him. A move that strikes nothing has none, nor has one that whoever
 * sees it can stroll out of.
 */
export function rangeBoxes(form: Form): Map<string, Box> {
  const ranges = new Map<string, Box>();
  for (const [name, label] of Object.entries(RANGES)) {
    const move = form.moves.find((candidate) => candidate.label === label);
    const box = move && !isSlow(move) && rangeOf(form, move);
    if (box) ranges.set(name, box);
  }
  return ranges;
}

/** Frames that are enough for anybody to strike first, or to leave. */
const SLOW = 40;

/** Stands open to blows for long before his own first one. */
function isSlow({ from, parts = [], frames = {}, noBody = [] }: Move): boolean {
  if (parts.length === 0) return false;
  const first = Math.min(...parts.map((part) => part.at[0]));
  const release = Object.entries(frames).find(([, rows]) => rows.some(([call]) => call === 'fx.endBisha'));
  const start = Number(release?.[0] ?? from);
  const safe = noBody.some(([begin, end]) => begin <= start && end >= first - 1);
  return !safe && first - start > SLOW;
}

function rangeOf(form: Form, move: Move, seen: readonly Move[] = []): Box | null {
  const travelled = travel(move, form.tuning.speed);
  const boxes: Box[] = [];
  for (const part of move.parts ?? []) {
    if (part.kind !== 'hit' && part.kind !== 'check') continue;
    const [x, y, width, height] = strikeBox(move, part);
    // Whoever stands in between stops the fighter, and is struck all the same.
    boxes.push([Math.min(0, x), y, Math.max(0, x) + width + travelled(part.at[1]), height]);
  }
  for (const [call, child, params] of launches(move)) {
    const part = move.parts?.find(({ name }) => name === child);
    if (!part) continue;
    const far =
      call === 'fire' ? flight(params as FireParams | null) : callRange(params as { x?: unknown } | null);
    boxes.push([0, HEAD, Math.min(FAR, (part.box?.[0] ?? 0) + far), -HEAD]);
  }
  if (boxes.length === 0) return follow(form, move, seen);
  const left = Math.min(...boxes.map(([x]) => x));
  const top = Math.min(...boxes.map(([, y]) => y));
  const right = Math.max(...boxes.map(([x, , width]) => x + width));
  const bottom = Math.max(...boxes.map(([, y, , height]) => y + height));
  return [Math.round(left), Math.round(top), Math.round(right - left), Math.round(bottom - top)];
}

/** A move that strikes nothing itself may only be the way into another, at once or when he lands. */
function follow(form: Form, move: Move, seen: readonly Move[]): Box | null {
  for (const [frame, rows] of Object.entries(move.frames ?? {})) {
    for (const [call, label] of rows) {
      const lands = call === 'setTouchFloor';
      const next =
        lands || call === 'gotoAndPlay' ? form.moves.find((other) => other.label === label) : undefined;
      const box = next && next !== move && !seen.includes(next) && rangeOf(form, next, [...seen, move]);
      if (!box) continue;
      const [x, y, width, height] = box;
      const end = Number(frame) + (lands ? FALL : 0);
      const way = travel(move, form.tuning.speed, end)(end);
      // Whoever dives strikes where he comes down.
      const down = lands && move.label.startsWith('跳') ? JUMP : 0;
      return [Math.min(0, x), y, Math.max(0, x) + width + way, height + down];
    }
  }
  return null;
}

/** A jump: how many frames down from its top, and how many pixels. */
const FALL = 10;
const JUMP = 110;

function launches(move: Move): (readonly [call: string, child: unknown, params: unknown])[] {
  return Object.values(move.frames ?? {}).flatMap((rows) =>
    rows
      .filter(([call]) => call === 'fire' || call === 'addAttacker' || call === 'spawn')
      .map((row) => [row[0], row[1], row[2]] as const),
  );
}

/** How far a projectile flies in its first second. */
function flight(params: FireParams | null): number {
  const speed = typeof params?.x === 'number' ? params.x : (params?.x?.start ?? 5);
  const add = typeof params?.x === 'number' ? 0 : (params?.x?.add ?? 0);
  return Math.max(60, speed * 30 + add * 450);
}

/** An attack that looks for the opponent finds him as far as its table lets it. */
function callRange(params: { x?: unknown } | null): number {
  const axis = params?.x as AttackerAxisParams | number | undefined;
  if (typeof axis !== 'object' || !(axis.moveToTarget || axis.followTarget)) return 120;
  return axis.range?.[1] ?? FAR;
}

/** How far the move has carried the fighter by a frame, as its rows push and brake him. */
function travel(move: Move, speed: number, until = 0): (frame: number) => number {
  const way: number[] = [];
  let [x, vx, brake] = [0, 0, 0];
  const last = Math.max(move.from, until, ...(move.parts ?? []).map((part) => part.at[1]));
  for (let frame = move.from; frame <= last; frame++) {
    for (const row of move.frames?.[frame] ?? []) {
      const value = typeof row[1] === 'number' ? row[1] : 0;
      if (row[0] === 'move') vx = value;
      else if (row[0] === 'movePercent') vx = value * speed;
      else if (row[0] === 'dash') vx = (value || 3) * speed;
      else if (row[0] === 'damping') brake = value * 2;
      else if (row[0] === 'dampingPercent') brake = value * speed * 2;
      else if (row[0] === 'stopMove') vx = 0;
      else if (row[0] === 'fc.moveToTarget') x = FAR;
    }
    x += vx;
    vx = vx > 0 ? Math.max(0, vx - brake) : Math.min(0, vx + brake);
    way[frame - move.from] = Math.max(0, Math.min(FAR, x));
  }
  return (frame) => way[frame - move.from] ?? 0;
}
