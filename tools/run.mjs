// Every npm command starts here: installs missing packages, then runs tools/<name>.ts.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');

/** Compares npm's list of installed packages with the lock file. */
function isInstalled() {
  const noted = join(root, 'node_modules/.package-lock.json');
  if (!existsSync(noted)) return false;
  const packages = (file) => Object.entries(JSON.parse(readFileSync(file, 'utf8')).packages);
  const here = new Map(packages(noted));
  return packages(join(root, 'package-lock.json')).every(
    ([path, { version, optional }]) => path === '' || optional || here.get(path)?.version === version,
  );
}

if (!isInstalled()) {
  console.log('Installing packages');
  const options = { cwd: root, stdio: 'inherit', shell: process.platform === 'win32' };
  const { status } = spawnSync(
    'npm',
    ['ci', '--include=dev', '--no-fund', '--no-audit', '--loglevel=error'],
    options,
  );
  if (status !== 0) process.exit(status ?? 1);
}
const [name, ...args] = process.argv.slice(2);
const tool = spawn(process.execPath, ['--import', 'tsx', `tools/${name}.ts`, ...args], {
  cwd: root,
  stdio: 'inherit',
});
tool.once('exit', (status) => process.exit(status ?? 1));
// Signals are passed on to the tool, and this process ends with it. A terminal sends Ctrl+C to both by itself.
const end = () => tool.kill('SIGTERM');
process.on('SIGTERM', end).on('SIGINT', () => process.stdin.isTTY || end());
// npm signals only the shell that it has started. The shell just ends, which shows in a new parent process id.
const { ppid } = process;
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid === ppid || end(), 500);
