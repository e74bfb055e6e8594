// Reads what the Android build would hold from the packages that it links, with the tools that the build itself uses.
import { execFile } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';

import type { NativeModulePropertyShape, SchemaType } from '@react-native/codegen/lib/CodegenSchema';

import { cache, root } from '../places';

export interface NativeBuild {
  /** React Native's modules with their calls; true where the app expects an answer. */
  modules: Map<string, Map<string, boolean>>;
  expoModules: Map<string, ExpoModule>;
  /** All possible names of native views, and some more. */
  views: Set<string>;
}

/**
 * Everything here is read from Kotlin source by pattern, so it holds names only: no parameters, no
 * types, and nothing that tells a synchronous call from an asynchronous one.
 */
export interface ExpoModule {
  calls: string[];
  constants: string[];
  classes: string[];
  /** Of a module with several views. */
  viewNames: string[];
  /**
   * Present only where the source has a View block with a body. Events keep the names of the
   * source, such as onLoad.
   */
  view?: { props: string[]; events: string[] };
}

/**
 * A package without native code for Android has null here. readModules drops those first, and its
 * later non-null assertions depend on that.
 */
interface Linked {
  root: string;
  platforms: { android: { sourceDir: string } | null };
}

interface Resolved {
  modules: { projects: { sourceDir: string; modules: { classifier: string }[] }[] }[];
}

const run = promisify(execFile);
const packages = path.join(root, 'node_modules');
const toolkit = path.join(packages, 'react-native');
const codegen = path.join(packages, '@react-native/codegen/lib/cli/combine/combine-js-to-schema-cli.js');
const autolinking = path.join(packages, 'expo-modules-autolinking/bin/expo-modules-autolinking.js');

/**
 * The two readers don't need each other and run at once. The words that readModules collects for
 * its own check serve a second time here, as possible view names.
 */
export async function readNativeBuild(): Promise<NativeBuild> {
  const [{ modules, words }, expoModules] = await Promise.all([readModules(), readExpoModules()]);
  // The set mixes quoted strings with bare names that end in Spec. "RCTView" in quotes gives
  // RCTView, while NativeFooSpec doesn't match, gives an empty list and so disappears.
  const quoted = [...words].flatMap((word) => /"(\w+)"/.exec(word)?.[1] ?? []);
  // A module Foo with the view class BarView gives ViewManagerAdapter_Foo and
  // ViewManagerAdapter_Foo_BarView. The plain form is added for modules without any view too,
  // which does no more than widen the set.
  const expoViews = [...expoModules].flatMap(([name, { viewNames }]) =>
    [name, ...viewNames.map((view) => `${name}_${view}`)].map((each) => `ViewManagerAdapter_${each}`),
  );
  return { modules, expoModules, views: new Set(['RCTVirtualText', ...quoted, ...expoViews]) };
}

/**
 * The answer can exceed the 1 MB that execFile accepts by default, beyond which it stops the child
 * and rejects; hence the larger buffer. A failing tool rejects as well. The type is only asserted,
 * not checked.
 */
async function ask<Answer>(question: string): Promise<Answer> {
  const details = [autolinking, question, '--platform', 'android', '--json'];
  const { stdout } = await run(process.execPath, details, { cwd: root, maxBuffer: 1e8 });
  return JSON.parse(stdout) as Answer;
}

/**
 * Combines two sources: the schema tells which calls a specified module has, and the native code
 * tells whether Android implements it. Packages without a specification are added last.
 */
async function readModules() {
  const { dependencies } = await ask<{ dependencies: Record<string, Linked> }>('react-native-config');
  const linked = Object.values(dependencies).filter(({ platforms }) => platforms.android);
  const schema = await readSchema([path.join(toolkit, 'src'), ...linked.flatMap(specFolder)]);
  const folders = [
    path.join(toolkit, 'ReactAndroid/src/main'),
    ...linked.map(({ platforms }) => platforms.android!.sourceDir),
  ];
  // Joining the files with a line break keeps the last word of one from running into the first of
  // the next. Code without any match gives null, from which Set makes an empty set.
  const words = new Set(
    folders
      .flatMap(sourcesIn)
      .join('\n')
      .match(/\w+Spec\b|"\w+"/g),
  );

  const modules: NativeBuild['modules'] = new Map();
  for (const [spec, module] of Object.entries(schema.modules)) {
    // The schema lists components next to modules; this also narrows the type, so that
    // spec.methods can be read below.
    if (module.type !== 'NativeModule') continue;
    // C++ modules are part of every build; of the others Android has those that a class implements.
    const isThere = module.moduleName.endsWith('Cxx') || words.has(`${spec}Spec`);
    // The schema's key and the module's name can differ: a key NativeFoo is looked up as
    // NativeFooSpec, but stored under its moduleName, by which the app asks for it.
    if (isThere) modules.set(module.moduleName, new Map(module.spec.methods.map((call) => [call.name, isAsked(call)])));
  }
  for (const { platforms } of linked) {
    for (const [name, calls] of readOldModules(platforms.android!.sourceDir)) {
      // A specified module keeps its calls, since those come with full types. Among older modules
      // of the same name the first one read stays.
      if (!modules.has(name)) modules.set(name, calls);
    }
  }
  return { modules, words };
}

/** Older packages specify nothing: their module names itself and its calls in Java. */
const readOldModules = (folder: string) =>
  sourcesIn(folder).flatMap((source): [name: string, calls: Map<string, boolean>][] => {
    // Only a name returned as a literal is found. A source without one gives no entry, even if it
    // has calls.
    const name = /String getName\(\) *{\s*return "(\w+)"/.exec(source)?.[1];
    // The annotation must stand directly before "public void", and the parameters end at the first
    // closing parenthesis.
    const calls = source.matchAll(/@ReactMethod\s+public void (\w+)\(([^)]*)\)/g);
    // These methods return nothing, so an answer can only go through a parameter: "String path,
    // Callback done" gives true, "String path" alone gives false.
    return name ? [[name, new Map([...calls].map(([, call, given]) => [call!, /Promise|Callback/.test(given!)]))]] : [];
  });

/**
 * The tool writes its result to the file named before the folders, so the file may be read only
 * once the run has ended. Each run replaces the previous result.
 */
async function readSchema(folders: string[]): Promise<SchemaType> {
  const file = path.join(cache, 'native-modules.json');
  await run(process.execPath, [codegen, '--platform', 'android', file, ...folders]);
  return JSON.parse(readFileSync(file, 'utf8')) as SchemaType;
}

/**
 * Returns a list of one or none, so that flatMap leaves out packages that have no codegenConfig.
 */
function specFolder({ root: folder }: Linked): string[] {
  const { codegenConfig } = JSON.parse(readFileSync(path.join(folder, 'package.json'), 'utf8')) as {
    codegenConfig?: { jsSrcsDir: string };
  };
  return codegenConfig ? [path.join(folder, codegenConfig.jsSrcsDir)] : [];
}

/**
 * An answer is a callback among the parameters or any result other than void, whether a promise or
 * a plain value. The nullable wrapper comes off first, because params and the return type belong
 * to the function type inside it.
 */
function isAsked({ typeAnnotation: type }: NativeModulePropertyShape) {
  const call = type.type === 'NullableTypeAnnotation' ? type.typeAnnotation : type;
  const hasCallback = call.params.some(({ typeAnnotation }) => typeAnnotation.type === 'FunctionTypeAnnotation');
  return hasCallback || call.returnTypeAnnotation.type !== 'VoidTypeAnnotation';
}

const sourcesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(kt|java)$/.test(file))
    .map((file) => readFileSync(path.join(folder, file), 'utf8'));

/**
 * A classifier such as expo.modules.foo.FooModule leads to
 * src/main/java/expo/modules/foo/FooModule.kt within its project. If a file can't be read, the
 * whole call rejects.
 */
async function readExpoModules(): Promise<NativeBuild['expoModules']> {
  const { modules } = await ask<Resolved>('resolve');
  const files = modules.flatMap(({ projects }) =>
    projects.flatMap((project) =>
      project.modules.map(({ classifier }) =>
        path.join(project.sourceDir, 'src/main/java', `${classifier.replaceAll('.', '/')}.kt`),
      ),
    ),
  );
  return new Map(files.map((file) => readExpoModule(readFileSync(file, 'utf8'))));
}

/**
 * Reads the names and calls of an Expo module from its Kotlin source: Name("ExpoCrypto"),
 * AsyncFunction("digestStringAsync") …
 */
function readExpoModule(source: string): [name: string, module: ExpoModule] {
  // Accepts type arguments and a line break before the name: AsyncFunction<Int>("load") gives
  // load. The word boundary keeps Function from matching within AsyncFunction a second time.
  const named = (text: string, kinds: string) =>
    [...text.matchAll(new RegExp(`\\b(?:${kinds})(?:<[^(]*>)?\\(\\s*"(\\w+)"`, 'g'))].map((match) => match[1]!);
  // Takes the text from View( up to the first closing brace with the same indentation. Braces of
  // inner blocks are indented further and don't end it, so this relies on regularly formatted
  // source.
  const view = /\n( *)View\([\s\S]*?\n\1}/.exec(source)?.[0];
  // The quote is optional because a module may name itself through a constant. A source without
  // any Name( throws here.
  const name = /\bName\("?(\w+)/.exec(source)![1]!;
  // With Name(NAME) and val NAME = "ExpoFoo" this finds ExpoFoo. After a literal name there is
  // usually no such constant, and the name itself is used.
  const constant = new RegExp(`val ${name} = "(\\w+)"`).exec(source)?.[1];
  // Looks within the view's block only, so events that the module itself declares are not mistaken
  // for those of its view.
  const events = /\bEvents\(([^)]*)\)/.exec(view ?? '')?.[1] ?? '';
  return [
    constant ?? name,
    {
      calls: named(source, 'Function|AsyncFunction'),
      constants: named(source, 'Constant|Property'),
      classes: [...source.matchAll(/\bClass\("?(\w+)/g)].map((match) => match[1]!),
      viewNames: [...source.matchAll(/\bView\((\w+)::class/g)].map((match) => match[1]!),
      view: view === undefined ? undefined : { props: named(view, 'Prop'), events: events.match(/\w+/g) ?? [] },
    },
  ];
}
