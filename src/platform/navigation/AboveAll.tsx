import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { AboveAllProps } from './AboveAll.types';

/** On iOS, a modal covers the whole root view, so only a layer of the window itself can lie above it. */
export const AboveAll = ({ isModal, children }: AboveAllProps) =>
  Platform.OS === 'ios' ? (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>{children}</FullWindowOverlay>
  ) : (
    children
  );
