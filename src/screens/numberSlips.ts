import type { Display } from '../engine/Display';
import type { TextField } from '../engine/TextField';
import { UI } from '../foundation/UI';
import { NIGHT } from './style';

const SLIP_WIDTH = 52;

/** Shows a room number round `x`, `y`, each digit on its own slip of paper. */
export function numberSlips(node: Display, code: string, x: number, y: number): TextField[] {
  return [0, 1, 2, 3].map((i) => {
    const at = x + (i - 1.5) * SLIP_WIDTH;
    UI.addPic(node, 'meetSlot_png', at, y, true);
    const sign = UI.addText(node, code[i] ?? '', at, y - 1, true, 34, NIGHT);
    sign.bold = true;
    sign.centerAnchor();
    return sign;
  });
}
