import { Directory, File, Paths } from 'expo-file-system';
import type { KeptFiles } from './keptFiles.types';
import { toAddress } from './toAddress';

const folder = new Directory(Paths.cache, 'documents');
let fetched = 0;

/** Documents of the service that were opened before, until the system needs the space. */
export const keptFiles: KeptFiles = {
  has: async name => new File(folder, name).exists,
  async fetch(name, url, onProgress) {
    folder.create({ idempotent: true, intermediates: true });
    // It gets its name once it is complete, or half a file would count as the whole one.
    const part = new File(folder, `${++fetched}.part`);
    try {
      await File.downloadFileAsync(toAddress(url), part, {
        idempotent: true,
        onProgress: ({ bytesWritten, totalBytes }) => totalBytes > 0 && onProgress(bytesWritten / totalBytes),
      });
      await part.move(new File(folder, name), { overwrite: true });
    } catch (error) {
      if (part.exists) part.delete();
      throw error;
    }
  },
  open: (name, _, mimeType) => new File(folder, name).preview({ mimeType }),
};
