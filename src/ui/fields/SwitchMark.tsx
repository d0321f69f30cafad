import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

interface Props {
  readonly isOn: boolean;
  readonly height?: number;
}

const BORDER = 1;

/** Shows whether something is switched on. The row around it takes the press. */
export function SwitchMark({ isOn, height = 28 }: Props) {
  const margin = height / 9;
  const knob = height - 2 * margin;
  return (
    <View
      style={[
        styles.track,
        { width: (height * 5) / 3, padding: margin - BORDER, borderRadius: height / 2 },
        isOn && styles.on,
      ]}
    >
      <View style={[styles.knob, { borderWidth: knob / 2, borderRadius: knob / 2 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  // With the system's high-contrast colours, browsers draw the borders and leave out the backgrounds.
  track: {
    alignItems: 'flex-start',
    borderWidth: BORDER,
    borderColor: theme.colorSecondaryLight,
    backgroundColor: theme.colorSecondaryLight,
  },
  on: { alignItems: 'flex-end', borderColor: theme.colorPrimary, backgroundColor: theme.colorPrimary },
  knob: { borderColor: theme.white },
});
