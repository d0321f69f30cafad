import { readFileSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join, resolve } from 'node:path';
import { compileFunction } from 'node:vm';
import ts from 'typescript';

const root = resolve(__dirname, '../..');

/** What the modules find in place of the process's own. */
export interface Globals {
  readonly Date: DateConstructor;
  readonly performance: { now(): number };
  readonly setTimeout: (work: (...given: unknown[]) => void, ms?: number, ...given: unknown[]) => unknown;
  readonly clearTimeout: (id?: unknown) => void;
}
const names = ['Date', 'performance', 'setTimeout', 'clearTimeout'] as const;

type Run = (
  require: (name: string) => unknown,
  module: object,
  exports: object,
  folder: string,
  ...globals: unknown[]
) => void;
const compiled = new Map<string, Run>();

const options: ts.CompilerOptions = {
  module: ts.ModuleKind.CommonJS,
  target: ts.ScriptTarget.ESNext,
  jsx: ts.JsxEmit.ReactJSX,
  esModuleInterop: true,
};

function compile(file: string) {
  const known = compiled.get(file);
  if (known) return known;
  const source = readFileSync(file, 'utf8');
  const code = /\.tsx?$/.test(file)
    ? ts.transpileModule(source, { compilerOptions: options, fileName: file }).outputText
    : source;
  const run = compileFunction(code, ['require', 'module', 'exports', '__dirname', ...names], {
    filename: file,
  }) as Run;
  compiled.set(file, run);
  return run;
}

const endings = ['', '.ts', '.tsx', '/index.ts', '/index.tsx'];
const places = new Map<string, string>();

/** The project's own modules: by alias, next to the importing one, or in full. */
const isOwn = (name: string) => /^(@\/|\.|\/)/.test(name);

/** These keep a state or read the time, so each start needs its own. All other packages are shared. */
const isFresh = (name: string) => /^(dayjs|redux-saga|typed-redux-saga|@redux-saga)\b/.test(name);

function locate(name: string, from: string) {
  const key = `${name} ${dirname(from)}`;
  const known = places.get(key);
  if (known) return known;
  const isSource = isOwn(name) && !from.includes('node_modules');
  const base = name.startsWith('@/') ? join(root, 'src', name.slice(2)) : resolve(dirname(from), name);
  const file = isSource
    ? endings.map(ending => base + ending).find(path => statSync(path, { throwIfNoEntry: false })?.isFile())
    : createRequire(from).resolve(name);
  if (!file) throw new Error(`${from} imports ${name}, which doesn't exist`);
  places.set(key, file);
  return file;
}

const shared = new Map<string, unknown>();

function share(name: string, from: string) {
  if (!shared.has(name)) shared.set(name, createRequire(from)(name));
  return shared.get(name);
}

/**
 * Runs modules without a bundler. They are compiled once a process, so running all of them again, as each start
 * of the app does, only takes milliseconds.
 */
export function createModules(globals: Globals, replace: (name: string) => unknown) {
  const loaded = new Map<string, { exports: object }>();
  const given = names.map(name => globals[name]);

  function load(name: string, from: string): unknown {
    const replaced = replace(name);
    if (replaced) return replaced;
    const isShared = !isOwn(name) && !isFresh(name);
    if (isShared) return share(name, from);
    const file = locate(name, from);
    const known = loaded.get(file);
    if (known) return known.exports;
    const module = { exports: {} };
    loaded.set(file, module);
    compile(file)(next => load(next, file), module, module.exports, dirname(file), ...given);
    return module.exports;
  }
  return <T>(name: string) => load(name, join(root, 'package.json')) as T;
}
