/*
 * Offers the four rankings as a row of radio buttons and reports the pressed one to its parent. It
 * keeps no state: the parent holds the chosen list, passes it in and gets the new key back, and
 * the same key picks both the button's label and its colours.
 */
import { StyleSheet, View } from 'react-native';
import type { MessageEntry } from '@/messages/catalogue';
import { Working as Messages, Messages as Reports } from '@/messages/reports';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

/**
 * WorkingRank reads the rows out of the loaded answer under these same keys, so renaming one here
 * would leave its list empty. Their order is the order of the buttons.
 */
const lists = {
  data_in_time: Messages.in_time,
  data_working_hour: Reports.working_hour,
  data_clockin_in_time: Messages.clockin_in_time,
  data_clockout_in_time: Messages.clockout_in_time,
} satisfies Record<string, MessageEntry>;
export type List = keyof typeof lists;

interface Props {
  readonly chosen: List;
  readonly onChoose: (list: List) => void;
}

/** By what employees are ranked. */
export function ListChoice({ chosen, onChoose }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View role="radiogroup" style={styles.choice}>
      {(Object.keys(lists) as List[]).map(list => (
        <Pressable
          key={list}
          role="radio"
          aria-checked={list === chosen}
          onPress={() => onChoose(list)}
          style={[styles.button, list === chosen && styles.chosen]}
        >
          <Text look="note" bold color={list === chosen ? 'white' : 'neutral60'} align="center">
            {formatMessage(lists[list])}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * A basis of 40% lets two buttons share a row, as a third would need 120%, so the four stand two
 * by two and grow to fill the width.
 */
const styles = StyleSheet.create({
  choice: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.label },
  button: {
    flexGrow: 1,
    flexBasis: '40%',
    minHeight: theme.touch,
    justifyContent: 'center',
    paddingHorizontal: theme.space.label,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  chosen: { backgroundColor: theme.colorPrimary },
});
