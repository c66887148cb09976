import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { Subcontractor } from '../startup/Subcontractor';
import { goHome } from './goHome';
import { openScene } from './openScene';
import { loadNewVersion } from './refusal';
import { sink } from './sink';
import { NIGHT } from './style';

/**
 * Shown when the resources of a screen can't be loaded, or only in a newer version of the page. Offers to try again or
 * to load that version, and the way to the main menu.
 */
export class ResfailorScene extends Scene {
  constructor(
    private readonly next: Scene,
    private readonly isOutdated = false,
  ) {
    super();
  }

  override onEnter(): void {
    UI.addBg(this);
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    const says = this.isOutdated ? '擂台翻修过了，换上新版接着打' : '素材没有取到，看看网络通不通';
    UI.addText(this, says, x, y - 80, true, 24, 0xfff0c4).outline(NIGHT, 5);
    const answers: [string, () => void][] = [
      this.isOutdated ? ['newBtn_png', loadNewVersion] : ['retryBtn_png', () => openScene(this.next)],
    ];
    // The resources of the main menu may be missing, too.
    if (Subcontractor.hasAll(this.groups)) answers.push(['homeBtn_png', goHome]);
    for (const [i, [picture, act]] of answers.entries()) {
      const at = x + 220 * (i - (answers.length - 1) / 2);
      sink(UI.addBtnTouch(this, picture, at, y, true, act));
    }
  }
}
