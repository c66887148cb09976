import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BrowserFiles } from './BrowserFiles';

/** The parts of the file that arrive. An empty part ends the file; without one no more data comes. */
let parts: string[];

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  vi.stubGlobal('fetch', async (_url: string, { signal }: { signal: AbortSignal }) => {
    const body = new ReadableStream<Uint8Array>({
      async pull(stream) {
        const part = parts.shift();
        if (part === undefined) signal.addEventListener('abort', () => stream.error(signal.reason));
        else if (part === '') stream.close();
        else {
          await new Promise((go) => setTimeout(go, 15_000));
          stream.enqueue(new TextEncoder().encode(part));
        }
      },
    });
    return new Response(body);
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a slow file is loaded, but a request that gets no more data is rejected', async () => {
  parts = ['[1,', '2,', '3]', ''];
  const slow = new BrowserFiles().json('slow.json');
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await slow).toEqual([1, 2, 3]);

  parts = ['[1,'];
  const dead = expect(new BrowserFiles().json('dead.json')).rejects.toThrow('dead.json');
  await vi.advanceTimersByTimeAsync(60_000);
  await dead;
});
