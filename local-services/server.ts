import { createServer, type IncomingHttpHeaders, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';

import { Control } from './control';
import { findPicture, pictureType } from './pictures/picture-host';
import { json, type Reply } from './reply';
import { answerCall, findService, resetServices } from './services';
import { findPage } from './site/pages';
import { findVideo } from './site/videos';
import { findVoucher } from './site/vouchers';
import { hostWeb } from './web-host';

export interface Options {
  /** Port; 0 takes any free one. */
  port?: number;
  /** Milliseconds that every call takes. */
  latency?: number;
  /** Folder of the built app. */
  dist?: string;
  /** Lets other machines of the network connect, for real phones. */
  isOpen?: boolean;
}

const openToApps = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, DELETE, OPTIONS',
  'Access-Control-Allow-Headers':
    'Content-Type, X-App-Id, X-App-Version, X-Device-Os, X-Device-App-Version, Debug-Mode-Enabled',
  'Access-Control-Max-Age': '600',
};

/**
 * Whether a call comes from the app's own page: pages of other sites, open in the same browser, could otherwise read
 * what is typed into the app.
 */
const isOwnPage = ({ origin, host = '' }: IncomingHttpHeaders) =>
  [origin, `http://${host}`].every(
    (address) => !address || /^http:\/\/(localhost|127\.0\.0\.1|\[::1\])(:|$)/.test(address),
  );

const isOwnMachine = (address = '') => /^(::ffff:)?127\.|^::1$/.test(address);

/** Starts the agency's services. Their sample data belongs to the process: start one copy in each. */
export async function startServices({
  port = 0,
  latency = 0,
  dist = path.join(__dirname, '../dist'),
  isOpen = false,
}: Options = {}): Promise<{ address: string; close(): Promise<void> }> {
  const control = new Control(resetServices);
  const serveWeb = hostWeb(dist);
  resetServices();

  async function reply(request: IncomingMessage): Promise<Reply | null> {
    const method = request.method ?? 'GET';
    const host = `http://${request.headers.host ?? 'localhost'}`;
    const url = new URL(request.url ?? '/', host);
    if (method === 'OPTIONS') return { status: 204 };
    const text = await readText(request);

    if (url.pathname.startsWith('/__')) {
      const isOwn = isOwnMachine(request.socket.remoteAddress) && isOwnPage(request.headers);
      return isOwn ? control.answer(method, url, parse(text)) : { status: 403 };
    }

    const found = findService(url.pathname);
    if (found) {
      const body = parse(text);
      const { service, path: called } = found;
      const query = url.search.slice(1);
      control.remember({ method, path: called, query, headers: request.headers, body, at: new Date().toISOString() });
      const behaviour = control.take(called);
      if (behaviour) await control.holdUp(behaviour);
      if (latency) await new Promise((resolve) => setTimeout(resolve, latency));
      const call = { body: isRecord(body) ? body : {}, query: url.searchParams };
      const answer = await answerCall(service, method, called, call, behaviour);
      return answer && withWholeAddresses(answer, host);
    }

    if (/^\/(images|themes|vi)\//.test(url.pathname)) {
      const headers = { 'Cache-Control': 'public, max-age=86400' };
      const body = await findPicture(url.pathname);
      return { status: 200, type: pictureType(body), body, headers };
    }
    const pathname = decode(url.pathname);
    if (pathname === undefined) return { status: 400 };
    const page = findVideo(pathname) ?? findVoucher(pathname) ?? findPage(method, url, text);
    return page ?? serveWeb(pathname, String(request.headers['accept-encoding'] ?? ''));
  }

  const server = createServer((request, response) => {
    reply(request)
      .catch((error: unknown) => {
        console.error(`${request.method} ${request.url} failed:`, error);
        return json(500, { success: false });
      })
      .then((answer) => send(response, answer));
  });
  // Unless asked to, lets in this machine alone: what travellers type is kept in memory.
  server.on('connection', (socket) => isOpen || isOwnMachine(socket.remoteAddress) || socket.destroy());
  // A browser quietly repeats a call when a kept connection breaks; a dropped call has to stay dropped.
  server.maxRequestsPerSocket = 1;

  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, resolve));
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

async function readText(request: IncomingMessage) {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part as Buffer);
  return Buffer.concat(parts).toString('utf8');
}

/** Parses the JSON of a body; anything else stays a text. */
function parse(text: string): unknown {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function decode(pathname: string): string | undefined {
  try {
    return decodeURIComponent(pathname);
  } catch {
    return undefined;
  }
}

/** Sample data names pictures and files by their path; a phone needs the host too, as it knows it. */
const withWholeAddresses = (answer: Reply, host: string): Reply => ({
  ...answer,
  body: String(answer.body ?? '').replace(/"\/(images|stores|bank|videos|vouchers|embed)\//g, `"${host}/$1/`),
});

function send(response: ServerResponse, answer: Reply | null) {
  if (!answer) return response.destroy();
  const { status, type, body = '', headers, breaksOff } = answer;
  const length = String(Buffer.byteLength(body));
  response.writeHead(status, {
    ...openToApps,
    'Content-Length': length,
    ...(type && { 'Content-Type': type }),
    ...headers,
  });
  if (breaksOff) response.write(body.slice(0, body.length / 2), () => response.destroy());
  else response.end(body);
}
