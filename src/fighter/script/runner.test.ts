import { describe, expect, it } from 'vitest';
import type { MivraClip } from '../../foundation/MivraClip';
import type { Condition } from './commands';
import { attachRows, frameScripts, type Language } from './runner';

/** Records the calls that rows make. */
class Stage {
  readonly done: string[] = [];
  readonly child: string | null;
  readonly hurtBy: string | null;
  absent: Stage | null = null;

  constructor(child: string | null = null, hurtBy: string | null = null) {
    this.child = child;
    this.hurtBy = hurtBy;
  }
  move(x: number, y: number): void {
    this.done.push(`move ${x} ${y}`);
  }
  gotoAndPlay(label: string): void {
    this.done.push(`play ${label}`);
  }
  shine(): void {
    this.done.push('shine');
  }
}

const LANGUAGE: Language<Stage> = {
  receivers: { '': (stage) => stage, 'fx.': (stage) => stage, 'owner.': (stage) => stage.absent },
  test:
    ([, hit]: Condition) =>
    (stage) =>
      stage.hurtBy === hit,
  special: {
    spawn:
      ([, child]) =>
      (stage) =>
        stage.child === child,
  },
};

function play(stage: Stage, rows: readonly (readonly [string, ...unknown[]])[]): string[] {
  const [frame, script] = frameScripts(LANGUAGE, stage, [{ 7: rows }]);
  expect(frame).toBe(7);
  (script as () => void)();
  return stage.done;
}

describe('the rows of a frame', () => {
  it('run in order, with their arguments', () => {
    expect(play(new Stage(), [['move', 3, -1], ['fx.shine']])).toEqual(['move 3 -1', 'shine']);
  });

  it('go on after a jump to another label', () => {
    expect(play(new Stage(), [['gotoAndPlay', '砍1'], ['fx.shine']])).toEqual(['play 砍1', 'shine']);
  });

  it.each([
    ['on the frame', 'gust', ['move 1 0', 'shine']],
    ['missing', null, ['move 1 0']],
  ])('end at a spawn only if its child is missing: %s', (_, child, done) => {
    expect(play(new Stage(child), [['move', 1, 0], ['spawn', 'gust'], ['fx.shine']])).toEqual(done);
  });

  it.each([
    ['k1', ['play 砍2', 'shine']],
    ['k2', ['move 0 0', 'shine']],
  ])('choose a branch by a condition when the opponent is hurt by %s', (hurtBy, done) => {
    const choice = ['if', ['justHit', 'k1'], [['gotoAndPlay', '砍2']], [['move', 0, 0]]] as const;
    expect(play(new Stage(null, hurtBy), [choice, ['fx.shine']])).toEqual(done);
  });

  it('end completely at a missing spawn within a condition', () => {
    const spawn = ['if', ['justHit', 'k1'], [['spawn', 'gust']]] as const;
    expect(play(new Stage(null, 'k1'), [spawn, ['fx.shine']])).toEqual([]);
  });

  it('skip a call whose receiver is gone', () => {
    expect(play(new Stage(), [['owner.shine'], ['fx.shine']])).toEqual(['shine']);
  });

  it('run at once for the first frame of a released clip, and later for the others', () => {
    const stage = new Stage();
    const waiting: unknown[] = [];
    const clip = { addFrameScript: (_: unknown, list: unknown[]) => waiting.push(...list) };
    const moves = [{ label: 'miss', from: 4, frames: { 5: [['removeSelf'] as const] } }];
    const rows = { length: 9, frames: { 0: [['move', 2, 0] as const] }, moves };
    attachRows(LANGUAGE, stage, clip as unknown as MivraClip, rows);
    expect(stage.done).toEqual(['move 2 0']);
    expect(waiting.filter((each) => typeof each === 'number')).toEqual([0, 5]);
  });
});
