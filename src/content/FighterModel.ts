import { FighterVO } from './FighterVO';
import { figher_conf } from './figher_conf';
import type { XmlElement } from './tag';

/** The records of all fighters, by id. */
export class FighterModel {
  private static instance: FighterModel | null = null;
  private _fighterObj = new Map<string, FighterVO>();

  static get I(): FighterModel {
    FighterModel.instance ??= new FighterModel();
    return FighterModel.instance;
  }

  initByXML(): void {
    this._fighterObj = readRoster(figher_conf.xml);
  }

  getFighter(id: string): FighterVO | null {
    return this._fighterObj.get(id) ?? null;
  }

  getAllFighters(): ReadonlyMap<string, FighterVO> {
    return this._fighterObj;
  }
}

export function readRoster({ children }: XmlElement): Map<string, FighterVO> {
  return new Map(
    children.map((entry) => {
      const fighter = new FighterVO();
      fighter.initByXML(entry);
      return [fighter.id, fighter];
    }),
  );
}
