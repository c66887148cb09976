import type { FrameLabel, Keyframe, SymbolData } from '../../src/foundation/MovieData';

/** A keyframe with its place on a timeline. `to` is the first frame without it. */
export interface Placed {
  readonly from: number;
  readonly to: number;
  readonly key: Keyframe;
}

/** Returns one layer in the format of a movie. Things must not overlap; gaps stay empty. */
export function layer(things: readonly Placed[]): Keyframe[] {
  const keyframes: Keyframe[] = [];
  let frame = 0;
  for (const { from, to, key } of [...things].sort((a, b) => a.from - b.from)) {
    if (from < frame) throw new Error(`two things stand in one layer on frame ${from}`);
    if (from > frame) keyframes.push(lasting({}, from - frame));
    keyframes.push(lasting(key, to - from));
    frame = to;
  }
  return keyframes;
}

/** Spreads things over as many layers as their overlaps require. Things that come first in the list lie lowest. */
export function stack(things: readonly Placed[]): Keyframe[][] {
  const layers: Placed[][] = [];
  for (const thing of things) {
    const meets = (other: Placed) => other.from < thing.to && thing.from < other.to;
    const above = layers.findLastIndex((placed) => placed.some(meets)) + 1;
    layers[above] ??= [];
    layers[above].push(thing);
  }
  return layers.map(layer);
}

const lasting = (key: Keyframe, frames: number): Keyframe =>
  frames === 1 ? key : { frameNum: frames, ...key };

/** Returns a symbol. Frame time and the last three values are the same in every movie. */
export function symbol(
  totalFrame: number,
  layers: Keyframe[][],
  more: Pick<SymbolData, 'frameLabels' | 'soundObj' | 'colors'> = {},
): SymbolData {
  return { totalFrame, frameTime: 33, layers, ...more, direction: 1, screenH: 640, stageHeight: 1 };
}

/** Returns labels by name. Each ends where the next in the list begins, the last one with its symbol. */
export function labelsOf(
  labels: readonly { readonly name: string; readonly from: number; readonly repeat?: true }[],
): Record<string, FrameLabel> {
  return Object.fromEntries(
    labels.map(({ name, from, repeat }, i): [string, FrameLabel] => {
      const end = labels[i + 1]?.from;
      return [name, { begin: from, ...(end === undefined ? {} : { end }), ...(repeat ? { repeat } : {}) }];
    }),
  );
}

/** Rounds to three decimals, to keep the movies small. */
export const short = (value: number): number => Math.round(value * 1000) / 1000;
