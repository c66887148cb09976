import type { Cel } from '../figure/contract';
import type { DrawEffect } from './contract';
import { flipbook, type Paint } from './flipbook';
import { guards, guardsBehind } from './guards';
import { cores, hits, hitsBehind } from './hits';
import { movement } from './movement';
import { screen } from './screen';
import { states, statesBehind } from './states';
import { superHearts, supers, supersBehind } from './supers';

/** Effects in front of the fighters. */
const IN_FRONT: Readonly<Record<string, Paint>> = { ...hits, ...guards, ...supers, ...states };
/** Smoke, dust, flames and light. They lie behind the fighters, so that these stay visible. */
const BEHIND: Readonly<Record<string, Paint>> = {
  ...hitsBehind,
  ...guardsBehind,
  ...movement,
  ...supersBehind,
  ...statesBehind,
};

export const drawEffect: DrawEffect = (symbol, frames) => {
  const [front, behind] = [IN_FRONT[symbol], BEHIND[symbol]];
  const draw = screen[symbol];
  if (draw) return draw(frames);
  if (!front && !behind) throw new Error(`package/effects: there is no drawing of "${symbol}"`);
  // Lasting states alternate between two frames, which must differ.
  const fast = symbol in states ? 13 : 5;
  const drawn = (paint: Paint | undefined, layer?: Cel['layer']) =>
    paint ? flipbook(frames, paint, fast).map((cel) => ({ ...cel, layer })) : [];
  return [
    ...drawn(behind, 'back'),
    ...drawn(superHearts[symbol], 'light'),
    ...drawn(front),
    ...drawn(cores[symbol], 'front'),
  ];
};
