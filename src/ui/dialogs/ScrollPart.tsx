import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface Props {
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/**
 * The part of a dialog or sheet that scrolls if the window is too low for all of it, so that the buttons stay in
 * reach. Everything around it has to shrink too.
 */
export const ScrollPart = ({ style, children }: Props) => (
  <ScrollView
    alwaysBounceVertical={false}
    keyboardShouldPersistTaps="handled"
    style={styles.part}
    contentContainerStyle={style}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({ part: { flexGrow: 0, flexShrink: 1 } });
