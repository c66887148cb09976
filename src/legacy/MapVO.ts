import type { XmlElement } from '../content/tag';

/** An entry in a list of stages: its files and its music. */
export class MapVO {
  id = '';
  name = '';
  fileUrl = '';
  picUrl = '';
  bgm = '';

  initByXML(node: XmlElement): void {
    this.id = node.attribute('id') ?? '';
    this.name = node.attribute('name') ?? '';
    [this.fileUrl, this.picUrl, this.bgm] = [0, 1, 2].map((i) => node.children[i]?.attribute('url') ?? '');
  }
}
