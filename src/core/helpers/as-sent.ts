/** What a server sent, whatever it sent: a text or list of another type is as good as none. */

export const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

export const listOf = <Entry>(value?: Entry[]) => (Array.isArray(value) ? value : []);
