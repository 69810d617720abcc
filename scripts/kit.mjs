// Builds the page that shows every part of the kit, and serves it with the sample platform.
import { spawnSync } from 'node:child_process';

const options = {
  stdio: 'inherit',
  shell: process.platform === 'win32',
  env: { ...process.env, APP_ROOT: 'tests/kit/app' },
};
const build = ['expo', 'export', '--platform', 'web', '--output-dir', 'dist-kit'];
const { status } = spawnSync('npx', build, options);
if (status === 0) spawnSync('npx', ['tsx', 'gateway/main.ts', 'dist-kit'], options);
