import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { Login } from '../platform/Login';
import { sdkConfig } from '../platform/sdkConfig';
import { backSign } from './backSign';
import { goHome } from './goHome';
import { NIGHT } from './style';

const PEOPLE = [
  '搭台子：巷尾木作、石阶泥瓦',
  '画灯笼：守灯婆婆和她的徒弟们',
  '排招式：各家手艺人',
  '敲锣鼓：茶馆后院',
  '写招牌：写字先生',
  '扫场子：每晚最后走的人',
];

/** The credits, with the game's addresses and the player's ID. */
export class CreditsLayer extends Scene {
  constructor(private readonly leave = goHome) {
    super();
  }

  override onEnter(): void {
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    UI.addBg(this);
    UI.addPic(this, 'creditsBg_png', x, y, true);
    const lines = [
      ...PEOPLE,
      sdkConfig.site && `游戏官网：${sdkConfig.site}`,
      sdkConfig.forum && `游戏论坛：${sdkConfig.forum}`,
      `ID：${Login.openid}`,
    ];
    for (const [i, line] of lines.filter(Boolean).entries()) {
      const text = UI.addText(this, line, x - 250, 134 + 27 * i, false, 18, NIGHT);
      text.bold = true;
    }
    backSign(this, x, UI.WINSIZE_H - 66, this.leave);
  }
}
