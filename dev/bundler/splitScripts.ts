import type { Module } from '@expo/metro/metro/DeltaBundler/types';
import type { MetroConfig } from '@expo/metro/metro-config';
import { extendSerializer } from './extendSerializer';
import { findUsers, type Modules } from './sharedModules';

// Expo makes a script for each import(), and one for every combination of them that shares modules: a hundred
// scripts of a few hundred bytes, which cost more in requests than they save. It has no setting for this, but
// modules that need each other always end up in the same script. So before Expo divides them, those that should
// travel together are tied into a ring of dependencies, which the running app never follows.

/** In bytes. What only a few screens need, such as the map, is fetched with them if it is larger than this. */
const LARGE = 16_000;
const MANY = 5;

const sizeOf = (module?: Module) =>
  module?.output.reduce((sum, { data }) => sum + (data as { code: string }).code.length, 0) ?? 0;

const areaOf = (path: string) => /\bsrc\W\w+\W\w+/.exec(path)?.[0];

/** For each of the first screens: all that is fetched with it. */
type FirstScreens = ReadonlyArray<readonly string[]>;

/** Names the script for what these users share. */
function chooseScript(users: readonly string[], size: number, firstScreens: FirstScreens) {
  const first = firstScreens.filter(parts => parts.some(part => users.includes(part)));
  if (first.length > 1) return 'main';
  if (first[0]) return first[0].join();
  if (users.length >= MANY) return 'common';
  if (size >= LARGE) return users.join();
  const [area, ...others] = new Set(users.map(areaOf));
  return others.length === 0 && area ? area : 'common';
}

function findScripts(modules: Modules, entry: string, firstScreens: FirstScreens) {
  const usersOf = findUsers(modules, entry);
  const lost = firstScreens.flat().find(part => !usersOf.has(part));
  if (lost) throw new Error(`${lost} is no longer fetched by import(), see metro.config.js`);
  const shared = [...usersOf].filter(([, users]) => users.length > 1);
  const byUsers = Map.groupBy(shared, ([, users]) => users.join());
  const scripts = new Map([['main', [entry]]]);
  for (const group of byUsers.values()) {
    const paths = group.map(([path]) => path);
    const size = paths.reduce((sum, path) => sum + sizeOf(modules.get(path)), 0);
    const script = chooseScript(group[0]?.[1] ?? [], size, firstScreens);
    scripts.set(script, [...(scripts.get(script) ?? []), ...paths]);
  }
  return scripts.values();
}

/** Returns the modules, each of these with the next as a further dependency. */
function tie(modules: Modules, paths: readonly string[]) {
  const tied = new Map(modules);
  paths.forEach((path, index) => {
    const module = modules.get(path);
    const absolutePath = paths[(index + 1) % paths.length];
    if (!module || !absolutePath || absolutePath === path) return;
    const data = { key: 'next in the ring', asyncType: null, isESMImport: false, locs: [] };
    const next = { absolutePath, data: { name: absolutePath, data } };
    tied.set(path, { ...module, dependencies: new Map(module.dependencies).set(data.key, next) });
  });
  return tied;
}

/** Shares modules among the scripts of the browser build. The first screens get what they need, nothing else. */
export const splitScripts = (config: MetroConfig, firstScreens: FirstScreens) =>
  extendSerializer(config, (serialize, entry, before, graph, options) => {
    let dependencies: Modules = graph.dependencies;
    for (const paths of findScripts(dependencies, entry, firstScreens))
      dependencies = tie(dependencies, paths);
    return serialize(entry, before, { ...graph, dependencies }, options);
  });
