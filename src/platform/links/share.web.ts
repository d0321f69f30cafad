import { clipboard } from '../device/clipboard';
import { saveFile } from '../files/saveFile';
import type { Share } from './share.types';

/** Not every browser has a share sheet: others copy the link. A file that is only in memory is saved. */
export const share: Share = async (content, title) => {
  if (/^(blob|data):/.test(content)) saveFile(content);
  else if ('share' in navigator)
    await navigator
      .share(/^https?:/.test(content) ? { url: content, title, text: title } : { text: content })
      .catch(passOverCancel);
  else {
    await clipboard.copy(content);
    return 'copied';
  }
  return 'shared';
};

function passOverCancel(error: unknown) {
  if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
}
