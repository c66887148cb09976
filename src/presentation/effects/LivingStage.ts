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
  /** How far it reaches to the left and to the right of its x. */
  readonly reach: readonly [number, number];
  /** 1 stands on the ground with the fighters, 0 hangs in the sky, more than 1 is nearer to the eye. */
  readonly depth: number;
  /** Degrees that it swings to each side. */
  readonly sway: number;
  /** Frames for which each of its pictures is shown. */
  readonly hold: number;
  /** People who look on: they have eyes for nothing but blows. */
  readonly cheers: boolean;
  /** The line that it keeps its feet on while it grows. */
  readonly foot: number;
  /** How much of its motion its layer has already made. */
  readonly carried: number;
}

const NO_LIGHT = ['#ffffff', '#00000000'];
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
/** Onlookers stand on the first two pictures, each as many frames long, and jump so high on the others. */
const [WATCHING, PATIENCE, HOP] = [2, 26, 7];
/** When the camera rises so far, what is far away is seen at twice its height: the ground sinks, the hills stay. */
const RISE = 620;

/**
 * Makes the painted stage deep: far scenery passes more slowly than near, and grows less when the camera comes closer.
 * Water, leaves, lanterns and people go on by themselves.
 */
export class LivingStage {
  private map: MapMain | null = null;
  private scenery: readonly Scenery[] = [];
  private width = 0;
  /** Frames for which the flash of a blow is brighter than the stage. */
  private glare = 0;
  private time = 0;
  /** Frames for which the onlookers still cheer. */
  private joy = 0;

  constructor(private readonly state: GameState) {}

  /** The flash of a blow lights up whoever is there, for so many frames. */
  flash(color: string, frames: number): void {
    this.glare = frames;
    BodyLight.flash(color);
  }

  /** A blow that is worth it: the onlookers are beside themselves for so many frames. */
  cheer(frames: number): void {
    this.joy = Math.max(this.joy, frames);
  }

  /** One frame on. */
  live(): void {
    this.time++;
    if (this.joy > 0) this.joy--;
    if (this.glare > 0 && --this.glare === 0) this.light();
    for (const { clip, sway, hold, cheers, x } of this.scenery) {
      if (!clip.visible) continue;
      if (cheers) this.look(clip, hold, x);
      else if (this.time % hold === 0) clip.nextFrame();
      if (sway !== 0) clip.rotation = Math.sin(this.time / SWING + x) * sway;
    }
  }

  private look(clip: MivraClip, hold: number, x: number): void {
    const cheering = clip.totalFrame - WATCHING;
    const picture =
      this.joy > 0
        ? WATCHING + (Math.floor(this.time / hold) % cheering)
        : Math.floor((this.time + x) / PATIENCE) % WATCHING;
    if (clip.getCurrFrame() !== picture) clip.gotoAndStop(picture + 1);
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
    for (const { clip, x, y, size, reach, depth, cheers, foot, carried } of this.scenery) {
      const grown = depth + (1 - depth) * share;
      const at = left * (1 - depth) + x * grown;
      clip.visible = at + reach[0] * grown < right && at + reach[1] * grown > left;
      if (depth === 1 || !clip.visible) continue;
      const line = depth < SKY ? foot + risen : foot;
      const tall = depth < SKY || depth > 1 ? 1 : 1 - (risen * (1 - depth)) / RISE;
      const hop = cheers && this.joy > 0 ? Math.abs(Math.sin((this.time + x) * 0.35)) * HOP : 0;
      clip.position.set(at + view.x * carried, line + (y - foot) * grown * tall - hop * grown);
      clip.scale.set(size * grown, size * grown * tall);
    }
  }

  /** The fighters stand in the light of the stage as long as it is there. */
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
      cheers: told('cheers', 0) > 0,
      foot,
      carried,
    });
  });
  return found;
}
