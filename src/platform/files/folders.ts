/*
 * Answers questions about paths by first finding out what lies there. `find` gives a directory, a
 * file or null, and the other methods build on that, so a missing path gives null, an empty list
 * or no deletion rather than an error.
 */
import { Directory, File, Paths } from 'expo-file-system';
import type { Folders } from './folders.types';

function find(path: string) {
  const { exists, isDirectory } = Paths.info(path);
  if (!exists) return null;
  return isDirectory ? new Directory(path) : new File(path);
}

export const folders: Folders = {
  documents: Paths.document.uri,
  cache: Paths.cache.uri,
  make: async path => new Directory(path).create({ intermediates: true, idempotent: true }),
  async stat(path) {
    const found = find(path);
    // Null passes through; a size that the system can't tell becomes 0.
    return found && { isFolder: found instanceof Directory, size: found.size ?? 0 };
  },
  async list(path) {
    const found = find(path);
    if (!(found instanceof Directory)) return [];
    return found.list().map(one => ({
      path: one.uri,
      name: one.name,
      isFolder: one instanceof Directory,
    }));
  },
  delete: async path => find(path)?.delete(),
};
