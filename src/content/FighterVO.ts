import { _heroSays } from './heroSays';
import type { XmlElement } from './tag';

/** The record of one fighter or assist. */
export class FighterVO {
  id = '';
  name = '';
  /** 0 from the mountain, 1 from the harbour. Decides how a fighter escapes a combo, and who inherits qi in a team. */
  comicType = 0;
  fileUrl: string | null = null;
  startFrame = 0;
  faceUrl: string | null = null;
  faceBigUrl: string | null = null;
  faceBarUrl: string | null = null;
  contactFriends: string[] = [];
  contactEnemys: string[] = [];
  says: string[] = [];
  bgm: string | null = null;
  bgmRate = 1;

  /** Reads an entry of the roster. Assists have no face beside the health bar, no quotes and no music. */
  initByXML(entry: XmlElement): void {
    const [file, face, , says, bgm] = entry.children;
    this.id = entry.attribute('id') ?? '';
    this.name = entry.attribute('name') ?? '';
    this.comicType = Number(entry.attribute('comic_type'));
    this.fileUrl = file.attribute('url');
    this.startFrame = Number(file.attribute('startFrame') ?? Number.NaN);
    this.faceUrl = face.attribute('url');
    this.faceBigUrl = face.attribute('big_url');
    const bar = face.attribute('bar_url');
    if (!bar) return;
    this.faceBarUrl = bar;
    if (!says) return;
    this.says = says.children.map((item) => item.attribute('url') ?? '');
    _heroSays[this.id] = this.says;
    this.bgm = bgm.attribute('url');
    this.bgmRate = Number(bgm.attribute('rate')) / 100;
  }

  clone(): FighterVO {
    return Object.assign(new FighterVO(), this);
  }
}
