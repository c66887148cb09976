import { fork } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';
import { FightRooms } from '../server/FightRooms';
import { emptyPack } from '../src/fighter/InputPack';
import { FightLine } from '../src/netplay/FightLine';

/** npm run rooms -- 100: runs 100 online fights at once on one server, and measures frame rate, latency and load. */

/** Duration of the measurement. */
const MEASURED_SECONDS = 10;
/** Milliseconds between two presses of a player. */
const PRESS_EVERY_MS = 150;

interface Load {
  readonly received: number;
  readonly sent: number;
  readonly cpu: number;
}

/**
 * Runs the server in its own process, as in production. It sends its port to the parent process, and then its load in
 * reply to each message.
 */
async function serve(): Promise<void> {
  const http = createServer((request, response) => rooms.answer(request, response));
  const sockets: Socket[] = [];
  http.on('connection', (socket) => sockets.push(socket));
  const rooms = await FightRooms.open(http);
  await once(http.listen(0), 'listening');
  const sum = (bytes: (socket: Socket) => number) => sockets.reduce((all, socket) => all + bytes(socket), 0);
  process.on('message', () => {
    const { user, system } = process.cpuUsage();
    const load: Load = {
      received: sum((socket) => socket.bytesRead),
      sent: sum((socket) => socket.bytesWritten),
      cpu: (user + system) / 1000,
    };
    process.send?.(load);
  });
  process.send?.((http.address() as AddressInfo).port);
}

/**
 * Starts a fight between two clients that press buttons all the time. Counts the frames that each receives, and adds
 * the latency of each press to `latencies`.
 */
async function fight(code: string, latencies: number[]): Promise<{ frames: number[]; leave: () => void }> {
  const one = await FightLine.open('joinOrCreate', 'match', code);
  const two = await FightLine.open('joinOrCreate', 'match', code);
  const frames = [0, 0];
  const timers = [one, two].map((line, i) => {
    let pressed = 0;
    line.hearFrames((frame) => {
      frames[i]++;
      if (typeof frame === 'number' || frame[i + 1] === null) return;
      latencies.push(performance.now() - pressed);
    });
    return setInterval(
      () => {
        pressed = performance.now();
        line.press(emptyPack());
      },
      PRESS_EVERY_MS + Math.random() * 10,
    );
  });
  for (const line of [one, two]) line.begin();
  const leave = () => {
    for (const timer of timers) clearInterval(timer);
    for (const line of [one, two]) line.leave();
  };
  return { frames, leave };
}

async function measure(count: number): Promise<void> {
  const server = fork(import.meta.filename, ['server']);
  const [port] = await once(server, 'message');
  Object.assign(globalThis, { location: { origin: `http://localhost:${port}` } });
  const load = async (): Promise<Load> => {
    server.send('load');
    return (await once(server, 'message'))[0];
  };
  const latencies: number[] = [];
  const fights = await Promise.all(Array.from({ length: count }, (_, i) => fight(String(i), latencies)));
  await pause(1000);
  latencies.length = 0;
  const counts = () => fights.flatMap(({ frames }) => frames);
  const [begun, before, loadBefore] = [performance.now(), counts(), await load()];
  await pause(MEASURED_SECONDS * 1000);
  const [loadAfter, after] = [await load(), counts()];
  const seconds = (performance.now() - begun) / 1000;
  for (const { leave } of fights) leave();
  server.kill();

  const rates = after.map((frames, i) => (frames - before[i]) / seconds).sort((a, b) => a - b);
  const each = (key: keyof Load) => Math.round((loadAfter[key] - loadBefore[key]) / seconds / (count * 2));
  latencies.sort((a, b) => a - b);
  const wait = (part: number) => latencies[Math.floor(latencies.length * part)].toFixed(0);
  console.log(
    `${count} fights at once: ${rates[0].toFixed(1)} to ${rates.at(-1)?.toFixed(1)} frames a second`,
  );
  console.log(`each player gets ${each('sent')} bytes a second and sends ${each('received')}`);
  console.log(`a press is back after ${wait(0.5)} ms, 99 of 100 after ${wait(0.99)} ms`);
  console.log(
    `the server is busy ${((loadAfter.cpu - loadBefore.cpu) / seconds / 10).toFixed(0)} % of a core`,
  );
  process.exit();
}

if (process.argv[2] === 'server') await serve();
else await measure(Number(process.argv[2] ?? 100));
