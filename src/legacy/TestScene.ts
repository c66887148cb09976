import { Log } from '../engine/Log';
import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';

/** A screen for testing requests. It logs the replies. */
export class TestScene extends Scene {
  override onEnter(): void {
    UI.addPic(this, 'bg_jpg', UI.WINSIZE_W / 2, UI.WINSIZE_H / 2, true);
  }

  onPostComplete(reply: string): void {
    Log.info('post data : ', reply);
    try {
      const { he1, xxxx } = JSON.parse(reply) as Record<string, unknown>;
      if (he1 !== undefined) Log.info('result.he1=', he1);
      if (xxxx !== undefined) Log.info('result.xxxx');
    } catch (error) {
      Log.info('no JSON', error);
    }
  }
}
