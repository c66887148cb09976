import { Clock } from '../engine/Clock';
import { Log } from '../engine/Log';
import { NewVersion } from '../engine/NewVersion';
import { once } from '../engine/once';
import { Resources } from '../engine/Resources';
import { SceneManager } from '../foundation/SceneManager';
import { SubConfig } from '../platform/SubConfig';
import { sdk } from '../platform/sdk';
import { Roster } from '../roster/index';

/** How often what does not come is asked for, before the player is asked what to do. */
const TRIES = 5;
/** No wait between two tries is longer than this many first ones. */
const LONGEST_WAIT = 8;

/** Loads resource groups side by side. Those already here cost nothing, so a list may name all it needs. */
export class Subcontractor {
  /** Milliseconds until a file that failed is asked for again, twice as many each time; 0 gives up at once, as a run without a page should. */
  static retryDelay = 0;

  /** Sub-packages that the platform has fetched in this run. */
  private static readonly _subres = new Map<string, Promise<void>>();

  /** What waits for its next try. */
  private static readonly waiting = new Set<() => void>();

  constructor(
    private readonly say: (text: string) => void = () => {},
    private readonly tries = TRIES,
  ) {}

  /** Whoever has the line back need not wait. */
  static hurry(): void {
    for (const goOn of Subcontractor.waiting) goOn();
  }

  /** Whether a screen that needs these can be shown at once. */
  static hasAll(groups: readonly string[]): boolean {
    return groups.every((name) => {
      const id = fighterOf(name);
      return Resources.has(`${name}_json`) && (!id || Roster.isLoaded(id));
    });
  }

  /** Fails when something has not come after some tries: another call then asks for that alone. */
  async load(groups: readonly string[]): Promise<void> {
    this.say('准备加载战斗素材...');
    // The effects come with "RES".
    const names = [...new Set(groups.map((name) => (name === 'effect' ? 'RES' : name)))];
    const packages = names.filter(SubConfig.getSubpackage);
    if (packages.length > 0) await this.loadPackages(packages);
    const progress = names.map((): readonly [number, number] => [0, 0]);
    const sum = (part: 0 | 1) => progress.reduce((all, counts) => all + counts[part], 0);
    await this.insist(async () => {
      const loads = names.map((name, i) =>
        loadGroup(name, (done, total) => {
          progress[i] = [done, total];
          this.say(`预加载中... ${sum(0)}/${sum(1)}`);
        }),
      );
      // What one group lacks must not keep the others from coming.
      const failed = (await Promise.allSettled(loads)).find((load) => load.status === 'rejected');
      if (failed) throw failed.reason;
    });
    const folders = names.map(SubConfig.getFileUrl);
    Resources.bringBack(folders);
    whenScreenChanges(() => Resources.showOnly(folders));
    new Subcontractor().insist(Resources.fetchLate).catch(() => {});
  }

  private async loadPackages(names: readonly string[]): Promise<void> {
    const load = (name: string) =>
      once(Subcontractor._subres, name, () => {
        this.say('分包加载中......');
        return sdk.loadPackage(name);
      });
    await this.insist(() => Promise.all(names.map(load)), '分包加载重置中...');
  }

  /** Does again what a broken line has ended, after a longer and longer wait. */
  async insist<T>(work: () => Promise<T>, onceMore = '素材加载失败，正在重试...'): Promise<T> {
    for (let tries = 1; ; tries++) {
      try {
        return await work();
      } catch (error) {
        Log.warn(`Loading failed, try ${tries} of ${this.tries}:`, error);
        if (await NewVersion.isThere()) throw new NewVersion();
        if (!Subcontractor.retryDelay || tries === this.tries) throw error;
        this.say(this.tries > TRIES ? `${onceMore}点一下马上再试` : onceMore);
        await Subcontractor.wait(Math.min(2 ** (tries - 1), LONGEST_WAIT));
      }
    }
  }

  private static wait(delays: number): Promise<void> {
    return new Promise((again) => {
      const goOn = () => {
        Subcontractor.waiting.delete(goOn);
        again();
      };
      Subcontractor.waiting.add(goOn);
      Clock.setTimeout(goOn, null, delays * Subcontractor.retryDelay);
    });
  }
}

/** The fighter whose group it is; nobody for other groups. */
function fighterOf(group: string): string | null {
  const id = group.replace(/^hero_/, '');
  return Roster.has(id) ? id : null;
}

async function loadGroup(name: string, onProgress: (done: number, total: number) => void): Promise<void> {
  const id = fighterOf(name);
  await Promise.all([
    id && Roster.load(id),
    Resources.loadGroup(`${SubConfig.getFileUrl(name)}${name}.res.json`, onProgress),
  ]);
}

let leaving: (() => void) | null = null;

/** The graphics memory of a phone holds one fight, not all that have been; but the loading screen is still to be seen. */
function whenScreenChanges(act: () => void): void {
  if (leaving) Clock.offFrame(leaving);
  const { currentScene } = SceneManager.Instance;
  leaving = () => {
    if (!leaving || SceneManager.Instance.currentScene === currentScene) return;
    Clock.offFrame(leaving);
    leaving = null;
    act();
  };
  Clock.onFrame(leaving);
}
