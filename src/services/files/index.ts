import { getFileSize } from '@/platform/files/fileSize';
import type { FormFile } from '@/platform/files/form';
import { notify } from '../reporting/crashReporter';

const SCHEME = 'file://';

/**
 * The URL that the upload reads from. Paths may be plain or `file://` URLs, encoded or not. URLs with another
 * scheme stay unchanged.
 */
function addressOf(path: string) {
  const bare = path.startsWith(SCHEME) ? decodeURIComponent(path.slice(SCHEME.length)) : path;
  return bare.startsWith('/') ? SCHEME + bare.split('/').map(encodeURIComponent).join('/') : path;
}

/** The file as a part of a form, or null if it can't be read: then the caller must tell the user. */
export async function buildFile(name: string, path: string, type: string): Promise<FormFile | null> {
  try {
    const uri = addressOf(path);
    await getFileSize(uri);
    return { uri, name, type };
  } catch (error) {
    notify(error);
    return null;
  }
}
