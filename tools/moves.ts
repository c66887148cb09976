import { createRequire } from 'node:module';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { findUnits } from '../package/maker/units';
import { GameBrowser, onPage, step } from './browser';
import { makePackage } from './makePackage';

/**
 * npm run moves -- folem out.png   draws every move of a fighter, one row of pictures each: out-1.png, out-2.png …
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

/** The keys of each move, as `movesOnPage` reads them. */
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
/** Distance between the fighters in pixels: usually, and for throws, which need contact. */
const [USUAL_DISTANCE, THROW_DISTANCE] = [70, 31];
/** Moves on one sheet, and screenshots of each move. */
const [ROWS, TILES] = [5, 6];
/** Sizes of the page, of the part of it around the fighters that is shown, and of a tile in the picture. */
const PAGE = { width: 854, height: 480 };
const VIEW = { width: 560, height: 400 };
const TILE = { width: 300, height: 214 };
const FONT = createRequire(import.meta.url).resolve(
  '@expo-google-fonts/noto-sans-sc/400Regular/NotoSansSC_400Regular.ttf',
);

const names = values.only ? values.only.split(',') : Object.keys(MOVES);
const unknown = names.filter((name) => !Object.hasOwn(MOVES, name));
if (unknown.length > 0) {
  console.error(`There is no move "${unknown.join('", "')}". These are: ${Object.keys(MOVES).join(', ')}`);
  process.exit(2);
}

/** The name of a move, and screenshots from its beginning to its end. */
interface Strip {
  readonly name: Buffer;
  readonly tiles: readonly Buffer[];
}

const wanted = ['default', 'RES', 'effect', `hero_${id}`, `hero_${values.against}`, `map_${values.map}`];
const only = findUnits().filter(({ group }) => wanted.includes(group));
for (const fault of await makePackage({ only: only.map(({ name }) => name), complete: true }))
  console.error(fault);

const game = await GameBrowser.open();
const page = await game.play(
  `p1=${id}&p2=${values.against}&mode=40&map=${values.map}&a1=&a2=&touch=0&seed=1`,
);
const fighters = onPage<typeof import('./movesOnPage')>(page, '/tools/movesOnPage.ts');
await step(page, 200);
for (let form = 1; form < Number(values.form); form++) {
  await fighters.stand(USUAL_DISTANCE);
  await fighters.transform();
}
const strips: Strip[] = [];
for (const name of names) strips.push(await film(name, MOVES[name]));
await game.close();
for (let from = 0; from < strips.length; from += ROWS)
  await write(strips.slice(from, from + ROWS), from / ROWS + 1);

/** Plays a move and takes its screenshots. The label shows its length in frames, and 空 if it hits nothing. */
async function film(name: string, keys: string): Promise<Strip> {
  const apart = name.startsWith('摔') ? THROW_DISTANCE : USUAL_DISTANCE;
  const { length, hits } = await fighters.play(keys, apart);
  await fighters.stand(apart);
  const tiles: Buffer[] = [];
  let now = 0;
  for (const frame of chosen(length, hits)) {
    const middle = await fighters.playOn(keys, now, frame);
    now = frame;
    tiles.push(await picture(middle));
  }
  return { name: await label(`${name} ${length}${hits.length > 0 ? '' : ' 空'}`), tiles };
}

async function picture(middle: number): Promise<Buffer> {
  await step(page, 0);
  const x = Math.max(0, Math.min(PAGE.width - VIEW.width, middle - VIEW.width / 2));
  const shown = await page.screenshot({ clip: { ...VIEW, x, y: PAGE.height - VIEW.height } });
  return sharp(shown).resize(TILE).toBuffer();
}

async function write(rows: readonly Strip[], sheet: number): Promise<void> {
  const layers = rows.flatMap(({ name, tiles }, y) => [
    ...tiles.map((input, x) => ({ input, left: x * TILE.width, top: y * TILE.height })),
    { input: name, left: 0, top: y * TILE.height },
  ]);
  const path = file.replace(/(\.\w+)$/, `-${sheet}$1`);
  const size = { width: TILES * TILE.width, height: rows.length * TILE.height };
  await sharp({ create: { ...size, channels: 3, background: '#222' } })
    .composite(layers)
    .toFile(path);
  console.log(path);
}

/** Returns the frames to show: evenly spread over the move, with up to three of them moved to a hit. */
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

/** Draws a text. Its font comes with the project, so every machine has it. */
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
