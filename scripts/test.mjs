// All that `npm test` does. What needs no browser runs side by side, since each part alone leaves most of
// the machine idle; its lines come in one piece when it ends.
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { text } from 'node:stream/consumers';

const parts = [
  'npm run check',
  'npx jest --selectProjects unit',
  'npx jest --selectProjects Android iOS',
];

async function run(command) {
  const part = spawn(`${command} 2>&1`, { shell: true, stdio: ['ignore', 'pipe', 'inherit'] });
  const [lines, [status]] = await Promise.all([text(part.stdout), once(part, 'close')]);
  console.log(lines);
  return status === 0;
}

const results = await Promise.all(parts.map(run));
const options = { shell: true, stdio: 'inherit' };
const hasPassed = !results.includes(false) && spawnSync('npm run e2e', options).status === 0;
process.exitCode = hasPassed ? 0 : 1;
