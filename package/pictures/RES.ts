import type { Drawing } from '../art/Drawing';
import { Brush } from '../stages/scenery/Brush';
import { lantern } from '../stages/scenery/town';
import type { Pictures } from './contract';
import { button, pauseButton, stick } from './controls';
import { faceFrame, faceMask, friendFrame } from './frames';
import { moveList } from './moveList';
import { pause } from './pause';
import { fill, plate, shape, words } from './plates';

const written = (text: string, size: number) =>
  words(text, size, '#ffb52e', { brush: true, fill: ['#fffbe0', '#ffb52e'], weight: 0.16 });

/** The number of a round, in the style of the banner "第　局". The game puts it into the gap of that text. */
const roundNumber = (text: string) =>
  words(text, 108, '#ffb52e', { brush: true, fill: ['#fffbe0', '#ffb52e'], weight: 0.13, halo: '#fff2cc' });

/** The lantern that marks a won round. */
const wonRound = (): Drawing => {
  const brush = new Brush(1);
  lantern(brush, 15, -5, 7.2, '#ff5a2c');
  return brush.cut(0, 0, 30, 20);
};

const MARKER = 'M4 3H36L20 25Z';

/** Pictures that fights and menus share. */
export const pictures: Pictures = {
  density: 2,
  drawings: {
    white: fill(8, 8, '#ffffff'),
    background: fill(40, 30, '#191622'),
    blackTop: fill(60, 480, '#000000'),
    mask_bg: fill(43, 40, '#120c1c', 0.6),
    tipbg: fill(1068, 32, '#120c1c', 0.78),
    topButton: fill(10, 10, '#000000', 0.004),
    line: shape(60, 5, 'M0 2.6Q14 .4 36 1.4Q52 2 60 .8Q52 4.4 34 4Q12 4.8 0 2.6Z', '#ffc04c'),
    arrow: shape(24, 24, 'M3 3L21 12L3 21L8 12Z', '#ffd25c', 2.4),
    back: written('返回', 32),
    returnTxt: words('回到上一页', 16),

    pauseBtn: pauseButton(44),
    control_attack: button(110, '砍', '#ff7a3c'),
    control_jump: button(110, '跳', '#6fdc8c'),
    control_skill: button(110, '技', '#4cb4ff'),
    control_dash: button(110, '闪', '#e8e4d8'),
    control_spskill: button(110, '必', '#ffcb3c'),
    control_special: button(80, '援', '#5ce0b8'),
    control_wankai: button(110, '变', '#d07cff'),
    control_arrow1: stick(false),
    control_arrow2: stick(true),
    player_pos_p1: shape(40, 28, MARKER, '#ffcf3c', 4),
    player_pos_p2: shape(40, 28, MARKER, '#58b8ff', 4),

    facebg: faceMask,
    icon_top: faceFrame,
    icon_top2: friendFrame,
    qibg: fill(50, 69, '#ffffff'),
    fightui01: fill(50, 50, '#ffffff'),
    smask: wonRound(),
    round1num: roundNumber('一'),
    round2num: roundNumber('二'),
    round3num: roundNumber('三'),
    round4num: roundNumber('四'),
    round5num: roundNumber('五'),

    ...pause,
    movelist: moveList,
    btn_greensdt: plate(140, 50),
    icon_ad: shape(30, 24, 'M0 0H30V24H0ZM11 6V18L21 12Z', '#ffffff'),
  },
};
