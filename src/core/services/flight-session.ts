import { settings } from '@/core/settings';
import { store } from '@/core/store';
import { selectAuthId } from '@/core/store/auth';

import { createSession, sessionAvailable } from './flight-operations';

const agency = { AgencyId: settings.AGENCY_ID, Password: settings.AGENCY_PASSWORD };

async function findSession(): Promise<string> {
  const heldId = () => selectAuthId(store.getState());
  const held = heldId();
  // Only a session that has surely ended is dropped; without an answer the old one stays in use.
  if (held) await store.dispatch(sessionAvailable(held));
  if (heldId()) return heldId()!;
  const session = await store.dispatch(createSession(agency)).unwrap();
  if (!session?.AuthId) throw new Error('Failed to create session');
  return session.AuthId;
}

let finding: Promise<string> | undefined;

/** Session of the flight platform: the current one if it is still alive, else a new one. */
export function getSession(): Promise<string> {
  finding ??= findSession().finally(() => (finding = undefined));
  return finding;
}
