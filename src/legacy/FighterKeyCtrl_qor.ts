import { FighterKeyCtrl_pack } from '../control/FighterKeyCtrl_pack';

/** Today's keys, in every fight as this device's own. */
export class FighterKeyCtrl_qor extends FighterKeyCtrl_pack {
  constructor() {
    super({ id: '', isLocal: true, send: null });
  }
}
