/** The settings that a fight is played with. */
export class ConfigVO {
  /** Factor on health. */
  fighterHP = 1;
  /** Seconds of a round; -1 for no limit. */
  fightTime = 60;
  /** 1 classic, 0 normal. */
  keyInputMode = 1;
}

/** A set-up as it came from the other player's device, or nothing when it does not make sense. */
export function readPeerConfig(
  record: Readonly<Record<string, unknown>>,
): { mode: number; fighterHP: number; fightTime: number } | null {
  const mode = Number(record.mode);
  const fighterHP = Number(record.life);
  const fightTime = Number(record.time);
  const validMode = mode === 50 || mode === 51;
  const validLife = Number.isFinite(fighterHP) && fighterHP > 0;
  const validTime = fightTime === -1 || (Number.isInteger(fightTime) && fightTime > 0);
  return validMode && validLife && validTime ? { mode, fighterHP, fightTime } : null;
}
