import type { Filter } from '../engine/filters';
import type { FrameLabel, Keyframe, MovieData, SymbolData } from './MovieData';
import { Util } from './Util';

/** A symbol or texture on a layer. The same child shows it until the next keyframe that has a `libName`. */
export interface Thing {
  /** The nested symbol, or null for a texture. */
  readonly symbol: Timeline | null;
  readonly libName: string;
}

/** A keyframe, converted to the properties of a display. */
export interface Cel {
  readonly thing: Thing | null;
  readonly x: number;
  readonly y: number;
  readonly scaleX: number;
  readonly scaleY: number;
  readonly rotation: number;
  readonly skewX: number;
  readonly alpha: number;
  readonly cx: number;
  readonly cy: number;
  readonly name: string;
  readonly blendMode: string;
  /** Depth behind all fighters. 0 for everything that is drawn with its clip. */
  readonly backdrop: number;
  readonly isGrounded: boolean;
  readonly filters: readonly Filter[] | null;
}

export interface Layer {
  readonly cels: readonly Cel[];
  /** The index of the cel for each frame of the symbol. */
  readonly celAt: Uint16Array;
}

export interface Label {
  readonly name: string;
  readonly begin: number;
  /** The first frame after the label. */
  readonly end: number;
  readonly repeat: boolean;
}

/** The default blend mode. It is set on every child, or children would take over that of their clip. */
const NORMAL_BLEND = 'normal';

const EMPTY: Cel = {
  thing: null,
  x: 0,
  y: 0,
  scaleX: 1,
  scaleY: 1,
  rotation: 0,
  skewX: 0,
  alpha: 1,
  cx: 0,
  cy: 0,
  name: '',
  blendMode: NORMAL_BLEND,
  backdrop: 0,
  isGrounded: false,
  filters: null,
};

/** The supported blend modes. All others would need a copy of the screen, and are drawn as normal. */
const BLENDS: ReadonlyMap<string, string> = new Map([
  ['add', 'add'],
  ['screen', 'screen'],
  ['multiply', 'multiply'],
]);

const symbolsOf = new WeakMap<MovieData, Map<string, Timeline>>();

/** A symbol of a movie, prepared once for all clips that play it. */
export class Timeline {
  readonly totalFrame: number;
  /** Sorted by their first frame. */
  readonly labels: readonly Label[];
  readonly sounds: ReadonlyMap<number, readonly string[]>;
  private readonly labelAt: Int16Array;
  private readonly labelByName: ReadonlyMap<string, Label>;
  private prepared: readonly Layer[] | null = null;
  private names: ReadonlySet<string> | null = null;
  private still: boolean | null = null;

  private constructor(
    private readonly movie: MovieData,
    readonly name: string,
    readonly data: SymbolData,
  ) {
    this.totalFrame = data.totalFrame;
    this.labels = sortedLabels(data.frameLabels ?? {}, data.totalFrame);
    this.labelByName = new Map(this.labels.map((label) => [label.name, label]));
    this.labelAt = new Int16Array(data.totalFrame).fill(-1);
    this.labels.forEach((label, index) => {
      this.labelAt.fill(index, label.begin, label.end);
    });
    this.sounds = new Map(
      Object.entries(data.soundObj ?? {}).map(([frame, list]) => [Number(frame), list.map((s) => s.libName)]),
    );
  }

  static of(movie: MovieData, name: string): Timeline {
    let known = symbolsOf.get(movie);
    if (!known) {
      known = new Map();
      symbolsOf.set(movie, known);
    }
    let timeline = known.get(name);
    if (!timeline) {
      const data = movie.mcObjs[name];
      if (!data) throw new Error(`The movie "${movie.fileName}" has no symbol "${name}".`);
      timeline = new Timeline(movie, name, data);
      known.set(name, timeline);
    }
    return timeline;
  }

  /** Prepared when first used, because symbols may refer to each other. */
  get layers(): readonly Layer[] {
    this.prepared ??= this.data.layers.map((keyframes) => this.prepare(keyframes));
    return this.prepared;
  }

  get childNames(): ReadonlySet<string> {
    this.names ??= new Set(this.layers.flatMap((layer) => layer.cels.map((cel) => cel.name)));
    return this.names;
  }

  /** Whether nothing in the symbol ever moves. */
  get isStill(): boolean {
    this.still ??=
      this.totalFrame === 1 &&
      this.layers.every(({ cels }) => cels.every(({ thing }) => thing?.symbol?.isStill ?? true));
    return this.still;
  }

  labelOf(frame: number): Label | null {
    const index = this.labelAt[frame];
    return index >= 0 ? this.labels[index] : null;
  }

  label(name: string): Label | null {
    return this.labelByName.get(name) ?? null;
  }

  private prepare(keyframes: readonly Keyframe[]): Layer {
    const cels: Cel[] = [EMPTY];
    // A layer may have extra frames behind the last one. Only `foreseeBeyond` shows them.
    const length = keyframes.reduce((sum, { frameNum = 1 }) => sum + frameNum, 0);
    const celAt = new Uint16Array(Math.max(this.totalFrame, length));
    let frame = 0;
    let thing: Thing | null = null;
    for (const key of keyframes) {
      const count = key.frameNum ?? 1;
      if (key.x !== undefined || key.y !== undefined) {
        if (key.libName !== undefined) thing = this.thing(key.libName);
        celAt.fill(cels.length, frame, frame + count);
        cels.push(celFrom(key, thing));
      }
      frame += count;
    }
    return { cels, celAt };
  }

  private thing(libName: string): Thing {
    const isSymbol = Object.hasOwn(this.movie.mcObjs, libName);
    return { libName, symbol: isSymbol ? Timeline.of(this.movie, libName) : null };
  }
}

function sortedLabels(frameLabels: Readonly<Record<string, FrameLabel>>, totalFrame: number): Label[] {
  return Object.entries(frameLabels)
    .map(([name, { begin, end, repeat }]) => ({
      name,
      begin,
      end: end ?? totalFrame,
      repeat: repeat ?? false,
    }))
    .sort((a, b) => a.begin - b.begin);
}

function celFrom(key: Keyframe, thing: Thing | null): Cel {
  const { a = 1, b = 0, c = 0, d = 1 } = key;
  const plain = b === 0 && c === 0;
  const turn = plain ? 0 : Math.atan2(b, a);
  const scaleX = plain ? a : Math.hypot(a, b);
  const scaleY = plain ? d : Math.hypot(c, d) * (a * d - b * c < 0 ? -1 : 1);
  return {
    thing,
    x: key.x ?? 0,
    y: key.y ?? 0,
    scaleX,
    scaleY,
    rotation: (turn * 180) / Math.PI,
    skewX: plain || scaleY === 0 ? 0 : turn - Math.atan2(-c / scaleY, d / scaleY),
    alpha: key.al ?? 1,
    cx: key.cx ?? 0,
    cy: key.cy ?? 0,
    name: key.mcName ?? '',
    blendMode: BLENDS.get(key.blendMode ?? '') ?? NORMAL_BLEND,
    backdrop: key.backdrop ?? 0,
    isGrounded: key.grounded ?? false,
    filters: key.filters ? Util.getFilters(key.filters) : null,
  };
}
