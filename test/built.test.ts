import { mkdtemp, rm, symlink } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameServer } from '../server/GameServer';
import { openChromium, step, TIMEOUT_MS } from '../tools/browser';

const PROJECT = join(import.meta.dirname, '..');
let folder: string;
let server: GameServer;

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'built-'));
  await symlink(join(PROJECT, 'resource'), join(folder, 'resource'), 'junction');
  await build({ root: PROJECT, logLevel: 'error', build: { outDir: join(folder, 'dist') } });
  server = await GameServer.open({ port: 0, folder });
});
afterAll(async () => {
  await server.close();
  await rm(folder, { recursive: true });
});

test('the built page opens a fight, and finds all its files', async () => {
  const browser = await openChromium();
  const page = await browser.newPage();
  page.setDefaultTimeout(TIMEOUT_MS);
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(error.message));
  page.on('response', (response) => {
    if (response.status() >= 400) faults.push(`${response.status()} ${response.url()}`);
  });
  await page.goto(`${server.addresses[0]}?p1=folem&p2=pimux&map=pubu&mode=40&hand=1`);
  await page.waitForFunction(() => 'step' in globalThis);
  const before = await page.screenshot();
  await step(page, 60);
  expect((await page.screenshot()).equals(before)).toBe(false);
  expect(faults).toEqual([]);
  await browser.close();
});
