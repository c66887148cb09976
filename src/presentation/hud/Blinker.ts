import type { MivraClip } from '../../foundation/MivraClip';

const NORMAL_FRAME = 1;
const LIT_FRAME = 2;

/** Shows the normal or the lit frame of a clip, or blinks between both. */
export class Blinker {
  private state: 'normal' | 'flash' | 'overLoad' = 'normal';
  private ticks = 0;

  constructor(private readonly clip: MivraClip) {
    clip.gotoAndStop(NORMAL_FRAME);
  }

  show(state: Blinker['state']): void {
    if (state !== this.state) {
      this.state = state;
      this.ticks = 0;
      if (state !== 'flash') this.clip.gotoAndStop(state === 'normal' ? NORMAL_FRAME : LIT_FRAME);
    }
    if (state !== 'flash') return;
    this.ticks = (this.ticks + 1) % 4;
    if (this.ticks % 2 === 0) this.clip.gotoAndStop(this.ticks === 2 ? LIT_FRAME : NORMAL_FRAME);
  }
}
