/** No movie has its pictures on more sheets: so many are looked for. */
export const MOST_SHEETS = 10;

/** The movie description as it lies in the resource package: one JSON object a movie. Frames count from 0. */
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
  /** Milliseconds a frame; only self-play reads it. */
  frameTime: number;
  /** Drawn in list order, the first layer lowest. */
  layers: Keyframe[][];
  frameLabels?: Record<string, FrameLabel>;
  soundObj?: Record<string, { libName: string }[]>;
  /** What a fight takes from it: the colour of a fighter's blows, or the light of a stage. */
  colors?: readonly string[];
  direction: number;
  screenH: number;
  stageHeight: number;
}

/** `end` is the first frame after the label; the last label has none and runs to the last frame. */
export interface FrameLabel {
  begin: number;
  end?: number;
  /** The label goes back to its first frame when it is over; every other label runs on into the next frames. */
  repeat?: true;
}

/** Without `x` and `y` nothing is shown; without `libName` the thing of the keyframe before goes on. */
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
  /** Drawn behind all fighters: the higher, the farther. */
  backdrop?: number;
  /** Stands on the ground, however high its clip rises. */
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
