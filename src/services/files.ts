import { getFileSize } from '@/platform/fileSize';
import type { FormFile } from '@/platform/form';
import { notify } from './crashReporter';

const SCHEME = 'file://';

/**
 * The address that the upload reads from. Paths come bare or as `file://` addresses, encoded or not; what has
 * another scheme stays as it is.
 */
function addressOf(path: string) {
  const bare = path.startsWith(SCHEME) ? decodeURIComponent(path.slice(SCHEME.length)) : path;
  return bare.startsWith('/') ? SCHEME + bare.split('/').map(encodeURIComponent).join('/') : path;
}

/** The file as a part of a form; null when it can't be read, and then the user must be told. Never rejects. */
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
