import { AssisterModel } from '../content/AssisterModel';
import { DefHero } from '../content/DefHero';
import { FighterModel } from '../content/FighterModel';
import { MessionModel } from '../content/MessionModel';
import type { Progress } from '../engine/ResourceGroup';
import { Resources } from '../engine/Resources';
import { stage } from '../engine/Stage';
import { EffectModel } from '../fight/EffectModel';
import { SceneManager } from '../foundation/SceneManager';
import { SRess } from '../foundation/SRess';
import { UI } from '../foundation/UI';
import { DataHero } from '../progress/DataHero';
import { UtilData } from '../progress/UtilData';

/** Prepares all that the first screen or fight needs, on the page and in Node. */
export async function start(onProgress?: Progress): Promise<void> {
  UI.WINSIZE_W = stage.stageWidth;
  UI.WINSIZE_H = stage.stageHeight;
  SceneManager.Instance.rootLayer = stage;
  await Resources.loadGroup('resource/default.res.json', onProgress);
  DataHero.weekHero_unlock[2] = DefHero.init(UtilData.getItem('weekHero_unlock2'));
  SRess.init();
  FighterModel.I.initByXML();
  MessionModel.I.initByXML();
  AssisterModel.I.initByXML();
  EffectModel.I.initlize();
}
