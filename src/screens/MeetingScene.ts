import type { TextRun } from '../engine/TextField';
import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { dropIn, riseUp } from './arrive';
import { RETURN } from './hearDevice';
import { LanternLine } from './LanternLine';
import { MeetingCounter } from './MeetingCounter';
import { heading, Tips } from './Tips';

/** Milliseconds for which the lit lantern is shown. */
const GREETING_MS = 1100;

/** Base of the screens that find an opponent: two lanterns over a shop counter, and the shopkeeper. */
export abstract class MeetingScene extends Scene {
  protected readonly line: LanternLine;
  protected readonly counter: MeetingCounter;

  /** The lanterns and the contents of the counter are `aside` pixels to the right of the middle. */
  constructor(aside = 0) {
    super();
    this.line = new LanternLine(aside);
    this.counter = new MeetingCounter(aside);
  }

  protected build(title: string, keeper: string, hints: readonly string[] = []): void {
    const x = UI.WINSIZE_W / 2;
    UI.addBg(this);
    this.line.position.set(x, 80);
    this.addChild(this.line);
    if (keeper) riseUp(UI.addPic(this, keeper, x - 262, 177, true));
    const lines = hints.map((hint, i): TextRun => ({ text: `\n${i + 1}. ${hint}` }));
    if (lines.length > 0) Tips.addTips(this, [heading('联机提示：'), ...lines]);
    this.counter.position.set(x, 372);
    riseUp(this.addChild(this.counter));
    dropIn(UI.addPic(this, title, x, 44, true));
    UI.addBtn(this, 'control_cancel_png', 60, 60, true, () => this.goBack()).name = RETURN;
  }

  protected abstract goBack(): void;

  /** Shows that the opponent is there, then calls `goOn`. */
  welcome(goOn: () => void): void {
    this.line.light();
    this.counter.wait({ says: '有人来了！', more: '各挑各的人，挑好就开打' });
    this.touchChildren = false;
    this.after(GREETING_MS, goOn);
  }
}
