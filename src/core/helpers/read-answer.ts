import { answerKinds } from '@/core/records/answer-kinds';

interface Expected {
  kinds?: string[];
  /** Of a list's entries. */
  entries?: string[];
}

const expected = new Map<string, Expected>();
for (const [group, names] of Object.entries(answerKinds)) {
  const [kinds, entries] = group.split(' of ').map((each) => each.split(' '));
  for (const name of names.split(' ')) expected.set(name, { kinds, entries });
}

function kindOf(value: unknown) {
  if (Array.isArray(value)) return 'list';
  return { string: 'text', number: 'number', object: 'record' }[typeof value as string] ?? 'flag';
}

/** A value of another kind than expected is missing, unless it says the same as a text or number. */
function fit(value: unknown, kinds?: string[]) {
  const kind = kindOf(value);
  if (!kinds || kinds.includes(kind) || (kind === 'record' && kinds.includes('dictionary'))) return value;
  if (kind === 'number' && kinds.includes('text')) return String(value);
  if (kind === 'text' && kinds.includes('number') && String(value).trim() && Number.isFinite(Number(value))) {
    return Number(value);
  }
  return undefined;
}

/**
 * What a server sent, with everything as good as missing that is null or can't be what its record says. Then every default
 * works, and no screen meets a list where it draws a text. Records are changed in place.
 */
export function readAnswer(sent: unknown, { kinds, entries }: Expected = {}): unknown {
  const value = sent === null ? undefined : fit(sent, kinds);
  if (typeof value !== 'object') return value;
  if (Array.isArray(value)) {
    return value.map((entry) => readAnswer(entry, { kinds: entries })).filter((entry) => entry !== undefined);
  }
  const record = value as Record<string, unknown>;
  // The names in a dictionary are the server's own.
  const isDictionary = kinds?.includes('dictionary');
  for (const name in record) {
    const member = readAnswer(record[name], isDictionary ? undefined : expected.get(name));
    if (member === undefined) delete record[name];
    else record[name] = member;
  }
  return record;
}
