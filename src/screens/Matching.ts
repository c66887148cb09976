import { GameMode } from '../content/GameMode';
import { Clock } from '../engine/Clock';
import { MatchLayer } from '../netplay/MatchLayer';
import type { Wait } from './MeetingCounter';
import { MeetingScene } from './MeetingScene';
import { refusal } from './refusal';
import { askReturn } from './stall';

const HINTS = ['房号四位随便起', '两人报同一个号', '开打别切到后台'];
const [FREE, BY_NUMBER] = [0, 1];

/** Finds an opponent over the internet: any player, or a friend who enters the same number. */
export class Matching extends MeetingScene {
  private since = 0;

  override onEnter(): void {
    this.build('meetTitle_png', 'meetKeeper_png', HINTS);
    this.ask();
    MatchLayer.onState = (state) => {
      if (state === 'failed') this.fail();
    };
    Clock.onFrame(this.count, this);
  }

  override onExit(): void {
    Clock.offFrame(this.count, this);
    MatchLayer.onState = null;
    if (MatchLayer.state !== 'found') MatchLayer.CancelMatch();
  }

  protected goBack(): void {
    askReturn(this);
  }

  private ask(): void {
    this.line.rest();
    this.counter.offer({
      sign: 'meetAny_png',
      signSays: '街上谁有空，就跟谁打',
      padSays: '约好了朋友？两人报同一个房号',
      onSign: () => this.search(''),
      onNumber: (code) => this.search(code),
    });
  }

  private search(code: string): void {
    GameMode.SINGLE_VS_PEOPLE_TYPE = code === '' ? FREE : BY_NUMBER;
    this.since = Clock.now;
    this.line.call();
    this.counter.wait({
      says: code === '' ? '鸽子放出去了，看谁应声' : '等朋友报这个房号',
      code,
      button: 'meetStop_png',
      onButton: () => {
        MatchLayer.CancelMatch();
        this.ask();
      },
    });
    void MatchLayer.search(code);
  }

  private fail(): void {
    this.line.rest();
    const offline: Wait = {
      says: '鸽子飞回来了：网络不通',
      more: '看看手机有没有连上网',
      button: 'meetAgain_png',
      onButton: () => this.ask(),
    };
    this.counter.wait(refusal(offline));
  }

  private count(): void {
    this.counter.tick(Math.floor((Clock.now - this.since) / 1000));
  }
}
