import { StyleSheet, View } from 'react-native';
import { Months } from '@/messages/dates';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  /** From 0 for January. */
  readonly selected: number;
  readonly onSelect: (month: number) => void;
}

/** The months of the shown year. It stays open, to look at one after the other. */
export function MonthChooser({ selected, onSelect }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View role="radiogroup" style={styles.months}>
      {Object.values(Months).map((name, month) => (
        <Pressable
          key={name.id}
          role="radio"
          aria-checked={month === selected}
          onPress={() => onSelect(month)}
          style={[styles.month, month === selected && styles.selected]}
        >
          <Text color={month === selected ? 'white' : 'secondary'}>{formatMessage(name)}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  months: { flexDirection: 'row', flexWrap: 'wrap', padding: theme.space.label },
  month: {
    width: '25%',
    minHeight: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radiusSmall,
  },
  selected: { backgroundColor: theme.colorPrimary },
});
