import type { Pictures } from './contract';
import { button } from './controls';

/** What only the menus show. */
export const pictures: Pictures = {
  density: 2,
  drawings: { control_cancel: button(60, '×', '#ffffff') },
};
