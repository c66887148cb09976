import type { KeyConfigVO } from '../fight/KeyConfigVO';

/** Every key that a player can press, on any device. */
export const INPUT_KEYS = [
  ...(['anyKey', 'back', 'select', 'up', 'down', 'left', 'right'] as const),
  ...(['attack', 'jump', 'dash', 'skill', 'superSkill', 'special', 'wankai'] as const),
];
export type InputKey = (typeof INPUT_KEYS)[number];

/** An input device. It need not have every key. */
export interface IGameInput extends Partial<Record<InputKey, () => boolean>> {
  enabled: boolean;
  initlize(stage: unknown): void;
  setConfig(keys: KeyConfigVO | null): void;
  focus(): void;
  clear(): void;
}
