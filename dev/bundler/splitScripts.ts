import type { Module } from '@expo/metro/metro/DeltaBundler/types';
import { Chunk } from '@expo/metro-config/build/serializer/serializeChunks';

import naming = require('@expo/metro-config/build/serializer/computeChunkFilenames');

// The browser build makes a script for each import(). Expo puts everything that two of them need into one
// common script, which every start loads: over time, that would be most of the app. Here, each script
// contains what it needs. Small modules are copied into every script that needs them, and the copy that is
// loaded first is used. Large ones that are needed by the same scripts get a script of their own, which
// `src/platform/scripts.web.ts` loads before those.

// Expo has no setting for this, so the last step before it names and writes the scripts is replaced. If an
// update of Expo makes that ineffective, tests/walk fails; the app still works, but starts more slowly.

/** In bytes. Below this, a copy costs less than another request. */
const LARGE = 16_000;

/** The modules that a module imports: at its own start, or later with an import(). */
const askedBy = ({ dependencies }: Module, { graph }: Chunk, when: 'start' | 'later') =>
  [...dependencies.values()].flatMap(one => {
    const isWanted = when === (one.data.data.asyncType ? 'later' : 'start');
    return (isWanted && 'absolutePath' in one && graph.dependencies.get(one.absolutePath)) || [];
  });

/** Makes a script for each import(), with everything that the start hasn't loaded yet. */
function createScripts(start: Chunk) {
  const { graph, options, deps: loaded } = start;
  const asked = new Set([...graph.dependencies.values()].flatMap(module => askedBy(module, start, 'later')));
  return [...asked]
    .filter(module => !loaded.has(module))
    .map(module => {
      const script = new Chunk(module.path, new Set([module]), graph, options, true);
      // This also visits the modules that are added on the way.
      for (const one of script.deps)
        for (const next of askedBy(one, start, 'start')) if (!loaded.has(next)) script.deps.add(next);
      return script;
    });
}

/** Moves large modules that the same scripts need into a shared script, which those then require. */
function share(scripts: readonly Chunk[], { graph, options }: Chunk) {
  const groups = new Map<string, { users: Chunk[]; shared: Chunk }>();
  for (const module of new Set(scripts.flatMap(({ deps }) => [...deps]))) {
    const users = scripts.filter(({ deps }) => deps.has(module));
    // An import() runs its module as soon as that is there, so it has to come last, after all that it needs.
    if (users.length === 1 || users.some(({ entries }) => entries.has(module))) continue;
    const key = users.map(({ name }) => name).join();
    const shared = new Chunk('/__shared.js', new Set(), graph, options, true);
    const group = groups.get(key) ?? { users, shared };
    groups.set(key, group);
    group.shared.deps.add(module);
  }
  const large = [...groups.values()].filter(({ shared }) => shared.getStableChunkSource({}).length >= LARGE);
  for (const { users, shared } of large)
    for (const { deps, requiredChunks } of users) {
      for (const module of shared.deps) deps.delete(module);
      requiredChunks.add(shared);
    }
  return large.map(({ shared }) => shared);
}

const { precomputeChunkFilenames } = naming;
naming.precomputeChunkFilenames = input => {
  const { chunks, chunksByPath } = input;
  const all = [...chunks];
  const common = all.find(({ name }) => name === '/__common.js');
  const start = all.find(({ isEntry, isAsync }) => isEntry && !isAsync);
  if (!common || !start) return precomputeChunkFilenames(input);

  // The script of a worker is sealed: it is already complete.
  const scripts = createScripts(start).filter(({ name }) => !chunksByPath.get(name)?.sealed);
  for (const chunk of all) if (chunk === common || (chunk.isAsync && !chunk.sealed)) chunks.delete(chunk);
  start.requiredChunks.delete(common);
  for (const chunk of [...scripts, ...share(scripts, start)]) chunks.add(chunk);
  for (const script of scripts) chunksByPath.set(script.name, script);

  // The name of a script contains a digest of everything it leads to, which must include what it requires.
  for (const script of scripts)
    for (const shared of script.requiredChunks) script.getAsyncChunkTargets(chunksByPath).add(shared);
  const names = precomputeChunkFilenames(input);

  // An import() lists what the script requires, then the script itself.
  for (const script of scripts) {
    const target: Chunk = Object.create(script);
    names.set(target, [...script.requiredChunks, script].map(one => names.get(one)).join(' /'));
    chunksByPath.set(script.name, target);
  }
  return names;
};
