import { expect, test } from 'vitest';
import { namesIn } from './askedFor';

test.each([
  ["UI.addPic(this, 'arrow_png');", ['arrow_png']],
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the test reads it as code.
  ['UI.addPic(this, `pause${entry}_png`);', ['pause${entry}_png']],
  ["const row = { sound: 'snd_jump', blendMode: 'add' };", ['snd_jump_mp3']],
  ["UtilSound.playSound(won ? 'toast' : 'click');", ['toast_mp3', 'click_mp3']],
  ["this.doEffectById(\n  isSuper ? 'bisha_super' : 'bisha',\n  x,\n);", ['bisha_super', 'bisha']],
  ["clip.gotoAndStop(state === 'normal' ? 0 : 1);", []],
  ["if (mc.hasLabel('timeout')) Log.warn('Bullet', 'is late');", []],
])('finds in %s the names %j', (code, names) => expect(namesIn(code)).toEqual(names));
