import { type Assist, assists, inOrder } from './characters';
import { tag, type XmlElement } from './tag';

/** The records of all assists, as XML elements. */
export class assist_conf {
  static readonly xml = tag('assist_config', {}, ...inOrder(assists, 'record').map(recordOf));
}

function recordOf([id, { name, comicType, recordId = id, files = {} }]: [string, Assist]): XmlElement {
  const { face = id, big = `${id}_b` } = files;
  return tag(
    'fighter',
    { id: recordId, name, comic_type: comicType },
    tag('file', { url: `assets/fighter/fz/${id}.json` }),
    tag('face', { url: `assets/face/${face}.png`, big_url: `assets/face/${big}.png` }),
  );
}
