/** The stages in `package/stages`. Devices send each other the position in this list: add new ones at the end. */
export const stages = ['mazir', 'loti', 'satex', 'pubu', 'kurit', 'wenquan', 'guide'] as const;

export interface Place {
  /** A place without a name can't be chosen. */
  readonly name?: string;
  readonly stage: (typeof stages)[number];
  /** Numbers of the stage's sky and ground, from 1; 0 when it has only one. */
  readonly sky: number;
  readonly ground: number;
}

/** All places for fights, in the order of the selection. */
export const places = {
  stepsAtDawn: { name: '万级石阶·清晨', stage: 'loti', sky: 1, ground: 1 },
  stepsAtDusk: { name: '万级石阶·黄昏', stage: 'loti', sky: 2, ground: 2 },
  stepsAtNight: { name: '万级石阶·月夜', stage: 'loti', sky: 3, ground: 3 },
  bambooCourt: { name: '竹院月门', stage: 'guide', sky: 0, ground: 0 },
  sunsetPier: { name: '落日码头', stage: 'mazir', sky: 0, ground: 0 },
  dryingYard: { name: '染坊晒场', stage: 'satex', sky: 0, ground: 0 },
  waterfall: { name: '飞瀑石台', stage: 'pubu', sky: 0, ground: 0 },
  roofRidge: { name: '守月屋脊', stage: 'kurit', sky: 0, ground: 0 },
  bathhouse: { name: '红叶汤馆', stage: 'wenquan', sky: 0, ground: 0 },
  /** The steps at daybreak, only for the tutorial. */
  lesson: { stage: 'loti', sky: 14, ground: 9 },
} as const satisfies Readonly<Record<string, Place>>;

export type PlaceId = keyof typeof places;

/** The places that a player can choose. */
export const choosable = Object.values<Place>(places).filter(({ name }) => name);

/** Returns the numbers of the stage, its sky and its ground, as `FightSetup` needs them. */
export const whereIs = ({ stage, sky, ground }: Place): readonly [number, number, number] => [
  stages.indexOf(stage),
  sky,
  ground,
];
