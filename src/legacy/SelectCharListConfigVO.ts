import type { SelectCharListItemVO } from './SelectCharListItemVO';

/** A block of fighters on the first edition's selection screen, with its numbers of columns and rows. */
export class SelectCharListConfigVO {
  list: SelectCharListItemVO[] = [];
  HCount = 0;
  VCount = 0;
}
