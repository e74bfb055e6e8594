/** What a server sent, whatever it sent: a text or list of another type is as good as none. */

export const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

export const listOf = <Entry>(value?: Entry[]) => (Array.isArray(value) ? value : []);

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
