import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';

import { createApi, decode, describe } from './api';
import { storedObjects } from './data/files';
import { drawPicture } from './pictures';
import type { Data } from './platform';
import { connectLiveApp, serveApp, serveLiveApp } from './web';

type Options = {
  /** 0, and so any free one, unless given. */
  port?: number;
  /** The folder of the exported app, or the address of a development server. */
  dist: string;
  /** Gets a line for each SMS code and for what went wrong here; false for silence. */
  log?: ((line: string) => void) | false;
};

/** A request as a test reads it. */
type Received = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: IncomingMessage['headers'];
  body: unknown;
};

/**
 * Starts a sample platform of its own, with fresh sample data: a browser test starts one for itself.
 *
 * ```ts
 * const gateway = await startGateway({ dist: 'dist' });
 * await page.goto(gateway.url);
 * gateway.on('POST /api/…/page-list', () => refuse(500, '服务繁忙')); // the operation fails,
 * gateway.on('POST /api/…/page-list', () => fail(500)); // or fails without a message,
 * gateway.on('POST /api/…/page-list', async (call, next) => (await delay(900), next())); // or is late
 * const [code] = gateway.data(smsCodes); // the platform's own data, to read and to change
 * expect(gateway.sent('save-assign')).toEqual({ … });
 * await gateway.close();
 * ```
 */
export async function startGateway({ port = 0, dist, log: tell = false }: Options) {
  const log = tell || (() => {});
  const made = new Map<unknown, unknown>();
  const data: Data = (make) => {
    if (!made.has(make)) made.set(make, make(data));
    return made.get(make) as ReturnType<typeof make>;
  };
  const received: Received[] = [];
  const api = createApi({ data, log });
  const isLive = dist.startsWith('http');
  const serveFile = isLive ? serveLiveApp(dist) : serveApp(dist);
  const serveReport = serveApp(join(__dirname, 'report'));

  const server = createServer((request, response) => {
    handle(request, response).catch((error: unknown) => {
      log(`${request.method} ${request.url?.split('?')[0]}: ${describe(error)}`);
      if (!response.headersSent) response.writeHead(500);
      response.end();
    });
  });

  if (isLive) server.on('upgrade', connectLiveApp(dist));

  async function handle(request: IncomingMessage, response: ServerResponse) {
    const { method = 'GET', headers } = request;
    const origin = `http://${headers.host}`;
    const url = new URL(request.url ?? '/', origin);
    const path = decode(url.pathname);
    allowOtherOrigins(request, response);
    if (method === 'OPTIONS') return response.writeHead(204).end();

    if (path.startsWith('/api/')) {
      const body = parse(await read(request), headers['content-type']);
      const query = Object.fromEntries(url.searchParams);
      received.push({ method, path: url.pathname, query, headers, body });
      const { status, body: reply } = await api.answer(method, url.pathname, {
        query,
        body,
        origin,
        token: headers.authorization?.replace(/^Bearer /, ''),
      });
      response.writeHead(status, {
        'Content-Type': 'application/json; charset=utf-8',
        // With this header alone, a browser may answer the same question from its cache the next time. The app must
        // not let it.
        'Last-Modified': 'Fri, 01 Jan 2016 00:00:00 GMT',
      });
      return response.end(withAddresses(JSON.stringify(reply), origin));
    }

    if (path.startsWith('/oss/')) return storeOrSend(path.slice(5), request, response);

    if (/^\/report(\/|$)/.test(path)) return serveReport(path.slice(7), request, response);

    const [, name] = /^\/pictures(?:\.oss)?\/(.+)/.exec(path) ?? [];
    const picture = name && drawPicture(name, url.searchParams.get('x-oss-process'));
    if (!picture) return serveFile(path, request, response);
    response.writeHead(200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' });
    response.end(picture);
  }

  async function storeOrSend(key: string, request: IncomingMessage, response: ServerResponse) {
    const objects = data(storedObjects);
    if (request.method === 'PUT') {
      const type = request.headers['content-type'] ?? 'application/octet-stream';
      objects.set(key, { type, bytes: await read(request) });
      return response.writeHead(200).end();
    }
    const object = objects.get(key);
    if (!object) return response.writeHead(404).end();
    response.writeHead(200, { 'Content-Type': object.type }).end(object.bytes);
  }

  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, resolve);
  });

  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    /** What the app has asked the platform for, oldest first. */
    received,
    /** The last body sent to an operation, which is named by the end of its path. */
    sent: (operation: string) =>
      received.filter(({ path }) => path.endsWith(`/${operation}`)).at(-1)?.body,
    data,
    on: api.on,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

async function read(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks);
}

function parse(bytes: Buffer, type = ''): unknown {
  if (bytes.length === 0) return undefined;
  const text = bytes.toString();
  if (type.includes('urlencoded')) return Object.fromEntries(new URLSearchParams(text));
  return type.includes('json') ? JSON.parse(text) : text;
}

/**
 * Sample records name pictures and files by their path here; the app needs the whole address. By ".oss" in it,
 * as in that of a real storage, the app knows that a picture can be had in any size.
 */
function withAddresses(json: string, origin: string): string {
  return json
    .replace(/(?<=["'])\/pictures\//g, `${origin}/pictures.oss/`)
    .replace(/(?<=["'])\/oss\//g, `${origin}/oss/`);
}

/** A development server or a phone's web view asks from an origin of its own. */
function allowOtherOrigins({ headers }: IncomingMessage, response: ServerResponse) {
  if (!headers.origin) return;
  response.setHeader('Access-Control-Allow-Origin', headers.origin);
  response.setHeader('Access-Control-Allow-Credentials', 'true');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE');
  const asked = headers['access-control-request-headers'];
  if (asked) response.setHeader('Access-Control-Allow-Headers', asked);
  response.setHeader('Access-Control-Max-Age', '86400');
  response.setHeader('Vary', 'Origin');
}
