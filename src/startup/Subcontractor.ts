import { Clock } from '../engine/Clock';
import { Resources } from '../engine/Resources';
import { mainPackageFolder } from '../foundation/mainPackage';

/** Loads resource groups one after another. Those already here cost nothing, so a list may name all it needs. */
export class Subcontractor {
  constructor(private readonly say: (text: string) => void = () => {}) {}

  async load(groups: readonly string[]): Promise<void> {
    for (const name of groups) {
      this.say('准备加载战斗素材...');
      while (!Resources.has(`${name}_json`)) await this.tryToLoad(name);
    }
  }

  private async tryToLoad(name: string): Promise<void> {
    try {
      this.say('加载配置中...');
      await Resources.loadDescription(`${mainPackageFolder(name)}${name}.res.json`);
      await Resources.loadGroup('preload', (done, total) => this.say(`预加载中... ${done}/${total}`));
    } catch (error) {
      if (!Subcontractor.retryDelay) throw error;
      this.say('素材加载失败，正在重试...');
      await new Promise<void>((again) => Clock.setTimeout(again, null, Subcontractor.retryDelay));
    }
  }

  /** Milliseconds until a file that failed is asked for again; 0 gives up at once, as a run without a page should. */
  static retryDelay = 0;
}
