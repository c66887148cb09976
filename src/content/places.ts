/** What `package/stages` holds. The numbers of these travel over the line: a new one comes last. */
export const stages = ['mazir', 'loti', 'satex', 'pubu', 'kurit', 'wenquan', 'guide'] as const;

export interface Place {
  /** Without one nobody can choose it. */
  readonly name?: string;
  readonly stage: (typeof stages)[number];
  /** Which of the stage's skies and grounds, from 1; 0 for its only one. */
  readonly sky: number;
  readonly ground: number;
}

/** Everywhere one fights, in the order in which the selection shows it. */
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
  /** The steps at daybreak, which only newcomers see. */
  lesson: { stage: 'loti', sky: 14, ground: 9 },
} as const satisfies Readonly<Record<string, Place>>;

export type PlaceId = keyof typeof places;

/** Those among which a player chooses. */
export const choosable = Object.values<Place>(places).filter(({ name }) => name);

/** Number of the stage, its sky and its ground, as a fight is told them. */
export const whereIs = ({ stage, sky, ground }: Place): readonly [number, number, number] => [
  stages.indexOf(stage),
  sky,
  ground,
];
