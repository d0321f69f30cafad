import { Fragment } from 'react';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/** On iOS, a modal covers the whole root view, so only a layer of the window itself can lie above it. */
export const AboveAll = Platform.OS === 'ios' ? FullWindowOverlay : Fragment;
