import type { SelectCharListConfigVO } from './SelectCharListConfigVO';
import type { Point } from './SelectCharListItemVO';

/** The layout of the first edition's selection screen. */
export class SelectStageConfigVO {
  x = 0;
  y = 0;
  width = 800;
  height = 600;
  top = 0;
  bottom = 0;
  left = 0;
  right = 0;
  charList: SelectCharListConfigVO | null = null;
  assistList: SelectCharListConfigVO | null = null;
  unitSize: Point = { x: 50, y: 50 };

  setByXML(_node: unknown): void {}
}
