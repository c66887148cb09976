import { plainTrack } from '../plainTrack';

export const track = plainTrack(220, 0.17, [0, 0, -4, -2, 3, 0, -4, 5]);
