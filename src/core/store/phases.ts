import { createAction } from '@reduxjs/toolkit';

/**
 * The phases of an asynchronous operation, by its type text. The operations themselves live in the services,
 * which import the store, so a slice cannot import them.
 */
export function phasesOf<Result>(operation: string) {
  const meta = { requestId: '' };
  return {
    pending: createAction(`${operation}/pending`, () => ({ payload: undefined, meta })),
    fulfilled: createAction(`${operation}/fulfilled`, (payload: Result) => ({ payload, meta })),
    rejected: createAction(`${operation}/rejected`, (message?: string) => ({
      payload: undefined,
      error: { message },
      meta,
    })),
  };
}
