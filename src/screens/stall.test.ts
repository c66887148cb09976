import { afterEach, beforeAll, expect, test } from 'vitest';
import { GameMode } from '../content/GameMode';
import { stage } from '../engine/Stage';
import type { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { SelectAssist } from './SelectAssist';
import { SelectMap } from './SelectMap';
import { SettingScene } from './SettingScene';

const { SINGLE_VS_CPU, SINGLE_VS_PEOPLE } = GameMode;

beforeAll(() => {
  SceneManager.Instance.rootLayer = stage;
});
afterEach(() => {
  GameMode.currentMode = SINGLE_VS_CPU;
});

test.each<[string, () => Scene, number, boolean]>([
  ['is visible in the settings after an online match', () => new SettingScene(), SINGLE_VS_PEOPLE, true],
  ['is visible in a selection for a fight against the computer', () => new SelectMap(), SINGLE_VS_CPU, true],
  ['is hidden in a selection for an online match', () => new SelectAssist(), SINGLE_VS_PEOPLE, false],
])('the return button %s', (_, open, mode, isOpen) => {
  GameMode.currentMode = mode;
  const screen = open();
  SceneManager.Instance.changeScene(screen);
  expect(screen.children.find(({ x, y }) => x === 60 && y === 60)?.visible).toBe(isOpen);
});
