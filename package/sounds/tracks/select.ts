import { plainTrack } from '../plainTrack';

export const track = plainTrack(247, 0.2, [0, 3, -4, -2]);
