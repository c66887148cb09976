import type { FighterAttackerCtrler } from '../fighter/FighterAttackerCtrler';
import { isFighter } from '../fighter/isFighter';
import type { Condition } from '../fighter/script/commands';
import type { LooseClip } from '../fighter/script/FighterTable';
import { attachRows, type Language } from '../fighter/script/runner';
import type { AttackerParams } from '../fighter/script/ScriptOps';
import type { MivraClip } from '../foundation/MivraClip';
import type { AssisiterCtrler } from './AssisiterCtrler';
import type { Assister } from './Assister';

/** What the rows of an assist can use. */
export interface AssistScript {
  readonly assist: AssisiterCtrler;
  readonly self: Assister;
  readonly clips: Readonly<Record<string, LooseClip>>;
}

interface SpawnScript {
  readonly assist: AssisiterCtrler;
  readonly attacker: FighterAttackerCtrler;
}

const test = (condition: Condition) => {
  if (condition[0] !== 'justHit') throw new Error(`An assist cannot ask for "${condition[0]}".`);
  return ({ assist }: { assist: AssisiterCtrler }) => assist.isJustHit(condition[1], condition[2]);
};

export const ASSIST_LANGUAGE: Language<AssistScript> = {
  receivers: { '': (s) => s.assist, 'fx.': (s) => s.assist.effect },
  test,
  special: {
    // The health may exceed its maximum for a moment: the owner's next frame cuts it back.
    healOwner:
      ([, hp]) =>
      ({ assist }) => {
        const owner = assist.getOwner();
        if (owner) owner.hp += hp as number;
        return true;
      },
    drainTarget:
      ([, qi]) =>
      ({ assist }) => {
        const target = assist.getTarget();
        if (isFighter(target)) target.qi -= qi as number;
        return true;
      },
    spawn: ([, child, params]) => {
      return (script) => {
        const clip = script.assist.addAttacker(child as string, params as AttackerParams | null | undefined);
        if (clip) attach(script, clip);
        return clip !== null;
      };
    },
  },
};

const SPAWN_LANGUAGE: Language<SpawnScript> = {
  receivers: {
    '': (s) => s.attacker,
    'fx.': (s) => s.attacker.effect,
    'owner.': (s) => s.assist,
    'ownerfc.': (s) => s.assist.owner_fighter_ctrler,
  },
  test,
  special: {},
};

function attach({ assist, self, clips }: AssistScript, child: MivraClip): void {
  const clip = clips[child._mcName];
  const attacker = assist.getAttacker(child.name, self.getteam()?.id ?? 0, child.hashCode);
  if (clip && attacker) attachRows(SPAWN_LANGUAGE, { assist, attacker }, child, clip);
}
