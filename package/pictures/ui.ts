import type { Pictures } from './contract';
import { button } from './controls';
import { wayBack } from './lobby';
import { podium, ripple } from './podium';

/** Pictures that only the menus show. */
export const pictures: Pictures = {
  density: 2,
  drawings: {
    control_cancel: wayBack,
    control_choice: button(80, '好', '#ffcb3c'),
    select_desk: podium,
    circle_move: ripple,
  },
};
