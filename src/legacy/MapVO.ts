import type { XmlElement } from '../content/tag';

/** A stage as a list of stages describes it: its files and its music. */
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
