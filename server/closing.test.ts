import { expect, test, vi } from 'vitest';
import { FightLine } from '../src/netplay/FightLine';
import { CLOSING_CODE, type FrameMessage } from '../src/netplay/roomMessages';
import { openServer } from './fixture';

// In a file of its own: the library closes the rooms of all servers in a process at once.
test('refuses new players when the server closes, but lets both see the end of a running fight', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const server = await openServer();
  const enter = (code: string) => FightLine.open('joinOrCreate', 'match', code);
  const soon = (holds: () => void) => vi.waitFor(holds, 10_000);
  const waiting = await enter('1');
  const moved = vi.fn();
  waiting.onMove = moved;
  const [one, two] = [await enter('2'), await enter('2')];
  const frames: FrameMessage[] = [];
  two.hearFrames((frame) => frames.push(frame));
  for (const player of [one, two]) player.begin();
  await soon(() => expect(frames.length).toBeGreaterThan(0));
  const closed = vi.fn();
  void server.close().then(closed);
  one.end();
  const { length } = frames;
  await soon(() => expect(frames.length).toBeGreaterThan(length + 10));
  expect(closed).not.toHaveBeenCalled();
  expect(moved).toHaveBeenCalledTimes(1);
  await expect(enter('')).rejects.toMatchObject({ code: CLOSING_CODE });
  two.end();
  await soon(() => expect(closed).toHaveBeenCalled());
  for (const player of [waiting, one, two]) player.leave();
});
