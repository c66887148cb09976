import { MessionStageVO } from './MessionStageVO';
import type { XmlElement } from './tag';

/** A chain of arcade stages for one `comicType`. `gameMode` is 0 for teams, 1 for single fighters. */
export class MessionVO {
  comicType = 0;
  gameMode = 0;
  stageList: MessionStageVO[] = [];

  initByXML(node: XmlElement): void {
    this.comicType = Number(node.attribute('comicType'));
    this.gameMode = Number(node.attribute('gameMode'));
    this.stageList = node.children.map((stage) => new MessionStageVO(stage, this));
  }
}
