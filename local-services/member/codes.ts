import { randomUUID } from 'node:crypto';

/** What every one-time code reads here. */
const CODE = '123456';

/** The newest code of each e-mail address or phone number. */
const sent = new Map<string, { token: string; endsAt: number }>();

export function sendCode(to: string, minutes: number) {
  const token = randomUUID();
  sent.set(to, { token, endsAt: Date.now() + minutes * 60_000 });
  return { token };
}

export function isRightCode(token: unknown, code: unknown): boolean {
  const newest = [...sent.values()].find((each) => each.token === token);
  return !!newest && newest.endsAt > Date.now() && code === CODE;
}

export const forgetCodes = () => sent.clear();
