import { StyleSheet, View } from 'react-native';
import { config } from '@/platform/config';
import { theme } from '@/theme';
import { SwitchMark } from '@/ui/fields/SwitchMark';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { Row, Step } from './steps';

const app = config.APP_DISPLAY_NAME;

function useLabel({ label }: Row) {
  const { formatMessage } = useIntl();
  if (!label) return '';
  return label === 'app' ? app : formatMessage(label);
}

function End({ end }: Row) {
  if (!end) return null;
  if (end === 'arrow') return <Text look="caption">▾</Text>;
  return <SwitchMark isOn={end === 'on'} height={18} />;
}

function SettingsRow({ isPressed, ...row }: Row & { readonly isPressed: boolean }) {
  const label = useLabel(row);
  return (
    <View style={[styles.row, isPressed && styles.pressed]}>
      {label ? (
        <Text look="note" bold={isPressed} style={styles.label}>
          {label}
        </Text>
      ) : (
        <View style={styles.other} />
      )}
      <End {...row} />
    </View>
  );
}

/** A sketch of the system settings that shows what to press. */
export function StepPicture({ text, rows, pressed }: Step) {
  const { formatMessage } = useIntl();
  const label = useLabel(rows[pressed] ?? {});
  return (
    <View style={styles.step}>
      <Text bold color="secondary" align="center">
        {formatMessage(text, { app, label })}
      </Text>
      <View aria-hidden style={styles.screen}>
        {rows.map((row, index) => (
          <SettingsRow key={index} {...row} isPressed={index === pressed} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: theme.space.card },
  screen: {
    gap: theme.space.label,
    padding: theme.space.card,
    borderRadius: theme.radius,
    backgroundColor: theme.colorNeutral10,
  },
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.label,
    paddingHorizontal: theme.space.card,
    borderRadius: theme.radiusSmall,
    borderWidth: 2,
    borderColor: theme.white,
    backgroundColor: theme.white,
  },
  pressed: { borderColor: theme.colorPrimary },
  label: { flex: 1 },
  other: { width: 90, height: 8, borderRadius: 4, backgroundColor: theme.colorNeutral20 },
});
