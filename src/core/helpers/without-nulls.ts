/**
 * What a server sent, with null as good as missing: members that are null are taken out, and so are null entries of
 * lists. Then every default works, and no screen meets a null where it expects a record. Records are changed in place.
 */
export function withoutNulls(value: unknown): unknown {
  if (value === null) return undefined;
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutNulls);
  if (typeof value !== 'object') return value;
  const record = value as Record<string, unknown>;
  for (const name in record) {
    if (record[name] === null) delete record[name];
    else record[name] = withoutNulls(record[name]);
  }
  return record;
}
