import type { ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  readonly onTap: () => void;
  readonly children: ReactNode;
}

/** For our own people, who know how often to tap: it neither looks nor reads like a button. */
export const HiddenTarget = ({ onTap, children }: Props) => (
  <View onStartShouldSetResponder={() => true} onResponderRelease={onTap}>
    {children}
  </View>
);
