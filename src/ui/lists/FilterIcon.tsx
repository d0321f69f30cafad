import { StyleSheet, View } from 'react-native';
import { IconFilter } from '@/icons/lists';
import { theme } from '@/theme';

/** With a dot while the list is filtered. */
export const FilterIcon = ({ isOn }: { readonly isOn: boolean }) => (
  <View>
    <IconFilter color={theme.colorSecondary} />
    {isOn && <View style={styles.dot} />}
  </View>
);

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: -3,
    right: -3,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: theme.colorError,
  },
});
