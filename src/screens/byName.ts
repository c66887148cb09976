import type { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { ArcadeEnd } from './ArcadeEnd';
import { CreditsLayer } from './CreditsLayer';
import { Feedback } from './Feedback';
import { FightloadScene } from './FightloadScene';
import { FightResult } from './FightResult';
import { GuideLayer } from './GuideLayer';
import { GuiZeLayer } from './GuiZeLayer';
import { HomeScene } from './HomeScene';
import { LanPage } from './LanPage';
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

/** Screens by the name under which an address asks for them: "?screen=settings". */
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
};

/** What opens over another screen. */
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

/** Opens a screen that is asked for by name; false when nothing is called like that. */
export function openByName(name: string): boolean {
  if (name === 'guide') GuideLayer.enter();
  else if (Object.hasOwn(SCREENS, name)) openScene(SCREENS[name]());
  else if (Object.hasOwn(OVERLAYS, name)) {
    const under = new CreditsLayer();
    openScene(under);
    SceneManager.Instance.pushScene(OVERLAYS[name](under));
  } else return false;
  return true;
}
