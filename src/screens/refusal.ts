import { NewVersion } from '../engine/NewVersion';
import { UI } from '../foundation/UI';
import { FightLine } from '../netplay/FightLine';
import { REFUSED } from '../netplay/roomWords';
import type { Wait } from './MeetingCounter';

/** Why there was no room for the player, and what he can do about it; nothing when only the line is at fault. */
export function refusal(): Wait | null {
  const why = FightLine.refusal;
  if (NewVersion.isMeant(why))
    return {
      says: '擂台换了新规矩',
      more: '换上新版，才找得到人',
      button: 'newBtn_png',
      onButton: loadNewVersion,
    };
  if ((why as { code?: unknown } | null)?.code === REFUSED)
    return { says: '这份邀请认不出来', more: '请朋友重新发一份' };
  return null;
}

export function loadNewVersion(): void {
  NewVersion.load().catch(() => UI.toast('网络不通，过一会儿再点'));
}
