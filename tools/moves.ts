import { createRequire } from 'node:module';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { findUnits } from '../package/maker/units';
import { GameBrowser } from './browser';
import { makePackage } from './makePackage';

/**
 * npm run moves -- folem out.png   every move of a fighter as it is played, a row each: out-1.png, out-2.png …
 *   --only 必杀,跳砍; --form 2 transforms first; --against <id>; --map <stage>
 */
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    only: { type: 'string', default: '' },
    form: { type: 'string', default: '1' },
    against: { type: 'string', default: 'pimux' },
    map: { type: 'string', default: 'pubu' },
  },
});
const [id = 'folem', file = `${id}.png`] = positionals;

/** Keys that go down together, one press after another; a dot lets a moment pass. */
const MOVES: Readonly<Record<string, string>> = {
  砍: 'J . J . J . J . J . J',
  砍技1: 'SJ',
  砍技2: 'WJ',
  招1: 'U',
  招2: 'SU',
  招3: 'WU',
  摔1: 'DJ',
  摔2: 'DU',
  跳砍: 'K . J',
  跳招: 'K . U',
  瞬步: 'L',
  必杀: 'O',
  上必杀: 'WO',
  超必杀: 'SO',
  空中必杀: 'K . O',
};
const [ROWS, TILES] = [5, 6];
/** What of the page is shown around the two, and how large. */
const PAGE = { width: 854, height: 480 };
const VIEW = { width: 560, height: 400 };
const TILE = { width: 300, height: 214 };
const FONT = createRequire(import.meta.url).resolve(
  '@expo-google-fonts/noto-sans-sc/400Regular/NotoSansSC_400Regular.ttf',
);

/** What the page does for a move: it stands both up, presses, and tells on which frames something happened. */
const IN_PAGE = `
  const [{ Clock }, { GameCtrl }] = [await import('/src/engine/Clock.ts'), await import('/src/fight/GameCtrl.ts')];
  const { p1FighterGroup, p2FighterGroup } = GameCtrl.I.gameRunData;
  const [one, two] = [p1FighterGroup.currentFighter, p2FighterGroup.currentFighter];
  const isFree = (it) => it.getMC()?.innerClip.currentLabel === '站立' && it.actionState === 0;
  const held = new Set();
  const hold = (keys) => {
    for (const key of held) if (!keys.includes(key)) send('keyup', key);
    for (const key of keys) if (!held.has(key)) send('keydown', key);
  };
  const send = (type, key) => {
    if (type === 'keyup') held.delete(key);
    else held.add(key);
    globalThis.dispatchEvent(new KeyboardEvent(type, { code: 'Key' + key, key: key.toLowerCase(), bubbles: true }));
  };
  const stand = (apart = 70) => {
    hold('');
    for (let i = 0; i < 600 && !(isFree(one) && isFree(two)); i++) Clock.step();
    for (const it of [one, two]) [it.hp, it.qi, it.energy] = [it.hpMax, 300, it.energyMax];
    for (let i = 0; i < 30; i++) {
      [one.x, two.x] = [760, 760 + apart];
      Clock.step();
    }
  };
  const presses = (keys) => keys.split(' ').flatMap((key) => key === '.' ? Array(7).fill('') : [key, key, '']);
`;
interface Run {
  readonly length: number;
  readonly hits: readonly number[];
}

const wanted = ['default', 'RES', 'effect', `hero_${id}`, `hero_${values.against}`, `map_${values.map}`];
for (const fault of await makePackage({
  only: findUnits()
    .filter(({ group }) => wanted.includes(group))
    .map(({ name }) => name),
  complete: true,
}))
  console.error(fault);
const game = await GameBrowser.open();
const page = await game.play(
  `p1=${id}&p2=${values.against}&mode=40&map=${values.map}&a1=&a2=&touch=0&seed=1`,
);
const run = <T>(code: string) => page.evaluate<T>(`(async () => { ${IN_PAGE} ${code} })()`);
await run('Clock.step(200); stand();');
for (let form = 1; form < Number(values.form); form++)
  await run(`hold('P'); Clock.step(3); hold(''); Clock.step(200); stand();`);

const strips: { name: Buffer; tiles: Buffer[] }[] = [];
const only = values.only.split(',').filter(Boolean);
for (const [name, keys] of Object.entries(MOVES).filter(
  ([each]) => only.length === 0 || only.includes(each),
)) {
  // One throws whom one touches.
  const apart = name.startsWith('摔') ? 31 : 70;
  const { length, hits } = await run<Run>(`
    stand(${apart});
    const waiting = presses('${keys}');
    const hits = [];
    let [i, hp] = [0, two.hp];
    for (; i < 420 && !(i > 8 && waiting.length === 0 && isFree(one)); i++) {
      hold(waiting.shift() ?? '');
      Clock.step();
      if (two.hp < hp) hits.push(i + 2);
      hp = two.hp;
    }
    return { length: i, hits };`);
  const frames = chosen(length, hits);
  await run(`stand(${apart});`);
  const tiles: Buffer[] = [];
  for (const [i, frame] of frames.entries()) {
    const since = i === 0 ? 0 : frames[i - 1];
    const middle = await run<number>(`
      const waiting = presses('${keys}').slice(${since});
      for (let i = ${since}; i < ${frame}; i++) { hold(waiting.shift() ?? ''); Clock.step(); }
      hold('');
      globalThis.step(0);
      const { stage } = await import('/src/engine/Stage.ts');
      const { left, scale } = stage.onPage;
      const [mine, theirs] = [one, two].map((it) => it.getDisplay().getTransformedBounds(stage)).map(({ x, width }) => x + width / 2);
      return left + scale * (mine + Math.max(-200, Math.min(200, theirs - mine)) / 2);`);
    const clip = {
      ...VIEW,
      x: Math.max(0, Math.min(PAGE.width - VIEW.width, middle - VIEW.width / 2)),
      y: PAGE.height - VIEW.height,
    };
    tiles.push(
      await sharp(await page.screenshot({ clip }))
        .resize(TILE)
        .toBuffer(),
    );
  }
  strips.push({ name: await label(`${name} ${length}${hits.length > 0 ? '' : ' 空'}`), tiles });
}
await game.close();

for (let sheet = 0; sheet * ROWS < strips.length; sheet++) {
  const rows = strips.slice(sheet * ROWS, (sheet + 1) * ROWS);
  const layers = rows.flatMap(({ name, tiles }, y) => [
    ...tiles.map((input, x) => ({ input, left: x * TILE.width, top: y * TILE.height })),
    { input: name, left: 0, top: y * TILE.height },
  ]);
  const path = file.replace(/(\.\w+)$/, `-${sheet + 1}$1`);
  const size = { width: TILES * TILE.width, height: rows.length * TILE.height };
  await sharp({ create: { ...size, channels: 3, background: '#222' } })
    .composite(layers)
    .toFile(path);
  console.log(path);
}

/** The wind-up, the blows as far as there is room, and how it ends. */
function chosen(length: number, hits: readonly number[]): number[] {
  const even = Array.from({ length: TILES }, (_, i) => Math.round(3 + ((length - 4) * i) / (TILES - 1)));
  for (const hit of hits.filter((_, i) => i % Math.ceil(hits.length / 3) === 0)) {
    const nearest = even.reduce(
      (best, frame, i) => (Math.abs(frame - hit) < Math.abs(even[best] - hit) ? i : best),
      1,
    );
    even[nearest] = hit;
  }
  return [...new Set(even)].sort((a, b) => a - b);
}

/** In a font that every machine has. */
function label(text: string): Promise<Buffer> {
  return sharp({
    text: {
      text: `<span foreground="white" background="black"> ${text} </span>`,
      fontfile: FONT,
      font: 'Noto Sans SC',
      dpi: 110,
      rgba: true,
    },
  })
    .png()
    .toBuffer();
}
