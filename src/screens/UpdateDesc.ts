import { Display } from '../engine/Display';
import { ScrollView } from '../engine/ScrollView';
import { TextField, type TextRun } from '../engine/TextField';
import { UI } from '../foundation/UI';
import { sdkConfig } from '../platform/sdkConfig';
import { UtilData } from '../progress/UtilData';
import { GameScene } from './GameScene';
import { Overlay } from './Overlay';
import { sink } from './sink';

const STORAGE_KEY = 'version';

/** The changes in each version, the newest first. */
const NOTES: readonly (readonly [version: string, added: readonly string[], mended: readonly string[]])[] = [
  [
    '1.1.13',
    [
      '气攒满一格就能放必杀；按住方向再出手，又是另一招',
      '头一回来？练习模式的对手不还手，随便试',
      '招式记不住？暂停里有出招表',
    ],
    ['名字长的街坊不再被卡片切掉'],
  ],
  ['1.1.12', ['街机模式通关后，满城亮灯'], ['帮手收招后不再站着发呆']],
  ['1.1.11', ['擂台多了三处：染坊、屋脊、汤馆'], ['从平台边掉下来时站得稳了']],
  ['1.1.10', ['小队模式可以排出场顺序'], ['倒地以后按键不再丢失']],
  ['1.1.9', ['练习模式里气会自己涨回来'], ['声音关了以后，真的安静了']],
  ['1.1.8', ['新来了几位打擂的手艺人'], ['小屏手机上按钮不再叠在一起']],
];

/** What a new player has to know before the first fight, for buttons or for keys. */
const basics = (): string[] => {
  const [strike, guard, breakOut] = GameScene._isMobile
    ? ['点「砍」', '摇杆往下按住', '点「援」']
    : ['按 J ', '按住 S ', '按 I '];
  return [
    `${strike}出手，连着来就是一套`,
    `${guard}就能挡住对手`,
    `被人连着打？气有一格，${breakOut}就能脱身`,
    '把对手体力打空赢一回合，先赢两回合的人赢',
  ];
};

/** Shows the changes once for each new version. */
export class UpdateDesc extends Overlay {
  static get isDue(): boolean {
    return UtilData.getItem(STORAGE_KEY) < sdkConfig.version;
  }

  protected override build(): Display {
    const board = new Display();
    board.position.set(UI.WINSIZE_W / 2, UI.WINSIZE_H / 2);
    UI.addPic(board, 'feedbackBg_png', 0, 0, true).scaleY = 1.3;
    UI.addPic(board, 'updateTitle_png', 0, -140, true);
    UI.addPic(board, 'textInput_png', 0, 10, true).scaleY = 1.75;
    const text = new TextField();
    text.size = 15;
    text.textColor = 0xffffff;
    text.lineSpacing = 7;
    text.wrapWidth = 430;
    text.runs = NOTES.flatMap(runsOf);
    const view = new ScrollView(text, 440, 200);
    view.position.set(-215, -90);
    board.addChild(view);
    sink(UI.addBtnTouch(board, 'defineBtn_png', 0, 152, true, () => this.confirm()));
    return this.addChild(board);
  }

  private confirm(): void {
    UtilData.setItem(STORAGE_KEY, sdkConfig.version);
    this.close();
  }
}

function runsOf([version, news, mended]: (typeof NOTES)[number], i: number): TextRun[] {
  const added = i === 0 ? [...basics(), ...news] : news;
  const list = (entries: readonly string[]) => entries.map((entry, n) => `\n${n + 1}. ${entry}`).join('');
  return [
    { text: `${i > 0 ? '\n\n' : ''}版本 ${version}`, size: 16, bold: true, textColor: 0xf97058 },
    { text: `\n新内容：${list(added)}\n修好了：${list(mended)}` },
  ];
}
