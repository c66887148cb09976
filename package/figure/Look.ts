import type { Ink, Pt } from '../art/Ink';
import type { Act, ActName, Moment } from './acts';
import type { Bearing } from './bearing';
import type { Element } from './elements';
import type { Features } from './features';
import type { Gesture, Pose } from './Pose';
import type { Blow } from './poses';
import type { Build, Joints } from './rig';
import type { Kind, SuperLook } from './supers/kinds';

/** A body in one moment, as clothes and hair see it. */
export interface Body extends Joints, Gesture {
  readonly look: Look;
  readonly size: number;
  /** Where the body has come from in the last moments: hems and loose things stay behind. */
  readonly drag: Pt;
  /** What hangs and flies, by name. */
  readonly tails: Readonly<Record<string, readonly Pt[]>>;
}

/** Something that hangs from the body and follows it late. */
export interface Tail {
  readonly name: string;
  readonly root: (body: Joints) => Pt;
  /** Of each link, in pixels. */
  readonly links: readonly number[];
  /** Which way it wants to hang from its root. */
  readonly fall: Pt;
  /** 0 flies like silk, 1 swings like a rope. */
  readonly weight: number;
  /** Goes with the body so closely that no picture is drawn for its sake alone. */
  readonly close?: boolean;
}

/** After which part of the body something is drawn, from the farthest to the nearest. */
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

/** A piece of clothing, a head of hair, a tool. */
export interface Part {
  readonly after: (typeof ORDER)[number];
  /** Lies in the farther hand, which closes round it. */
  readonly inFarHand?: boolean;
  readonly tail?: Tail;
  draw(ink: Ink, body: Body): void;
}

export interface Limbs {
  readonly upper: string;
  readonly lower: string;
  /** How much wider than the limb the cloth is: 1 fits tightly. */
  readonly wide?: number;
}

/** How somebody sits for his portraits. */
export interface Sitting {
  /** Otherwise than upright, with the face he wins with. A face named here is the one for which one knows him. */
  readonly pose?: Partial<Pose>;
  /** How near he is seen: less than 1 leaves room for what is on his head. */
  readonly near?: number;
  /** How much lower his head is than usual, as a share of the picture. */
  readonly low?: number;
  /** What colour lies behind his head, when somebody who looks like him has the same accent. */
  readonly behind?: string;
}

/** From sole to crown, of the one for whom all measures of figures are told. */
const USUAL_HEIGHT = 68;

/** How somebody looks. Who he is stands among the characters, what he does in his table. */
export interface Look {
  /** From sole to crown. */
  readonly height: number;
  readonly build: Build;
  readonly skin: string;
  readonly eyes: string;
  readonly brows: string;
  readonly features?: Features;
  /** The trunk; null shows skin. */
  readonly top: string | null;
  readonly sleeves: Limbs;
  readonly trousers: Limbs;
  readonly shoes: string;
  /** The hands, when they are not bare. */
  readonly gloves?: string;
  readonly parts: readonly Part[];
  /** The colour by which one knows him from afar; his blows and portraits have it too. */
  readonly accent: string;
  /** What his blows leave in the air: from the hot middle to the rim. */
  readonly glow?: readonly [core: string, edge: string];
  /** What he throws or calls up when his table does not say it. */
  readonly element: Element;
  /** What he throws when it is no knife. */
  readonly thrown?: Element;
  /** How he carries himself, whatever he does. */
  readonly bearing?: Bearing;
  /** How he comes, wins and loses: acts by their name, or poses of his own. */
  readonly acts?: Partial<Record<Moment, ActName | Act>>;
  readonly portrait?: Sitting;
  /** Who he is after each transformation, when one sees it. */
  readonly becomes?: readonly Look[];
  /** Blows by the name of the move, one after another for moves that hit often. */
  readonly strikes?: Readonly<Record<string, Blow | readonly Blow[]>>;
  /** Super moves that one remembers him by. What is left out follows from his element. */
  readonly supers?: Readonly<Partial<Record<Kind, SuperLook>>>;
  /** Further ones, by the name of the move. */
  readonly arts?: Readonly<Record<string, SuperLook>>;
  /** His tool or ware that a super move makes as big as a house, when it is not the one he holds. */
  readonly thing?: Part;
}

/** How large somebody is, and all that he wears and holds. */
export const sizeOf = ({ height }: Look): number => height / USUAL_HEIGHT;
