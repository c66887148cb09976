import { Resources } from '../engine/Resources';
import { SubConfig } from '../platform/SubConfig';
import { UtilSound } from './UtilSound';

const FIGHTS = 4;

/**
 * What the last few fights have needed is kept, pictures and sounds, and so is whoever was looked at on the way to them.
 * The rest is forgotten as a fight begins: an evening is long, and a phone small.
 */
export class Lately {
  private static fights: (readonly string[])[] = [];
  private static looked: string[] = [];

  static look(group: string): void {
    Lately.looked.push(group);
  }

  /** Nothing but the new fight may be to be seen by then. */
  static fight(groups: readonly string[]): void {
    Lately.fights.push([...groups, ...Lately.looked]);
    Lately.looked = [];
    if (Lately.fights.length <= FIGHTS) return;
    const [old, ...kept] = Lately.fights;
    Lately.fights = kept;
    for (const group of new Set(old)) {
      if (kept.some((groups) => groups.includes(group))) continue;
      for (const key of Resources.forget(SubConfig.getFileUrl(group))) UtilSound.forget(key);
    }
  }
}
