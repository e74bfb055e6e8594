// Writes src/core/records/answer-kinds.ts: what the calls of src/core/services are declared to answer. Run it after
// changing a call or a record: node scripts/answer-kinds.mjs. With --check it only tells whether that is still to be done.
import fs from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

import { format, resolveConfig } from 'prettier';
import ts from 'typescript';

const root = path.resolve(path.dirname(fileURLToPath(import.meta.url)), '..');
const target = path.join(root, 'src/core/records/answer-kinds.ts');
const services = path.join(root, 'src/core/services');
const files = fs.readdirSync(services).filter((file) => !file.includes('.test.'));
const program = ts.createProgram(
  files.map((file) => path.join(services, file)),
  {
    strict: true,
    skipLibCheck: true,
    types: [],
    paths: { '@/*': [`${root}/src/*`] },
    target: ts.ScriptTarget.ES2022,
    module: ts.ModuleKind.ESNext,
    moduleResolution: ts.ModuleResolutionKind.Bundler,
  },
);
const checker = program.getTypeChecker();

/** Members of each record by what they can be. The first row holds the paths, and the envelope of most answers. */
const table = { paths: {} };
const names = new Map();

const is = (type, flags) => (type.flags & flags) !== 0;
const isOpen = (type) => is(type, ts.TypeFlags.Any | ts.TypeFlags.Unknown | ts.TypeFlags.InstantiableNonPrimitive);

/** What a type allows: "string", "number", "boolean", "null", "any" or a record's name, with "[]" behind it in a list. */
function kindsOf(type, place) {
  if (type.isUnion()) return type.types.flatMap((each) => kindsOf(each, place));
  if (isOpen(type)) return ['any'];
  if (is(type, ts.TypeFlags.BooleanLike)) return ['boolean'];
  if (is(type, ts.TypeFlags.Undefined | ts.TypeFlags.Never)) return [];
  if (is(type, ts.TypeFlags.Null)) return ['null'];
  if (checker.isTypeAssignableTo(type, checker.getStringType())) return ['string'];
  if (checker.isTypeAssignableTo(type, checker.getNumberType())) return ['number'];
  if (checker.isArrayType(type) || checker.isTupleType(type)) {
    return checker.getTypeArguments(type).flatMap((entry) => kindsOf(entry, place).map((kind) => `${kind}[]`));
  }
  return [nameOf(type, place)];
}

/** Notes what a member of a record, or a path, can be. */
function note(record, member, ...types) {
  const place = record === 'paths' ? member : `${record}.${member}`;
  const all = new Set(types.flatMap((type) => kindsOf(type, place)).sort());
  const kinds = [...all].filter((kind) => !all.has('any') || !['string', 'number'].includes(kind)).join(' or ');
  table[record][kinds] = [table[record][kinds], member].join(' ').trim();
}

/** Name of a record, whose members are noted when it is first met. Without a name of its own it is called by its place. */
function nameOf(type, place) {
  if (names.has(type)) return names.get(type);
  const own = checker.typeToString(type, undefined, ts.TypeFormatFlags.NoTruncation);
  let name = /^\w+(<.*>)?$/.test(own) ? own : place;
  while (name in table) name += "'";
  names.set(type, name);
  table[name] = {};
  for (const member of checker.getPropertiesOfType(type)) note(name, member.name, checker.getTypeOfSymbol(member));
  const others = checker.getIndexTypeOfType(type, ts.IndexKind.String);
  if (others && !isOpen(others)) note(name, '*', others);
  return name;
}

/** Reads an address as far as the code tells it: "*" stands for what is put in at run time. */
function readAddress(expression) {
  if (ts.isStringLiteralLike(expression)) return expression.text;
  if (ts.isTemplateExpression(expression)) {
    const spans = expression.templateSpans.map((span) => readAddress(span.expression) + span.literal.text);
    return expression.head.text + spans.join('');
  }
  if (ts.isBinaryExpression(expression) && expression.operatorToken.kind === ts.SyntaxKind.PlusToken) {
    return readAddress(expression.left) + readAddress(expression.right);
  }
  const { initializer } = checker.getSymbolAtLocation(expression)?.valueDeclaration ?? {};
  return initializer ? readAddress(initializer) : '*';
}

/** Types of the answers by path. A call has a path as its first argument and, at once or when called again, a promise. */
const answers = {};

function findCalls(node) {
  ts.forEachChild(node, findCalls);
  if (!ts.isCallExpression(node) || !node.arguments.length) return;
  const [, called] = /^\*?(\/[^?]*)/.exec(readAddress(node.arguments[0])) ?? [];
  if (!called) return;
  const type = checker.getTypeAtLocation(node);
  const result = type.getCallSignatures()[0]?.getReturnType() ?? type;
  const answer = checker.getAwaitedType(result);
  if (answer !== result && !isOpen(answer)) (answers[called] ??= new Set()).add(answer);
}

const envelope = checker.getSymbolAtLocation(program.getSourceFile(path.join(root, 'src/core/records/envelope.ts')));
note('paths', 'envelope', checker.getDeclaredTypeOfSymbol(envelope.exports.get('AppApiEnvelope')));
for (const file of program.getRootFileNames()) findCalls(program.getSourceFile(file));
for (const [called, types] of Object.entries(answers)) note('paths', called, ...types);

const text = `// Written by scripts/answer-kinds.mjs: what each path answers, then what the members of each record can be.
export const answerKinds: Record<string, Record<string, string>> = ${JSON.stringify(table)};
`;
const written = await format(text, { ...(await resolveConfig(target)), filepath: target });
if (!process.argv.includes('--check')) {
  fs.writeFileSync(target, written);
  console.log(`${Object.keys(answers).length} calls, ${Object.keys(table).length - 1} records`);
} else if (fs.readFileSync(target, 'utf8').replaceAll('\r', '') !== written) {
  console.error('A call or a record has changed: run node scripts/answer-kinds.mjs');
  process.exit(1);
}
