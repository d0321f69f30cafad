import { createHash } from 'node:crypto';
import type { MetroConfig } from '@expo/metro/metro-config';
import type { SerialAsset } from '@expo/metro-config/build/serializer/serializerAssets';
import { extendSerializer } from './extendSerializer';

function makeScript(scripts: readonly SerialAsset[], { signedOut, signedIn }: FirstScreens): SerialAsset {
  const main = scripts.find(({ metadata }) => metadata.entryChunks);
  const chunks = main?.metadata.entryChunks;
  const list = (screens: readonly string[]) => {
    const names = screens.flatMap(screen => chunks?.[screen] ?? []);
    if (names.length === 0) throw new Error(`Expo no longer tells which scripts ${screens} need`);
    return JSON.stringify([...new Set(names)].map(name => `/${name}`));
  };
  if (!main) throw new Error('Expo no longer marks the main script');
  const source = `for (const href of localStorage.API_TOKEN ? ${list(signedIn)} : ${list(signedOut)})
  document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }));
`;
  const digest = createHash('md5').update(source).digest('hex');
  return {
    filename: main.filename.replace(/[^/]+$/, `first-${digest}.js`),
    originFilename: 'first.js',
    type: 'js',
    source,
    metadata: { chunkingStrategy: 'granular', isAsync: false, requires: [], entryPaths: [], modulePaths: [] },
  };
}

/** For each case, the modules whose scripts are needed first. */
interface FirstScreens {
  readonly signedOut: readonly string[];
  readonly signedIn: readonly string[];
}

/**
 * Adds a script that runs while the main one is still on its way. Without a sign-in, it starts fetching the screen
 * that comes first then. The page itself can't do that: it doesn't know the digests in the names of the scripts.
 */
export const preload = (config: MetroConfig, screens: FirstScreens) =>
  extendSerializer(config, async (serialize, ...input) => {
    // Exports get the files instead of the text that Metro's type promises.
    const output = (await serialize(...input)) as unknown as { readonly artifacts: readonly SerialAsset[] };
    const artifacts = [makeScript(output.artifacts, screens), ...output.artifacts];
    return { ...output, artifacts } as unknown as Awaited<ReturnType<typeof serialize>>;
  });
