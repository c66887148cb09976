import { fork } from 'node:child_process';
import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { type MatchWish, playMatch, startInNode } from '../simulation/playMatch';
import { TRICK_EXCEPTIONS } from '../simulation/trickExceptions';
import { DefHero } from '../src/content/DefHero';
import { FighterAICtrl } from '../src/control/FighterAICtrl';
import { PlayerCtrl } from '../src/control/PlayerCtrl';
import { Random } from '../src/fight/Random';
import type { FighterMain } from '../src/fighter/FighterMain';
import { type InputPack, packOf } from '../src/fighter/InputPack';
import { Roster } from '../src/roster/index';
import { Newcomer } from './Newcomer';

/**
 * npm run levels -- folem pimux: reports whether each level of the computer opponent is harder than the one before, how
 * often a newcomer wins, and which fighters beat the upper levels by repeating one trick. Without ids it tests all
 * fighters that a player can choose.
 */
const ids: readonly string[] =
  process.argv.length > 2 ? process.argv.slice(2) : DefHero.data.map(({ NAME }) => NAME);

/** Levels that are compared with the one before. Level 1 is missing because it plays like level 0. */
const COMPARED_LEVELS = [2, 3, 4, 5, 6, 7, 8, 9, 10];
/** Levels that must be harder than the one before. The others are only reported: their chances are fixed. */
const EXPERT_LEVELS = [6, 7, 8, 9, 10];
/** Levels that are tested with tricks. The levels between them play much alike. */
const TRICK_LEVELS = [6, 8, 10];
/** Levels that a newcomer meets in the arcade without choosing a higher one. */
const NEWCOMER_LEVELS = [1, 2, 3, 4, 5];

type Button = keyof InputPack;
/** For each trick, the buttons to hold in a frame. `there` is the direction of the opponent. */
const TRICKS = {
  attack: () => ['_attack'],
  'up and attack': () => ['_up', '_attack'],
  'down and attack': () => ['_down', '_attack'],
  technique: () => ['_skill'],
  'up and technique': () => ['_up', '_skill'],
  'down and technique': () => ['_down', '_skill'],
  super: () => ['_superSkill'],
  'walks up and strikes': (there, frame, { distance }) =>
    distance < 60 && frame % 6 < 3 ? [there, '_attack'] : [there],
  'jumps in and strikes': (there, frame, { isInAir }) => {
    if (!isInAir) return ['_jump', there];
    return frame % 4 < 2 ? [there, '_attack'] : [there];
  },
} satisfies Record<
  string,
  (there: Button, frame: number, stand: { distance: number; isInAir: boolean }) => Button[]
>;

/** Matches of each fighter against itself one level lower. */
const MATCHES_PER_LEVEL = 20;
/** Matches of each fighter that a newcomer controls, each against another opponent. */
const NEWCOMER_MATCHES = 5;
/** A trick is tried in at most 30 matches. It is given up at the 8th defeat if it has won fewer than 3. */
const [MAX_TRICK_MATCHES, MIN_EARLY_WINS, EARLY_LOSSES] = [30, 3, 8];

interface Series {
  readonly id: string;
  readonly level: number;
  readonly player?: keyof typeof TRICKS | 'newcomer';
}

class Trickster extends PlayerCtrl {
  private frame = 0;

  constructor(
    private readonly trick: keyof typeof TRICKS,
    private readonly fighter: FighterMain,
  ) {
    super({ id: '', isLocal: true, send: null });
  }
  protected listen(): void {}
  protected unlisten(): void {}

  override render(): void {
    const { x, isInAir } = this.fighter;
    const other = this.fighter.getCurrentTarget()?.getx() ?? x;
    const stand = { distance: Math.abs(other - x), isInAir };
    const held: Button[] = TRICKS[this.trick](other > x ? '_right' : '_left', this.frame++, stand);
    this.hold(packOf((button) => held.includes(button)));
    super.render();
  }
}

/** Returns the side that wins the match, or 0 if the match fails or never ends. */
async function winnerOf(wish: Omit<MatchWish, 'map'>): Promise<number> {
  try {
    return (await playMatch({ map: 'pubu', ...wish })).winner;
  } catch (error) {
    console.log(`${wish.sides.join(' against ')}, levels ${wish.levels}, seed ${wish.seed}: ${error}`);
    return 0;
  }
}

/** Returns the share of matches that a level wins against the one before. The same fighter is on both sides. */
async function shareOfLevel(id: string, level: number): Promise<number> {
  let wins = 0;
  for (let i = 0; i < MATCHES_PER_LEVEL; i++) {
    const isFirst = i % 2 === 0;
    const levels = isFirst ? ([level, level - 1] as const) : ([level - 1, level] as const);
    const winner = await winnerOf({ sides: [[id], [id]], levels, seed: i });
    if (winner === (isFirst ? 1 : 2)) wins++;
  }
  return wins / MATCHES_PER_LEVEL;
}

/** Returns the opponent for a seed. Neighbours in the roster are often variants of one fighter, so it skips them. */
const opponentFor = (id: string, seed: number): string =>
  Roster.ids[(Roster.ids.indexOf(id) + seed * 7) % Roster.ids.length];

async function shareOfNewcomer(id: string, level: number): Promise<number> {
  let wins = 0;
  for (let seed = 1; seed <= NEWCOMER_MATCHES; seed++) {
    const random = new Random(seed);
    const controller: MatchWish['controller'] = (side, fighter) =>
      side === 1 ? new Newcomer(fighter, random) : new FighterAICtrl(level, fighter);
    const sides = [[id], [opponentFor(id, seed)]] as const;
    if ((await winnerOf({ sides, levels: [level, level], seed, controller })) === 1) wins++;
  }
  return wins / NEWCOMER_MATCHES;
}

/** Returns the share of matches that a trick wins against different fighters. Stops when the result is clear. */
async function shareOfTrick(id: string, level: number, trick: keyof typeof TRICKS): Promise<number> {
  let [wins, losses] = [0, 0];
  const controller: MatchWish['controller'] = (side, fighter) =>
    side === 1 ? new Trickster(trick, fighter) : new FighterAICtrl(level, fighter);
  while (
    wins <= MAX_TRICK_MATCHES / 2 &&
    losses < (wins < MIN_EARLY_WINS ? EARLY_LOSSES : MAX_TRICK_MATCHES / 2)
  ) {
    const seed = wins + losses;
    const sides = [[id], [opponentFor(id, seed)]] as const;
    const winner = await winnerOf({ sides, levels: [level, level], seed, controller });
    if (winner === 1) wins++;
    else losses++;
  }
  return wins / (wins + losses);
}

/** Runs in a child process: plays each series that it receives, and answers with the share of wins. */
async function runWorker(): Promise<void> {
  await startInNode();
  process.on('message', async ({ id, level, player }: Series) => {
    if (!player) process.send?.(await shareOfLevel(id, level));
    else if (player === 'newcomer') process.send?.(await shareOfNewcomer(id, level));
    else process.send?.(await shareOfTrick(id, level, player));
  });
}

const waiting: { series: Series; answer: (share: number) => void }[] = [];

function play(series: Series): Promise<number> {
  return new Promise((answer) => waiting.push({ series, answer }));
}

async function startWorker(): Promise<void> {
  const helper = fork(import.meta.filename, ['help']);
  helper.on('exit', (code) => code !== 0 && process.exit(1));
  for (let next = waiting.shift(); next; next = waiting.shift()) {
    helper.send(next.series);
    next.answer((await once(helper, 'message'))[0]);
  }
  helper.disconnect();
}

/** What is wrong with the levels, for the last line of the report. */
const faults: string[] = [];

const percent = (share: number) => `${Math.round(share * 100)} %`;

async function shareOfAll(level: number, player?: 'newcomer'): Promise<number> {
  const shares = await Promise.all(ids.map((id) => play({ id, level, player })));
  return shares.reduce((sum, one) => sum + one) / ids.length;
}

async function compare(level: number): Promise<string> {
  const share = await shareOfAll(level);
  if (share <= 0.5 && EXPERT_LEVELS.includes(level))
    faults.push(`level ${level} is no harder than level ${level - 1}`);
  return `level ${level} wins ${percent(share)} against level ${level - 1}`;
}

async function welcome(level: number): Promise<string> {
  const share = await shareOfAll(level, 'newcomer');
  if (share <= 0.5 && level === NEWCOMER_LEVELS[0]) faults.push('a newcomer loses his first fights');
  return `a newcomer wins ${percent(share)} against level ${level}`;
}

async function trick(level: number): Promise<string> {
  const tricks = Object.keys(TRICKS) as (keyof typeof TRICKS)[];
  const all = ids.flatMap((id) => tricks.map((player) => ({ id, level, player })));
  const shares = await Promise.all(all.map(play));
  const winners = all.flatMap(({ id, player }, i) => {
    if (shares[i] <= 0.5) return [];
    const isIntended = TRICK_EXCEPTIONS[id]?.includes(player) ?? false;
    return { isIntended, text: `${id} (${player}, ${percent(shares[i])}${isIntended ? ', intended' : ''})` };
  });
  if (winners.some(({ isIntended }) => !isIntended)) faults.push(`level ${level} loses to one trick`);
  return `level ${level} loses to one trick of ${winners.map(({ text }) => text).join(', ') || 'nobody'}`;
}

if (process.argv[2] === 'help') {
  await runWorker();
} else {
  // Makes missing resources once, so that the child processes don't all make them at the same time.
  await startInNode();
  const lines = [
    ...NEWCOMER_LEVELS.map(welcome),
    ...COMPARED_LEVELS.map(compare),
    ...TRICK_LEVELS.map(trick),
  ];
  for (let i = 0; i < Math.max(1, availableParallelism() - 1); i++) void startWorker();
  for (const line of lines) console.log(await line);
  console.log(
    faults.length > 0
      ? `Not yet: ${faults.join('; ')}.`
      : 'Each level from 6 on is harder than the one before, and repeating one trick does not win.',
  );
}
