import { Display } from '../engine/Display';
import { UI } from '../foundation/UI';
import { RETURN } from './hearDevice';
import { sink } from './sink';

/** Adds a written "back" button with a pointer. Its position is the middle of the writing. */
export function backSign(node: Display, x: number, y: number, act: () => void): Display {
  const sign = new Display();
  sign.position.set(x, y);
  const back = sink(UI.addBtnTouch(sign, 'back_png', 0, 0, true, act));
  back.name = RETURN;
  UI.addPic(sign, 'arrow_png', -back.width / 2 - 20, 0, true);
  const line = UI.addPic(sign, 'line_png', 0, 25, true);
  if (line.width > 0) line.scaleX = back.width / line.width;
  UI.addPic(sign, 'returnTxt_png', back.width / 2 - 20, 40, true);
  return node.addChild(sign);
}
