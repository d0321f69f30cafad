import type { MixedOutput, Module } from '@expo/metro/metro/DeltaBundler/types';
import type {
  BitSetChunkPlan,
  ChunkAtom,
} from '@expo/metro-config/build/serializer/chunking/computeBitSetChunks';

// The browser build makes a script for each import(), and one for every combination of them that shares modules:
// a hundred scripts of a few hundred bytes, which cost more in requests than they save. Here, small shared modules
// are copied into each script that needs them, and the copy that is loaded first is used.

// Expo has no setting for this, so its planner is replaced. Its exports are sealed and the command line has loaded
// them already, so they are loaded again. If an update of Expo makes that ineffective, tests/walk still passes,
// and the app works, but starts more slowly: see `npm run measure`.

/** In bytes. Below this, a copy costs less than another request. */
const LARGE = 16_000;

const plannerPath = require.resolve('@expo/metro-config/build/serializer/chunking/computeBitSetChunks');
const reloaded = /@expo.metro-config.build.(serializer|ExpoMetroConfig|index)|expo.metro-config\.js$/;
for (const path of Object.keys(require.cache)) if (reloaded.test(path)) delete require.cache[path];
const planner: typeof import('@expo/metro-config/build/serializer/chunking/computeBitSetChunks') =
  require(plannerPath);

const sizeOf = ({ modules }: ChunkAtom) =>
  [...modules]
    .flatMap(({ output }: Module<MixedOutput>) => output)
    .reduce((sum, { data }) => sum + (data as { code: string }).code.length, 0);

function copySmall({ chunks, requiredChunksByEntryPath, ...plan }: BitSetChunkPlan): BitSetChunkPlan {
  const own = new Map<bigint, ChunkAtom>();
  const large = new Set<ChunkAtom>();
  const addTo = (ownerEntries: bigint, modules: ChunkAtom['modules']) =>
    own.set(ownerEntries, {
      ownerEntries,
      modules: new Set([...(own.get(ownerEntries)?.modules ?? []), ...modules]),
    });
  for (const chunk of chunks) {
    const owners = [...planner.bitIndices(chunk.ownerEntries)];
    if (owners.length > 1 && sizeOf(chunk) >= LARGE) large.add(chunk);
    else for (const owner of owners) addTo(1n << BigInt(owner), chunk.modules);
  }
  // Each import() also asks for the script of its own module, so only the others are listed.
  const required = [...requiredChunksByEntryPath].map(
    ([path, all]) => [path, all.filter(chunk => large.has(chunk))] as const,
  );
  return { ...plan, chunks: [...own.values(), ...large], requiredChunksByEntryPath: new Map(required) };
}

const computeBitSetChunkPlan: typeof planner.computeBitSetChunkPlan = (...input) =>
  copySmall(planner.computeBitSetChunkPlan(...input));
Object.assign(require.cache[plannerPath] ?? {}, { exports: { ...planner, computeBitSetChunkPlan } });
