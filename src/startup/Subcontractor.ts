import { Clock } from '../engine/Clock';
import { Log } from '../engine/Log';
import { NewVersion } from '../engine/NewVersion';
import { once } from '../engine/once';
import { Resources } from '../engine/Resources';
import { SceneManager } from '../foundation/SceneManager';
import { SubConfig } from '../platform/SubConfig';
import { sdk } from '../platform/sdk';
import { Roster } from '../roster/index';

/** Attempts to load a resource before the player is asked what to do. */
const MAX_TRIES = 5;
/** The longest wait between two attempts, as a multiple of `retryDelay`. */
const MAX_DELAY_FACTOR = 8;

/** Loads resource groups in parallel. Those that are loaded already cost nothing, so a list may name them again. */
export class Subcontractor {
  /** Milliseconds before the first retry, doubled for each further one; 0 for no retries, as in runs without a page. */
  static retryDelay = 0;

  /** Sub-packages that the platform has fetched, or is fetching, in this run. */
  private static readonly _subres = new Map<string, Promise<void>>();

  /** Functions that start a waiting attempt at once. */
  private static readonly waiting = new Set<() => void>();

  constructor(
    private readonly say: (text: string) => void = () => {},
    private readonly tries = MAX_TRIES,
  ) {}

  /** Starts all waiting attempts now, when the player expects the connection to work again. */
  static retryNow(): void {
    for (const goOn of Subcontractor.waiting) goOn();
  }

  /** True if all these groups are loaded, so that a screen which needs them can open at once. */
  static hasAll(groups: readonly string[]): boolean {
    return groups.every((name) => {
      const id = fighterOf(name);
      return Resources.has(`${name}_json`) && (!id || Roster.isLoaded(id));
    });
  }

  /** Fails if something is still missing after all attempts. Another call then loads only what is missing. */
  async load(groups: readonly string[]): Promise<void> {
    this.say('准备加载战斗素材...');
    // The effects are part of "RES".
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
      // A group that fails must not stop the others.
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

  /** Repeats work that fails, with longer and longer waits. */
  async insist<T>(work: () => Promise<T>, onceMore = '素材加载失败，正在重试...'): Promise<T> {
    for (let tries = 1; ; tries++) {
      try {
        return await work();
      } catch (error) {
        Log.warn(`Loading failed, try ${tries} of ${this.tries}:`, error);
        if (await NewVersion.isThere()) throw new NewVersion();
        if (!Subcontractor.retryDelay || tries === this.tries) throw error;
        this.say(this.tries > MAX_TRIES ? `${onceMore}点一下马上再试` : onceMore);
        await Subcontractor.wait(Math.min(2 ** (tries - 1), MAX_DELAY_FACTOR));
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

/** Returns the id of the fighter that a group belongs to; null for other groups. */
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

/**
 * Runs `act` when the next screen has opened. A phone's graphics memory has room for one fight only, but until then the
 * loading screen needs its textures.
 */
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
