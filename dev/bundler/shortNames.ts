import type { MetroConfig } from '@expo/metro/metro-config';
import { extendSerializer } from './extendSerializer';

/** Digests are the only part of the main script that can't be compressed, and it names every other script. */
const digest = /-([0-9a-f]{8})[0-9a-f]{24}(?=\.js)/g;

const shorten = (_: string, value: unknown) =>
  typeof value === 'string' ? value.replace(digest, '-$1') : value;

/** Names scripts by the first eight digits of their digests. */
export const shortNames = (config: MetroConfig) =>
  extendSerializer(config, async (serialize, ...input) =>
    JSON.parse(JSON.stringify(await serialize(...input), shorten)),
  );
