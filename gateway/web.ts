import { readFile, stat } from 'node:fs/promises';
import { request as ask, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';
import { extname, join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
  '.txt': 'text/plain; charset=utf-8',
};

const encodings = {
  br: (bytes: Buffer) =>
    promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: promisify(gzip),
};

/** Files that change get a new name with the hash of their content. */
const isHashed = (path: string) => /[.-][0-9a-f]{16,}\.\w+$/.test(path);

/** Serves the live app of a development server, as it is at this moment. */
export function serveLiveApp(server: string) {
  return (_path: string, request: IncomingMessage, response: ServerResponse) => {
    const { url, method, headers } = request;
    const onwards = ask(new URL(url ?? '/', server), { method, headers }, (reply) => {
      response.writeHead(reply.statusCode ?? 502, reply.headers);
      reply.pipe(response);
    });
    onwards.on('error', () => response.writeHead(502).end(`Nothing answers at ${server} yet.`));
    request.pipe(onwards);
  };
}

/** The line on which a development server tells the page that a file has changed. */
export function connectLiveApp(server: string) {
  return ({ method, url, rawHeaders }: IncomingMessage, page: Duplex, start: Buffer) => {
    const { hostname, port } = new URL(server);
    const line = connect(Number(port), hostname, () => {
      const headers = rawHeaders.map((text, i) => (i % 2 ? `${text}\r\n` : `${text}: `)).join('');
      line.write(`${method} ${url} HTTP/1.1\r\n${headers}\r\n`);
      line.write(start);
      page.pipe(line).pipe(page);
    });
    line.on('error', () => page.destroy());
    page.on('error', () => line.destroy());
  };
}

/**
 * The compressed files. All platforms of this process share them, since each browser test starts one of its own.
 */
const compressed = new Map<string, Promise<Buffer>>();

/** Serves the exported app: its files, and for every other path the page that routes by itself. */
export function serveApp(dist: string) {
  return async (path: string, request: IncomingMessage, response: ServerResponse) => {
    // Joined below the root first, so that ".." can't lead out of the folder.
    let file = join(dist, join('/', path));
    let found = await stat(file).catch(() => undefined);
    if (!found?.isFile() && !isHashed(path)) {
      file = join(dist, 'index.html');
      found = await stat(file).catch(() => undefined);
    }
    if (!found?.isFile()) {
      response.writeHead(404, { 'Content-Type': types['.txt'] });
      return response.end(`Not found. The app is served from ${dist}, once it has been exported.`);
    }

    const type = types[extname(file).toLowerCase()] ?? 'application/octet-stream';
    const accepted = String(request.headers['accept-encoding'] ?? '');
    const encoding = /^(text|application\/json|image\/svg|font\/[to]tf)/.test(type)
      ? (['br', 'gzip'] as const).find((name) => accepted.includes(name))
      : undefined;
    const key = `${encoding} ${file} ${found.mtimeMs}`;
    const bytes = encoding
      ? (compressed.get(key) ?? readFile(file).then(encodings[encoding]))
      : readFile(file);
    if (encoding) compressed.set(key, bytes);

    response.writeHead(200, {
      'Content-Type': type,
      'Cache-Control': isHashed(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
      Vary: 'Accept-Encoding',
      ...(encoding && { 'Content-Encoding': encoding }),
    });
    response.end(await bytes);
  };
}
