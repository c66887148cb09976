import type { FrameLabel, Keyframe, SymbolData } from '../../src/foundation/MovieData';

/** A thing on a timeline: shown from a frame up to, not including, another. */
export interface Placed {
  readonly from: number;
  readonly to: number;
  readonly key: Keyframe;
}

/** One layer as a movie stores it. Nothing may overlap; gaps stay empty. */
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

/** As many layers as it takes for things that stand at the same time; the earlier in the list, the lower. */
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

/** Every symbol of a movie has the same frame time and ends with the same three numbers. */
export function symbol(
  totalFrame: number,
  layers: Keyframe[][],
  more: Pick<SymbolData, 'frameLabels' | 'soundObj' | 'colors'> = {},
): SymbolData {
  return { totalFrame, frameTime: 33, layers, ...more, direction: 1, screenH: 640, stageHeight: 1 };
}

/** Labels in the order of their frames: each ends where the next begins, the last with its symbol. */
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

/** Short numbers keep the movies small; a thousandth of a pixel is nothing. */
export const short = (value: number): number => Math.round(value * 1000) / 1000;
