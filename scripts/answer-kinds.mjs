// Gathers what the members of src/core/records hold into answer-kinds.ts beside them; run it after changing a record:
// node scripts/answer-kinds.mjs. With --check it only tells whether that is still to be done.
import fs from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

import { format, resolveConfig } from 'prettier';
import ts from 'typescript';

const root = path.resolve(path.dirname(fileURLToPath(import.meta.url)), '..');
const folder = path.join(root, 'src/core/records');
const target = path.join(folder, 'answer-kinds.ts');

/** Kinds by name: those of the member itself, and those of its entries if it is a list. */
const members = new Map();
const seen = new Set();

/** What the app sends, or keeps to itself: a name may mean something else there. */
const isOwn = (type) => /(Request|Params|Counts)$/.test((type.aliasSymbol ?? type.symbol)?.name ?? '');

const isOf = (type, flag) => (type.flags & flag) !== 0;

function noteKinds(type, kinds, entries) {
  if (type.isUnion()) return type.types.forEach((each) => noteKinds(each, kinds, entries));
  if (isOf(type, ts.TypeFlags.Undefined | ts.TypeFlags.Null)) return;
  if (isOf(type, ts.TypeFlags.StringLike)) return void kinds.add('text');
  if (isOf(type, ts.TypeFlags.NumberLike)) return void kinds.add('number');
  if (isOf(type, ts.TypeFlags.BooleanLike)) return void kinds.add('flag');
  if (checker.isArrayType(type) || checker.isTupleType(type)) {
    kinds.add('list');
    checker.getTypeArguments(type).forEach((entry) => noteKinds(entry, entries, new Set()));
    return;
  }
  if (!isOf(type, ts.TypeFlags.Object | ts.TypeFlags.Intersection)) return void kinds.add('any');
  const isNamed = checker.getPropertiesOfType(type).length > 0;
  const dictionary = isNamed ? undefined : checker.getIndexTypeOfType(type, ts.IndexKind.String);
  kinds.add(dictionary ? 'dictionary' : 'record');
  if (dictionary) noteKinds(dictionary, new Set(), new Set());
  readMembers(type);
}

function readMembers(type) {
  if (seen.has(type) || isOwn(type)) return;
  seen.add(type);
  for (const member of checker.getPropertiesOfType(type)) {
    const { kinds, entries } = members.get(member.name) ?? { kinds: new Set(), entries: new Set() };
    members.set(member.name, { kinds, entries });
    noteKinds(checker.getTypeOfSymbol(member), kinds, entries);
  }
}

const files = fs.readdirSync(folder).map((file) => path.join(folder, file));
const program = ts.createProgram(files, {
  strict: true,
  skipLibCheck: true,
  types: [],
  baseUrl: root,
  paths: { '@/*': ['src/*'] },
  moduleResolution: ts.ModuleResolutionKind.Bundler,
  module: ts.ModuleKind.ESNext,
});
const checker = program.getTypeChecker();
for (const file of files.filter((each) => each !== target && !each.includes('.test.'))) {
  const module = checker.getSymbolAtLocation(program.getSourceFile(file));
  for (const symbol of module ? checker.getExportsOfModule(module) : []) {
    const type = checker.getDeclaredTypeOfSymbol(symbol);
    if (isOf(type, ts.TypeFlags.Object)) noteKinds(type, new Set(), new Set());
  }
}

const groups = new Map();
for (const [name, { kinds, entries }] of members) {
  // Whatever comes for a flag is as good as yes or no.
  if (kinds.has('any') || kinds.has('flag') || !/^\w+$/.test(name)) continue;
  const [own, listed] = [kinds, entries].map((each) => [...each].sort().join(' '));
  const key = listed && !entries.has('any') ? `${own} of ${listed}` : own;
  groups.set(key, [...(groups.get(key) ?? []), name]);
}
const rows = [...groups].sort().map(([key, names]) => `  '${key}':\n    '${names.sort().join(' ')}',`);
const text = `// Written by scripts/answer-kinds.mjs: what members of records hold, by their names.
export const answerKinds = {
${rows.join('\n')}
};
`;

const written = await format(text, { ...(await resolveConfig(target)), filepath: target });
if (!process.argv.includes('--check')) fs.writeFileSync(target, written);
else if (fs.readFileSync(target, 'utf8') !== written) {
  console.error('A record has changed: run node scripts/answer-kinds.mjs');
  process.exit(1);
}
