import { GameConfig } from '../../content/GameConfig';
import { MARGIN } from '../../fight/GameCamera';
import type { GameState } from '../../fight/GameState';
import type { MapMain } from '../../fight/MapMain';
import { MivraClip } from '../../foundation/MivraClip';

interface Scenery {
  readonly clip: MivraClip;
  readonly x: number;
  readonly y: number;
  readonly size: number;
  /** How far it reaches to the left and to the right of its x. */
  readonly reach: readonly [number, number];
  /** 1 stands on the ground with the fighters, 0 hangs in the sky, more than 1 is nearer to the eye. */
  readonly depth: number;
  /** Degrees that it swings to each side. */
  readonly sway: number;
  /** Frames for which each of its pictures is shown. */
  readonly hold: number;
  /** The line that it keeps its feet on while it grows. */
  readonly foot: number;
  /** How much of its motion its layer has already made. */
  readonly carried: number;
}

/** Behind this line the ground ends and the scenery begins. */
const BACK = 404;
/** The foreground rises from the lower edge of the view. */
const FRONT = 480;
/** What is farther than this hangs in the sky and does not sink when the camera rises. */
const SKY = 0.1;
/** What moves by itself goes this far beyond its first picture. */
const ROAMING = 80;
/** Frames from one side to the other, times 2 / π. */
const SWING = 22;

/**
 * Makes the painted stage deep: far scenery passes more slowly than near, and grows less when the camera comes closer.
 * Water, leaves, lanterns and people go on by themselves.
 */
export class LivingStage {
  private map: MapMain | null = null;
  private scenery: readonly Scenery[] = [];
  private width = 0;
  private time = 0;

  constructor(private readonly state: GameState) {}

  /** One frame on. */
  live(): void {
    this.time++;
    for (const { clip, sway, hold, x } of this.scenery) {
      if (!clip.visible) continue;
      if (this.time % hold === 0) clip.nextFrame();
      if (sway !== 0) clip.rotation = Math.sin(this.time / SWING + x) * sway;
    }
  }

  /** Puts everything where the camera sees it. */
  follow(): void {
    const map = this.state.getMap();
    const { camera } = this.state;
    if (!map?.mapLayer || !camera) return;
    if (map !== this.map) this.enter(map);
    const view = camera.getScreenRect(true);
    const left = view.x - MARGIN;
    // The sky always shows all of itself, the ground this share. What stands between them lies between, and every
    // layer ends where the view does at both ends of the stage.
    const share = (view.width + 2 * MARGIN) / this.width;
    const risen = Math.min(0, view.y + view.height - FRONT);
    const right = left + view.width + 2 * MARGIN;
    for (const { clip, x, y, size, reach, depth, foot, carried } of this.scenery) {
      const grown = depth + (1 - depth) * share;
      const at = left * (1 - depth) + x * grown;
      clip.visible = at + reach[0] * grown < right && at + reach[1] * grown > left;
      if (depth === 1 || !clip.visible) continue;
      const line = depth < SKY ? foot + risen : foot;
      clip.position.set(at + view.x * carried, line + (y - foot) * grown);
      clip.setScale(size * grown);
    }
  }

  private enter(map: MapMain): void {
    this.map = map;
    this.width = map.getStageSize().x;
    this.scenery = [...sceneryOf(map.mapLayer, BACK, 0), ...sceneryOf(map.frontLayer, FRONT, 0.1)];
    const { bgLayer } = map;
    if (!bgLayer) return;
    // The sky, too, reaches beyond the screen's edges, for when it shakes.
    const { x: width, y: height } = GameConfig.GAME_SIZE;
    bgLayer.position.set(-MARGIN, -MARGIN);
    bgLayer.scaleX *= 1 + (2 * MARGIN) / width;
    bgLayer.scaleY *= 1 + (2 * MARGIN) / height;
  }
}

/** A piece's name lists what is special about it: "depth_0.4_hold_5". */
function sceneryOf(layer: MivraClip | null, foot: number, carried: number): Scenery[] {
  const found: Scenery[] = [];
  layer?.eachMovieChild((clip) => {
    if (!(clip instanceof MivraClip)) return;
    const told = (trait: string, usual: number) =>
      Number(new RegExp(`${trait}_([\\d.]+)`).exec(clip.name ?? '')?.[1] ?? usual);
    const { x, y, scaleX: size } = clip;
    const { x: from, width } = clip.getContentBounds();
    found.push({
      clip,
      x,
      y,
      size,
      reach: [from * size - ROAMING, (from + width) * size + ROAMING],
      depth: told('depth', 1),
      sway: told('sway', 0),
      hold: told('hold', Number.POSITIVE_INFINITY),
      foot,
      carried,
    });
  });
  return found;
}
