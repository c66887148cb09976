import { MatchLayer } from '../netplay/MatchLayer';
import { DataHero } from '../progress/DataHero';
import { HeroLayer } from './HeroLayer';
import { MeetingScene } from './MeetingScene';
import { askReturn } from './stall';

/** The room of an invitation. Shows the player's fighter until the friend is there. */
export class PVPNumScene extends MeetingScene {
  private readonly podium = new HeroLayer();

  constructor() {
    super(150);
  }

  override onEnter(): void {
    this.build('inviteTitle_png', '');
    this.addChild(this.podium);
    void this.podium.dropHeroHere(DataHero.select_hero_index);
    this.line.call();
    this.counter.wait({ says: '等朋友推门进来', more: '他也打开这份邀请，就到了' });
    MatchLayer.onState = (state) => {
      if (state === 'failed') MatchLayer.doNetOut();
    };
  }

  override onExit(): void {
    MatchLayer.onState = null;
    if (MatchLayer.state !== 'found') MatchLayer.CancelMatch();
  }

  protected goBack(): void {
    askReturn(this);
  }
}
