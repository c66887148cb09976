import { afterEach, expect, test, vi } from 'vitest';
import { sdk } from './sdk';

afterEach(() => vi.unstubAllGlobals());

test('a film pays once, and one without a reward pays nothing', () => {
  const shell = { call: vi.fn(), onCall: (_name: string, _message: string) => {} };
  vi.stubGlobal('nativeShell', shell);
  sdk.init();
  const seen = () => shell.onCall('sendVideoToJS', '');
  const reward = vi.fn();
  seen();
  sdk.callVideo(reward);
  seen();
  seen();
  expect(reward).toHaveBeenCalledTimes(1);
  sdk.callVideo(reward);
  // The result of a fight asks for a film of its own.
  sdk.callVideo();
  seen();
  expect(reward).toHaveBeenCalledTimes(1);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  sdk.callVideo(() => {
    throw new Error('no room for it');
  });
  expect(seen).not.toThrow();
});
