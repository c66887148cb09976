import { BaseGameSprite } from '../fighter/BaseGameSprite';
import { FighterMain } from '../fighter/FighterMain';
import { GameCtrl } from './GameCtrl';

const number = new Float64Array(1);
const bytes = new Uint8Array(number.buffer);

/** Hashes the state that decides how the fight goes on. If two devices get different hashes, their fights differ. */
export function hashFight(): string {
  const { gameRunData: data, randomState, teams } = GameCtrl.I;
  let hash = 0x811c9dc5;
  const add = (...values: (number | boolean)[]) => {
    for (const value of values) {
      number[0] = Number(value);
      for (const byte of bytes) hash = Math.imul(hash ^ byte, 0x01000193);
    }
  };
  add(GameCtrl.I.getRunid(), randomState, data.round, data.p1Wins, data.p2Wins, data.gameTime);
  for (const { id, children } of teams) {
    add(id, children.length);
    for (const sprite of children) {
      // Of bullets only these values are hashed.
      add(sprite.x, sprite.y, sprite.direct);
      if (!(sprite instanceof BaseGameSprite)) continue;
      const [{ x: vx, y: vy }, { x: pushX, y: pushY }] = [sprite.getVelocity(), sprite.getVec2()];
      add(sprite.hp, sprite.isAlive, sprite.isInAir, vx, vy, pushX, pushY);
      add(sprite.isAllowBeHit, sprite.isCross);
      add(sprite.mc?.getCurrFrame() ?? -1);
      if (!(sprite instanceof FighterMain)) continue;
      add(sprite.qi, sprite.energy, sprite.fzqi, sprite.actionState);
      add(sprite.getMC()?.innerClip.getCurrFrame() ?? -1);
    }
  }
  return (hash >>> 0).toString(16).padStart(8, '0');
}
