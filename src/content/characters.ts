/*
 * A market town climbs a gorge beside a waterfall, one lane above the other, joined by ten thousand steps.
 * Every trade in it is a fighting art: bakers fight with the peel, couriers with the parcel, lamplighters with the dark.
 * Once a year, on the night the river runs uphill, the trades fight it out: who wins lights the first lantern.
 * No soldiers, no nobles, no monsters: working people in mended clothes, with their tools, proud and a little vain.
 * Mountain people burst out of a hold; harbour people leave something of theirs behind in it and are gone.
 */

import { actress } from './cast/actress';
import { apprentice } from './cast/apprentice';
import { families } from './cast/families';
import { helpers } from './cast/helpers';
import { lanes } from './cast/lanes';
import type { UNLOCK } from './DefHero';

/**
 * One entry of the cast. Above it stands who somebody is; looks, quotes and voices are made from that. The next free
 * numbers are for whoever comes next: taken ones never change.
 */
export interface Character {
  /** What players call them. Of one person in several trades, the first half is the name. */
  readonly name: string;
  /** 0 from the mountain, 1 from the harbour. */
  readonly comicType: 0 | 1;
  /** Place among the records that a fight reads. Without one they stand in no list: only who knows the id meets them. */
  readonly record?: number;
  /** Place among those who can be chosen; what a player has won is stored under it. */
  readonly row?: number;
  readonly price?: readonly [how: keyof typeof UNLOCK, much: number];
  /** Where the files are not called by the id. */
  readonly files?: Partial<Readonly<Record<'movie' | 'face' | 'big' | 'bar' | 'win', string>>>;
}

export interface Fighter extends Character {
  /** Where the clip in the selection leaves standing for the opening, and where it comes back: 29 and 90 as a rule. */
  readonly opening?: readonly [number, number];
  /** And how loud, in percent. */
  readonly music?: readonly [name: string, rate: number];
  /** After a fight that was won. */
  readonly says: readonly string[];
}

export interface Assist extends Character {
  /** Two have their records under another id. */
  readonly recordId?: string;
}

const everybody = { ...lanes, ...families, ...apprentice, ...actress };
export type FighterId = keyof typeof everybody;

export const fighters: Readonly<Record<string, Fighter>> = everybody;
/** Some fighters also come to help others. */
export const assists: Readonly<Record<string, Assist>> = helpers;

/** Those who have such a number, by it. */
export const inOrder = <T extends Character>(cast: Readonly<Record<string, T>>, number: 'record' | 'row') =>
  Object.entries(cast)
    .filter(([, who]) => who[number] !== undefined)
    .sort(([, one], [, two]) => Number(one[number]) - Number(two[number]));
