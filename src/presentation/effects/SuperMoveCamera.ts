import type { Display } from '../../engine/Display';
import type { GameCamera } from '../../fight/GameCamera';

/** From this zoom on the camera shows a single fighter. A smaller zoom is not changed. */
const CLOSE_UP_ZOOM = 3;
/** Frames after which each shot has reached its last zoom. */
const SHOT_FRAMES = 90;
/** Pixels that a body needs between its x and the edge of the view. */
const BODY_MARGIN = 46;

interface Shot {
  /** The frame on which the shot begins. */
  readonly at: number;
  /** Factors on the camera's original zoom. */
  readonly zoom: readonly [first: number, last: number];
  /** The point in the middle of the view, from 0 (the caster) to 1 (the opponent). */
  readonly middle: number;
}

/**
 * The first shot begins wide, with room for objects that fly in, and closes in on the caster. Only the longest super
 * moves last until the second shot, the opponent's face, and the third, both fighters from farther away.
 */
const SHOTS: readonly Shot[] = [
  { at: 0, zoom: [0.78, 0.92], middle: 0 },
  { at: 160, zoom: [1.2, 1.35], middle: 1 },
  { at: 208, zoom: [0.66, 0.74], middle: 0.5 },
];

/** Moves the camera slowly closer while a super move is prepared, and keeps the opponent in view. */
export class SuperMoveCamera {
  private zoom = 0;
  private frames = 0;

  constructor(
    private readonly caster: Display | null,
    private readonly opponent: Display | null,
  ) {}

  /** Moves the camera on by one frame. */
  live(camera: GameCamera | null): void {
    if (!camera) return;
    this.zoom ||= camera.getZoom();
    if (this.zoom < CLOSE_UP_ZOOM) return;
    const shot = SHOTS.findLast(({ at }) => at <= this.frames) as Shot;
    const [first, last] = shot.zoom;
    const share = Math.min(1, (++this.frames - shot.at) / SHOT_FRAMES);
    camera.setZoom(this.zoom * (first + (last - first) * share));
    camera.offsetX = -this.aside(shot, camera.getScreenRect().width / 2 - BODY_MARGIN);
  }

  /**
   * Returns how far from the caster the camera looks, in pixels. If both fighters do not fit into the view, it shows
   * the caster alone.
   */
  private aside({ middle }: Shot, room: number): number {
    if (!this.caster || !this.opponent) return 0;
    const way = this.opponent.x - this.caster.x;
    const far = Math.abs(way);
    if (middle === 1) return way;
    return far > 2 * room ? 0 : Math.sign(way) * Math.max(far * middle, far - room);
  }

  end(camera: GameCamera | null): void {
    if (camera) camera.offsetX = 0;
  }
}
