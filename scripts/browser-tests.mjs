// Builds what the tests need, the product or the page that shows the kit, and tests it in a browser.
// Arguments go on to Playwright: `npm run e2e -- tests/signIn.spec.ts`. DIST is the folder for the
// builds: whoever has one of their own can test beside others.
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
const dist = process.env.DIST ?? 'dist';
const options = process.argv.slice(2);
const files = options.filter((option) => /^tests\b|\.spec\b/.test(option));
const isKit = (file) => /\bkit\b/.test(file);

installBrowser();
if (!files.length || !files.every(isKit)) runOrStop('npx', [...build, dist]);
if (!files.length || files.some(isKit)) {
  runOrStop('npx', [...build, `${dist}-kit`], { APP_ROOT: 'tests/kit/app' });
}
runOrStop('npx', ['playwright', 'test', ...options]);
