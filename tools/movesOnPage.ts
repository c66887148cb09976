import { Clock } from '../src/engine/Clock';
import { clamp } from '../src/engine/clamp';
import { Keyboard } from '../src/engine/Keyboard';
import { stage } from '../src/engine/Stage';
import { GameCtrl } from '../src/fight/GameCtrl';
import { FighterActionState } from '../src/fighter/FighterActionState';
import { FighterLabel } from '../src/fighter/FighterLabel';
import type { FighterMain } from '../src/fighter/FighterMain';

/** What `npm run moves` does in the page: two fighters are put up for one move after another. */

const [one, two] = GameCtrl.I.currentFighters();
/** Where the first of them stands. */
const PLACE = 760;
const KEYS = 'WASDJKLUIOP';

/** How many frames a move takes, and on which of them it hurts. */
export interface Run {
  readonly length: number;
  readonly hits: readonly number[];
}

const isFree = (fighter: FighterMain): boolean =>
  fighter.getMC()?.innerClip.currentLabel === FighterLabel.STAND &&
  fighter.actionState === FighterActionState.NORMAL;

function hold(keys = ''): void {
  for (const key of KEYS) {
    if (keys.includes(key)) Keyboard.press(`Key${key}`);
    else Keyboard.release(`Key${key}`);
  }
}

/** Both stand face to face, whole and free. */
export function stand(apart: number): void {
  hold();
  for (let i = 0; i < 600 && !(isFree(one) && isFree(two)); i++) Clock.step();
  for (const fighter of [one, two])
    [fighter.hp, fighter.qi, fighter.energy] = [fighter.hpMax, fighter.qiMax, fighter.energyMax];
  for (let i = 0; i < 30; i++) {
    [one.x, two.x] = [PLACE, PLACE + apart];
    Clock.step();
  }
}

/** Into the next form. */
export function transform(): void {
  hold('P');
  Clock.step(3);
  hold();
  Clock.step(200);
}

/** What is held on each frame. Keys that go down together are written together; a dot lets a moment pass. */
const presses = (keys: string): string[] =>
  keys.split(' ').flatMap((key) => (key === '.' ? Array<string>(7).fill('') : [key, key, '']));

/** A whole move, from the first key until he is free again. */
export function play(keys: string, apart: number): Run {
  stand(apart);
  const held = presses(keys);
  const hits: number[] = [];
  let [frame, hp] = [0, two.hp];
  for (; frame < 420 && !(frame > 8 && frame >= held.length && isFree(one)); frame++) {
    hold(held[frame]);
    Clock.step();
    if (two.hp < hp) hits.push(frame + 2);
    hp = two.hp;
  }
  return { length: frame, hits };
}

/** Goes on with a move from one frame to another. Answers with the middle between the two, in pixels of the page. */
export function playOn(keys: string, from: number, to: number): number {
  for (const held of presses(keys).concat(Array(to).fill('')).slice(from, to)) {
    hold(held);
    Clock.step();
  }
  hold();
  const [mine, theirs] = [one, two].map((fighter) => {
    const { x = 0, width = 0 } = fighter.getDisplay()?.getTransformedBounds(stage) ?? {};
    return x + width / 2;
  });
  const { left, scale } = stage.onPage;
  return left + scale * (mine + clamp(theirs - mine, -200, 200) / 2);
}
