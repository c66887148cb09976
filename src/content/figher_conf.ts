import { type Fighter, fighters, inOrder } from './characters';
import { tag, type XmlElement } from './tag';

/** The records of all fighters, as XML elements: movie, faces, quotes after a win, and music. */
export class figher_conf {
  static readonly xml = tag('fighter_config', {}, ...inOrder(fighters, 'record').map(recordOf));
}

function recordOf([id, { name, comicType, music: [track, rate] = ['', 50], files = {}, says }]: [
  string,
  Fighter,
]): XmlElement {
  const { movie = id, face = id, big = `${id}_b`, bar = track ? id : `${id}_m`, win } = files;
  const picture = (file: string) => `assets/face/${file}.png`;
  const faces = { url: picture(face), big_url: picture(big), bar_url: picture(bar) };
  return tag(
    'fighter',
    { id, name, comic_type: comicType },
    tag('file', { url: `assets/fighter/${movie}.json`, startFrame: 1 }),
    tag('face', { ...faces, win_url: win && picture(win) }),
    tag('contact', {}, tag('friend'), tag('enemy')),
    tag('says', {}, ...says.map((url) => tag('say_item', { url }))),
    tag('bgm', { url: `assets/bgm/${track}.mp3`, rate }),
  );
}
