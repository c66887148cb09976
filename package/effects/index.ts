import type { DrawEffect } from './contract';
import { flipbook, type Paint } from './flipbook';
import { guards } from './guards';
import { hits } from './hits';
import { moves } from './moves';
import { screen } from './screen';
import { states } from './states';
import { supers } from './supers';

const PAINTS: Readonly<Record<string, Paint>> = { ...hits, ...guards, ...moves, ...supers, ...states };

export const drawEffect: DrawEffect = (symbol, frames) => {
  const paint = PAINTS[symbol];
  // What lasts goes back and forth between two frames, which must differ.
  if (paint) return flipbook(frames, paint, symbol in states ? 13 : 5);
  const draw = screen[symbol];
  if (!draw) throw new Error(`package/effects: nobody drew "${symbol}"`);
  return draw(frames);
};
