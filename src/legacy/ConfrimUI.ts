import { MessageDialog } from './MessageDialog';
import type { SetBtnEvent } from './SetBtnEvent';

/** A yes-or-no question. The arrow starts at "NO". */
export class ConfrimUI extends MessageDialog {
  yesBack: (() => void) | null = null;
  noBack: (() => void) | null = null;

  constructor() {
    const entries = [
      { label: 'YES', cn: '是' },
      { label: 'NO', cn: '否' },
    ];
    super({ height: 300, leading: 0, entries, arrow: 1 });
  }

  selectHandler({ selectedLabel }: SetBtnEvent): void {
    if (selectedLabel === 'YES') this.yesBack?.();
    if (selectedLabel === 'NO') this.noBack?.();
  }
}
