import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { fetchNext } from './fetchNext';
import { LoadingBar } from './LoadingBar';
import { openScene } from './openScene';

/** Loads the resources of the next screen, then opens it. */
export class LoadScene extends Scene {
  constructor(
    private readonly next: Scene,
    private readonly greeting = '进入中...',
  ) {
    super();
  }

  override get isEntrance(): boolean {
    return this.next.isEntrance;
  }

  override async onEnter(): Promise<void> {
    UI.addBg(this);
    const bar = this.addChild(new LoadingBar(this.greeting));
    if (await fetchNext(this, this.next.groups, bar, this.next)) openScene(this.next);
  }
}
