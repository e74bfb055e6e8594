import { setTimeout as pause } from 'node:timers/promises';

import { listFlightPayments } from './flights/payment';
import { json, type Reply } from './reply';
import { listBookings } from './reservation';

export interface ReceivedRequest {
  method: string;
  /** Path below the API's base: "/hotel/search". */
  path: string;
  query: string;
  headers: Record<string, string | string[] | undefined>;
  body: unknown;
  at: string;
}

const kinds = ['refuse', 'fields', 'unauthorised', 'error', 'nonsense', 'half', 'drop', 'slow', 'answer'] as const;

/** How a path answers in place of its usual way. README.md tells what each kind does. */
export interface Behaviour {
  path: string;
  kind: (typeof kinds)[number];
  /** Number of calls it applies to; without it until the behaviours are deleted. */
  times?: number;
  ms?: number;
  /** Holds the answer back until the test releases it, so that slow machines have all the time they need. */
  isHeld?: boolean;
  message?: string;
  /** null for a 401 without any. */
  errors?: Record<string, string[]> | null;
  errorCode?: number;
  data?: unknown;
}

const REMEMBERED = 5000;
const PATIENCE_MS = 10_000;

const secretKeys =
  /password$|^(bin|cardBinNum|code|otpCode|postResponseWithJson|cvc|year|month)$|^(creditCard|card(Holder|Owner|Number|Exp|Cvv)|cvv)/i;

const mask = (key: string, value: unknown) => (/card.*number$/i.test(key) ? `***${String(value).slice(-4)}` : '***');

/** Masks secrets. A card keeps its last four digits, to be told from others. */
function withoutSecrets(body: unknown): unknown {
  if (typeof body !== 'object') return body ? '(no JSON)' : body;
  return JSON.parse(JSON.stringify(body), (key, value) => (secretKeys.test(key) && value ? mask(key, value) : value));
}

const queryWithoutSecrets = (query: string) =>
  query.replace(/([^&=]+)=([^&]+)/g, (pair, key: string, value) =>
    secretKeys.test(key) ? `${key}=${mask(key, value)}` : pair,
  );

/** Lets tests read what reached the services, and change their answers. */
export class Control {
  private requests: ReceivedRequest[] = [];
  private behaviours: Behaviour[] = [];
  private held: { path: string; go: () => void }[] = [];

  constructor(private readonly reset: () => void) {}

  remember(request: ReceivedRequest) {
    const query = queryWithoutSecrets(request.query);
    this.requests.push({ ...request, query, body: withoutSecrets(request.body) });
    if (this.requests.length > REMEMBERED) this.requests.shift();
  }

  /** The behaviour for the next call of a path: counted ones in their order, then the newest without a count. */
  take(path: string): Behaviour | undefined {
    const own = this.behaviours.filter((behaviour) => behaviour.path === path);
    const counted = own.find(({ times }) => times !== undefined);
    if (!counted) return own.at(-1);
    counted.times! -= 1;
    if (counted.times! <= 0) this.behaviours = this.behaviours.filter((behaviour) => behaviour !== counted);
    return counted;
  }

  /** Resolves when the call may be answered. */
  async holdUp({ path, isHeld }: Behaviour) {
    if (isHeld) await new Promise<void>((go) => this.held.push({ path, go }));
  }

  answer(method: string, url: URL, body: unknown): Reply | Promise<Reply> {
    switch (`${method} ${url.pathname}`) {
      case 'GET /__requests': {
        const path = url.searchParams.get('path');
        return json(200, path ? this.requests.filter((request) => request.path === path) : this.requests);
      }
      case 'DELETE /__requests':
        this.requests = [];
        return json(200, {});
      case 'GET /__bookings':
        return json(200, [...listBookings(), ...listFlightPayments()]);
      case 'POST /__behaviour':
        return this.add(body as Behaviour);
      case 'DELETE /__behaviour':
        this.behaviours = [];
        this.letGo(() => true);
        return json(200, {});
      case 'POST /__go':
        return this.waitAndLetGo((body as { path: string }).path);
      case 'POST /__reset':
        this.reset();
        return json(200, {});
      default:
        return json(404, { message: `There is no ${method} ${url.pathname}.` });
    }
  }

  /** Waits for a held call, which may still be on its way here, and releases it. */
  private async waitAndLetGo(path: string): Promise<Reply> {
    for (const end = Date.now() + PATIENCE_MS; !this.held.some((call) => call.path === path); await pause(20)) {
      if (Date.now() > end) return json(400, { message: `No call of ${path} is held.` });
    }
    for (const behaviour of this.behaviours) if (behaviour.path === path) behaviour.isHeld = false;
    this.letGo((call) => call.path === path);
    return json(200, {});
  }

  private letGo(isMeant: (call: { path: string }) => boolean) {
    const calls = this.held.filter(isMeant);
    this.held = this.held.filter((call) => !calls.includes(call));
    for (const { go } of calls) go();
  }

  /** Adds a behaviour. An invalid one is refused, so that a typing error fails the test. */
  private add(behaviour: Partial<Behaviour> | null): Reply {
    const { path, kind, times } = behaviour ?? {};
    if (!path?.startsWith('/')) return json(400, { message: 'A behaviour needs a path such as "/hotel/search".' });
    if (!kind || !kinds.includes(kind)) return json(400, { message: `Kinds are ${kinds.join(', ')}.` });
    if (times !== undefined && !(times > 0)) return json(400, { message: 'times is a number above 0.' });
    this.behaviours.push({ ...behaviour, path, kind });
    return json(200, {});
  }
}
