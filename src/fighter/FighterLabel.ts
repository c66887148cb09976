/** Labels that every fighter's movie has beside its own moves. Only `SPRING_UP` may be missing. */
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

/** Labels whose clip stops on one frame. Only the drawn body keeps moving: its picture changes every two frames. */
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
 * The label of five single poses after the last move of each form. It is never played: the fighter is drawn in one of
 * them for a moment when hit low, hit from behind, hit in the air, thrown off the feet, or turning round.
 */
export const BRIEF_POSES_LABEL = '一瞬';
export const BRIEF_POSES = ['low', 'behind', 'aloft', 'thrown', 'turning'] as const;
export type BriefPose = (typeof BRIEF_POSES)[number];

/** The label that each input starts unless a script arms another one. */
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

/** Last frames of the winner's pose. They play back and forth until the match goes on. */
export const WIN_LOOP_FRAMES = 6;
