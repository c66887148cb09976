import { BackButton } from '../engine/BackButton';
import { stage } from '../engine/Stage';
import { Touches } from '../engine/Touches';

/** Names of the buttons that the device can press for the player. */
export const PAUSE = 'pauseButton';
export const RETURN = 'returnButton';

/** Lets the device press the pause and return buttons, whenever the player could press them. */
export function hearDevice(): void {
  const hand = new Touches(stage);
  BackButton.onPress = () => void (hand.tap(PAUSE) || hand.tap(RETURN));
  // Pauses the fight when the player comes back to the page, for example after a call.
  stage.events.addEventListener('return', () => hand.tap(PAUSE));
}
