import { gotoRoute } from '../navigation';
import { type Attachment, getFileName, getFileUri, isPicture } from './attachment';

/** Opens the pictures among these files at the one that was tapped. */
export function gotoPreview(files: readonly Attachment[], tapped: Attachment) {
  const pictures = files.filter(isPicture);
  gotoRoute('PREVIEW', {
    items: pictures.map(file => ({ source: { uri: getFileUri(file) }, caption: getFileName(file) })),
    initialIndex: pictures.indexOf(tapped),
  });
}
