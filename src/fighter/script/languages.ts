import type { MivraClip } from '../../foundation/MivraClip';
import { fightWorld } from '../FightWorld';
import type { AttackScript, Condition, MoveScript } from './commands';
import type { Language, Step } from './runner';
import type { AttackerParams } from './ScriptOps';

function test(condition: Condition): (script: MoveScript) => boolean {
  switch (condition[0]) {
    case 'justHit':
      return ({ fc }) => fc.justHit(condition[1], condition[2]);
    case 'targetState':
      return ({ fc }) => fc.getTargetState() === condition[1];
    case 'targetInRange':
      return ({ fc }) => fc.targetInRange(condition[1], condition[2]);
    case 'recall':
      return ({ vars }) => (vars[condition[1]] ?? 0) === condition[2];
  }
}

const run =
  <S>([, act]: readonly [string, ...unknown[]]): Step<S> =>
  (script) => {
    (act as (script: S) => void)(script);
    return true;
  };

const showTarget = ([, visible]: readonly [string, ...unknown[]]): Step<MoveScript> => {
  return ({ mc }) => {
    mc.showTarget(visible as boolean);
    return true;
  };
};

type SpawningScript = MoveScript & { attach(child: MivraClip): void };

export const MOVE_LANGUAGE: Language<SpawningScript> = {
  receivers: { '': (s) => s.mc, 'fc.': (s) => s.fc, 'fx.': (s) => s.fx },
  test,
  special: {
    run,
    showTarget,
    steer:
      ([, child, label]) =>
      ({ mc }) => {
        mc.getAttacker(child as string)?.gotoAndPlay(label as string);
        return true;
      },
    remember:
      ([, name, value]) =>
      ({ vars }) => {
        vars[name as string] = value as number;
        return true;
      },
    showHud: () => () => {
      fightWorld().effects.showHud();
      return true;
    },
    'fc.set':
      ([, name, value]) =>
      ({ fc }) => {
        Object.assign(fc, { [name as string]: value });
        return true;
      },
    spawn: ([, child, params]) => {
      return ({ mc, attach }) => {
        const clip = mc.addAttacker(child as string, params as AttackerParams | null | undefined);
        if (clip) attach(clip);
        return clip !== null;
      };
    },
  },
};

export const ATTACK_LANGUAGE: Language<AttackScript> = {
  receivers: {
    '': (s) => s.attacker,
    'fx.': (s) => s.attacker.effect,
    'owner.': (s) => s.attacker.owner_mc_ctrler,
    'ownerfc.': (s) => s.attacker.owner_fighter_ctrler,
  },
  test,
  special: { run, showTarget },
};
