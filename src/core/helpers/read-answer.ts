import { answerKinds } from '@/core/records/answer-kinds';

import { devLog } from './dev-log';

/** What a value can be, as the table writes it: "Hotel[] or string". */
interface Kind {
  choices: string[];
  /** Kind of a list's entries. */
  entries?: string;
  /** Kinds of a record's members. "*" stands for all that aren't named. */
  members?: Map<string, string>;
}

const kinds = new Map<string, Kind>();

function parseKind(kind: string): Kind {
  const choices = kind.split(' or ');
  const entries = choices.filter((each) => each.endsWith('[]')).map((each) => each.slice(0, -2));
  const records = choices.filter((each) => each in answerKinds);
  const members = new Map<string, string>();
  for (const [own, names] of records.flatMap((each) => Object.entries(answerKinds[each]!))) {
    for (const name of names.split(' ')) members.set(name, members.has(name) ? `${members.get(name)} or ${own}` : own);
  }
  return {
    choices,
    entries: entries.length ? entries.join(' or ') : undefined,
    members: records.length ? members : undefined,
  };
}

function getKind(kind: string) {
  const parsed = kinds.get(kind) ?? parseKind(kind);
  kinds.set(kind, parsed);
  return parsed;
}

/** Flags as some servers write them. */
const flags = new Map<unknown, boolean>([
  [1, true],
  ['1', true],
  ['true', true],
  [0, false],
  ['0', false],
  ['false', false],
]);

const isEmpty = (value: unknown) => typeof value === 'object' && !Object.keys(value ?? {}).length;

/** Whether it is a record with members of its own, and no map. */
function isRecord(kind: string) {
  const { members } = getKind(kind);
  return !!members?.size && !members.has('*');
}

/** Whether all its members are named by numbers: a list that has lost an entry is often written so. */
const isNumbered = (record: object) => /^\d+(,\d+)*$/.test(Object.keys(record).join());

/** Finds what a path answers, or an address that ends in it. "*" stands for what was put in at run time. */
function kindAt(address: string) {
  const [path = ''] = address.split('?');
  const paths = getKind('paths').members!;
  const isEnd = (end: string) => new RegExp(`${end.replace(/\*/g, '[^/]+')}$`).test(path);
  return paths.get(path) ?? [...paths].find(([end]) => isEnd(end))?.[1];
}

/**
 * Holds an answer to the record that its path is declared to answer: whatever is null or can't be what the record says is
 * missing. So every default works, and no screen meets a list where it draws a text. Members that the record doesn't name
 * stay as they came. Records are changed in place.
 */
export function readAnswer<Answer>(path: string, answer: unknown) {
  const missing = new Set<string>();

  function read(value: unknown, kind: string, name: string): unknown {
    const { choices, entries, members } = getKind(kind);
    const type = value === null ? 'null' : Array.isArray(value) ? 'list' : typeof value;
    if (choices.includes(type)) return value;
    if (entries !== undefined && (type === 'list' || (type === 'object' && isNumbered(value as object)))) {
      const list = Object.values(value as object).map((each) => read(each, entries, name));
      return list.filter((each) => each !== undefined);
    }
    if (members && type === 'object') return readMembers(value as Record<string, unknown>, members);
    // Many servers write a map as a list when it is empty, or when its keys are 0, 1, 2.
    if (members?.has('*') && Array.isArray(value)) return readMembers({ ...value }, members);
    if (type === 'number' && choices.includes('string')) return String(value);
    if (type === 'string' && choices.includes('number') && String(value).trim() && Number.isFinite(Number(value))) {
      return Number(value);
    }
    if (type !== 'null' && choices.includes('any')) return value;
    // Anything else for a flag stays: it counts as set, but proves nothing.
    if (type !== 'null' && value !== '' && choices.includes('boolean')) return flags.get(value) ?? value;
    missing.add(`${name} (${type})`);
    return undefined;
  }

  function readMembers(record: Record<string, unknown>, members: Map<string, string>) {
    for (const name of Object.keys(record)) {
      const kind = members.get(name) ?? members.get('*');
      if (!kind) continue;
      // Many servers write a record that isn't there as an empty one.
      const value = isEmpty(record[name]) && isRecord(kind) ? null : record[name];
      const member = read(value, kind, name);
      if (member === undefined) delete record[name];
      else record[name] = member;
    }
    return record;
  }

  const kind = kindAt(path);
  const held = kind && answer !== undefined ? read(answer, kind, kind) : answer;
  if (missing.size) devLog('Missing in an answer:', ...missing);
  return held as Answer;
}

/** Throws if an answer is missing, where nothing can be done without it. */
export function wantAnswer<Answer>(answer?: Answer) {
  if (answer === undefined) throw new Error('The answer is missing');
  return answer;
}
