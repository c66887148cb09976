import { GameMode } from '../content/GameMode';
import type { Bitmap } from '../engine/Bitmap';
import { Display } from '../engine/Display';
import type { TextField } from '../engine/TextField';
import { GameData } from '../fight/GameData';
import { Ress } from '../foundation/Ress';
import type { Scene } from '../foundation/Scene';
import { Setting, SettingRow } from '../foundation/Setting';
import { UI } from '../foundation/UI';
import { Overlay } from './Overlay';
import { sink } from './sink';
import { LAMPLIGHT, NIGHT } from './style';

interface Row {
  readonly title: string;
  readonly picture: string;
  readonly values: readonly string[];
  /** The x of the first value, and the distance from one value to the next. */
  readonly x: number;
  readonly step: number;
}

const [MODE, LIFE, TIME] = [0, 1, 2];
const ROWS: readonly Row[] = [
  { title: '玩法', picture: 'lanSetWide', values: ['经典模式', '小队模式'], x: -76, step: 208 },
  {
    title: '体力',
    picture: 'lanSetNarrow',
    values: ['一半', '平常', '两倍', '三倍', '五倍'],
    x: -132,
    step: 90,
  },
  { title: '时间', picture: 'lanSetNarrow', values: ['30 秒', '60 秒', '90 秒', '不限'], x: -132, step: 90 },
];
const MODES = [GameMode.LAN_VS, GameMode.LAN_TEAM_VS];
const [FIRST_ROW_Y, ROW_HEIGHT] = [-76, 68];

/** Sets the rules for a new room in the local network. They replace the settings until the main menu opens again. */
export class MatchingPop extends Overlay {
  private readonly chosen = [0, 1, 1];
  private readonly chips: { readonly paper: Bitmap; readonly words: TextField }[][] = [];

  constructor(
    lobby: Scene,
    private readonly onSet: () => void,
  ) {
    super(lobby);
  }

  protected override build(): Display {
    const board = new Display();
    board.position.set(UI.WINSIZE_W / 2, UI.WINSIZE_H / 2);
    UI.addPic(board, 'lanSetBoard_png', 0, 0, true);
    UI.addPic(board, 'lanSetTitle_png', 0, -138, true);
    for (const [i, row] of ROWS.entries()) this.addRow(board, row, i);
    sink(UI.addBtnTouch(board, 'lanSetGo_png', 0, 138, true, () => this.confirm()));
    this.addClose(board, 270, -158);
    this.apply();
    return this.addChild(board);
  }

  private addRow(board: Display, { title, values, x, step }: Row, row: number): void {
    const y = FIRST_ROW_Y + ROW_HEIGHT * row;
    const name = UI.addText(board, title, -228, y, false, 32, LAMPLIGHT).outline(NIGHT, 4);
    name.fontFamily = 'Ma Shan Zheng';
    name.centerAnchor();
    const chips = values.map((value, i) => {
      const chip = new Display();
      chip.position.set(x + step * i, y);
      const tap = () => {
        this.chosen[row] = i;
        this.apply();
      };
      const front = UI.addBtnTouch(chip, 'lanSetWide_png', 0, 0, true, tap);
      const words = UI.addText(chip, value, 0, -2, false, 18);
      words.bold = true;
      words.centerAnchor();
      board.addChild(chip);
      return { paper: sink(front, chip), words };
    });
    this.chips.push(chips);
  }

  /** Lights the chosen values. */
  private apply(): void {
    for (const [row, chips] of this.chips.entries())
      for (const [i, { paper, words }] of chips.entries()) {
        const isLit = i === this.chosen[row];
        paper.texture = Ress.getTexture(`${ROWS[row].picture}${isLit ? 'Lit' : ''}_png`);
        paper.centerAnchor();
        words.textColor = isLit ? NIGHT : LAMPLIGHT;
      }
  }

  private confirm(): void {
    GameMode.currentMode = MODES[this.chosen[MODE]];
    const fighterHP = Setting.choices[SettingRow.LIFE][this.chosen[LIFE]];
    const fightTime = Setting.choices[SettingRow.TIME][this.chosen[TIME]];
    Object.assign(GameData.I.config, { fighterHP, fightTime });
    this.close();
    this.onSet();
  }
}
