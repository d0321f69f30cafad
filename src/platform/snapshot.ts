import type { RefObject } from 'react';
import { Platform, type View } from 'react-native';

export interface Snapshot {
  readonly uri: string;
  readonly name: string;
}

const isPage = Platform.OS === 'web';

/** Browsers have to fetch the library. Call this in advance if there may be no network later. */
export const loadSnapshots = () => import('react-native-view-shot');

/** Makes a JPEG file of a view as it is shown on the screen. */
export async function takeSnapshot(view: RefObject<View | null>): Promise<Snapshot> {
  const { captureRef } = await loadSnapshots();
  const uri = await captureRef(view, {
    format: 'jpg',
    quality: 0.7,
    result: isPage ? 'data-uri' : 'tmpfile',
  });
  return { uri, name: isPage ? `${Date.now()}.jpg` : uri.slice(uri.lastIndexOf('/') + 1) };
}
