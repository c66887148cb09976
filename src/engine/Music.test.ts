import { afterEach, expect, test, vi } from 'vitest';
import { Music } from './Music';
import { Sounds } from './Sounds';

afterEach(() => vi.restoreAllMocks());

/** Replaces the decoder. Returns a log of the tracks that begin and end. */
function listen(): string[] {
  const heard: string[] = [];
  vi.spyOn(Sounds, 'decode').mockImplementation(async (data, seconds) => ({
    play: (_start, loops) => {
      heard.push(`${data.byteLength} bytes, ${seconds} s, ${loops} loops`);
      return { stop: () => heard.push('ends') };
    },
  }));
  return heard;
}

test('a track is fetched once, when it is first played, and begins when it is loaded', async () => {
  const heard = listen();
  const fetch = vi.fn(async () => new ArrayBuffer(7));
  const music = new Music(fetch, 6.5);
  expect(fetch).not.toHaveBeenCalled();
  const channel = music.play(0, 0);
  await vi.waitFor(() => expect(heard).toEqual(['7 bytes, 6.5 s, 0 loops']));
  channel.stop();
  channel.stop();
  music.play(0, 0);
  await vi.waitFor(() => expect(heard.slice(1)).toEqual(['ends', '7 bytes, 6.5 s, 0 loops']));
  expect(fetch).toHaveBeenCalledTimes(1);
});

test('a track that is stopped before it is loaded stays silent, and one that failed to load is fetched again', async () => {
  const heard = listen();
  const warned = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const fetch = vi.fn(async () => new ArrayBuffer(7)).mockRejectedValueOnce(new Error('no connection'));
  const music = new Music(fetch, 7);
  music.play();
  await vi.waitFor(() => expect(warned).toHaveBeenCalledOnce());
  music.play(0, 1).stop();
  music.play(0, 2);
  await vi.waitFor(() => expect(heard).toEqual(['7 bytes, 7 s, 2 loops']));
  expect(fetch).toHaveBeenCalledTimes(2);
});
