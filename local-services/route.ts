import type { Reply } from './reply';

/** A call as a route sees it: the JSON body, the query, and the sample data that the call may change. */
export interface Call {
  body: Record<string, unknown>;
  query: URLSearchParams;
}

/** Thrown by a route; becomes an envelope with `success` false, or a 422 when it names fields. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly errors?: Record<string, string[]>,
    readonly errorCode?: number,
  ) {
    super(message);
  }
}

/** A wrong or outdated credential: a 401 with `errors`, which signs the member out. */
export class Unauthorised extends Refusal {}

/** Thrown when all is done but the caller never hears of it: the connection is cut. */
export class LostAnswer extends Error {}

/** Thrown when the service itself breaks down: a 500. */
export class Breakdown extends Error {}

/** Returned in place of data: it goes back as it is, a page for instance. */
export class Whole {
  constructor(readonly reply: Reply) {}
}

/** One call of the mobile API: "POST /hotel/search". What `answer` returns becomes the envelope's `data`. */
export interface Route {
  call: `${'GET' | 'POST'} /${string}`;
  answer(call: Call): unknown;
}

/** An area of the services. `reset` puts its sample data back. */
export interface Area {
  routes: Route[];
  reset?(): void;
}
