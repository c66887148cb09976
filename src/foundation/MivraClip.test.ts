import { beforeEach, describe, expect, test } from 'vitest';
import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';
import { Resources } from '../engine/Resources';
import type { SoundChannel } from '../engine/Sounds';
import { Stage } from '../engine/Stage';
import { MivraClip, type ScriptFunction } from './MivraClip';
import type { Keyframe, MovieData, SymbolData } from './MovieData';
import { Timeline } from './Timeline';

const at = (libName: string, frameNum = 1, more: Keyframe = {}): Keyframe => ({
  ...{ libName, frameNum, x: 0, y: 0, mcName: libName },
  ...more,
});

const symbol = (
  totalFrame: number,
  layers: Keyframe[][] = [],
  more: Partial<SymbolData> = {},
): SymbolData => ({
  ...{ totalFrame, frameTime: 33, layers, direction: 1, screenH: 640, stageHeight: 1 },
  ...more,
});

const movie = (mcObjs: Record<string, SymbolData>): MovieData => ({
  ...{ fileName: 'made-up', version: 0, imgArr: [], mcObjs },
  ...{ scale: 1, inputScale: 1, imgScale: {}, clipping: { clippingPadding: 0 } },
});

/** Creates a clip of the symbol "root", in which "five", "one" and `others` can be nested. */
const clipOf = (root: SymbolData, others: Record<string, SymbolData> = {}, name = '', loops = true) =>
  new MivraClip([], movie({ root, five: symbol(5), one: symbol(1), ...others }), 'root', 1, name, loops);

const nested = (clip: MivraClip, name: string) => clip.getChildMovie(name) as MivraClip;

const steps = (clip: MivraClip, count: number) => {
  for (let i = 0; i < count; i++) clip.nextFrame();
};

/** Returns a list that grows with every frame that the clip enters. */
function logEntries(clip: MivraClip): number[] {
  const entered: number[] = [];
  const note = () => void entered.push(clip.currFrame);
  clip.addFrameScript(
    null,
    Array.from({ length: clip.totalFrame }, (_, i) => [i, note]).flat() as (number | ScriptFunction)[],
  );
  return entered;
}

describe('the children of a clip', () => {
  test('a grounded child stays on the ground when the clip rises, until the next keyframe', () => {
    const clip = clipOf(symbol(4, [[at('five', 2, { y: -3, grounded: true }), at('one', 2)]]));
    clip.rise(50);
    expect(nested(clip, 'five').y).toBe(47);
    steps(clip, 2);
    expect(nested(clip, 'one').y).toBe(0);
    clip.gotoAndStop(1);
    expect(nested(clip, 'five').y).toBe(47);
  });

  test('keyframes without a libName keep the same child and only change its properties', () => {
    const clip = clipOf(
      symbol(9, [
        [
          { frameNum: 2 },
          at('five', 3, { x: 33, y: -17.5, a: -1, al: 0.9, mcName: 'atm1' }),
          { x: 40, mcName: 'atm2' },
          at('five', 1),
        ],
      ]),
    );
    const seen = Array.from({ length: 9 }, () => {
      const child = clip.children[0] as MivraClip | undefined;
      const look = child && [child.hashCode, child.name, child.x, child.scaleX, child.scaleY, child.alpha];
      clip.nextFrame();
      return look;
    });
    const [first, last] = [seen[2]?.[0], seen[6]?.[0]];
    const shown = [first, 'atm1', 33, -1, 1, 0.9];
    expect(seen).toEqual([
      ...[undefined, undefined, shown, shown, shown],
      ...[[first, 'atm2', 40, 1, 1, 1], [last, 'five', 0, 1, 1, 1], undefined, undefined],
    ]);
    expect(last).not.toBe(first);
  });

  test.each([
    ['rotated', 0.6, 0.8, -0.8, 0.6],
    ['mirrored and rotated', -0.6, -0.8, -0.8, 0.6],
    ['skewed', 1, 0, 0.5, 2],
    ['flat', 0, 0, 0, 1],
  ])('a %s child has the transform of its matrix', (_, a, b, c, d) => {
    const child = nested(clipOf(symbol(1, [[at('five', 1, { a, b, c, d, x: 7, y: 9 })]])), 'five');
    child.updateLocalTransform();
    const m = child.localTransform;
    [a, b, c, d, 7, 9].forEach((value, i) => {
      expect([m.a, m.b, m.c, m.d, m.tx, m.ty][i]).toBeCloseTo(value, 10);
    });
  });

  test('children are in the order of their layers, and those added by the game stay on top', () => {
    const clip = clipOf(
      symbol(3, [[{}, at('five', 2)], [at('one', 3)], [{}, {}, at('one', 1, { mcName: 'top' })]]),
    );
    const marker = Object.assign(new Display(), { name: 'marker' });
    clip.addChild(marker);
    steps(clip, 2);
    expect(clip.children.map((child) => (child as Display).name)).toEqual(['five', 'one', 'top', 'marker']);
    clip.nextFrame();
    expect(clip.children.map((child) => (child as Display).name)).toEqual(['one', 'marker']);
    expect(clip.getChildMovie('marker')).toBeNull();
  });
});

test('foresee shows a child as it is on a later frame of the label, while the clip stays on its frame', () => {
  const frameLabels = { rise: { begin: 0, end: 3 }, land: { begin: 3 } };
  const clip = clipOf(
    symbol(5, [[0, 1, 2, 3, 4].map((y) => at('i_1', 1, { y, mcName: 'body' }))], { frameLabels }),
  );
  const seen = [1, 2, 9].map((ahead) => {
    clip.foresee('body', ahead);
    return [clip.currFrame, clip.getChildMovie('body')?.y];
  });
  clip.gotoAndStop('rise');
  const again = clip.getChildMovie('body')?.y;
  clip.foresee('body', 1);
  clip.nextFrame();
  clip.nextFrame();
  expect([...seen, again, clip.getChildMovie('body')?.y]).toEqual([[0, 1], [0, 2], [0, 2], 0, 2]);
});

test('borrow shows a child as it is on another label for one more step, unless the clip jumps', () => {
  const frameLabels = { hurt: { begin: 0, end: 3 }, briefPoses: { begin: 3 } };
  const clip = clipOf(
    symbol(5, [[0, 1, 2, 3, 4].map((y) => at('i_1', 1, { y, mcName: 'body' }))], { frameLabels }),
  );
  clip.borrow('body', 'briefPoses', 1);
  clip.nextFrame();
  const kept = clip.getChildMovie('body')?.y;
  clip.nextFrame();
  const own = clip.getChildMovie('body')?.y;
  clip.borrow('body', 'briefPoses', 1);
  clip.gotoAndStop('hurt');
  expect([kept, own, clip.getChildMovie('body')?.y]).toEqual([4, 2, 0]);
});

test('a texture that the game has hidden does not hide the next one of its layer', () => {
  const clip = clipOf(symbol(3, [[at('i_1', 2), at('i_2')]]));
  const shown = () => (clip.children[0] as Display).visible;
  clip.getChildMovie('i_1')!.visible = false;
  const seen = [shown()];
  for (let i = 0; i < 2; i++) {
    clip.nextFrame();
    seen.push(shown());
  }
  expect(seen).toEqual([false, false, true]);
});

describe('stepping and jumping', () => {
  const LABELS = { late: { begin: 6 }, early: { begin: 1, end: 4 }, 233: { begin: 4, end: 6 } };
  const labelled = (loops = true) => clipOf(symbol(8, [], { frameLabels: LABELS }), {}, '', loops);

  test('nextFrame and prevFrame move by one frame, also from the last to the first and back', () => {
    const clip = labelled();
    const entered = logEntries(clip);
    expect(clip.getCurrFrame()).toBe(0);
    steps(clip, 9);
    clip.prevFrame();
    clip.prevFrame();
    clip.prevFrame();
    expect(entered).toEqual([1, 2, 3, 4, 5, 6, 7, 0, 1, 0, 7, 6]);
  });

  test('gotoAndStop takes a frame number from 1 or a label, and runs the scripts of that frame', () => {
    const clip = labelled();
    const entered = logEntries(clip);
    for (const target of [1, clip.getCurrFrame() + 2, 'early', '233', 'late', 99]) clip.gotoAndStop(target);
    expect(entered).toEqual([0, 1, 1, 4, 6, 7]);
    expect(() => clip.gotoAndStop('nowhere')).toThrow('nowhere');
  });

  test('a label ends where the next one begins, and the frames before the first label have none', () => {
    const clip = labelled();
    const names = Array.from({ length: 8 }, () => {
      const name = clip.getCurrPlayLabel();
      clip.nextFrame();
      return name;
    });
    expect(names).toEqual([null, 'early', 'early', 'early', '233', '233', 'late', 'late']);
    const film = movie({ root: symbol(8, [], { frameLabels: LABELS }) });
    const inOrder = Timeline.of(film, 'root').labels.map(({ name }) => name);
    expect(inOrder).toEqual(['early', '233', 'late']);
    const ends = inOrder.map((label) => {
      clip.gotoAndStop(label);
      return clip.endFrame;
    });
    expect(ends).toEqual([3, 5, 7]);
  });

  test('only a repeating label starts again, and then runs the scripts of its first frame', () => {
    const clip = clipOf(
      symbol(5, [], { frameLabels: { rest: { begin: 1, end: 3, repeat: true }, blow: { begin: 3 } } }),
    );
    const entered = logEntries(clip);
    clip.gotoAndStop('rest');
    steps(clip, 4);
    clip.gotoAndStop('blow');
    steps(clip, 3);
    expect(entered).toEqual([1, 2, 1, 2, 1, 3, 4, 0, 1]);
  });

  test('a stopped clip ignores steps until the next jump', () => {
    const clip = labelled();
    clip.stop();
    steps(clip, 3);
    expect(clip.currFrame).toBe(0);
    clip.gotoAndStop('early');
    clip.nextFrame();
    expect(clip.currFrame).toBe(2);
  });

  test('a clip that does not loop stops at the end of the label to which it jumped, or on its last frame', () => {
    const clip = labelled(false);
    steps(clip, 20);
    expect(clip.currFrame).toBe(7);
    clip.gotoAndStop('early');
    steps(clip, 20);
    expect(clip.currFrame).toBe(3);
    clip.gotoAndStop(6);
    steps(clip, 20);
    expect(clip.currFrame).toBe(7);
  });
});

describe('frame scripts', () => {
  test('run with their owner after the frame is shown, and frames without a function are ignored', () => {
    const clip = clipOf(symbol(3, [[{}, at('five', 2)]]));
    const owner = { met: [] as unknown[] };
    clip.addFrameScript(owner, [
      1,
      function (this: unknown) {
        (this as typeof owner).met.push(nested(clip, 'five')._mcName);
      },
      2,
    ]);
    steps(clip, 2);
    clip.ClearFrameScript();
    steps(clip, 3);
    expect(owner.met).toEqual(['five']);
  });

  test.each<[string, (clip: MivraClip) => void, number, number]>([
    ['stops it', (clip) => clip.stop(), 2, 2],
    ['makes it jump ahead', (clip) => clip.gotoAndStop(5), 4, 5],
    ['makes it jump to the same frame', (clip) => clip.gotoAndStop('here'), 2, 3],
    ['makes it jump and play', (clip) => clip.gotoAndPlay(5), 4, 5],
    ['makes it play', (clip) => clip.play(), 2, 3],
  ])('after a script that %s, a stepped clip still moves only when it is stepped', (_, act, then, next) => {
    const clip = clipOf(symbol(8, [], { frameLabels: { here: { begin: 2 } } }));
    new Stage().addChild(clip);
    let runs = 0;
    clip.addFrameScript(null, [
      2,
      () => {
        runs++;
        act(clip);
      },
    ]);
    steps(clip, 2);
    expect([clip.currFrame, runs, clip.getIsPlay()]).toEqual([then, 1, false]);
    // A clip that is stepped doesn't also play on the clock.
    Clock.step(3);
    expect(clip.currFrame).toBe(then);
    clip.nextFrame();
    expect(clip.currFrame).toBe(next);
  });

  test('a script may remove its clip, and after a jump the other scripts of the frame are skipped', () => {
    const clip = clipOf(symbol(3));
    const parent = new Display();
    parent.addChild(clip);
    const log: string[] = [];
    clip.addFrameScript(null, [
      1,
      () => clip.detach(),
      2,
      () => clip.gotoAndStop(1),
      2,
      () => log.push('late'),
    ]);
    steps(clip, 2);
    expect([parent.numChildren, clip.currFrame, log]).toEqual([0, 0, []]);
  });

  test('an error is thrown to the caller of nextFrame, and the clip can still be stepped', () => {
    const clip = clipOf(symbol(4));
    let runs = 0;
    clip.addFrameScript(null, [
      1,
      () => {
        runs++;
        throw new Error('broken');
      },
    ]);
    expect(() => clip.nextFrame()).toThrow('broken');
    expect([clip.currFrame, clip.getIsPlay()]).toEqual([1, false]);
    expect(() => steps(clip, 4)).toThrow('broken');
    expect(runs).toBe(2);
  });

  test('only the first UI script of a frame runs, and with checkAtmAnchor the first of all runs on every step', () => {
    const clip = clipOf(symbol(4));
    const log: string[] = [];
    const note = (text: string) => () => void log.push(text);
    clip.addUIFrameScript(clip, [0, note('pin'), 3, note('three'), 3, note('never'), 2]);
    clip.checkAtmAnchor = true;
    steps(clip, 4);
    expect(log).toEqual(['pin', 'pin', 'pin', 'three', 'pin', 'pin']);
  });
});

describe('nested clips', () => {
  test('advance with each step of their parent after the one that created them', () => {
    const clip = clipOf(symbol(5, [[{}, at('five', 4)]]));
    const frames = Array.from({ length: 4 }, () => {
      clip.nextFrame();
      return nested(clip, 'five').currFrame;
    });
    expect(frames).toEqual([0, 1, 2, 3]);
    clip.gotoAndStop(3);
    expect(nested(clip, 'five').currFrame).toBe(3);
    clip.nextFrame();
    expect(nested(clip, 'five').currFrame).toBe(4);
  });

  test('advance also in a parent that has a single frame', () => {
    const clip = clipOf(symbol(1, [[at('frame')]]), { frame: symbol(1, [[at('five')]]) });
    steps(clip, 3);
    expect(nested(nested(clip, 'frame'), 'five').currFrame).toBe(3);
  });

  test('may make their parent jump, which then runs the scripts of that frame once', () => {
    const clip = clipOf(symbol(9, [[at('five', 9)], [at('five', 9, { mcName: 'behind' })]]));
    const entered = logEntries(clip);
    nested(clip, 'five').addFrameScript(null, [2, () => clip.gotoAndStop(6)]);
    steps(clip, 3);
    expect(entered).toEqual([1, 5, 6]);
    expect(nested(clip, 'behind').currFrame).toBe(2);
  });

  test('rest on a label called "stop", and no longer follow their parent once the game has moved them', () => {
    const blow = symbol(5, [], { frameLabels: { stop: { begin: 2 } } });
    const clip = clipOf(symbol(9, [[at('blow', 9)], [at('five', 9)], [at('five', 9, { mcName: 'free' })]]), {
      blow,
    });
    nested(clip, 'five').gotoAndStop(2);
    nested(clip, 'free').unControlerFlag = true;
    steps(clip, 4);
    expect(['blow', 'five', 'free'].map((name) => nested(clip, name).currFrame)).toEqual([2, 1, 0]);
  });

  test('play and stop with their parent, and follow its steps again afterwards', () => {
    const slow = symbol(9, [], { frameTime: 66 });
    const clip = clipOf(symbol(9, [[at('slow', 9)], [at('five', 9)]]), { slow });
    new Stage().addChild(clip);
    clip.play();
    Clock.step(4);
    const frames = () => [clip, nested(clip, 'slow'), nested(clip, 'five')].map(({ currFrame }) => currFrame);
    expect(frames()).toEqual([4, 2, 4]);
    clip.nextFrame();
    Clock.step(4);
    expect(frames()).toEqual([5, 3, 0]);
  });
});

describe('a child that the game has moved elsewhere', () => {
  const KEYS = [{}, at('five', 2), { x: 5, mcName: 'five' }, {}, at('five', 1, { mcName: 'next' })];

  function take(): { clip: MivraClip; child: MivraClip } {
    const clip = clipOf(symbol(6, [KEYS]));
    steps(clip, 2);
    const child = nested(clip, 'five');
    new Display().addChild(child);
    return { clip, child };
  }

  test('keeps its name and frame, and its layer stays empty until the clip starts again', () => {
    const { clip, child } = take();
    const seen = Array.from({ length: 6 }, () => {
      const shown = clip.children.map((shownChild) => (shownChild as Display).name);
      clip.nextFrame();
      return shown.join();
    });
    expect(seen).toEqual(['', '', '', 'next', '', 'five']);
    expect([child.name, child.currFrame, child.x]).toEqual(['five', 1, 0]);
    expect(nested(clip, 'five').hashCode).not.toBe(child.hashCode);
  });

  test.each([
    ['to its first frame replaces it', 2, true],
    ['to the current frame replaces it', 3, true],
    ['to one of its later frames leaves the layer empty', 4, false],
  ])('a jump %s', (_, frame, returns) => {
    const { clip, child } = take();
    clip.gotoAndStop(frame);
    const found = clip.getChildMovie('five');
    expect(found !== null).toBe(returns);
    expect(found).not.toBe(child);
  });
});

describe('a clip that plays by itself', () => {
  test('keeps the frame time of its movie, and plays only on the stage', () => {
    const clip = clipOf(symbol(40, [], { frameTime: 66 }));
    const stage = new Stage();
    clip.gotoAndPlay(11);
    Clock.step(10);
    expect(clip.currFrame).toBe(10);
    stage.addChild(clip);
    Clock.step(10);
    expect(clip.currFrame).toBe(15);
    stage.removeChild(clip);
    Clock.step(10);
    expect(clip.currFrame).toBe(15);
    stage.addChild(clip);
    Clock.step(10);
    expect(clip.currFrame).toBe(20);
    clip.nextFrame();
    Clock.step(10);
    expect([clip.currFrame, clip.getIsPlay()]).toEqual([21, false]);
  });

  test('animates the mark of the tutorial only on the stage', () => {
    const clip = clipOf(symbol(1));
    clip.addGuidePoint();
    const size = () => {
      Clock.step(13);
      return (clip._handCircle?.scaleX ?? 0).toFixed(1);
    };
    const stage = new Stage();
    const seen = [size()];
    stage.addChild(clip);
    seen.push(size());
    clip.detach();
    seen.push(size());
    stage.addChild(clip);
    clip.hideGuidePoint();
    expect([...seen, clip._handCircle?.visible]).toEqual(['0.1', '0.3', '0.3', false]);
    clip.detach();
  });

  test('has a time scale of at least 0.01', () => {
    const clip = clipOf(symbol(2));
    clip.setTimeScale(0);
    expect([clip.getTimeScale(), clip.frameTime]).toEqual([0.01, 3300]);
  });
});

describe('frame sounds', () => {
  const heard: string[] = [];
  const silence: SoundChannel = { stop() {} };
  const soundObj = { 1: [{ libName: 'l_1' }, { libName: 'l_2' }] };

  beforeEach(() => {
    heard.length = 0;
    Resources.clear();
    for (const key of ['hero_x_l_1_mp3', 'hero_x_l_2_mp3']) {
      Resources.put(key, {
        play: () => {
          heard.push(key);
          return silence;
        },
      });
    }
  });

  test('play after steps and after jumps, by the name of the outermost clip', () => {
    const clip = clipOf(
      symbol(4, [[at('cry', 4)]], { soundObj }),
      { cry: symbol(4, [], { soundObj }) },
      'hero_x',
    );
    clip.nextFrame();
    expect(heard.splice(0)).toEqual(['hero_x_l_1_mp3', 'hero_x_l_2_mp3', 'hero_x_l_1_mp3', 'hero_x_l_2_mp3']);
    clip.gotoAndStop(2);
    expect(heard).toHaveLength(2);
  });

  test('are silent in a clip without a name', () => {
    clipOf(symbol(4, [], { soundObj })).nextFrame();
    expect(heard).toEqual([]);
  });
});
