import { GameMode } from './content/GameMode';
import { Page } from './engine/Page';
import { FightSetup } from './fight/FightSetup';
import { SceneManager } from './foundation/SceneManager';
import { SRess } from './foundation/SRess';
import { GameScene } from './screens/GameScene';
import { readQuery } from './screens/readQuery';
import { Subcontractor } from './startup/Subcontractor';
import { start } from './startup/start';

const RETRY_DELAY = 1000;

/** The page's entry: opens the fight that its address asks for. */
async function main(): Promise<void> {
  const query = readQuery(new URLSearchParams(location.search));
  const page = await Page.open(document.body, { manual: query.byHand, keepPicture: query.byHand });
  const status = document.getElementById('status');
  const say = (text: string) => {
    if (status) status.textContent = text;
  };
  Subcontractor.retryDelay = RETRY_DELAY;
  const loader = new Subcontractor(say);
  await loader.insist(start);
  await loader.load(FightSetup.groups(GameMode.isTeamMode()));
  SceneManager.Instance.changeScene(new GameScene());
  status?.remove();
  void SRess.fetchAhead();
  // Tests and screenshots turn the crank themselves.
  if (query.byHand) Object.assign(globalThis, { step: (frames: number) => page.step(frames) });
}

main().catch((error: Error) => {
  const status = document.getElementById('status');
  if (status) status.textContent = `出错了：${error.message}`;
  throw error;
});
