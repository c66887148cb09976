import type { Drawing } from '../art/Drawing';
import type { Pt } from '../art/Ink';
import type { Look } from './Look';
import { distance, type Pose } from './Pose';

/** A moment of a body: how it stands, where its loose ends are, and how far its hems are left behind. */
export interface Moment {
  readonly pose: Pose;
  readonly ends: readonly Pt[];
  readonly drag: Pt;
}

const SAME_POSE = 3.1;
const SAME_ENDS = 12;

const apart = (a: readonly Pt[], b: readonly Pt[]): number =>
  Math.max(0, ...a.map(([x, y], i) => Math.hypot(x - b[i][0], y - b[i][1])));

/** Everything drawn of one body. What nobody could tell apart is drawn once, whichever move it belongs to. */
export class Album {
  private static readonly albums = new WeakMap<Look, Album>();
  private readonly pages: { moment: Moment; drawing: Drawing }[] = [];

  static of(look: Look): Album {
    let album = Album.albums.get(look);
    if (!album) {
      album = new Album();
      Album.albums.set(look, album);
    }
    return album;
  }

  find(moment: Moment, draw: () => Drawing): Drawing {
    const known = this.pages.find(
      ({ moment: { pose, ends, drag } }) =>
        pose.face === moment.pose.face &&
        distance(pose, moment.pose) < SAME_POSE &&
        apart(ends, moment.ends) < SAME_ENDS &&
        apart([drag], [moment.drag]) < 3,
    );
    if (known) return known.drawing;
    const drawing = draw();
    this.pages.push({ moment, drawing });
    return drawing;
  }
}
