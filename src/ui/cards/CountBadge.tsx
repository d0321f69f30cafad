import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Text } from '../Text';

/** Sits at the upper right of an icon that is centred in the parent. */
export const CountBadge = ({ count }: { readonly count: string }) => (
  <View style={styles.badge}>
    <Text look="caption" bold color="white">
      {count}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 4,
    left: '50%',
    marginLeft: theme.space.tight,
    minWidth: 18,
    paddingHorizontal: theme.space.tight,
    alignItems: 'center',
    borderRadius: 9,
    backgroundColor: theme.colorError,
  },
});
