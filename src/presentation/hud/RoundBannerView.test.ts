import { expect, test } from 'vitest';
import { Display } from '../../engine/Display';
import type { MivraClip } from '../../foundation/MivraClip';
import { RoundBannerView } from './RoundBannerView';

test('each round shows only its own number', () => {
  const number = new Display();
  let shown = 0;
  const clip = {
    position: { set: () => {} },
    gotoAndStop: (frame: number) => {
      shown = frame - 1;
    },
    getChildMovie: (name: string) => (name === 'nummc' && shown >= 25 && shown < 52 ? number : null),
  };
  const banner = new RoundBannerView(clip as unknown as MivraClip, () => []);
  const numbersOn = (frame: number) => {
    banner.show(frame, 0, 0);
    return number.children.length;
  };
  for (const round of [1, 2, 3]) {
    expect(numbersOn(25)).toBe(0);
    banner.setRound(round);
    expect([numbersOn(26), numbersOn(51)]).toEqual([1, 1]);
    banner.show(52, 0, 0);
  }
});
