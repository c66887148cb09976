import type { EngineEvent } from '../engine/Dispatcher';

/** Tells which entry was selected, or which option changed. */
export class SetBtnEvent implements EngineEvent {
  static readonly SELECT = 'SELECT';
  static readonly OPTION_CHANGE = 'OPTION_CHANGE';
  static readonly APPLY_SET = 'APPLY_SET';
  static readonly CANCEL_SET = 'CANCEL_SET';

  selectedLabel: string | null = null;
  optionKey: unknown = null;
  optionValue: unknown = null;

  constructor(
    readonly type: string,
    readonly bubbles = false,
    readonly cancelable = false,
  ) {}

  newEvent(): SetBtnEvent {
    return Object.assign(new SetBtnEvent(this.type, this.bubbles, this.cancelable), {
      selectedLabel: this.selectedLabel,
      optionKey: this.optionKey,
      optionValue: this.optionValue,
    });
  }
}
