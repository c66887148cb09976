import { Clock } from '../engine/Clock';
import { LanLine } from '../netplay/LanLine';
import { MatchLayer } from '../netplay/MatchLayer';
import type { Wait } from './MeetingCounter';
import { MeetingScene } from './MeetingScene';
import { openScene } from './openScene';
import { PVPNumScene } from './PVPNumScene';
import { refusal } from './refusal';
import { askReturn } from './stall';

/** Leads a player who has opened an invitation to the room that it names. */
export class PvpLoading extends MeetingScene {
  private hasArrived = false;

  constructor(private readonly code: string) {
    super();
  }

  override onEnter(): void {
    this.build('inviteTitle_png', 'meetKeeper_png');
    MatchLayer.onState = (state) => {
      if (state === 'failed') this.fail();
    };
    Clock.onFrame(this.look, this);
    this.go();
  }

  override onExit(): void {
    Clock.offFrame(this.look, this);
    MatchLayer.onState = null;
    if (!this.hasArrived) MatchLayer.CancelMatch();
  }

  /** Called if the friend is in the room already. Opens the room and shows the greeting there. */
  override welcome(goOn: () => void): void {
    this.arrive().welcome(goOn);
  }

  private arrive(): PVPNumScene {
    this.hasArrived = true;
    const room = new PVPNumScene();
    openScene(room);
    return room;
  }

  protected goBack(): void {
    askReturn(this);
  }

  private go(): void {
    LanLine.I.close();
    this.line.call();
    this.counter.wait({ says: '正在去朋友约的地方', more: '就快到了' });
    MatchLayer.invite(this.code);
  }

  private look(): void {
    if (MatchLayer.isInRoom) this.arrive();
  }

  private fail(): void {
    this.line.rest();
    const offline: Wait = {
      says: '路不通，没有走到',
      more: '看看手机有没有连上网',
      button: 'meetAgain_png',
      onButton: () => this.go(),
    };
    this.counter.wait(refusal(offline));
  }
}
