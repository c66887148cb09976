import { afterEach, expect, test, vi } from 'vitest';
import { Login } from './Login';
import { INSERT_POS, sdk } from './sdk';
import { sdkConfig } from './sdkConfig';

afterEach(() => vi.unstubAllGlobals());

test('gives the reward of an advert video once, and none for a video without a reward', () => {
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
  // The result of a fight asks for a video without a reward.
  sdk.callVideo();
  seen();
  expect(reward).toHaveBeenCalledTimes(1);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  sdk.callVideo(() => {
    throw new Error('no room for it');
  });
  expect(seen).not.toThrow();
});

test('reads from the server where adverts may be shown, and ignores invalid answers', async () => {
  sdkConfig.server = 'https://makers.example';
  for (const scene of ['1001', '1007']) Login.setSceneID(scene);
  const answers = ['105', 'busy', ''];
  const fetch = vi.fn(async (_url: string) => new Response(answers.shift()));
  vi.stubGlobal('fetch', fetch);
  for (let i = 0; i < 3; i++) {
    sdk.init();
    await new Promise(setImmediate);
    const { PAUSE, RETURN } = INSERT_POS;
    expect([sdk.INSERT_SHOW_FLAG[PAUSE], sdk.INSERT_SHOW_FLAG[RETURN], sdk.insertShowDelay]).toEqual([
      1, 0, 750,
    ]);
  }
  const { pathname, searchParams } = new URL(fetch.mock.calls[0][0]);
  const asked = ['ad', 'file', 'scene'].map((key) => searchParams.get(key));
  expect([pathname, ...asked]).toEqual(['/tt.php', '1', 'ad_fighter', '1001']);
  sdkConfig.server = '';
});
