import type { EngineEvent } from './Dispatcher';
import type { Display } from './Display';

/** 'touchReleaseOutside' goes to the display where the touch began when it ends anywhere else. */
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
