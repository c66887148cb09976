import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

function onPath(): string | null {
  for (const name of NAMES) {
    const { stdout, status } = spawnSync(process.platform === 'win32' ? 'where' : 'which', [name]);
    if (status === 0) return String(stdout).split('\n')[0].trim();
  }
  return null;
}

/** Returns the path of the browser for tests and screenshots: from CHROMIUM, from the PATH, or newly installed. */
export function findChromium(): string {
  const found = process.env.CHROMIUM ?? onPath();
  if (found) return found;
  console.log('Installing Chromium');
  if (process.getuid?.() === 0 && existsSync('/etc/debian_version')) {
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    spawnSync('apt-get', ['update', '-qq'], { env, stdio: 'ignore' });
    spawnSync('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium'], {
      env,
      stdio: 'ignore',
    });
    const installed = onPath();
    if (installed) return installed;
  } else {
    spawnSync('npx', ['playwright-core', 'install', 'chromium'], {
      stdio: 'ignore',
      shell: process.platform === 'win32',
    });
    const script = "import('playwright-core').then((p) => console.log(p.chromium.executablePath()))";
    const path = String(execFileSync(process.execPath, ['-e', script])).trim();
    if (existsSync(path)) return path;
  }
  throw new Error(
    'No Chromium was found: install one, or set the environment variable CHROMIUM to its path.',
  );
}
