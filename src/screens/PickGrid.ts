import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';
import { UI } from '../foundation/UI';
import type { Side } from './HeroCard';
import { sink } from './sink';

/** Frames for which each random choice is shown. */
const DRAW_FRAMES = 3;
/** Pixels kept free below the grid, for the cards of the chosen fighters. */
const CARDS_HEIGHT = 66;

export interface Choice {
  readonly NAME: string;
  readonly NAME_CN: string;
}

export interface GridPlan {
  readonly choices: readonly Choice[];
  readonly isHere: (id: string) => boolean;
  readonly side: Side;
  readonly columnNum: number;
  /** Distances between the middles of two cells. */
  readonly step: readonly [x: number, y: number];
  /** Called when a choice is shown; `byLot` is true while the random cell shows one after another. */
  readonly onShow: (row: number, byLot: boolean) => void;
  /** Called when the player confirms a choice. */
  readonly onPick: (row: number) => void;
}

/**
 * A grid of faces to choose from. The first cell is for a random choice: while it is selected, it shows one after
 * another. The first tap selects a cell, the second one confirms it.
 */
export class PickGrid extends Display {
  selectRow = 0;
  selectColumn = 0;
  /** Rows of the table that can no longer be chosen. */
  readonly taken = new Set<number>();
  private readonly iconPic: Display[] = [];
  private readonly selectPic: Display;
  private _randomRow = 0;
  private _time = 0;
  private _randomFlag = false;

  constructor(private readonly plan: GridPlan) {
    super();
    const { choices, isHere, columnNum, step, side } = plan;
    this.addCell('randomHero_png', true);
    for (const { NAME } of choices) this.addCell(`${NAME}_png`, isHere(NAME));
    this.selectPic = UI.addPic(this, `selectP${side}_png`, 0, 0, true);
    const rows = Math.ceil(this.iconPic.length / columnNum);
    this.anchorOffsetX = ((columnNum - 1) * step[0]) / 2;
    this.anchorOffsetY = ((rows - 1) * step[1] + CARDS_HEIGHT) / 2;
  }

  /** The row of the table that a tap on the selected cell would choose. */
  get row(): number {
    return this.isRandom ? this._randomRow : this.selected - 1;
  }

  private get selected(): number {
    return this.selectRow * this.plan.columnNum + this.selectColumn;
  }
  private get isRandom(): boolean {
    return this.selected === 0;
  }

  changeBox(row: number, column: number): void {
    this.iconPic[this.selected].findChild('shade')!.visible = true;
    this.selectRow = row;
    this.selectColumn = column;
    const cell = this.iconPic[this.selected];
    cell.findChild('shade')!.visible = false;
    this.selectPic.position.set(cell.x, cell.y + 7);
    this.draw(this.isRandom);
    if (!this.isRandom) this.plan.onShow(this.row, false);
  }

  /** Selects the next cell that isn't empty. After the last cell, or after a random choice, selects the random cell. */
  moveOn(): void {
    const { choices, isHere } = this.plan;
    let next = this.isRandom ? 0 : this.selected + 1;
    while (next > 0 && next <= choices.length && !isHere(choices[next - 1].NAME)) next++;
    this.lookAt(next > choices.length ? -1 : next - 1);
  }

  /** Selects the cell of a row of the table, or the random cell if that row isn't available. */
  lookAt(row: number): void {
    const { columnNum, choices, isHere } = this.plan;
    const cell = choices[row] && isHere(choices[row].NAME) ? row + 1 : 0;
    this.changeBox(Math.floor(cell / columnNum), cell % columnNum);
  }

  /** Greys out the selected cell, whose fighter has been taken. */
  shut(): void {
    if (this.isRandom) return;
    const cell = this.iconPic[this.selected];
    UI.setGray(cell);
    cell.alpha = 0.5;
  }

  protected override onRemoved(): void {
    this.draw(false);
  }

  private addCell(picture: string, isOpen: boolean): void {
    const k = this.iconPic.length;
    const { columnNum, step } = this.plan;
    const [row, column] = [Math.floor(k / columnNum), k % columnNum];
    const cell = new Display();
    cell.position.set(column * step[0], row * step[1]);
    UI.addPic(cell, isOpen ? picture : 'hero_shut_png', 0, 0, true);
    UI.addPic(cell, 'hero_shade_png', 0, 0, true).name = 'shade';
    const front = UI.addBtnTouch(cell, 'hero_iconbg_png', 0, 0, true, () => this.tap(row, column));
    if (isOpen) sink(front, cell);
    else front.touchEnabled = false;
    this.iconPic.push(this.addChild(cell));
  }

  private tap(row: number, column: number): void {
    const k = row * this.plan.columnNum + column;
    if (this.taken.has(k - 1)) return;
    if (k !== this.selected) {
      this.changeBox(row, column);
    } else if (!this.taken.has(this.row) && this.plan.isHere(this.plan.choices[this.row].NAME)) {
      this.plan.onPick(this.row);
    }
  }

  private draw(on: boolean): void {
    if (on === this._randomFlag) return;
    this._randomFlag = on;
    if (on) Clock.onFrame(this.random, this);
    else Clock.offFrame(this.random, this);
  }

  private random(): void {
    if (++this._time < DRAW_FRAMES) return;
    this._time = 0;
    const { choices, isHere } = this.plan;
    const free = choices.flatMap(({ NAME }, row) => (isHere(NAME) && !this.taken.has(row) ? row : []));
    this._randomRow = free[Math.floor(Math.random() * free.length)];
    this.plan.onShow(this._randomRow, true);
  }
}
