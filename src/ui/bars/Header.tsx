import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Text } from '../Text';

interface Props {
  readonly title?: string;
  readonly rightComponent?: ReactNode;
}

/** The title of a top bar. A screen that needs more than text there passes this as its `title`. */
export const Header = ({ title = '', rightComponent }: Props) => (
  <View style={styles.row}>
    <Text
      role={title ? 'heading' : undefined}
      look="title"
      align={rightComponent ? 'left' : 'center'}
      numberOfLines={2}
      style={styles.title}
    >
      {title}
    </Text>
    {rightComponent}
  </View>
);

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  title: { flex: 1, lineHeight: 24 },
});
