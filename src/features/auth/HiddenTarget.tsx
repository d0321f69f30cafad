import type { ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  readonly onTap: () => void;
  readonly children: ReactNode;
}

/** For our own staff, who know how often to tap. It neither looks like a button nor is announced as one. */
export const HiddenTarget = ({ onTap, children }: Props) => (
  <View onStartShouldSetResponder={() => true} onResponderRelease={onTap}>
    {children}
  </View>
);
