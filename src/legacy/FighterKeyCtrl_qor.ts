import { FighterKeyCtrl_pack } from '../control/FighterKeyCtrl_pack';

/** The keys of the current game, always for the player at this device. */
export class FighterKeyCtrl_qor extends FighterKeyCtrl_pack {
  constructor() {
    super({ id: '', isLocal: true, send: null });
  }
}
