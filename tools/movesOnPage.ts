import { Clock } from '../src/engine/Clock';
import { clamp } from '../src/engine/clamp';
import { Keyboard } from '../src/engine/Keyboard';
import { stage } from '../src/engine/Stage';
import { GameCtrl } from '../src/fight/GameCtrl';
import { FighterActionState } from '../src/fighter/FighterActionState';
import { FighterLabel } from '../src/fighter/FighterLabel';
import type { FighterMain } from '../src/fighter/FighterMain';

/** The part of `npm run moves` that runs on the page: it places two fighters and plays one move after another. */

const [one, two] = GameCtrl.I.currentFighters();
/** Where the first fighter stands, in stage pixels. */
const FIRST_FIGHTER_X = 760;
const KEYS = 'WASDJKLUIOP';

/** Length of a move in frames, and the frames on which it hits. */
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

/** Places the fighters face to face, free to act, with full health, qi and energy. */
export function stand(apart: number): void {
  hold();
  for (let i = 0; i < 600 && !(isFree(one) && isFree(two)); i++) Clock.step();
  for (const fighter of [one, two])
    [fighter.hp, fighter.qi, fighter.energy] = [fighter.hpMax, fighter.qiMax, fighter.energyMax];
  for (let i = 0; i < 30; i++) {
    [one.x, two.x] = [FIRST_FIGHTER_X, FIRST_FIGHTER_X + apart];
    Clock.step();
  }
}

/** Transforms the first fighter into the next form. */
export function transform(): void {
  hold('P');
  Clock.step(3);
  hold();
  Clock.step(200);
}

/** Returns the keys that are held on each frame. "SJ" presses S and J together, a dot waits for seven frames. */
const presses = (keys: string): string[] =>
  keys.split(' ').flatMap((key) => (key === '.' ? Array<string>(7).fill('') : [key, key, '']));

/** Plays a whole move, from the first key until the fighter is free again. */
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

/**
 * Continues a move from frame `from` to frame `to`. Returns the x between both fighters, in pixels of the page. If they
 * are far apart, it is nearer to the first one.
 */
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
