import { drawBody } from '../figure/body';
import type { Look } from '../figure/Look';
import type { Pose } from '../figure/Pose';
import { POSES } from '../figure/poses';
import { bodyAtRest } from '../figure/stance';
import { at, pile } from './collage';

export interface Neighbour {
  readonly look: Look;
  /** The place of the feet, and the direction of the face. */
  readonly x: number;
  readonly foot: number;
  readonly way: 1 | -1;
}

const matrix = (id: string, values: string): string =>
  `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%" color-interpolation-filters="sRGB"><feColorMatrix values="${values}"/></filter>`;

const FILTERS =
  matrix('dark', '.2 .04 0 0 .07  .02 .15 0 0 .035  .04 .04 .2 0 .13  0 0 0 1 0') +
  matrix('rim', '0 0 0 0 .96  0 0 0 0 .6  0 0 0 0 .3  0 0 0 1 0');

const CHEERING: Pose = { ...POSES.call, face: 'shout' };
/** Seen from behind, looking up. */
const WATCHING: Pose = { ...POSES.stand, near: [2, 16], far: [2, 16], arm: 100 };

/** People against the light: nearly black, with a warm line round each. */
export function crowd(people: readonly Neighbour[], size: number, cheers: boolean): string {
  const pose = cheers ? CHEERING : WATCHING;
  return pile([
    FILTERS +
      people
        .map(({ look, x, foot, way }, i) => {
          const body = pile([figure(look, pose, size)]).replaceAll('l0_', `b${i}_`);
          const turned = ` scale(${way} 1)`;
          return (
            `<g filter="url(#rim)">${at(x + way * 1.8, foot - 1.4, body, turned)}</g>` +
            `<g filter="url(#dark)">${at(x, foot, body, turned)}</g>`
          );
        })
        .join(''),
  ]);
}

const figure = (look: Look, pose: Pose, size: number): string =>
  drawBody(bodyAtRest(pose, look, size, [-1.6, 0])).svg;
