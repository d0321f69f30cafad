import type { Module } from '@expo/metro/metro/DeltaBundler/types';

export type Modules = ReadonlyMap<string, Module>;

/** The modules that a module needs, or those that it fetches with import(). */
const targets = ({ dependencies }: Module, kind: 'needed' | 'fetched') =>
  [...dependencies.values()].flatMap(dependency =>
    'absolutePath' in dependency && (dependency.data.data.asyncType === null) === (kind === 'needed')
      ? [dependency.absolutePath]
      : [],
  );

/** All that has to be there before this module runs, itself included. */
function findNeeded(modules: Modules, start: string, present: ReadonlySet<string> = new Set()) {
  const needed = new Set([start]);
  for (const path of needed) {
    const module = modules.get(path);
    for (const target of module ? targets(module, 'needed') : [])
      if (!present.has(target)) needed.add(target);
  }
  return needed;
}

/** For each module that isn't there from the start: the import() targets that need it. */
export function findUsers(modules: Modules, entry: string) {
  const present = findNeeded(modules, entry);
  const fetched = new Set([...modules.values()].flatMap(module => targets(module, 'fetched')));
  const users = new Map<string, string[]>();
  for (const target of [...fetched].filter(path => !present.has(path)).sort())
    for (const path of findNeeded(modules, target, present))
      users.set(path, [...(users.get(path) ?? []), target]);
  return users;
}
