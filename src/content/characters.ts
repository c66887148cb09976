/*
 * A market town climbs a gorge beside a waterfall, one lane above the other, joined by ten thousand steps.
 * Every trade in it is a fighting art: bakers fight with the peel, couriers with the parcel, lamplighters with the dark.
 * Once a year, on the night the river runs uphill, the trades fight it out: who wins lights the first lantern.
 * No soldiers, no nobles, no monsters: working people in mended clothes, with their tools, proud and a little vain.
 * Caught in a combo, mountain people escape with a burst; harbour people vanish and leave something of theirs behind.
 */

import { actress } from './cast/actress';
import { apprentice } from './cast/apprentice';
import { families } from './cast/families';
import { helpers } from './cast/helpers';
import { lanes } from './cast/lanes';
import type { UNLOCK } from './DefHero';

/**
 * One entry of the cast. The comment above an entry describes the character; looks, quotes and voices are made from it.
 * A new character gets the next free numbers. Numbers in use never change.
 */
export interface Character {
  /** The name that players see. For a person with several trades, the part before the dot is the name. */
  readonly name: string;
  /** 0 from the mountain, 1 from the harbour. */
  readonly comicType: 0 | 1;
  /** Position among the records that a fight reads. A character without one is in no list, but can be loaded by id. */
  readonly record?: number;
  /** Position among the characters that can be chosen. Progress is stored under this number. */
  readonly row?: number;
  readonly price?: readonly [how: keyof typeof UNLOCK, much: number];
  /** Names of files that are not called by the id. */
  readonly files?: Partial<Readonly<Record<'movie' | 'face' | 'big' | 'bar' | 'win', string>>>;
}

export interface Fighter extends Character {
  /** Frames of the selection clip where the opening begins and the standing pose comes back; by default 29 and 90. */
  readonly opening?: readonly [number, number];
  /** Name of the music, and its volume in percent. */
  readonly music?: readonly [name: string, rate: number];
  /** Quotes after a won fight. */
  readonly says: readonly string[];
}

export interface Assist extends Character {
  /** Id of the record, for the two assists where it is another one. */
  readonly recordId?: string;
}

const allFighters = { ...lanes, ...families, ...apprentice, ...actress };
export type FighterId = keyof typeof allFighters;

export const fighters: Readonly<Record<string, Fighter>> = allFighters;
/** Some fighters are also assists. */
export const assists: Readonly<Record<string, Assist>> = helpers;

/** Returns the characters that have this number, sorted by it. */
export const inOrder = <T extends Character>(cast: Readonly<Record<string, T>>, number: 'record' | 'row') =>
  Object.entries(cast)
    .filter(([, who]) => who[number] !== undefined)
    .sort(([, one], [, two]) => Number(one[number]) - Number(two[number]));
