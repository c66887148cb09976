import { GameConfig } from '../../content/GameConfig';
import { BodyLight } from '../../engine/BodyLight';
import { MARGIN } from '../../fight/GameCamera';
import type { GameState } from '../../fight/GameState';
import type { MapMain } from '../../fight/MapMain';
import { MivraClip } from '../../foundation/MivraClip';
import { ZImage } from '../../foundation/ZImage';

interface Scenery {
  readonly clip: MivraClip;
  readonly x: number;
  readonly y: number;
  readonly size: number;
  /** The left and right edges of the clip, measured from its x. */
  readonly reach: readonly [number, number];
  /** 0 is the sky, 1 is the ground of the fighters, more than 1 is the foreground. */
  readonly depth: number;
  /** Degrees that the clip swings to each side. */
  readonly sway: number;
  /** Fight frames for which each frame of the clip is shown. */
  readonly hold: number;
  /** True for onlookers, who cheer at hits. */
  readonly cheers: boolean;
  /** The y that stays in place when the clip is scaled. */
  readonly foot: number;
  /** Share of the camera's movement by which the layer itself is already shifted. */
  readonly carried: number;
}

const NO_LIGHT = ['#ffffff', '#00000000'];
/** The y at which the ground ends and the scenery behind it begins. */
const BACK_Y = 404;
/** The y of the view's lower edge, on which the foreground stands. */
const FRONT_Y = 480;
/** Scenery with a smaller depth belongs to the sky and does not sink when the camera rises. */
const MAX_SKY_DEPTH = 0.1;
/** Pixels that a moving clip may extend beyond the bounds of its first frame. */
const ROAMING_PX = 80;
/** Scenery swings by the sine of the time divided by this. A swing to one side takes π times as many frames. */
const SWING_FRAMES = 22;
/**
 * An onlooker's clip begins with frames of quiet watching; the others show cheering. Number of quiet frames, fight
 * frames for each of them, and the height of a cheering jump in pixels.
 */
const [QUIET_FRAMES, QUIET_FRAME_HOLD, HOP_PX] = [2, 26, 7];
/**
 * When the camera rises, far scenery is stretched upwards, so that the hills stay in view. After this many pixels the
 * farthest scenery is twice as high.
 */
const DOUBLE_HEIGHT_RISE_PX = 620;

/**
 * Gives the stage depth (parallax): far scenery moves more slowly than near scenery, and grows less when the camera
 * zooms in. Also animates water, leaves, lanterns and onlookers.
 */
export class LivingStage {
  private map: MapMain | null = null;
  private scenery: readonly Scenery[] = [];
  private width = 0;
  /** Frames until the flash of a hit ends and the light of the stage returns. */
  private flashFrames = 0;
  private time = 0;
  /** Frames for which the onlookers still cheer. */
  private cheerFrames = 0;

  constructor(private readonly state: GameState) {}

  /** Lights the edges of the fighters in the colour of a hit for the given number of frames. */
  flash(color: string, frames: number): void {
    this.flashFrames = frames;
    BodyLight.flash(color);
  }

  /** Makes the onlookers cheer for at least this many frames. */
  cheer(frames: number): void {
    this.cheerFrames = Math.max(this.cheerFrames, frames);
  }

  /** Moves the scenery on by one frame. */
  live(): void {
    this.time++;
    if (this.cheerFrames > 0) this.cheerFrames--;
    if (this.flashFrames > 0 && --this.flashFrames === 0) this.light();
    for (const { clip, sway, hold, cheers, x } of this.scenery) {
      if (!clip.visible) continue;
      if (cheers) this.animateOnlooker(clip, hold, x);
      else if (this.time % hold === 0) clip.nextFrame();
      if (sway !== 0) clip.rotation = Math.sin(this.time / SWING_FRAMES + x) * sway;
    }
  }

  private animateOnlooker(clip: MivraClip, hold: number, x: number): void {
    const cheering = clip.totalFrame - QUIET_FRAMES;
    const picture =
      this.cheerFrames > 0
        ? QUIET_FRAMES + (Math.floor(this.time / hold) % cheering)
        : Math.floor((this.time + x) / QUIET_FRAME_HOLD) % QUIET_FRAMES;
    if (clip.getCurrFrame() !== picture) clip.gotoAndStop(picture + 1);
  }

  /** Places and scales the scenery for the current view of the camera. */
  follow(): void {
    const map = this.state.getMap();
    const { camera } = this.state;
    if (!map?.mapLayer || !camera) return;
    if (map !== this.map) this.enter(map);
    const view = camera.getScreenRect(true);
    const left = view.x - MARGIN;
    // The view shows this share of the ground's width, but the full width of the sky. The depths between are scaled
    // accordingly, so that at both ends of the stage every layer ends where the view ends.
    const share = (view.width + 2 * MARGIN) / this.width;
    const risen = Math.min(0, view.y + view.height - FRONT_Y);
    const right = left + view.width + 2 * MARGIN;
    for (const { clip, x, y, size, reach, depth, cheers, foot, carried } of this.scenery) {
      const grown = depth + (1 - depth) * share;
      const at = left * (1 - depth) + x * grown;
      clip.visible = at + reach[0] * grown < right && at + reach[1] * grown > left;
      if (depth === 1 || !clip.visible) continue;
      const line = depth < MAX_SKY_DEPTH ? foot + risen : foot;
      const tall = depth < MAX_SKY_DEPTH || depth > 1 ? 1 : 1 - (risen * (1 - depth)) / DOUBLE_HEIGHT_RISE_PX;
      const hop = cheers && this.cheerFrames > 0 ? Math.abs(Math.sin((this.time + x) * 0.35)) * HOP_PX : 0;
      clip.position.set(at + view.x * carried, line + (y - foot) * grown * tall - hop * grown);
      clip.scale.set(size * grown, size * grown * tall);
    }
  }

  /** Lights the fighters in the colours of the stage, as long as the stage is visible. */
  private readonly light = (): void => {
    const stage = this.map?.mapLayer;
    const colors = stage?.mcObj.colors ?? NO_LIGHT;
    const ground = ZImage.map_tz_id * 2;
    const [tint, edge] = stage?.visible ? colors.slice(ground in colors ? ground : 0) : NO_LIGHT;
    BodyLight.shine({ tint, edge });
  };

  private enter(map: MapMain): void {
    this.map = map;
    this.width = map.getStageSize().x;
    map.onVisible = this.light;
    this.light();
    this.scenery = [...sceneryOf(map.mapLayer, BACK_Y, 0), ...sceneryOf(map.frontLayer, FRONT_Y, 0.1)];
    const { bgLayer } = map;
    if (!bgLayer) return;
    // The sky extends beyond the edges of the screen, so that a shake shows no gap.
    const { x: width, y: height } = GameConfig.GAME_SIZE;
    bgLayer.position.set(-MARGIN, -MARGIN);
    bgLayer.scaleX *= 1 + (2 * MARGIN) / width;
    bgLayer.scaleY *= 1 + (2 * MARGIN) / height;
  }
}

/** Reads the scenery of a layer. The name of each clip contains its settings, such as "depth_0.4_hold_5". */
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
      reach: [from * size - ROAMING_PX, (from + width) * size + ROAMING_PX],
      depth: told('depth', 1),
      sway: told('sway', 0),
      hold: told('hold', Number.POSITIVE_INFINITY),
      cheers: told('cheers', 0) > 0,
      foot,
      carried,
    });
  });
  return found;
}
