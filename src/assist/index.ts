import type { AssistTable } from './AssistTable';

/** Every assist that can be called, by id. */
export const ASSISTS: Readonly<Record<string, AssistTable>> = {};
