import { GameMode } from './content/GameMode';
import { NewVersion } from './engine/NewVersion';
import { Page } from './engine/Page';
import { Resources } from './engine/Resources';
import { SharpTextures } from './engine/SharpTextures';
import { FightSetup } from './fight/FightSetup';
import { SRess } from './foundation/SRess';
import { SubConfig } from './platform/SubConfig';
import { applyQuery } from './screens/applyQuery';
import { GameScene } from './screens/GameScene';
import { follow, hearInvitations } from './screens/invitation';
import { openScene } from './screens/openScene';
import { SplashScene } from './screens/SplashScene';
import { setScreenHooks } from './screens/setScreenHooks';
import { Subcontractor } from './startup/Subcontractor';
import { start } from './startup/start';

const RETRY_DELAY_MS = 1000;

declare global {
  /** Runs and draws frames. Exists only on pages whose frames are run by hand. */
  var step: ((frames: number) => void) | undefined;
}

/** The page's entry point. Opens the menu, or the fight or screen that the address names. */
async function main(): Promise<void> {
  SplashScene.welcome();
  const query = applyQuery(new URLSearchParams(location.search));
  const status = document.getElementById('status');
  const say = (text: string) => {
    if (status) status.textContent = text;
  };
  Subcontractor.retryDelay = RETRY_DELAY_MS;
  Resources.lazyFolders = [SubConfig.getFileUrl('ui')];
  SharpTextures.painter = () =>
    new Worker(new URL('../package/page/painter.ts', import.meta.url), { type: 'module' });
  // No screen can offer a retry button yet. So failed loading is repeated until it succeeds, and at once after a tap.
  const loader = new Subcontractor(say, Infinity);
  addEventListener('pointerdown', Subcontractor.retryNow);
  const ahead = query.screen === 'menu' ? [] : FightSetup.groups(GameMode.isTeamMode());
  // Files are loaded while the browser prepares to draw.
  const [page] = await Promise.all([
    Page.open(document.body, { manual: query.byHand, keepPicture: query.byHand }),
    loader.insist(start),
    loader.load(ahead),
  ]);
  setScreenHooks();
  hearInvitations();
  if (query.invitation) follow(query.invitation);
  else if (query.screen === 'menu') openScene(new SplashScene());
  else if (query.screen === 'fight') openScene(new GameScene());
  else await openNamed(loader, query.screen);
  status?.remove();
  removeEventListener('pointerdown', Subcontractor.retryNow);
  void SRess.fetchAhead();
  if (!query.byHand) return;
  // Tests and screenshots run the frames themselves, and also need the textures that are otherwise loaded later.
  await Resources.fetchLate();
  globalThis.step = (frames) => page.step(frames);
}

/** Opens the screen with this name, after loading the resources that the menus share. */
async function openNamed(loader: Subcontractor, name: string): Promise<void> {
  await loader.load(new SplashScene().groups);
  if (name === 'desktop') {
    (await import('./legacy/desktop')).openDesktop();
    return;
  }
  const { openByName } = await import('./screens/byName');
  if (!openByName(name)) throw new Error(`"${name}" 不是这里的画面`);
}

main().catch((error: Error) => {
  const isOutdated = NewVersion.isMeant(error);
  const status = document.getElementById('status');
  if (status) status.textContent = isOutdated ? '擂台翻修过了，点一下换上新版' : `出错了：${error.message}`;
  if (isOutdated) addEventListener('pointerdown', () => NewVersion.load().catch(() => {}));
  throw error;
});
