import { Display } from '../engine/Display';
import type { EffectsView, FightViews, HudView } from './FightViews';

const nothing = () => {};

const UNSEEN_EFFECTS: EffectsView = {
  render: nothing,
  followCamera: nothing,
  play: nothing,
  follow: nothing,
  playBackground: nothing,
  shake: nothing,
  shine: nothing,
  startShadow: nothing,
  endShadow: nothing,
  showBackdrop: nothing,
  hideBackdrop: nothing,
  showFace: nothing,
  destory: nothing,
};

const unseenHud = (): HudView => ({
  display: new Display(),
  setFighters: nothing,
  render: nothing,
  setVisible(on) {
    this.display.visible = on;
  },
  fadIn: nothing,
  fadOut: nothing,
  fadOutQi: nothing,
  removeAssistIcons: nothing,
  showBanner: nothing,
  showRoundNumber: nothing,
  showWinner: nothing,
  showHits: nothing,
  hideHits: nothing,
  showWins: nothing,
  updateScore: nothing,
  destory: nothing,
});

/** Views that show nothing, for a fight without a screen. */
export const UNSEEN: FightViews = { effects: () => UNSEEN_EFFECTS, hud: unseenHud };
