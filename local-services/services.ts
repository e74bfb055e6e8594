/*
 * Finds the service and route for a call and turns what comes of it into a reply. `findService`
 * picks the service by the start of the address, then `answerCall` either plays the behaviour a
 * test has set or runs the route. Data and failures alike pass through the service's own wrapping,
 * so a route need not know which form its callers expect. A null reply means that the connection
 * is cut.
 */
import type { AppApiEnvelope } from '@/core/records/envelope';
import type { Behaviour } from './control';
import { airports } from './flights/airports';
import { cardCheck } from './flights/payment';
import { flightPlatform } from './flights/platform';
import { forms } from './forms';
import { home } from './home';
import { hotels } from './hotels';
import { member } from './member';
import { json, type Reply } from './reply';
import { reservation } from './reservation';
import { Breakdown, LostAnswer, Refusal, Unauthorised, Whole, type Area, type Call } from './route';
import { tours } from './tours';
import { wait } from './wait';

type Problem = Pick<AppApiEnvelope, 'message' | 'errors' | 'errorCode'>;

interface Service {
  base: string;
  areas: Area[];
  wrap(data: unknown): unknown;
  wrapFailure(problem: Problem): unknown;
  /** HTTP status of a plain refusal. */
  refused: 200 | 400;
}

const tracking: Area = { routes: [{ call: 'POST /push/hardal', answer: () => ({}) }] };

const mobileApi: Service = {
  base: '/api/v2/mobile',
  areas: [home, hotels, airports, member, forms, reservation, tours, cardCheck],
  // Missing data becomes null, since JSON would leave an undefined field out of the envelope.
  wrap: (data): AppApiEnvelope => ({ success: true, data: data ?? null }),
  wrapFailure: (problem): AppApiEnvelope => ({ success: false, ...problem }),
  refused: 200,
};

/**
 * No envelope: the data goes out bare, and a failure keeps only its message, without field errors
 * or code.
 */
const plain = {
  wrap: (data: unknown) => data ?? null,
  wrapFailure: ({ message }: Problem) => ({ ErrorMessage: message }),
  refused: 400 as const,
};

export const services: Service[] = [
  mobileApi,
  { base: '/gtc', areas: [flightPlatform], ...plain },
  { base: '', areas: [tracking], ...plain },
];

/**
 * Areas without a `reset` are skipped.
 */
export const resetServices = () => services.forEach(({ areas }) => areas.forEach((area) => area.reset?.()));

/** Service of an address, and the path there; undefined for pages and pictures. */
export function findService(pathname: string) {
  // An empty base would match every address, so that service is recognised by '/push/'. The slash
  // after a base keeps '/gtcx' from passing as '/gtc'.
  const service = services.find(({ base }) => (base ? pathname.startsWith(`${base}/`) : pathname.startsWith('/push/')));
  // '/api/v2/mobile/home/index' becomes '/home/index', while '/push/hardal' stays whole.
  return service && { service, path: pathname.slice(service.base.length) };
}

/** Answers a call, as a test has requested or as usual. null cuts the connection. */
export async function answerCall(
  service: Service,
  method: string,
  path: string,
  call: Call,
  behaviour?: Behaviour,
): Promise<Reply | null> {
  // The wait comes before the choice of answer, so any kind can be delayed, even a dropped call.
  if (behaviour) await wait(behaviour.ms ?? 0);
  const { message, errorCode } = behaviour ?? {};
  // Undefined brings a default error under `form`; null is kept, and becomes no errors at all
  // further down.
  const errors =
    behaviour?.errors === undefined ? { form: [message ?? 'Bilgilerinizi kontrol ediniz.'] } : behaviour.errors;
  const fail = (status: number, problem: Problem) => json(status, service.wrapFailure(problem));

  switch (behaviour?.kind) {
    case 'refuse':
      return fail(service.refused, { message, errorCode });
    case 'fields':
      return fail(422, { message, errors: errors ?? undefined, errorCode });
    case 'unauthorised':
      return fail(401, { message, errors: errors ?? undefined, errorCode });
    case 'error':
      return fail(500, { message, errorCode });
    case 'nonsense':
      return { status: 200, type: 'text/html', body: '<html><body>502 Bad Gateway</body></html>' };
    case 'half': {
      // The route does run, so its changes to the sample data stay although the answer breaks off.
      // With 'drop' it never runs.
      const whole = await answerAsUsual(service, method, path, call);
      return whole && { ...whole, breaksOff: true };
    }
    case 'drop':
      return null;
    case 'answer':
      return json(200, service.wrap(behaviour.data));
    default:
      // Also reached by 'slow', which has no case of its own: after the wait it is an ordinary
      // call.
      return answerAsUsual(service, method, path, call);
  }
}

async function answerAsUsual(service: Service, method: string, path: string, call: Call): Promise<Reply | null> {
  // Method and path must match exactly; if two areas had the same call, the earlier one would
  // answer.
  const route = service.areas.flatMap(({ routes }) => routes).find((each) => each.call === `${method} ${path}`);
  if (!route) return json(404, service.wrapFailure({ message: `Böyle bir servis yok: ${method} ${path}` }));
  try {
    const answer = await route.answer(call);
    return answer instanceof Whole ? answer.reply : json(200, service.wrap(answer));
  } catch (error) {
    // LostAnswer and Breakdown are no Refusals, so they must be sorted out before the check below,
    // which logs whatever is left as unexpected and hides its message from the caller.
    if (error instanceof LostAnswer) return null;
    if (error instanceof Breakdown) return json(500, service.wrapFailure({ message: error.message }));
    if (!(error instanceof Refusal)) {
      console.error(`${method} ${path} failed:`, error);
      return json(500, service.wrapFailure({ message: 'Beklenmedik bir hata oluştu.' }));
    }
    const { message, errors, errorCode } = error;
    // Unauthorised comes first because it may carry errors too and would otherwise end as a 422,
    // which does not sign the member out.
    const status = error instanceof Unauthorised ? 401 : errors ? 422 : service.refused;
    return json(status, service.wrapFailure({ message, errors, errorCode }));
  }
}
