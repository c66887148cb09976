import { Login } from '../platform/Login';
import { sdk } from '../platform/sdk';
import { servHttp } from '../platform/servHttp';
import { DataGame } from '../progress/DataGame';
import { homeIs } from './goHome';
import { HomeScene } from './HomeScene';
import { hearDevice } from './hearDevice';
import { LoadScene } from './LoadScene';

/** The scene ID of a game that was opened by itself, not from another app. */
const LAUNCH = '1001';

/** The first screen. Loads what the main menu needs, then opens it. */
export class SplashScene extends LoadScene {
  constructor() {
    super(new HomeScene(), '加载游戏资源中，请稍候...');
  }

  override get isEntrance(): boolean {
    return true;
  }

  override onEnter(): Promise<void> {
    servHttp.visit('N_HOMING');
    return super.onEnter();
  }

  /** Prepares the player's data and the platform, even if the address opens another screen first. */
  static welcome(): void {
    homeIs(() => new HomeScene());
    DataGame.dataInitial();
    Login.accessOpenID();
    Login.setSceneID(LAUNCH);
    sdk.init();
    hearDevice();
  }
}
