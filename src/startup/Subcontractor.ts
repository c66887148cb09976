import { Clock } from '../engine/Clock';
import { Resources } from '../engine/Resources';
import { mainPackageFolder } from '../foundation/mainPackage';

/** Loads resource groups one after another. Those already here cost nothing, so a list may name all it needs. */
export class Subcontractor {
  /** Milliseconds until a file that failed is asked for again; 0 gives up at once, as a run without a page should. */
  static retryDelay = 0;

  constructor(private readonly say: (text: string) => void = () => {}) {}

  async load(groups: readonly string[]): Promise<void> {
    // The graphics memory of a phone holds one fight, not all that have been.
    Resources.showOnly(groups.map(mainPackageFolder));
    for (const name of groups) {
      this.say('准备加载战斗素材...');
      if (!Resources.has(`${name}_json`)) await this.insist(() => this.loadGroup(name));
    }
  }

  /** Does again what a broken line has ended, until it succeeds. */
  async insist(work: () => Promise<void>): Promise<void> {
    for (;;) {
      try {
        return await work();
      } catch (error) {
        if (!Subcontractor.retryDelay) throw error;
        this.say('素材加载失败，正在重试...');
        await new Promise<void>((again) => Clock.setTimeout(again, null, Subcontractor.retryDelay));
      }
    }
  }

  private async loadGroup(name: string): Promise<void> {
    this.say('加载配置中...');
    await Resources.loadDescription(`${mainPackageFolder(name)}${name}.res.json`);
    await Resources.loadGroup('preload', (done, total) => this.say(`预加载中... ${done}/${total}`));
  }
}
