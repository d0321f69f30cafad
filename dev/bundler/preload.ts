import { createHash } from 'node:crypto';
import type { MetroConfig } from '@expo/metro/metro-config';
import type { SerialAsset } from '@expo/metro-config/build/serializer/serializerAssets';
import { extendSerializer } from './extendSerializer';

function makeScript(scripts: readonly SerialAsset[], screen: string): SerialAsset {
  const main = scripts.find(({ metadata }) => metadata.entryChunks);
  const names = main?.metadata.entryChunks?.[screen];
  if (!main || !names) throw new Error(`Expo no longer tells which scripts ${screen} needs`);
  const addresses = JSON.stringify(names.map(name => `/${name}`));
  const source = `if (!localStorage.API_TOKEN)
  for (const href of ${addresses})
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

/**
 * Adds a script that runs while the main one is still on its way. Without a sign-in, it starts fetching the screen
 * that comes first then. The page itself can't do that: it doesn't know the digests in the names of the scripts.
 */
export const preload = (config: MetroConfig, screen: string) =>
  extendSerializer(config, async (serialize, ...input) => {
    // Exports get the files instead of the text that Metro's type promises.
    const output = (await serialize(...input)) as unknown as { readonly artifacts: readonly SerialAsset[] };
    const artifacts = [makeScript(output.artifacts, screen), ...output.artifacts];
    return { ...output, artifacts } as unknown as Awaited<ReturnType<typeof serialize>>;
  });
