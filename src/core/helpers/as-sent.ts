/** What a server sent, whatever it sent: a text or list of another type is as good as none. */

export const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

export const listOf = <Entry>(value?: Entry[]) => (Array.isArray(value) ? value : []);

/**
 * Takes out members of these names, at any depth, that should be lists and aren't: every default then works. Records are
 * changed in place.
 */
export function withoutFalseLists<Answer>(answer: Answer, names: ReadonlySet<string>): Answer {
  if (typeof answer !== 'object' || answer === null) return answer;
  const record = answer as Record<string, unknown>;
  for (const name in record) {
    if (names.has(name) && !Array.isArray(record[name])) delete record[name];
    else withoutFalseLists(record[name], names);
  }
  return answer;
}

/** Throws unless the answer is a list. */
export function wantList<Entry>(answer?: Entry[]) {
  if (!Array.isArray(answer)) throw new Error('The answer is no list');
  return answer;
}

/** Throws unless the answer is a record. */
export function wantRecord<Answer extends object>(answer?: Answer) {
  if (typeof answer !== 'object' || Array.isArray(answer)) throw new Error('The answer is no record');
  return answer;
}
