import type { Ink, Pt } from '../art/Ink';
import type { Act, ActName, Moment } from './acts';
import type { Bearing } from './bearing';
import type { Element } from './elements';
import type { Features } from './features';
import type { Gesture, Pose } from './Pose';
import type { StrikeOrName } from './poses';
import type { Build, Joints } from './rig';
import type { Kind, SuperLook } from './supers/kinds';

/** A body in its pose, with all that clothes and hair need to be drawn on it. */
export interface Body extends Joints, Gesture {
  readonly look: Look;
  readonly size: number;
  /** How far hems and loose parts lag behind the moving body, in pixels. */
  readonly drag: Pt;
  /** The points of each tail from root to end, by the tail's name. */
  readonly tails: Readonly<Record<string, readonly Pt[]>>;
}

/** Something that hangs from the body and follows it with a delay: hair, a scarf, a belt. */
export interface Tail {
  readonly name: string;
  readonly root: (body: Joints) => Pt;
  /** Length of each link, in pixels. */
  readonly links: readonly number[];
  /** The direction in which it hangs from its root. */
  readonly fall: Pt;
  /** 0 flutters like silk, 1 swings like a rope. */
  readonly weight: number;
  /** Hangs so close to the body that its movement alone never needs a new drawing. */
  readonly close?: boolean;
}

/** The order in which a body is drawn, from back to front. `Part.after` names one of these steps. */
export const ORDER = [
  'behind',
  'farArm',
  'legs',
  'trunk',
  'hips',
  'neck',
  'head',
  'hat',
  'held',
  'nearArm',
  'front',
] as const;

/** A piece of clothing, hair, or a tool. */
export interface Part {
  readonly after: (typeof ORDER)[number];
  /** Held in the far hand, which is drawn closed around it. */
  readonly inFarHand?: boolean;
  readonly tail?: Tail;
  draw(ink: Ink, body: Body): void;
}

export interface Limbs {
  readonly upper: string;
  readonly lower: string;
  /** Width of the cloth compared to the limb: 1 fits tightly. */
  readonly wide?: number;
}

/** How a character is shown in portraits. */
export interface PortraitPose {
  /** Changes to the usual portrait pose. `face` applies to all portraits except the winner's. */
  readonly pose?: Partial<Pose>;
  /** Zoom: less than 1 leaves room for what is worn on the head. */
  readonly near?: number;
  /** How much lower the head is than usual, as a share of the portrait's height. */
  readonly low?: number;
  /** Background colour, for a character whose accent is shared by a similar one. */
  readonly behind?: string;
}

/** Height from sole to crown of the figure in whose pixels all poses and measures are written. */
const USUAL_HEIGHT = 68;

/** How a character looks and moves. Names and stories are in `src/content/cast`, the moves in `src/roster`. */
export interface Look {
  /** From sole to crown, in pixels. */
  readonly height: number;
  readonly build: Build;
  readonly skin: string;
  readonly eyes: string;
  readonly brows: string;
  readonly features?: Features;
  /** Colour of the trunk; null shows skin. */
  readonly top: string | null;
  readonly sleeves: Limbs;
  readonly trousers: Limbs;
  readonly shoes: string;
  /** Colour of the hands, unless they are bare. */
  readonly gloves?: string;
  readonly parts: readonly Part[];
  /** The character's main colour, also used for attacks and portraits. */
  readonly accent: string;
  /** Colours of the trails that attacks leave in the air, from the hot core to the edge. */
  readonly glow?: readonly [core: string, edge: string];
  /** What the fighter throws or summons when the table doesn't say it. */
  readonly element: Element;
  /** What is thrown where the table says "blade". */
  readonly thrown?: Element;
  /** How the character stands, guards, walks and waits. */
  readonly bearing?: Bearing;
  /** Entrance, victory and defeat: shared acts by name, or poses of the look's own. */
  readonly acts?: Partial<Record<Moment, ActName | Act>>;
  readonly portrait?: PortraitPose;
  /** The look after each transformation, where it changes. */
  readonly becomes?: readonly Look[];
  /** The look's own attacks, by the label of the move. A move that hits several times uses them in turn. */
  readonly strikes?: Readonly<Record<string, StrikeOrName | readonly StrikeOrName[]>>;
  /** The look's own super moves. What is left out follows from the element. */
  readonly supers?: Readonly<Partial<Record<Kind, SuperLook>>>;
  /** Super moves with labels of their own, by label. */
  readonly arts?: Readonly<Record<string, SuperLook>>;
  /** The tool or ware that a super move shows as big as a house, if it isn't the one in the hand. */
  readonly thing?: Part;
}

/** Scale of the figure and of everything it wears and holds: 1 for the usual height. */
export const sizeOf = ({ height }: Look): number => height / USUAL_HEIGHT;
