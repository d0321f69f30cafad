import { useState } from 'react';
import type { Attachment } from '@/services/files/attachment';
import { createFileStore } from '@/services/files/fileStore';

/** The files of the form that this screen shows, for `DocumentPicker` and `addFiles`. */
export function useFiles(stored?: readonly Attachment[]) {
  const [files] = useState(() => createFileStore(stored));
  return files;
}
