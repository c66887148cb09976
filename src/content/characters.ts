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

/** Who somebody is: looks, quotes and voices are made from these lines and from nothing else. */
export interface Character {
  /** Trade, age, and what the neighbours tell of them. */
  readonly who: string;
  /** Body and outline, as one sees it against the light. */
  readonly build: string;
  /** Face, hair, and what is worn on it. */
  readonly head: string;
  readonly dress: string;
  readonly arms: string;
  /** What flies, glows or trails when they strike. */
  readonly element: string;
  readonly accent: string;
  readonly temper: string;
  readonly voice: string;
}

const { fadus, ...familiesInTheRing } = families;

export const fighters: Readonly<Record<string, Character>> = {
  ...lanes,
  ...familiesInTheRing,
  ...apprentice,
  ...actress,
};

/** Some fighters also come to help others. */
export const assists: Readonly<Record<string, Character>> = {
  ...helpers,
  fadus,
  siran: lanes.siran,
  pefal: lanes.pefal,
  vuvel: families.vuvel,
  zepes: families.zepes,
};
