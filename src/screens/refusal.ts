import { NewVersion } from '../engine/NewVersion';
import { UI } from '../foundation/UI';
import { FightLine } from '../netplay/FightLine';
import { CLOSING_CODE, REFUSED_CODE } from '../netplay/roomMessages';
import type { Wait } from './MeetingCounter';

/** Tells why the player could not enter a room, and what to do. Returns `offline` if only the connection failed. */
export function refusal(offline: Wait): Wait {
  const why = FightLine.refusal;
  if (NewVersion.isMeant(why))
    return {
      says: '擂台换了新规矩',
      more: '换上新版，才找得到人',
      button: 'newBtn_png',
      onButton: loadNewVersion,
    };
  const code = (why as { code?: unknown } | null)?.code;
  if (code === REFUSED_CODE) return { says: '这份邀请认不出来', more: '请朋友重新发一份' };
  if (code === CLOSING_CODE) return { ...offline, says: '擂台正在翻新', more: '过一会儿再来找人' };
  return offline;
}

export function loadNewVersion(): void {
  NewVersion.load().catch(() => UI.toast('网络不通，过一会儿再点'));
}
