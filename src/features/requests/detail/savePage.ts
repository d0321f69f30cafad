/*
 * Asks for consent, photographs the view, stores the picture and then opens it in the preview. The
 * steps run strictly one after the other, and a failure in any step after the question is reported
 * to the user.
 */
import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requestDetail';
import { takeSnapshot } from '@/platform/photos/snapshot';
import { gotoPreview } from '@/services/files/gotoPreview';
import { savePicture } from '@/services/files/savePicture';
import { askWhether } from '@/services/notices/ask';
import { tellFailure } from '@/services/notices/failures';

/** Keeps a picture of a view among the photos, however long the view is, and shows it. */
export async function savePage(view: RefObject<ViewInstance | null>) {
  // Runs from a tap and not during rendering, where the hook `useIntl` could not be used.
  const { formatMessage } = getIntl();
  const isWanted = await askWhether({
    title: formatMessage(Common.announcement),
    content: formatMessage(Messages.do_you_want_to_capture_screen),
    leftButtonText: formatMessage(Common.agree),
    rightButtonText: formatMessage(Common.cancel),
    cancelable: false,
  });
  // A refusal ends it before anything is photographed or stored.
  if (!isWanted) return;
  try {
    const { uri, name } = await takeSnapshot(view);
    // Awaited before the preview opens, so that a picture that could not be stored is not shown as
    // if it had been.
    await savePicture(uri);
    const picture = { path: uri, filename: name, mime: 'image/jpeg' };
    // The preview takes a list and the item to start with, which here are the same single picture.
    gotoPreview([picture], picture);
  } catch (error) {
    tellFailure(error, true);
  }
}
