import type { Entry, Option } from './SetBtn';

export interface SettingRecord {
  readonly txt: string;
  readonly cn: string;
  readonly options?: readonly Option[];
  /** The field of the fight's config that this setting changes. */
  readonly optoinKey?: string;
  readonly select?: () => void;
}

const option = (label: string, cn: string, value: number | string): Option => ({ label, cn, value });
const percent = (share: number) => option(`${share * 100}%`, `${share * 100}%`, share);
const seconds = (time: number) => option(`${time}s`, `${time}秒`, time);

/** The settings menu, unless `GameInterface.instance` provides another. */
export const SETTINGS: readonly SettingRecord[] = [
  { txt: 'P1 KEY SET', cn: '玩家1 按键设置' },
  { txt: 'P2 KEY SET', cn: '玩家2 按键设置' },
  {
    txt: 'COM LEVEL',
    cn: '电脑等级',
    optoinKey: 'AI_level',
    options: [
      option('VERY EASY', '非常简单', 1),
      option('EASY', '简单', 2),
      option('NORMAL', '正常', 3),
      option('HARD', '困难', 4),
      option('VERY HARD', '非常困难', 5),
      option('HELL', '地狱', 6),
    ],
  },
  {
    txt: 'OPERATE MODE',
    cn: '按键操作模式',
    optoinKey: 'keyInputMode',
    options: [option('NORMAL', '正常模式', 0), option('CLASSIC', '经典模式', 1)],
  },
  { txt: 'LIFE', cn: '生命值', optoinKey: 'fighterHP', options: [0.5, 1, 2, 3, 5].map(percent) },
  {
    txt: 'TIME',
    cn: '对战时间',
    optoinKey: 'fightTime',
    options: [...[30, 60, 90].map(seconds), option('∞', '无限制', -1)],
  },
  {
    txt: 'QUALITY',
    cn: '画质等级',
    optoinKey: 'quality',
    options: [
      option('LOW', '低', 'low'),
      option('MEDIUM', '中', 'medium'),
      option('HIGH', '高', 'high'),
      option('BEST', '最高', 'best'),
    ],
  },
];

export const KEY_ENTRIES: readonly Entry[] = [
  { label: 'SET ALL', cn: '设置全部' },
  { label: 'SET DEFAULT', cn: '还原默认按键' },
  { label: 'APPLY', cn: '应用' },
  { label: 'CANCEL', cn: '取消' },
];
