import type { Bitmap } from '../engine/Bitmap';
import { Display } from '../engine/Display';
import { Ress } from '../foundation/Ress';
import type { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { INSERT_POS, sdk } from '../platform/sdk';
import { goHome } from './goHome';
import { Overlay } from './Overlay';
import { RowMark } from './RowMark';
import { sink } from './sink';
import { LAMPLIGHT, ZOOM } from './style';

const ANSWERS = ['yes', 'no'] as const;
/** Distance of each answer from the middle. */
const ANSWER_DISTANCE = 100;

/** Asks whether to return to the main menu. The first tap selects an answer, the second one confirms it. */
export class ReturnLayer extends Overlay {
  private choice = 1;
  private readonly answers: Bitmap[] = [];
  private mark!: RowMark;

  /** `warning` tells what the player would lose. */
  constructor(
    screen: Scene,
    private readonly warning = '',
  ) {
    super(screen);
  }

  protected override build(): Display {
    const sign = new Display();
    sign.position.set(UI.WINSIZE_W / 2, UI.WINSIZE_H / 2);
    UI.addPic(sign, 'back_bg_png', 0, 0, true);
    UI.addPic(sign, 'back_title_png', 0, -80, true, ZOOM);
    UI.addText(sign, '返回到主菜单？', 0, -20, true, 20, 0xffffff).bold = true;
    UI.addText(sign, this.warning, 0, 12, true, 17, LAMPLIGHT).bold = true;
    this.mark = sign.addChild(new RowMark());
    for (const [i, name] of ANSWERS.entries()) {
      const x = i === 0 ? -ANSWER_DISTANCE : ANSWER_DISTANCE;
      const answer = UI.addPic(sign, `${name}_png`, x, 60, true, ZOOM);
      sink(
        UI.addBtnTouch(sign, 'topButton_png', x, 60, true, () => this.tap(i), 15, 8),
        answer,
      );
      this.answers.push(answer);
    }
    this.changeLine();
    this.after(sdk.insertShowDelay, () => sdk.showInsert(INSERT_POS.RETURN));
    return this.addChild(sign);
  }

  private tap(answer: number): void {
    if (answer !== this.choice) {
      this.choice = answer;
      this.changeLine();
    } else if (answer === 0) goHome();
    else this.close();
  }

  private changeLine(): void {
    const { choice, answers } = this;
    for (const [i, answer] of answers.entries())
      answer.texture = Ress.getTexture(i === choice ? `${ANSWERS[i]}_lit_png` : `${ANSWERS[i]}_png`);
    this.mark.show(answers[choice].x - 45, 60, 90, 24, `return_${choice}_png`);
  }
}
