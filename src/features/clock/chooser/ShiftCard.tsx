import { StyleSheet, View } from 'react-native';
import type { ShiftChoice } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { RadioMark } from '@/ui/fields/RadioButton';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { formatHours, nameShift } from '../shiftTexts';
import { TimezoneClockLabel } from '../TimezoneClockLabel';

interface Props {
  readonly choice: ShiftChoice;
  readonly selected: boolean;
  readonly showsClock: boolean;
  readonly onPress: () => void;
}

/** Two cards fit side by side, unless a name is so long that it would take more than two lines. */
const LONG_NAME = 24;

export function ShiftCard({ choice, selected, showsClock, onPress }: Props) {
  const intl = useIntl();
  const name = nameShift(choice, intl);
  const hours = formatHours(choice, intl);
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-label={`${name} ${hours}`}
      onPress={onPress}
      style={[styles.card, name.length > LONG_NAME && styles.wide, selected && styles.selected]}
    >
      <View style={styles.top}>
        <Text bold color="secondary" style={styles.name}>
          {name}
        </Text>
        <RadioMark selected={selected} />
      </View>
      {hours !== '' && <Text look="note">{hours}</Text>}
      {showsClock && <TimezoneClockLabel timezone={choice.shift.timezone} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 76,
    flexGrow: 1,
    flexBasis: '40%',
    gap: theme.space.tight,
    padding: theme.space.card,
    borderRadius: theme.radius,
    borderWidth: 1.5,
    borderColor: theme.white,
    backgroundColor: theme.white,
  },
  wide: { flexBasis: '100%' },
  selected: { borderColor: theme.colorPrimary, backgroundColor: theme.colorPrimary20 },
  top: { flexDirection: 'row', gap: theme.space.label },
  name: { flex: 1 },
});
