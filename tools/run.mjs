// What every npm command of this project goes through: sets up what is missing, then runs tools/<name>.ts.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');

/** npm notes what it has installed; when that is not what the lock file asks for, it installs again. */
function isInstalled() {
  const noted = join(root, 'node_modules/.package-lock.json');
  if (!existsSync(noted)) return false;
  const packages = (file) => Object.entries(JSON.parse(readFileSync(file, 'utf8')).packages);
  const here = new Map(packages(noted));
  return packages(join(root, 'package-lock.json')).every(
    ([path, { version, optional }]) => path === '' || optional || here.get(path)?.version === version,
  );
}

function run(command, args, options = {}) {
  const { status } = spawnSync(command, args, { cwd: root, stdio: 'inherit', ...options });
  if (status !== 0) process.exit(status ?? 1);
}

if (!isInstalled()) {
  console.log('Installing packages');
  run('npm', ['ci', '--no-fund', '--no-audit', '--loglevel=error'], { shell: process.platform === 'win32' });
}
const [name, ...args] = process.argv.slice(2);
run(process.execPath, ['--import', 'tsx', `tools/${name}.ts`, ...args]);
