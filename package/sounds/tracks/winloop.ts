import { plainTrack } from '../plainTrack';

export const track = plainTrack(262, 0.2, [0, 5, -3, 7]);
