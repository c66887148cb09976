import type { MivraClip } from '../../foundation/MivraClip';
import { SoundCtrl } from '../../foundation/SoundCtrl';
import type { SlotName } from '../actions/slots';
import { fightWorld } from '../FightWorld';
import { isFighter } from '../isFighter';
import type { AttackScript, Condition, MoveScript } from './commands';
import { keepTargetOpen } from './keepTargetOpen';
import type { Language } from './runner';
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
    case 'recallAbove':
      return ({ vars }) => (vars[condition[1]] ?? 0) > condition[2];
    case 'hpAbove':
      return ({ fc }) => fc.hp > condition[1];
    case 'attackOut':
      return ({ mc }) => mc.getAttacker(condition[1]) !== null;
    case 'chance':
      return ({ random }) => random() < condition[1];
  }
}

type Row = readonly [string, ...unknown[]];

/** Makes a row that calls a function. The next rows of the same frame always run, too. */
const plain =
  <S>(act: (script: S, ...args: never[]) => void) =>
  ([, ...args]: Row) =>
  (script: S): boolean => {
    act(script, ...(args as never[]));
    return true;
  };

const SHARED = {
  steer: plain(({ mc }: MoveScript, child: string, label: string) =>
    mc.getAttacker(child)?.gotoAndPlay(label),
  ),
  remember: plain(({ vars }: MoveScript, name: string, value: number) => {
    vars[name] = value;
  }),
  count: plain(({ vars }: MoveScript, name: string, by: number) => {
    vars[name] = (vars[name] ?? 0) + by;
  }),
  showTarget: plain(({ mc }: MoveScript, visible: boolean) => mc.showTarget(visible)),
  drainTarget: plain(({ fc }: MoveScript, qi: number) => {
    const target = fc.getTargetSP();
    if (isFighter(target)) target.qi -= qi;
  }),
  sound: plain(({ clipName }: MoveScript, name: string) => SoundCtrl.I.playMivraSound(clipName, name)),
};

const run = plain((script: unknown, act: (script: unknown) => void) => act(script));

type SpawningScript = MoveScript & { attach(child: MivraClip): void };

export const MOVE_LANGUAGE: Language<SpawningScript> = {
  receivers: { '': (s) => s.mc, 'fc.': (s) => s.fc, 'fx.': (s) => s.fx },
  test,
  special: {
    ...SHARED,
    run,
    keepTargetOpen: plain(keepTargetOpen),
    disarm: plain(({ mc }: MoveScript, ...slots: SlotName[]) => {
      for (const slot of slots) mc.getAction()[slot] = null;
    }),
    showHud: plain(() => fightWorld().effects.showHud()),
    'fc.set': plain(({ fc }: MoveScript, name: string, value: number | boolean) => {
      Object.assign(fc, { [name]: value });
    }),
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
  special: {
    ...SHARED,
    run,
    // The owner may be in another move by now; `sendOwner` handles that.
    'owner.gotoAndPlay': plain(({ attacker }: AttackScript, label: string) => attacker.sendOwner(label)),
  },
};
