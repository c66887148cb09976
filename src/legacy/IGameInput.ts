import type { KeyConfigVO } from '../fight/KeyConfigVO';

/** What a player may hold, whatever he holds it with. */
export const INPUT_KEYS = [
  ...(['anyKey', 'back', 'select', 'up', 'down', 'left', 'right'] as const),
  ...(['attack', 'jump', 'dash', 'skill', 'superSkill', 'special', 'wankai'] as const),
];
export type InputKey = (typeof INPUT_KEYS)[number];

/** Something that a player holds in his hands. It need not have every key. */
export interface IGameInput extends Partial<Record<InputKey, () => boolean>> {
  enabled: boolean;
  initlize(stage: unknown): void;
  setConfig(keys: KeyConfigVO | null): void;
  focus(): void;
  clear(): void;
}
