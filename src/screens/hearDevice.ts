import { BackButton } from '../engine/BackButton';
import { stage } from '../engine/Stage';
import { Touches } from '../engine/Touches';

/** The names of buttons that the device may press for the player. */
export const PAUSE = 'pauseButton';
export const RETURN = 'returnButton';

/** What happens to the phone does what the player would do: nothing where he could do nothing. */
export function hearDevice(): void {
  const hand = new Touches(stage);
  BackButton.onPress = () => void (hand.tap(PAUSE) || hand.tap(RETURN));
  // Nobody comes back from a call into the middle of the blows.
  stage.events.addEventListener('return', () => hand.tap(PAUSE));
}
