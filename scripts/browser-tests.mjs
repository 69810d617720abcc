// Builds the product and the kit page for the browser, and tests them in one. Arguments go on to
// Playwright: `npm run e2e -- tests/login.spec.ts`.
import { spawnSync } from 'node:child_process';

function run(command, args, env = {}) {
  const { status } = spawnSync(command, args, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { ...process.env, ...env },
  });
  return status === 0;
}

function runOrStop(...call) {
  if (!run(...call)) process.exit(1);
}

const has = (command) => spawnSync('which', [command]).status === 0;

function installBrowser() {
  if (process.env.CHROMIUM || has('chromium-headless-shell') || has('chromium')) return;
  const isRoot = process.getuid?.() === 0;
  if (isRoot && has('apt-get') && run('apt-get', ['update', '-qq'])) {
    if (run('apt-get', ['install', '-y', '-qq', 'chromium-headless-shell', 'fonts-noto-cjk']))
      return;
  }
  runOrStop('npx', ['playwright', 'install', 'chromium-headless-shell']);
}

const build = ['expo', 'export', '--platform', 'web', '--output-dir'];

installBrowser();
runOrStop('npx', [...build, 'dist']);
runOrStop('npx', [...build, 'dist-kit'], { APP_ROOT: 'tests/kit/app' });
runOrStop('npx', ['playwright', 'test', ...process.argv.slice(2)]);
