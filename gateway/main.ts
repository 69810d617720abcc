import { networkInterfaces } from 'node:os';
import { join } from 'node:path';

import { codesToScan } from './data/codesToScan';
import { sampleAccounts, samplePassword, sampleSecondFactor } from './data/people';
import { startGateway } from './gateway';

// A folder of this project, or the address of a development server.
const [dist = 'dist'] = process.argv.slice(2);
const app = dist.startsWith('http') ? dist : join(__dirname, '..', dist);

/** Starts on the wanted port or, where another program has it, on the next free one. */
async function start(port: number): ReturnType<typeof startGateway> {
  try {
    return await startGateway({ port, dist: app, log: console.log });
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    return start(port + 1);
  }
}

async function main() {
  const { url, data } = await start(Number(process.env.PORT ?? 4180));
  const { port } = new URL(url);
  const phones = Object.values(networkInterfaces())
    .flatMap((addresses) => addresses ?? [])
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => `http://${address}:${port}`);

  console.log(`
The app with its sample platform: ${url}
From a phone in the same network: ${phones.join(', ') || '-'}

Sample accounts, each with the password ${samplePassword}:
${sampleAccounts.map(({ userName, phone, note }) => `  ${userName.padEnd(12)} ${phone}  ${note}`).join('\n')}

Codes to scan:
${codesToScan(data)
  .map(({ code, note }) => `  ${code.padEnd(12)} ${note}`)
  .join('\n')}

The code of the second factor (多因子认证) is ${sampleSecondFactor}. SMS codes appear below.
`);
}

void main();
