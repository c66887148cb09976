import type { SelectCharListItemVO } from './SelectCharListItemVO';

/** A block of fighters on the first edition's selection screen, and how many stand in a row and a column. */
export class SelectCharListConfigVO {
  list: SelectCharListItemVO[] = [];
  HCount = 0;
  VCount = 0;
}
