import { StyleSheet, View } from 'react-native';
import type { TaskLabel } from '@/state';
import { theme } from '@/theme';
import { Text } from '@/ui/Text';

/** A name with the colour that people know it by. */
export const ColorName = ({ name, color }: { readonly name?: string; readonly color?: string }) => (
  <View style={styles.label}>
    <View style={[styles.dot, { backgroundColor: color || theme.colorSecondaryLight }]} />
    <Text look="note" numberOfLines={2} style={styles.name}>
      {name}
    </Text>
  </View>
);

export const LabelDots = ({ labels }: { readonly labels: readonly TaskLabel[] }) =>
  labels.length > 0 && (
    <View style={styles.labels}>
      {labels.map(({ id, name, color }) => (
        <ColorName key={id} name={name} color={color} />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  labels: { flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.space.card },
  label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { flexShrink: 1 },
});
