// The way to work: the live app on its sample platform. An edit shows in the browser by itself, and a
// change of the platform restarts it. PORT is the page's, METRO_PORT that of Expo's server behind it.
import { spawn } from 'node:child_process';

const { PORT = '4180', METRO_PORT = '8081' } = process.env;

function start(...command) {
  const env = { ...process.env, PORT };
  spawn('npx', command, { stdio: 'inherit', shell: process.platform === 'win32', env });
}

start('expo', 'start', '--port', METRO_PORT, ...process.argv.slice(2));
start('tsx', 'watch', 'gateway/main.ts', `http://localhost:${METRO_PORT}`);
