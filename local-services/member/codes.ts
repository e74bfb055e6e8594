import { randomUUID } from 'node:crypto';

/** The only one-time code. */
const CODE = '123456';

/** Time for which a verified address is trusted: the sign-up form that follows takes a while. */
const TRUST_MS = 30 * 60_000;

/** The newest code of each e-mail address or phone number. */
const sent = new Map<string, { token: string; endsAt: number }>();
/** Addresses whose owner has typed the code, with the end of that trust. */
const verified = new Map<string, number>();

export function sendCode(to: string, minutes: number) {
  const token = randomUUID();
  sent.set(to, { token, endsAt: Date.now() + minutes * 60_000 });
  return { token };
}

/** Checks a code, which only counts for the way by which it was sent. */
export function verifyCode(way: 'email' | 'sms', token: unknown, code: unknown) {
  const [address, newest] = [...sent].find(([, each]) => each.token === token) ?? [];
  const isRight =
    !!newest && newest.endsAt > Date.now() && code === CODE && address!.includes('@') === (way === 'email');
  if (isRight) verified.set(address!, Date.now() + TRUST_MS);
  return { verified: isRight };
}

/** Whether the owner of an address has recently answered with this code. */
export const isVerified = (address: string, code: unknown = CODE) =>
  code === CODE && (verified.get(address) ?? 0) > Date.now();

/** Ends the trust once the code has served its purpose: the next time takes a new one. */
export const expire = (...addresses: string[]) => addresses.forEach((address) => verified.delete(address));

export function forgetCodes() {
  sent.clear();
  verified.clear();
}
