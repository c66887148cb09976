import { plainTrack } from '../plainTrack';

export const track = plainTrack(220, 0.22, [0, -4, 3, -2]);
