import type { Pictures } from './contract';
import { fill } from './plates';

/** Stands for the bodies on the selection podium, which no screen shows yet: the group itself is always loaded. */
export const pictures: Pictures = { density: 1, drawings: { podium: fill(4, 4, '#000000') } };
