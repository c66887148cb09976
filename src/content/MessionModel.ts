import type { MessionStageVO } from './MessionStageVO';
import { MessionVO } from './MessionVO';
import { misson_conf } from './misson_conf';

/** The fight in which a chain of stages is played, as far as the chain uses it. */
export interface MissionFight {
  readonly comicType: number;
  readonly isTeam: boolean;
  readonly isAcrade: boolean;
  readonly AI_level: number;
  loadOpponent(id: string): void;
  loadMap(id: string | null): void;
  addPassScore(): void;
  resetScore(): void;
}

/** The arcade chains, and the current stage of the running one. */
export class MessionModel {
  private static instance: MessionModel | null = null;
  AI_LEVEL = 6;
  private _messions: readonly MessionVO[] = [];
  private _curMession: MessionVO | null = null;
  private _curStageId = 0;
  private _curStage: MessionStageVO | null = null;

  static get I(): MessionModel {
    MessionModel.instance ??= new MessionModel();
    return MessionModel.instance;
  }

  initByXML(): void {
    this._messions = misson_conf.xml.children.map((node) => {
      const mession = new MessionVO();
      mession.initByXML(node);
      return mession;
    });
  }

  getMession(comicType: number, gameMode: number): MessionVO | null {
    return this._messions.find((m) => m.comicType === comicType && m.gameMode === gameMode) ?? null;
  }

  getCurrentMessionStage(): MessionStageVO | null {
    return this._curStage;
  }

  initMession(fight: MissionFight): void {
    this._curMession = this.getMession(fight.comicType, fight.isTeam ? 0 : 1);
    this._curStage = this._curMession?.stageList[this._curStageId] ?? null;
    if (!this._curStage) return;
    for (const id of this._curStage.getFighters()) if (id) fight.loadOpponent(id);
    fight.loadMap(this._curStage.map);
    this.AI_LEVEL = fight.AI_level;
  }

  messionComplete(fight: MissionFight): void {
    if (this.missionAllComplete()) return;
    this._curStageId++;
    this.initMession(fight);
    if (fight.isAcrade) fight.addPassScore();
  }

  missionAllComplete(): boolean {
    return !this._curMession || this._curStageId >= this._curMession.stageList.length - 1;
  }

  reset(fight: MissionFight): void {
    this._curStageId = 0;
    this._curStage = this._curMession = null;
    fight.resetScore();
  }
}
