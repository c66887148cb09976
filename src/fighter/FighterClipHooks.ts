import type { MivraClip } from '../foundation/MivraClip';
import type { FighterCtrler } from './FighterCtrler';
import type { FighterEffectCtrl } from './FighterEffectCtrl';
import type { FighterMcCtrler } from './FighterMcCtrler';

/** Methods that the clip of a fighter must have. They hand the controllers to its scripts. */
export interface FighterClipHooks extends MivraClip {
  setFighterCtrler(controller: FighterCtrler): void;
  setEffectCtrler(effects: FighterEffectCtrl): void;
  setFighterMcCtrler(moves: FighterMcCtrler): void;
}
