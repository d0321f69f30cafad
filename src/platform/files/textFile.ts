/*
 * Keeps texts as files in the cache folder; creating with `overwrite` empties an earlier file of
 * the same name first.
 */
import { File, Paths } from 'expo-file-system';
import type { TextFile } from './textFile.types';

export const textFile: TextFile = {
  async write(name, text) {
    const file = new File(Paths.cache, name);
    file.create({ overwrite: true });
    file.writeSync(text);
    return file.uri;
  },
  read: uri => new File(uri).text(),
};
