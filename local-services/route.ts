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

/** Thrown when a call has taken effect but its answer is lost: the connection is cut. */
export class LostAnswer extends Error {}

/** Thrown when the service itself breaks down: a 500. */
export class Breakdown extends Error {}

/** Returned in place of data to send a reply as it is, such as a page. */
export class Whole {
  constructor(readonly reply: Reply) {}
}

/** Route of the mobile API, such as "POST /hotel/search". What `answer` returns becomes the envelope's `data`. */
export interface Route {
  call: `${'GET' | 'POST'} /${string}`;
  answer(call: Call): unknown;
}

/** Area of the services. `reset` restores its sample data. */
export interface Area {
  routes: Route[];
  reset?(): void;
}
