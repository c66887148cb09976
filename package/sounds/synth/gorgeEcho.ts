import { RATE } from './parts';

/** The delays of distant walls in milliseconds. None is a multiple of another, which would be heard as a tone. */
const WALL_DELAYS_MS = [41.3, 47.9, 53.3, 61.7, 68.9, 79.7] as const;
/** The delays of near rocks in milliseconds. They scatter the echo. */
const ROCK_DELAYS_MS = [11.7, 4.1] as const;
/** How strongly each rock scatters the echo, from 0 to 1. */
const SPREAD = 0.62;

/**
 * Returns the echo between the walls of the gorge in which the game takes place. It runs through the piece twice, so
 * that the end echoes at the start.
 */
export function gorgeEcho(send: Float32Array, side: number): Float32Array {
  const far = new Float32Array(send.length);
  for (const ms of WALL_DELAYS_MS) {
    const line = new Float32Array(((ms + side * 2.9) / 1000) * RATE);
    let [at, soft] = [0, 0];
    for (let i = 0; i < send.length * 2; i++) {
      const k = i % send.length;
      const value = line[at];
      soft += (value - soft) * 0.42;
      line[at] = send[k] + soft * 0.76;
      at = at + 1 === line.length ? 0 : at + 1;
      if (i >= send.length) far[k] += value * 0.22;
    }
  }
  for (const ms of ROCK_DELAYS_MS) {
    const line = new Float32Array(((ms + side * 1.1) / 1000) * RATE);
    // Begins with the end of the piece, so that its echo is heard at the start.
    const before = line.length * 16;
    for (let i = -before; i < far.length; i++) {
      const [k, at] = [(i + far.length) % far.length, (i + before) % line.length];
      const late = line[at] - far[k] * SPREAD;
      line[at] = far[k] + late * SPREAD;
      if (i >= 0) far[k] = late;
    }
  }
  return far;
}
