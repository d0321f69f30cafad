import type { Module } from '@expo/metro/metro/DeltaBundler/types';
import { Chunk } from '@expo/metro-config/build/serializer/serializeChunks';

import naming = require('@expo/metro-config/build/serializer/computeChunkFilenames');

// The browser build has a script for each import(). Expo puts all that two of them need into one more script,
// which every start loads: in time, most of the app. Here each script brings what it needs. Small modules are
// copied into all that need them, and the copy that arrives first counts. Large ones that the same scripts need
// get a script of their own, which `src/platform/scripts.web.ts` loads before those.
//
// Expo has no setting for this, so its last step before it names and writes the scripts is replaced. Should an
// update of Expo leave that without effect, tests/walk fails, and the app works as before, only starts slower.

/** In bytes: below it, a copy costs less than one more request. */
const LARGE = 16_000;

/** The modules that one asks for: for its own start, or later on with an import(). */
const askedBy = ({ dependencies }: Module, { graph }: Chunk, when: 'start' | 'later') =>
  [...dependencies.values()].flatMap(one => {
    const isWanted = when === (one.data.data.asyncType ? 'later' : 'start');
    return (isWanted && 'absolutePath' in one && graph.dependencies.get(one.absolutePath)) || [];
  });

/** One for each import(), with all that the start hasn't loaded. */
function createScripts(start: Chunk) {
  const { graph, options, deps: loaded } = start;
  const asked = new Set([...graph.dependencies.values()].flatMap(module => askedBy(module, start, 'later')));
  return [...asked]
    .filter(module => !loaded.has(module))
    .map(module => {
      const script = new Chunk(module.path, new Set([module]), graph, options, true);
      // Goes on through what it adds.
      for (const one of script.deps)
        for (const next of askedBy(one, start, 'start')) if (!loaded.has(next)) script.deps.add(next);
      return script;
    });
}

/** Moves what is large and needed by the same scripts into one that they require. */
function share(scripts: readonly Chunk[], { graph, options }: Chunk) {
  const groups = new Map<string, { users: Chunk[]; shared: Chunk }>();
  for (const module of new Set(scripts.flatMap(({ deps }) => [...deps]))) {
    const users = scripts.filter(({ deps }) => deps.has(module));
    // An import() runs at once what is there already, so that must come last, after all that it needs.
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

  // A worker's script is sealed: complete as it is.
  const scripts = createScripts(start).filter(({ name }) => !chunksByPath.get(name)?.sealed);
  for (const chunk of all) if (chunk === common || (chunk.isAsync && !chunk.sealed)) chunks.delete(chunk);
  start.requiredChunks.delete(common);
  for (const chunk of [...scripts, ...share(scripts, start)]) chunks.add(chunk);
  for (const script of scripts) chunksByPath.set(script.name, script);

  // A name holds a digest of all that the script leads to: what it requires is part of that.
  for (const script of scripts)
    for (const shared of script.requiredChunks) script.getAsyncChunkTargets(chunksByPath).add(shared);
  const names = precomputeChunkFilenames(input);

  // An import() writes down what the script requires, then the script itself.
  for (const script of scripts) {
    const target: Chunk = Object.create(script);
    names.set(target, [...script.requiredChunks, script].map(one => names.get(one)).join(' /'));
    chunksByPath.set(script.name, target);
  }
  return names;
};
