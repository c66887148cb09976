import type { Display } from '../engine/Display';
import { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { ArcadeEnd } from './ArcadeEnd';
import { CreditsLayer } from './CreditsLayer';
import { Feedback } from './Feedback';
import { FightloadScene } from './FightloadScene';
import { FightResult } from './FightResult';
import { GameScene } from './GameScene';
import { GuideLayer } from './GuideLayer';
import { GuiZeLayer } from './GuiZeLayer';
import { HeroLayer } from './HeroLayer';
import { HomeScene } from './HomeScene';
import { LanPage } from './LanPage';
import { LoaderTips } from './LoaderTips';
import { Matching } from './Matching';
import { MatchingPop } from './MatchingPop';
import { NetErrLayer } from './NetErrLayer';
import { openScene } from './openScene';
import { PVPNumScene } from './PVPNumScene';
import { RankScene } from './RankScene';
import { RESULT } from './RESULT';
import { REWARD_TYPE, TIPS_TYPE } from './REWARD_TYPE';
import { ResfailorScene } from './ResfailorScene';
import { ReturnLayer } from './ReturnLayer';
import { RewardLayer } from './RewardLayer';
import { SelectAssist } from './SelectAssist';
import { SelectHero } from './SelectHero';
import { SelectMap } from './SelectMap';
import { SettingScene } from './SettingScene';
import { TipsGold } from './TipsGold';
import { UpdateDesc } from './UpdateDesc';

/** Screens by their names in an address, such as "?screen=settings". */
const SCREENS: Readonly<Record<string, () => Scene>> = {
  home: () => new HomeScene(),
  settings: () => new SettingScene(),
  credits: () => new CreditsLayer(),
  rank: () => new RankScene(),
  missing: () => new ResfailorScene(new HomeScene()),
  hero: () => new SelectHero(1),
  hero2: () => new SelectHero(2),
  assist: () => new SelectAssist(1),
  map: () => new SelectMap(),
  match: () => new Matching(),
  lan: () => new LanPage(),
  invited: () => new PVPNumScene(),
  versus: () => new FightloadScene(),
  win: () => new FightResult(RESULT.SUCCESS),
  loss: () => new FightResult(RESULT.FAILOR),
  ending: () => new ArcadeEnd(),
  loading: () => showing(new LoaderTips()),
  podium2: () => {
    const podium = new HeroLayer(() => {}, true);
    void podium.dropHeroHere();
    return showing(podium);
  },
};

/** Shows a part of a screen alone, over the usual background. */
function showing(part: Display): Scene {
  const screen = new Scene();
  UI.addBg(screen);
  screen.addChild(part);
  return screen;
}

/** Dialogs and effects that open over another screen, by name. */
const OVERLAYS: Readonly<Record<string, (under: Scene) => Scene>> = {
  back: (under) => new ReturnLayer(under),
  notes: (under) => new UpdateDesc(under),
  feedback: (under) => new Feedback(under),
  rules: (under) => new GuiZeLayer(under),
  message: () => new NetErrLayer('对面的灯灭了，先回巷口等他'),
  coins: (under) => new TipsGold(under, TIPS_TYPE.ALL),
  table: (under) => new MatchingPop(under, () => {}),
  reward: (under) => new RewardLayer(under, REWARD_TYPE.GOLD, 100),
  newHero: (under) => new RewardLayer(under, REWARD_TYPE.HERO, 0),
};

/** Opens the screen with this name. Returns false if there is none. */
export function openByName(name: string): boolean {
  const [, hint] = /^hint(\d)$/.exec(name) ?? [];
  if (name === 'guide') GuideLayer.enter();
  else if (hint && GuideLayer.hasHint(Number(hint)))
    openScene(showing(new GuideLayer(!GameScene._isMobile, Number(hint))));
  else if (Object.hasOwn(SCREENS, name)) openScene(SCREENS[name]());
  else if (Object.hasOwn(OVERLAYS, name)) {
    const under = new CreditsLayer();
    openScene(under);
    SceneManager.Instance.pushScene(OVERLAYS[name](under));
  } else return false;
  return true;
}
