import type { Ink } from '../../art/Ink';
import type { Element } from '../elements';
import type { Look } from '../Look';
import { BODIES, type Body } from './bodies';
import { dyed, dyesOf } from './dyes';
import type { Limb } from './limbs';
import { PIECES, SLENDER } from './pieces';

/**
 * How each element is painted in large amounts: its kind of body, its loose pieces, and a colour of its own if it has
 * one.
 */
const MATTER: Readonly<Record<Element, readonly [body: Body, piece: keyof typeof PIECES, own?: string]>> = {
  leaf: ['scales', 'leaf'],
  ice: ['scales', 'shard'],
  rock: ['scales', 'stone', '#8a7f7c'],
  glass: ['flow', 'shard'],
  brick: ['scales', 'brick'],
  cane: ['scales', 'cane'],
  crack: ['scales', 'stone', '#9a8c82'],
  blade: ['scales', 'knife'],
  ware: ['light', 'spark'],
  parcel: ['scales', 'parcel', '#c8935a'],
  cog: ['beads', 'cog', '#e0a83a'],
  chain: ['beads', 'link', '#8f98a6'],
  dough: ['beads', 'dough'],
  sherd: ['scales', 'sherd'],
  bee: ['swarm', 'bee'],
  ticket: ['scales', 'ticket'],
  petal: ['light', 'petal'],
  bubble: ['beads', 'bubble'],
  bone: ['scales', 'bone', '#fff0e4'],
  door: ['scales', 'door'],
  horse: ['light', 'horse'],
  bird: ['scales', 'bird'],
  bun: ['lumps', 'puff'],
  smoke: ['smoke', 'puff'],
  cotton: ['lumps', 'puff'],
  dust: ['lumps', 'stone', '#d9c8a6'],
  water: ['flow', 'drop'],
  gust: ['flow', 'spark'],
  flame: ['light', 'ember'],
  lightning: ['forks', 'bolt'],
  wave: ['light', 'spark'],
  slashes: ['light', 'spark'],
  burst: ['light', 'spark'],
  ring: ['light', 'spark'],
  clone: ['light', 'spark'],
};

export const pieceOf = (look: Look, element = look.element) => {
  const [, name, own] = MATTER[element];
  return (ink: Ink, x: number, y: number, long: number, turn: number, seed: number): void =>
    PIECES[name](ink, x, y, long, turn, dyed(dyesOf(look), own), seed);
};

/** Paints limbs in the fighter's element. Those that are `far` lie in the shadow of the rest. */
export function paint(ink: Ink, look: Look, limbs: readonly Limb[], step: number): void {
  const [body, name, own] = MATTER[look.element];
  const dyes = dyed(dyesOf(look), own);
  for (const far of [true, false]) {
    const group = limbs.filter((limb) => !!limb.far === far);
    if (group.length > 0)
      BODIES[body](ink, group, { dyes, far, step, piece: PIECES[name], whole: SLENDER.has(name) });
  }
}
