import { Children, cloneElement, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { theme } from '@/theme';

type Button = ReactElement<{ readonly style?: StyleProp<ViewStyle> }> | null;

interface Props {
  readonly style?: StyleProp<ViewStyle>;
  readonly children: Button | readonly Button[];
}

/**
 * Buttons that share the width evenly and are all as tall as the tallest one. Two stand one above the other where
 * enlarged text leaves too little room for a word.
 */
export function ButtonRow({ style, children }: Props) {
  const share = Children.toArray(children).length > 2 ? styles.share : styles.half;
  return (
    <View style={[styles.row, style]}>
      {Children.map(
        children,
        button => button && cloneElement(button, { style: [share, button.props.style] }),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.card },
  share: { flex: 1 },
  half: { flexGrow: 1, flexShrink: 1, flexBasis: 100 },
});
