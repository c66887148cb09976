import { FighterHitRange } from '../../src/fighter/FighterHitRange';
import type { Box, Form, Move } from '../../src/fighter/script/FighterTable';
import type { AttackerAxisParams, FireParams } from '../../src/fighter/script/ScriptOps';
import { strikeBox } from './boxes';

/** The moves that the computer opponent starts, by the name of the box that tells their reach. */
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

/** Distance in pixels up to which ranged moves are worth starting. */
const MAX_RANGE = 350;
/** Height of the head, measured from the feet. */
const HEAD_Y = -68;

/**
 * Returns the area in which each move reaches an opponent. Moves that hit nothing are left out, and so are moves that
 * the opponent can simply walk away from.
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

/** Frames that give any opponent the time to attack first or to leave. */
const SLOW_START_FRAMES = 40;

/** True if the fighter can be hit for a long time before the move itself hits. */
function isSlow({ from, parts = [], frames = {}, noBody = [] }: Move): boolean {
  if (parts.length === 0) return false;
  const first = Math.min(...parts.map((part) => part.at[0]));
  const release = Object.entries(frames).find(([, rows]) => rows.some(([call]) => call === 'fx.endBisha'));
  const start = Number(release?.[0] ?? from);
  const safe = noBody.some(([begin, end]) => begin <= start && end >= first - 1);
  return !safe && first - start > SLOW_START_FRAMES;
}

function rangeOf(form: Form, move: Move, seen: readonly Move[] = []): Box | null {
  const travelled = travel(move, form.tuning.speed);
  const boxes: Box[] = [];
  for (const part of move.parts ?? []) {
    if (part.kind !== 'hit' && part.kind !== 'check') continue;
    const [x, y, width, height] = strikeBox(move, part);
    // The area begins at the fighter: an opponent in the way stops the movement, and is hit too.
    boxes.push([Math.min(0, x), y, Math.max(0, x) + width + travelled(part.at[1]), height]);
  }
  for (const [call, child, params] of launches(move)) {
    const part = move.parts?.find(({ name }) => name === child);
    if (!part) continue;
    const far =
      call === 'fire'
        ? flightDistance(params as FireParams | null)
        : callRange(params as { x?: unknown } | null);
    boxes.push([0, HEAD_Y, Math.min(MAX_RANGE, (part.box?.[0] ?? 0) + far), -HEAD_Y]);
  }
  if (boxes.length === 0) return rangeOfNext(form, move, seen);
  const left = Math.min(...boxes.map(([x]) => x));
  const top = Math.min(...boxes.map(([, y]) => y));
  const right = Math.max(...boxes.map(([x, , width]) => x + width));
  const bottom = Math.max(...boxes.map(([, y, , height]) => y + height));
  return [Math.round(left), Math.round(top), Math.round(right - left), Math.round(bottom - top)];
}

/** Returns the area of the move that follows a move without hits, at once or on landing. */
function rangeOfNext(form: Form, move: Move, seen: readonly Move[]): Box | null {
  for (const [frame, rows] of Object.entries(move.frames ?? {})) {
    for (const [call, label] of rows) {
      const lands = call === 'setTouchFloor';
      const next =
        lands || call === 'gotoAndPlay' ? form.moves.find((other) => other.label === label) : undefined;
      const box = next && next !== move && !seen.includes(next) && rangeOf(form, next, [...seen, move]);
      if (!box) continue;
      const [x, y, width, height] = box;
      const end = Number(frame) + (lands ? FALL_FRAMES : 0);
      const way = travel(move, form.tuning.speed, end)(end);
      // A dive hits where the fighter comes down.
      const down = lands && move.label.startsWith('跳') ? JUMP_HEIGHT : 0;
      return [Math.min(0, x), y, Math.max(0, x) + width + way, height + down];
    }
  }
  return null;
}

/** Frames and pixels from the top of a jump to the ground. */
const FALL_FRAMES = 10;
const JUMP_HEIGHT = 110;

function launches(move: Move): (readonly [call: string, child: unknown, params: unknown])[] {
  return Object.values(move.frames ?? {}).flatMap((rows) =>
    rows
      .filter(([call]) => call === 'fire' || call === 'addAttacker' || call === 'spawn')
      .map((row) => [row[0], row[1], row[2]] as const),
  );
}

/** Returns the distance that a projectile flies in its first second. */
function flightDistance(params: FireParams | null): number {
  const speed = typeof params?.x === 'number' ? params.x : (params?.x?.start ?? 5);
  const add = typeof params?.x === 'number' ? 0 : (params?.x?.add ?? 0);
  return Math.max(60, speed * 30 + add * 450);
}

/** Returns the reach of a launched attack. One that moves to the opponent reaches as far as its table allows. */
function callRange(params: { x?: unknown } | null): number {
  const axis = params?.x as AttackerAxisParams | number | undefined;
  if (typeof axis !== 'object' || !(axis.moveToTarget || axis.followTarget)) return 120;
  return axis.range?.[1] ?? MAX_RANGE;
}

/** Returns how far the move has carried the fighter by a frame, calculated from the rows that push and brake. */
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
      else if (row[0] === 'fc.moveToTarget') x = MAX_RANGE;
    }
    x += vx;
    vx = vx > 0 ? Math.max(0, vx - brake) : Math.min(0, vx + brake);
    way[frame - move.from] = Math.max(0, Math.min(MAX_RANGE, x));
  }
  return (frame) => way[frame - move.from] ?? 0;
}
