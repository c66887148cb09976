/** The highest number of sheets that a movie has. */
export const MAX_SHEETS = 10;

/** The description of a movie in the resource package, one JSON file for each. Frames count from 0. */
export interface MovieData {
  fileName: string;
  version: number;
  imgArr: { size: number; name: string }[];
  imgP?: Record<string, { x?: number; y?: number; w?: number; h?: number }>;
  jpgGroup?: Record<string, true>;
  sArr?: string[];
  mcObjs: Record<string, SymbolData>;
  stageWidth?: number;
  stageHgith?: number;
  scale: number;
  inputScale: number;
  imgScale: Record<string, never>;
  clipping: { clippingPadding: number };
}

export interface SymbolData {
  totalFrame: number;
  /** Milliseconds per frame. Used only by clips that play by themselves. */
  frameTime: number;
  /** In drawing order: the first layer is the lowest. */
  layers: Keyframe[][];
  frameLabels?: Record<string, FrameLabel>;
  soundObj?: Record<string, { libName: string }[]>;
  /** The colour of a fighter's hits, or the light on a stage. */
  colors?: readonly string[];
  direction: number;
  screenH: number;
  stageHeight: number;
}

/** `end` is the first frame after the label. Without it the label ends with the last frame. */
export interface FrameLabel {
  begin: number;
  end?: number;
  /** The label starts again when it is over. All others continue with the next frames. */
  repeat?: true;
}

/** Without `x` and `y` the layer is empty. Without `libName` it continues to show that of the last keyframe. */
export interface Keyframe {
  frameNum?: number;
  libName?: string;
  x?: number;
  y?: number;
  a?: number;
  b?: number;
  c?: number;
  d?: number;
  al?: number;
  cx?: number;
  cy?: number;
  mcName?: string;
  blendMode?: string;
  /** Depth behind all fighters. A higher value is farther away. */
  backdrop?: number;
  /** The child stays on the ground when the clip rises. */
  grounded?: true;
  filters?: MovieFilter[];
}

export type MovieFilter =
  | { name: 'flash.filters::ColorMatrixFilter'; matrix: number[] }
  | { name: 'flash.filters::BlurFilter'; blurX: number; blurY: number; quality: number }
  | {
      name: 'flash.filters::GlowFilter';
      color: number;
      alpha: number;
      blurX: number;
      blurY: number;
      strength: number;
      quality: number;
      inner: boolean;
      knockout: boolean;
    };
