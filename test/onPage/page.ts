import { Bitmap } from '../../src/engine/Bitmap';
import { Clock } from '../../src/engine/Clock';
import type { Display } from '../../src/engine/Display';
import { Texture as PixiTexture } from '../../src/engine/pixi';
import { Rectangle } from '../../src/engine/Rectangle';
import { Resources } from '../../src/engine/Resources';
import { Shape } from '../../src/engine/Shape';
import { SpriteSheet } from '../../src/engine/SpriteSheet';
import { stage } from '../../src/engine/Stage';
import { TextField } from '../../src/engine/TextField';
import { Texture } from '../../src/engine/Texture';
import { GameCtrl } from '../../src/fight/GameCtrl';
import { MivraClip } from '../../src/foundation/MivraClip';
import type { MovieData } from '../../src/foundation/MovieData';
import { ZTextFieldDiv } from '../../src/legacy/ZTextFieldDiv';

/** The part of the test of the page that runs on it. */

/** Returns the draw calls of each frame, on average. */
export function countDrawCalls(frames: number): number {
  const { prototype } = WebGL2RenderingContext;
  const { drawElements } = prototype;
  let draws = 0;
  prototype.drawElements = function (...what) {
    draws++;
    drawElements.apply(this, what);
  };
  for (let i = 0; i < frames; i++) globalThis.step?.(1);
  prototype.drawElements = drawElements;
  return draws / frames;
}

/** Returns the width of a letter, of the same at twice the size, of three letters of different sizes, and of no text. */
export function measureTexts(): number[] {
  const field = new TextField('胜');
  const widths = [field.width];
  field.size = 60;
  widths.push(field.width);
  field.runs = [{ text: '胜' }, { text: '<', size: 30 }, { text: '利', size: 120 }];
  widths.push(field.width);
  field.text = '';
  return [...widths, field.width];
}

const put = <T extends Display>(display: T, x: number): T => stage.addChild(Object.assign(display, { x }));
const box = (color: number, width = 40, height = 40) => new Shape().fillRect(color, 1, 0, 0, width, height);

/** Shows a masked box, a clip that adds its colours, and a clipped box, all on a red ground. Returns their colours. */
export function drawCovered(): Record<string, number[]> {
  put(box(0x800000, 300), 0);

  // Blue on the left, transparent on the right.
  const paper = Object.assign(document.createElement('canvas'), { width: 40, height: 40 });
  const brush = paper.getContext('2d')!;
  brush.fillStyle = '#000080';
  brush.fillRect(0, 0, 20, 40);
  const picture = PixiTexture.from(paper);
  put(box(0x00ff00), 0).mask = put(new Bitmap(new Texture(40, 40, () => picture)), 0);

  const size = { w: 40, h: 40 };
  const frames = { i_1: { frame: { x: 0, y: 0, ...size }, sourceSize: size } };
  Resources.put('half_json', new SpriteSheet({ frames, meta: { image: '', scale: 1 } }, { picture }));
  const layers = [[{ libName: 'i_1', x: 0, y: 0, blendMode: 'add' }]];
  const mcObjs = { root: { totalFrame: 1, frameTime: 33, layers } };
  put(new MivraClip(['half_json'], { fileName: 'half', mcObjs } as unknown as MovieData, 'root'), 100);

  put(box(0x00ff00, 40, 90), 200).scrollRect = new Rectangle(0, 60, 20, 20);
  globalThis.step?.(1);

  const canvas = document.querySelector('canvas')!;
  const copy = new OffscreenCanvas(canvas.width, canvas.height).getContext('2d')!;
  copy.drawImage(canvas, 0, 0);
  const at = (x: number, y: number) => {
    const scale = canvas.height / stage.stageHeight;
    return [...copy.getImageData(x * scale, y * scale, 1, 1).data].slice(0, 3);
  };
  return {
    ...{ masked: at(10, 10), cut: at(30, 10), added: at(110, 10) },
    ...{ within: at(210, 10), beside: at(230, 10), below: at(210, 30) },
  };
}

/** Splits a text into pages of this height. Returns the text, and the text and the height of each page. */
export function splitText(height: number): { text: string; pages: string[]; heights: number[] } {
  const element = () => {
    const made = document.body.appendChild(document.createElement('div'));
    made.style.cssText = 'position: absolute; width: 200px; font: 20px/24px sans-serif';
    return made;
  };
  const source = element();
  source.innerHTML = `${'<b>一二三四五六七八九十</b>'.repeat(20)}<br><p>甲乙丙</p>${'丁'.repeat(40)}`;
  const pages: string[] = [];
  const cont = element();
  new ZTextFieldDiv(cont).checkHTML(source, height, pages);
  pages.push(cont.innerHTML);
  const heights = pages.map((html) => {
    cont.innerHTML = html;
    return cont.offsetHeight;
  });
  return { text: source.textContent, pages: pages.map((html) => html.replace(/<[^>]*>/g, '')), heights };
}

/** Returns the position and the state of the fighter on side 1. */
export function fighter(): { x: number; actionState: number } {
  const { x, actionState } = GameCtrl.I.gameRunData.p1FighterGroup.currentFighter!;
  return { x, actionState };
}

export async function waitForFight(): Promise<void> {
  while (!GameCtrl.I.gameRunData.p1FighterGroup.currentFighter) await new Promise(requestAnimationFrame);
}

/** Counts frames for this long, and until `atLeast` have passed: a busy machine is slow. */
export async function countFrames(
  milliseconds: number,
  atLeast = 0,
): Promise<{ frames: number; seconds: number }> {
  const [frame, begin] = [Clock.frame, performance.now()];
  do await new Promise((go) => setTimeout(go, milliseconds));
  while (Clock.frame < frame + atLeast);
  return { frames: Clock.frame - frame, seconds: (performance.now() - begin) / 1000 };
}
