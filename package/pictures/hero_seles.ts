import type { Pictures } from './contract';
import { fill } from './plates';

/** A placeholder: the group is always loaded, but no screen shows the figures on the podium yet. */
export const pictures: Pictures = { density: 1, drawings: { podium: fill(4, 4, '#000000') } };
