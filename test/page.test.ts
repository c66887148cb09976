import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameBrowser, step } from '../tools/browser';

let game: GameBrowser;

beforeAll(async () => {
  game = await GameBrowser.open();
});
afterAll(() => game.close());

const FIGHT = 'p1=folem&p2=pimux&a1=&a2=&map=pubu&seed=7&mode=40';

/** Counts the colours of a screenshot, roughly. An empty page has one. */
async function colours(page: Page): Promise<number> {
  const { default: sharp } = await import('sharp');
  const { data, info } = await sharp(await page.screenshot())
    .raw()
    .toBuffer({ resolveWithObject: true });
  const seen = new Set<number>();
  for (let i = 0; i < data.length; i += info.channels * 7) {
    seen.add((data[i] >> 4) * 256 + (data[i + 1] >> 4) * 16 + (data[i + 2] >> 4));
  }
  return seen.size;
}

test('opens a fight and draws it', async () => {
  const page = await game.play(FIGHT);
  await step(page, 30);
  expect(await colours(page)).toBeGreaterThan(40);
});

test('draws a frame of the fight in fewer than two draw calls', async () => {
  const page = await game.play(FIGHT);
  await step(page, 60);
  const draws = await page.evaluate<number>(`(() => {
    const { prototype } = WebGL2RenderingContext;
    const { drawElements } = prototype;
    let draws = 0;
    prototype.drawElements = function (...what) {
      draws++;
      drawElements.apply(this, what);
    };
    for (let i = 0; i < 20; i++) step(1);
    prototype.drawElements = drawElements;
    return draws / 20;
  })()`);
  expect(draws).toBeGreaterThan(0);
  expect(draws).toBeLessThan(2);
});

test('measures a text at once, and each run of a text has its own size', async () => {
  const page = await game.play(FIGHT);
  const sizes = await page.evaluate<number[]>(`import('/src/engine/TextField.ts').then(({ TextField }) => {
    const field = new TextField('胜');
    const widths = [field.width];
    field.size = 60;
    widths.push(field.width);
    field.runs = [{ text: '胜' }, { text: '<', size: 30 }, { text: '利', size: 120 }];
    widths.push(field.width);
    field.text = '';
    return [...widths, field.width];
  })`);
  const [small, large, mixed, none] = sizes;
  expect(large / small).toBeCloseTo(2, 0);
  expect(mixed).toBeGreaterThan(large * 2.9);
  expect(mixed).toBeLessThan(large * 4);
  expect(none).toBe(0);
});

test('masks by the alpha of a bitmap, adds the colours of a clip, and clips to a scrollRect', async () => {
  const page = await game.play(FIGHT);
  const seen = await page.evaluate<Record<string, number[]>>(`(async () => {
    const load = (...files) => Promise.all(files.map((file) => import('/src/' + file + '.ts')));
    const [{ stage }, { Shape }, { Bitmap }, { Texture }, { Rectangle }, { SpriteSheet }, { Resources }, pixi, { MivraClip }] =
      await load('engine/Stage', 'engine/Shape', 'engine/Bitmap', 'engine/Texture', 'engine/Rectangle', 'engine/SpriteSheet',
        'engine/Resources', 'engine/pixi', 'foundation/MivraClip');
    const put = (display, x) => stage.addChild(Object.assign(display, { x }));
    const box = (color, width = 40, height = 40) => new Shape().fillRect(color, 1, 0, 0, width, height);
    put(box(0x800000, 300), 0);

    // Blue on the left, transparent on the right.
    const paper = Object.assign(document.createElement('canvas'), { width: 40, height: 40 });
    const brush = paper.getContext('2d');
    brush.fillStyle = '#000080';
    brush.fillRect(0, 0, 20, 40);
    const picture = pixi.Texture.from(paper);
    put(box(0x00ff00), 0).mask = put(new Bitmap(new Texture(40, 40, () => picture)), 0);

    const size = { w: 40, h: 40 };
    const frames = { i_1: { frame: { x: 0, y: 0, ...size }, sourceSize: size } };
    Resources.put('half_json', new SpriteSheet({ frames, meta: { image: '', scale: 1 } }, { picture }));
    const layers = [[{ libName: 'i_1', x: 0, y: 0, blendMode: 'add' }]];
    const mcObjs = { root: { totalFrame: 1, frameTime: 33, layers } };
    put(new MivraClip(['half_json'], { fileName: 'half', mcObjs }, 'root'), 100);

    put(box(0x00ff00, 40, 90), 200).scrollRect = new Rectangle(0, 60, 20, 20);
    step(1);

    const canvas = document.querySelector('canvas');
    const copy = new OffscreenCanvas(canvas.width, canvas.height).getContext('2d');
    copy.drawImage(canvas, 0, 0);
    const at = (x, y) => [...copy.getImageData((x * canvas.height) / 480, (y * canvas.height) / 480, 1, 1).data].slice(0, 3);
    return { masked: at(10, 10), cut: at(30, 10), added: at(110, 10), within: at(210, 10), beside: at(230, 10), below: at(210, 30) };
  })()`);
  const [ground, green] = [
    [128, 0, 0],
    [0, 255, 0],
  ];
  expect(seen).toEqual({
    ...{ masked: green, cut: ground, added: [128, 0, 128] },
    ...{ within: green, beside: ground, below: ground },
  });
});

test('splits a long text into pages that fit, without losing any of it', async () => {
  const page = await game.play(FIGHT);
  const { pages, heights, text } = await page.evaluate<{
    pages: string[];
    heights: number[];
    text: string;
  }>(`import('/src/legacy/ZTextFieldDiv.ts').then(({ ZTextFieldDiv }) => {
    const element = () => {
      const made = document.body.appendChild(document.createElement('div'));
      made.style.cssText = 'position: absolute; width: 200px; font: 20px/24px sans-serif';
      return made;
    };
    const source = element();
    source.innerHTML = '<b>一二三四五六七八九十</b>'.repeat(20) + '<br><p>甲乙丙</p>' + '丁'.repeat(40);
    const [cont, pages] = [element(), []];
    new ZTextFieldDiv(cont).checkHTML(source, 72, pages);
    pages.push(cont.innerHTML);
    const heights = pages.map((html) => {
      cont.innerHTML = html;
      return cont.offsetHeight;
    });
    const text = source.textContent;
    return { pages: pages.map((html) => html.replace(/<[^>]*>/g, '')), heights, text };
  })`);
  expect(pages.length).toBeGreaterThan(3);
  expect(pages.join('')).toBe(text);
  expect(Math.max(...heights)).toBeLessThanOrEqual(72);
});

/** Returns the position and the state of the fighter on side 1. */
const fighter = (page: Page) =>
  page.evaluate<{ x: number; actionState: number }>(`import('/src/fight/GameCtrl.ts').then(({ GameCtrl }) => {
    const { x, actionState } = GameCtrl.I.gameRunData.p1FighterGroup.currentFighter;
    return { x, actionState };
  })`);

const ATTACKING = 10;

test('a key starts its move on the next frame, even if it is released before', async () => {
  const page = await game.play(`${FIGHT}&touch=0`);
  await step(page, 30);
  expect((await fighter(page)).actionState).toBe(0);
  await page.keyboard.down('KeyJ');
  await page.keyboard.up('KeyJ');
  await step(page, 1);
  expect((await fighter(page)).actionState).toBe(ATTACKING);
});

test('walks and attacks by touch, and releases a button when the finger slides off', async () => {
  const page = await game.play(`${FIGHT}&touch=1`, { width: 640, height: 360, touch: true });
  await step(page, 30);
  const session = await page.context().newCDPSession(page);
  const touch = (type: string, ...touchPoints: { x: number; y: number; id: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type: type as 'touchStart', touchPoints });
  const start = await fighter(page);
  const stick = { x: 110, y: 300, id: 1 };
  await touch('touchStart', stick);
  await step(page, 10);
  const walked = await fighter(page);
  expect(walked.x).toBeGreaterThan(start.x + 10);

  await touch('touchStart', stick, { x: 640 - 150, y: 360 - 100, id: 2 });
  await step(page, 1);
  expect((await fighter(page)).actionState).toBe(ATTACKING);

  await touch('touchMove', { x: 320, y: 40, id: 1 }, { x: 320, y: 80, id: 2 });
  await touch('touchEnd');
  await step(page, 60);
  const stopped = await fighter(page);
  await step(page, 5);
  expect(await fighter(page)).toEqual({ x: stopped.x, actionState: 0 });
});

test('runs at 30 frames a second at most, and stops while the page is hidden', async () => {
  const page = await game.visit(FIGHT);
  await page.waitForFunction(
    `import('/src/fight/GameCtrl.ts').then(({ GameCtrl }) => Boolean(GameCtrl.I.gameRunData.p1FighterGroup.currentFighter))`,
  );
  /** Counts frames for this long, and until `atLeast` have passed: a busy machine is slow. */
  const during = (milliseconds: number, atLeast = 0) =>
    page.evaluate<{
      frames: number;
      seconds: number;
    }>(`import('/src/engine/Clock.ts').then(async ({ Clock }) => {
      const [frame, begin] = [Clock.frame, performance.now()];
      do await new Promise((go) => setTimeout(go, ${milliseconds}));
      while (Clock.frame < frame + ${atLeast});
      return { frames: Clock.frame - frame, seconds: (performance.now() - begin) / 1000 };
    })`);
  const seen = await during(1500, 4);
  expect(seen.frames).toBeLessThanOrEqual(seen.seconds * 30 + 2);
  await page.evaluate(() => {
    Object.defineProperty(document, 'hidden', { value: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  expect((await during(300)).frames).toBe(0);
});
