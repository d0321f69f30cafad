import { Children, cloneElement, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { theme } from '@/theme';

type Button = ReactElement<{ readonly style?: StyleProp<ViewStyle> }> | null;

interface Props {
  readonly style?: StyleProp<ViewStyle>;
  readonly children: Button | readonly Button[];
}

/** Buttons that share the width evenly and are all as tall as the tallest one. */
export const ButtonRow = ({ style, children }: Props) => (
  <View style={[styles.row, style]}>
    {Children.map(
      children,
      button => button && cloneElement(button, { style: [styles.share, button.props.style] }),
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.card },
  share: { flex: 1 },
});
