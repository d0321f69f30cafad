import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconListSelected } from '@/icons/lists';
import { theme } from '@/theme';

interface Props {
  /** From 0 to 100. */
  readonly percent: number;
  readonly style?: StyleProp<ViewStyle>;
}

export const ProgressLineBar = ({ percent, style }: Props) => (
  <View
    accessible
    role="progressbar"
    aria-valuemin={0}
    aria-valuemax={100}
    aria-valuenow={Math.round(percent)}
    style={[styles.row, style]}
  >
    <View style={styles.track}>
      <View style={[styles.fill, { width: `${percent}%` }]} />
    </View>
    <View style={styles.end}>
      {percent === 100 ? <IconListSelected /> : <ActivityIndicator aria-hidden color={theme.colorPrimary} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  track: {
    flex: 1,
    height: 8,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: theme.colorNeutral10,
  },
  fill: { height: '100%', borderRadius: 4, backgroundColor: theme.ColorWarning },
  end: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});
