import { Log } from '../engine/Log';
import { Shell } from '../engine/Shell';
import { DataGuide } from '../progress/DataGuide';
import { LoadScene } from './LoadScene';
import { openScene } from './openScene';
import { PvpLoading } from './PvpLoading';

/** What an app tells of how it was opened: a link that somebody has sent comes with this number. */
const FROM_A_FRIEND = '2072';

/** Leaves whatever is open, a lesson too, for the room that a friend's invitation names. */
export function follow(invitation: string): void {
  DataGuide.isGuiding = false;
  openScene(new LoadScene(new PvpLoading(invitation), '进入PVP......'));
}

/** The app around the page may bring one while the game runs. */
export function hearInvitations(): void {
  Shell.on('jsNotifyts', (message) => {
    try {
      const { scene, query } = JSON.parse(message);
      const invitation = query?.foo;
      if (String(scene) === FROM_A_FRIEND && typeof invitation === 'string' && invitation) follow(invitation);
    } catch (error) {
      Log.warn('The app was opened in an unknown way:', error);
    }
  });
}
