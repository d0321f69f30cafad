import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/files';
import { savePicture as saveToPhotos } from '@/platform/photos/savePicture';
import { showBriefMessage } from '../notices';
import { notify } from '../reporting/crashReporter';

/** Keeps a picture among the photos of the device. */
export async function savePicture(uri: string) {
  const { formatMessage } = getIntl();
  try {
    if (await saveToPhotos(uri)) showBriefMessage(formatMessage(Messages.saved));
  } catch (error) {
    notify(error);
    showBriefMessage(formatMessage(Common.something_wrong));
  }
}
