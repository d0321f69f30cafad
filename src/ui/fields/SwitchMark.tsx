import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

interface Props {
  readonly isOn: boolean;
  readonly height?: number;
}

/** Shows whether something is switched on. The row around it takes the press. */
export function SwitchMark({ isOn, height = 28 }: Props) {
  const padding = height / 9;
  const knob = height - 2 * padding;
  return (
    <View
      style={[
        styles.track,
        { width: (height * 5) / 3, padding, borderRadius: height / 2 },
        isOn && styles.on,
      ]}
    >
      <View style={[styles.knob, { width: knob, height: knob, borderRadius: knob / 2 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { alignItems: 'flex-start', backgroundColor: theme.colorSecondaryLight },
  on: { alignItems: 'flex-end', backgroundColor: theme.colorPrimary },
  knob: { backgroundColor: theme.white },
});
