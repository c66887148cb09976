import type { ConfigVO } from '../fight/ConfigVO';
import { KeyConfigVO } from '../fight/KeyConfigVO';

const [ENTER, SPACE] = [13, 32];
const [LEFT, UP, RIGHT, DOWN] = [37, 38, 39, 40];
const pad = (digit: number) => 96 + digit;
const key = (letter: string) => letter.charCodeAt(0);

/** Sets the keys, unless there are some already: player 1 moves with W A S D, player 2 with the arrow keys. */
export function setDefaultKeys(config: ConfigVO): void {
  if (config.key_menu) return;
  const menu = new KeyConfigVO(0);
  Object.assign(menu, { up: UP, down: DOWN, left: LEFT, right: RIGHT, selects: [ENTER, SPACE] });
  const one = new KeyConfigVO(1);
  const [up, down, left, right, attack, jump, dash, skill, superKill, beckons] = [...'WSADJKLUOI'].map(key);
  one.setKeys(up, down, left, right, attack, jump, dash, skill, superKill, beckons);
  const two = new KeyConfigVO(2);
  two.setKeys(UP, DOWN, LEFT, RIGHT, pad(1), pad(2), pad(3), pad(4), pad(5), pad(6));
  config.key_menu = menu;
  config.key_p1 = one;
  config.key_p2 = two;
}
