import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Text } from '../Text';

/** Sits at the upper right of an icon that is centred in the parent. */
export const CountBadge = ({ count }: { readonly count: string }) => (
  <View style={styles.badge}>
    <Text size={12} weight="bold" color="white">
      {count}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 4,
    left: '50%',
    marginLeft: 4,
    minWidth: 18,
    paddingHorizontal: 4,
    alignItems: 'center',
    borderRadius: 9,
    backgroundColor: theme.colorError,
  },
});
