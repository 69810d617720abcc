// Runs before `npm start` and `npm test`: installs the packages when node_modules does not match
// package-lock.json. Uses Node's own modules only, since nothing is installed yet the first time.
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));

function lockedPackages(file) {
  try {
    return JSON.parse(readFileSync(`${root}/${file}`, 'utf8')).packages;
  } catch {
    return {};
  }
}

const wanted = lockedPackages('package-lock.json');
const installed = lockedPackages('node_modules/.package-lock.json'); // npm writes it last
const stale = Object.entries(wanted).some(([path, { version, optional, extraneous }]) => {
  if (path === '') return false;
  const found = installed[path];
  return found ? found.version !== version : !optional && !extraneous;
});

if (stale) {
  // npm tells its scripts where it is; running that with node works on Windows too.
  const npm = process.env.npm_execpath;
  const args = ['ci', '--ignore-scripts'];
  const options = { cwd: root, stdio: 'inherit' };
  const { status } = npm
    ? spawnSync(process.execPath, [npm, ...args], options)
    : spawnSync('npm', args, { ...options, shell: true });
  process.exit(status ?? 1);
}
