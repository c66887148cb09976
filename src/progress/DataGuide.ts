import { Clock } from '../engine/Clock';
import { UtilData } from './UtilData';

/** Actions of the player. The tutorial asks for those before `SKILL1_DOWN`, in this order. */
export const GUIDE_TYPE = {
  MOVE: 0,
  ATTACK: 1,
  ZHAO1: 2,
  BISHA: 3,
  ASSIST: 4,
  DASH: 5,
  SKILL1_DOWN: 6,
  BISHA_UP: 7,
  BISHA_DOWN: 8,
} as const;

/** Position of the fingertip, and rotation of the hand in degrees. A negative x counts from the right edge. */
type Pointer = readonly [x: number, y: number, turn: number];

interface GuideStep {
  readonly text: string;
  readonly hands: readonly Pointer[];
  readonly pictures: readonly string[];
}

const KEY = 'isGuide';

/** The steps of the tutorial, and the current one. The fight reports the player's actions to `hitEvent`. */
export class DataGuide {
  /** True during the fight of the tutorial. */
  static isGuiding = false;
  static currGuideStep = 0;
  /** True while the menus show hints to a new player. */
  static isGuide = true;
  /** The layer that shows the steps. */
  static overlay: { nextStep(): void } | null = null;

  /** Steps in the order of `GUIDE_TYPE`. The last one asks for nothing and ends the tutorial. */
  static readonly data: readonly GuideStep[] = [
    { text: '按住方向，走到对手跟前去', hands: [[128, 400, 30]], pictures: ['guide_right'] },
    { text: '砍他！连着点，一刀接一刀', hands: [[-204, 346, -30]], pictures: ['control_attack'] },
    { text: '使一招看家本事，够得更远', hands: [[-124, 266, -30]], pictures: ['control_skill'] },
    { text: '气满了一格，放必杀', hands: [[-44, 116, -140]], pictures: ['control_spskill'] },
    { text: '喊帮手出来搭一把', hands: [[-202, 128, -140]], pictures: ['control_special'] },
    { text: '一步闪开，谁也打不着', hands: [[-44, 346, -30]], pictures: ['control_dash'] },
    { text: '', hands: [], pictures: [] },
  ];

  private static readonly done = new Set<number>();

  static load(): void {
    DataGuide.isGuide = UtilData.getItem(KEY) === 0;
  }

  /** Ends the hints for good. */
  static endHints(): void {
    DataGuide.isGuide = false;
    UtilData.setItem(KEY, 1);
  }

  static begin(): void {
    DataGuide.done.clear();
    DataGuide.currGuideStep = 0;
    DataGuide.isGuiding = true;
  }

  /** Reports an action of the player. It counts once, and only when the current step asks for it. */
  static hitEvent(step: number, delay = 2000): void {
    const { isGuiding, currGuideStep, data, done } = DataGuide;
    if (!isGuiding || step !== currGuideStep || step >= data.length - 1 || done.has(step)) return;
    done.add(step);
    Clock.setTimeout(() => DataGuide.isGuiding && DataGuide.overlay?.nextStep(), null, delay);
  }
}
