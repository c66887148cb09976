/** What a fighter's movie shows beside his own moves: everybody has these labels, though not all can spring up. */
export const FighterLabel = {
  STAND: '站立',
  WALK: '走',
  GUARD: '防御',
  GUARD_END: '防御恢复',
  TAKE_OFF: '起跳',
  RISE: '跳',
  TOP: '跳中',
  FALL: '落',
  LAND: '落地',
  HURT: '被打',
  KNOCKED_AWAY: '击飞',
  HIT_GROUND: '击飞_落',
  BOUNCE: '击飞_弹',
  LIE: '击飞_倒',
  GET_UP: '击飞_起',
  SPRING_UP: '起身',
  ENTRANCE: '开场',
  WIN: '胜利',
  LOSE: '失败',
} as const;

/** The fight holds these on a frame for as long as they last. What is seen goes on, a picture for every two frames. */
export const HELD_LABELS: readonly string[] = [
  FighterLabel.RISE,
  FighterLabel.TOP,
  FighterLabel.FALL,
  FighterLabel.GUARD,
  FighterLabel.HURT,
  FighterLabel.KNOCKED_AWAY,
  FighterLabel.BOUNCE,
  FighterLabel.LIE,
];

/**
 * Behind the last move of each form, under a label that nothing plays, lie pictures of how somebody looks for a moment,
 * a frame each: struck low, from behind, in the air and off his feet, and in the middle of a turn.
 */
export const GLIMPSE = '一瞬';
export const GLIMPSES = ['low', 'behind', 'aloft', 'thrown', 'turning'] as const;
export type Glimpse = (typeof GLIMPSES)[number];

/** The moves of his own that each input starts when his scripts name no other. */
export const DEFAULT_LABELS = {
  jump: FighterLabel.RISE,
  jumpQuick: FighterLabel.RISE,
  jumpDown: FighterLabel.FALL,
  dash: '瞬步',
  attack: '砍1',
  skill1: '砍技1',
  skill2: '砍技2',
  zhao1: '招1',
  zhao2: '招2',
  zhao3: '招3',
  catch1: '摔1',
  catch2: '摔2',
  bisha: '必杀',
  bishaUP: '上必杀',
  bishaSUPER: '超必杀',
  waiKai: '万解',
  attackAIR: '跳砍',
  skillAIR: '跳招',
  bishaAIR: '空中必杀',
  touchFloor: FighterLabel.LAND,
} as const;

/** A winner's last frames. They are seen back and forth, as slowly, until the match goes on. */
export const ENCORE = 6;
