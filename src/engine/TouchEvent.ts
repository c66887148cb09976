import type { EngineEvent } from './Dispatcher';
import type { Display } from './Display';

/** A display on which a touch began gets 'touchReleaseOutside' instead of 'touchEnd' when the touch ends elsewhere. */
export type TouchType = 'touchBegin' | 'touchMove' | 'touchEnd' | 'touchReleaseOutside';

export class TouchEvent implements EngineEvent {
  constructor(
    readonly type: TouchType,
    readonly target: Display,
    readonly stageX: number,
    readonly stageY: number,
    readonly touchId: number,
  ) {}
}
