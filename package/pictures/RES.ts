import type { Drawing } from '../art/Drawing';
import type { Pictures } from './contract';
import { button, fill, plate, shape, words } from './plates';

const STICK = 220;

function stick(held: boolean): Drawing {
  const middle = STICK / 2;
  const arrow = (turn: number) =>
    `<path d="M0 -88L16 -66H-16Z" transform="translate(${middle} ${middle}) rotate(${turn})" fill="#fff" opacity="${held && turn === 0 ? 1 : 0.5}"/>`;
  const svg =
    `<circle cx="${middle}" cy="${middle}" r="100" fill="#1c1626" opacity=".4" stroke="#fff" stroke-width="3"/>` +
    `${[0, 90, 180, 270].map(arrow).join('')}<circle cx="${middle}" cy="${middle - (held ? 26 : 0)}" r="38" fill="#fff" opacity=".55"/>`;
  return { svg, x: 0, y: 0, width: STICK, height: STICK };
}

/** What a fight and its surroundings share. */
export const pictures: Pictures = {
  density: 2,
  drawings: {
    white: fill(8, 8, '#ffffff'),
    background: fill(40, 30, '#191622'),
    blackTop: fill(60, 480, '#000000'),
    mask_bg: fill(43, 40, '#000000', 0.5),
    tipbg: fill(1068, 32, '#000000', 0.7),
    topButton: fill(10, 10, '#000000', 0.004),
    line: fill(60, 3, '#f4d27a'),
    arrow: shape(24, 24, 'M2 2L22 12L2 22Z', '#f4d27a'),
    back: words('返回', 26),
    returnTxt: words('回到上一页', 16),

    pauseBtn: button(44, 'Ⅱ', '#ffffff'),
    control_attack: button(110, '砍', '#ff8a4a'),
    control_jump: button(110, '跳', '#7fe08a'),
    control_skill: button(110, '技', '#58b8ff'),
    control_dash: button(110, '闪', '#e8e8f0'),
    control_spskill: button(110, '必', '#ffd95a'),
    control_special: button(110, '援', '#b8ffd0'),
    control_wankai: button(110, '变', '#e08aff'),
    control_arrow1: stick(false),
    control_arrow2: stick(true),
    player_pos_p1: shape(40, 28, 'M4 2H36L20 26Z', '#ffcf4a'),
    player_pos_p2: shape(40, 28, 'M4 2H36L20 26Z', '#58b8ff'),

    facebg: shape(210, 100, 'M0 0H210L190 100H20Z', '#ffffff'),
    icon_top: {
      svg: '<path d="M2 2H104L94 64H12Z" fill="none" stroke="#f4d27a" stroke-width="3"/>',
      x: 0,
      y: 0,
      width: 106,
      height: 66,
    },
    icon_top2: {
      svg: '<rect x="2" y="2" width="40" height="38" fill="none" stroke="#f4d27a" stroke-width="3"/>',
      x: 0,
      y: 0,
      width: 44,
      height: 42,
    },
    qibg: fill(50, 69, '#ffffff'),
    fightui01: fill(50, 50, '#ffffff'),
    smask: shape(30, 20, 'M15 0L19 7L30 8L21 13L24 20L15 16L6 20L9 13L0 8L11 7Z', '#ffcf4a'),
    round1num: words('一', 80, '#ffe9a8'),
    round2num: words('二', 80, '#ffe9a8'),
    round3num: words('三', 80, '#ffe9a8'),
    round4num: words('四', 80, '#ffe9a8'),
    round5num: words('五', 80, '#ffe9a8'),

    pause0: plate(180, 56, '退出'),
    pause1: plate(180, 56, '招式'),
    pause2: plate(180, 56, '继续'),
    pauseTxt0: words('离开这场战斗', 18),
    pauseTxt1: words('查看出招表', 18),
    pauseTxt2: words('回到战斗', 18),
    movelist: plate(780, 520),
    btn_greensdt: plate(140, 50, '复活'),
    icon_ad: shape(30, 24, 'M0 0H30V24H0ZM11 6V18L21 12Z', '#ffffff'),
  },
};
