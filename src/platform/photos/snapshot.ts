import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { Snapshot } from './snapshot.types';

/** Makes a JPEG file of a view as it is shown on the screen. */
export async function takeSnapshot(view: RefObject<ViewInstance | null>): Promise<Snapshot> {
  const uri = await captureRef(view, { format: 'jpg', quality: 0.7, result: 'tmpfile' });
  return { uri, name: uri.slice(uri.lastIndexOf('/') + 1) };
}
