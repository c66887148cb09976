import { Log } from '../engine/Log';
import { Shell } from '../engine/Shell';
import { DataGuide } from '../progress/DataGuide';
import { LoadScene } from './LoadScene';
import { openScene } from './openScene';
import { PvpLoading } from './PvpLoading';

/** The number with which the app reports that it was opened by a friend's link. */
const FROM_A_FRIEND = '2072';

/** Leaves the current screen, even the tutorial, for the room that a friend's invitation names. */
export function follow(invitation: string): void {
  DataGuide.isGuiding = false;
  openScene(new LoadScene(new PvpLoading(invitation), '进入PVP......'));
}

/** Follows invitations that the app around the page reports while the game runs. */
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
