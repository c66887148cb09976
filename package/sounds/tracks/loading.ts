import { plainTrack } from '../plainTrack';

export const track = plainTrack(196, 0.24, [0, -2, -4, -2]);
