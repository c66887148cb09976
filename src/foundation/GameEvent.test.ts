import { expect, test } from 'vitest';
import { GameEvent } from './GameEvent';

test('a listener gets its events until it is removed with the same owner', () => {
  const heard: unknown[] = [];
  const owner = { name: 'hud' };
  const listener = function (this: unknown, event: GameEvent) {
    heard.push([this, event.type, event.param]);
  };
  const tell = () => GameEvent.dispatchEvent2(GameEvent.SCORE_UPDATE, 7);
  tell();
  GameEvent.addEventListener(GameEvent.SCORE_UPDATE, listener, owner);
  GameEvent.removeEventListener(GameEvent.SCORE_UPDATE, listener);
  tell();
  GameEvent.removeEventListener(GameEvent.SCORE_UPDATE, listener, owner);
  tell();
  expect(heard).toEqual([[owner, 'SCORE_UPDATE', 7]]);
});
