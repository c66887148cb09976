import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { Subcontractor } from '../startup/Subcontractor';
import { HomeScene } from './HomeScene';
import { openScene } from './openScene';
import { sink } from './sink';
import { NIGHT } from './style';

/** What a screen needs has not come, after many tries. The player says how it goes on. */
export class ResfailorScene extends Scene {
  constructor(private readonly next: Scene) {
    super();
  }

  override onEnter(): void {
    UI.addBg(this);
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    UI.addText(this, '素材没有取到，看看网络通不通', x, y - 80, true, 24, 0xfff0c4).outline(NIGHT, 5);
    const home = new HomeScene();
    const answers: [string, Scene][] = [['retryBtn_png', this.next]];
    // The way home may be broken, too.
    if (Subcontractor.hasAll(home.groups)) answers.push(['homeBtn_png', home]);
    for (const [i, [picture, scene]] of answers.entries()) {
      const at = x + 220 * (i - (answers.length - 1) / 2);
      sink(UI.addBtnTouch(this, picture, at, y, true, () => openScene(scene)));
    }
  }
}
