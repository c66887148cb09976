import { MessageDialog } from './MessageDialog';
import type { SetBtnEvent } from './SetBtnEvent';

/** A message with an OK button. */
export class AlertUI extends MessageDialog {
  closeBack: (() => void) | null = null;

  constructor() {
    super({ height: 400, leading: 10, entries: [{ label: 'OK', cn: '知道了' }], arrow: 1 });
  }

  selectHandler({ selectedLabel }: SetBtnEvent): void {
    if (selectedLabel === 'OK') this.closeBack?.();
  }
}
