import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => vi.unstubAllGlobals());

/** Replaces the browser's sound output, which is silent until it is resumed. Returns a log of what is heard. */
function fakeBrowser(): string[] {
  const heard: string[] = [];
  class FakeContext extends EventTarget {
    state = 'suspended';
    currentTime = 0;
    destination = {};
    async decodeAudioData(data: ArrayBuffer) {
      return { duration: data.byteLength };
    }
    createBufferSource() {
      const source = {
        buffer: { duration: 0 },
        playbackRate: { value: 1 },
        loop: false,
        connect() {},
        start: () => heard.push(`${source.buffer.duration}${source.loop ? ' again and again' : ''}`),
        stop: () => heard.push(`${source.buffer.duration} ends`),
      };
      return source;
    }
    async resume() {
      await null;
      this.state = 'running';
      this.dispatchEvent(new Event('statechange'));
    }
  }
  vi.stubGlobal('AudioContext', FakeContext);
  class FakeNode {
    constructor(readonly context: FakeContext) {}
    connect() {}
  }
  vi.stubGlobal('DynamicsCompressorNode', FakeNode);
  return heard;
}

test('nothing plays before the first touch; then the music requested last begins, and the click is heard', async () => {
  const heard = fakeBrowser();
  const { Sounds } = await import('./Sounds');
  const [menu, fight, result, hit, click] = await Promise.all(
    [1, 2, 3, 4, 5].map((seconds) => Sounds.decode(new ArrayBuffer(seconds))),
  );
  menu.play(0, 0);
  const channel = fight.play(0, 0);
  hit.play();
  expect(heard).toEqual([]);
  Sounds.unlock();
  click.play();
  await null;
  expect(heard.splice(1)).toEqual(['5']);
  expect(heard).toEqual(['2 again and again']);
  channel.stop();
  const [first, second] = [hit.play(), hit.play()];
  first.stop();
  first.stop();
  second.stop();
  result.play(0, 0).stop();
  expect(heard.slice(1)).toEqual(['2 ends', '4', '4', '4 ends', '4 ends', '3 again and again', '3 ends']);
});
