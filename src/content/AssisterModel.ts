import { assist_conf } from './assist_conf';
import { readRoster } from './FighterModel';
import type { FighterVO } from './FighterVO';

/** The records of all assists, by id. */
export class AssisterModel {
  private static instance: AssisterModel | null = null;
  private _assisterObj = new Map<string, FighterVO>();

  static get I(): AssisterModel {
    AssisterModel.instance ??= new AssisterModel();
    return AssisterModel.instance;
  }

  initByXML(): void {
    this._assisterObj = readRoster(assist_conf.xml);
  }

  getAssister(id: string): FighterVO | null {
    return this._assisterObj.get(id) ?? null;
  }

  getAllAssisters(): ReadonlyMap<string, FighterVO> {
    return this._assisterObj;
  }
}
