// The way to work: the live app on its sample platform. An edit shows in the browser by itself, and a
// change of the platform restarts it. PORT is the page's, METRO_PORT that of Expo's server behind it.
import { spawn } from 'node:child_process';

const metroPort = process.env.METRO_PORT ?? '8081';

function start(...command) {
  spawn('npx', command, { stdio: 'inherit', shell: process.platform === 'win32' });
}

start('expo', 'start', '--port', metroPort, ...process.argv.slice(2));
start('tsx', 'watch', 'gateway/main.ts', `http://localhost:${metroPort}`);
