import { AnimatedSprite, Texture } from '../../src/engine/pixi';
import { Resources } from '../../src/engine/Resources';
import { MivraClip } from '../../src/foundation/MivraClip';
import type { MovieData } from '../../src/foundation/MovieData';
import { freshHeap } from './freshHeap';

const ROUNDS = 40;

/** What one step of a fighter's clip costs, beside the drawing library's own flip-book of as many pictures. */
export function clipSteps(hero: string): string {
  const movie = Resources.get(`hero_${hero}_json`) as MovieData;
  const [symbol, { totalFrame }] = Object.entries(movie.mcObjs).reduce((longest, next) =>
    next[1].totalFrame > longest[1].totalFrame ? next : longest,
  );
  const clip = new MivraClip([`hero_${hero}0_json`], movie, symbol);
  const book = new AnimatedSprite(Array.from({ length: totalFrame }, () => new Texture()));
  // As in a fight: the boxes of the reaches rest, and one move follows another.
  (clip.getChildMovie('AImain') as MivraClip).gotoAndStop(1);
  const ours = measure(totalFrame * ROUNDS, (i) => {
    clip.nextFrame();
    if (clip.currFrame !== i % totalFrame) clip.gotoAndStop((i % totalFrame) + 1);
  });
  const floor = measure(totalFrame * ROUNDS, (i) => book.gotoAndStop(i % totalFrame));
  return (
    `A step of a clip of ${totalFrame} frames: ${ours.microseconds.toFixed(2)} µs, 20 are the most ` +
    `(flip-book: ${floor.microseconds.toFixed(2)} µs); ${ours.bytes} bytes of garbage`
  );
}

function measure(steps: number, step: (i: number) => void): { microseconds: number; bytes: number } {
  for (let i = 0; i < steps; i++) step(i);
  const before = freshHeap();
  const begin = performance.now();
  for (let i = 0; i < steps; i++) step(i);
  const microseconds = ((performance.now() - begin) * 1000) / steps;
  return { microseconds, bytes: Math.max(0, Math.round((process.memoryUsage().heapUsed - before) / steps)) };
}
