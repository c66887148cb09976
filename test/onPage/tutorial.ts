import { stage } from '../../src/engine/Stage';
import { GameCtrl } from '../../src/fight/GameCtrl';
import { DataGuide } from '../../src/progress/DataGuide';
import type { GuideLayer } from '../../src/screens/GuideLayer';

/** The part of the test of the tutorial that runs on the page. */

export const currentStep = (): number => DataGuide.currGuideStep;

/** Returns where the tutorial shows the hand, in page pixels. */
export function handPlace(): { x: number; y: number } {
  const { x, y } = (DataGuide.overlay as GuideLayer)['hand'];
  const { left, top, scale } = stage.onPage;
  return { x: left + x * scale, y: top + y * scale };
}

export const hasSky = (): boolean => Boolean(GameCtrl.I.gameRunData.map?.bgLayer?.texture);
