import type { Display } from '../../engine/Display';
import type { GameCamera } from '../../fight/GameCamera';

/** From this zoom on somebody is seen alone. */
const CLOSE = 3;
/** Within so many frames each shot has come as near as it will. */
const WAY = 90;
/** So much room a body needs between the middle of its feet and the edge of the picture. */
const BODY = 46;

interface Shot {
  /** The frame on which it begins. */
  readonly at: number;
  /** How near one is at first and at last, in shares of that zoom. */
  readonly zoom: readonly [first: number, last: number];
  /** Where one looks: at 0 he stands who gathers his strength, at 1 whom it is meant for. */
  readonly middle: number;
}

/**
 * There is room for what flies in, and then less and less. Only the longest ones come to the second shot: the face of whom
 * all this is meant for, and then both of them, and how high it has grown.
 */
const SHOTS: readonly Shot[] = [
  { at: 0, zoom: [0.78, 0.92], middle: 0 },
  { at: 160, zoom: [1.2, 1.35], middle: 1 },
  { at: 208, zoom: [0.66, 0.74], middle: 0.5 },
];

/** While somebody gathers his strength one comes slowly nearer, and whom it is meant for stays in the picture. */
export class SlowPush {
  private zoom = 0;
  private frames = 0;

  constructor(
    private readonly caster: Display | null,
    private readonly opponent: Display | null,
  ) {}

  /** One frame on. */
  live(camera: GameCamera | null): void {
    if (!camera) return;
    this.zoom ||= camera.getZoom();
    if (this.zoom < CLOSE) return;
    const shot = SHOTS.findLast(({ at }) => at <= this.frames) as Shot;
    const [first, last] = shot.zoom;
    const share = Math.min(1, (++this.frames - shot.at) / WAY);
    camera.setZoom(this.zoom * (first + (last - first) * share));
    camera.offsetX = -this.aside(shot, camera.getScreenRect().width / 2 - BODY);
  }

  /** How far beside him one looks. Two who are too far apart for one picture are not both cut in half. */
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
