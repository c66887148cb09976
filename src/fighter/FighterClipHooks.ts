import type { MivraClip } from '../foundation/MivraClip';
import type { FighterCtrler } from './FighterCtrler';
import type { FighterEffectCtrl } from './FighterEffectCtrl';
import type { FighterMcCtrler } from './FighterMcCtrler';

/** What the clip of a fighter has to offer, so that his scripts get hold of their controllers. */
export interface FighterClipHooks extends MivraClip {
  setFighterCtrler(controller: FighterCtrler): void;
  setEffectCtrler(effects: FighterEffectCtrl): void;
  setFighterMcCtrler(moves: FighterMcCtrler): void;
}
