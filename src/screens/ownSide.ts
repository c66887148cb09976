import { GameMode } from '../content/GameMode';
import { LanLine } from '../netplay/LanLine';
import { MatchLayer } from '../netplay/MatchLayer';
import { Login } from '../platform/Login';
import type { Side } from './HeroCard';

/** The side of the player at this device. */
export function ownSide(): Side {
  if (GameMode.isLan()) return LanLine.I.isHost ? 1 : 2;
  if (GameMode.isNetwork()) return MatchLayer.player1id === Login.Battle_Player_id ? 1 : 2;
  return 1;
}
