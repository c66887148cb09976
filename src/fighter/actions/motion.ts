import type { FighterMcState } from './FighterMcState';

/** Sets the speed; `vx` is forward. A horizontal speed in the air switches steering off. */
export function move(s: FighterMcState, vx = 0, vy = 0): void {
  if (vx === 0 && vy === 0) {
    stopMove(s);
    return;
  }
  if (s._fighter.isInAir && vx !== 0) s._action.airMove = false;
  s._fighter.setVelocity(vx * s._fighter.direct, vy);
}

export function stopMove(s: FighterMcState): void {
  s._fighter.setVelocity(0, 0);
}

export function damping(s: FighterMcState, dx = 0, dy = 0): void {
  s._fighter.setDamping(dx, dy);
}
