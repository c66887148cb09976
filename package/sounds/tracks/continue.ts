import { plainTrack } from '../plainTrack';

export const track = plainTrack(196, 0.26, [0, -4, -5, -7]);
