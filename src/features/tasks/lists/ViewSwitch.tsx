import { StyleSheet, View } from 'react-native';
import { IconCalendarOutline } from '@/icons/schedule';
import { IconViewList } from '@/icons/tasks';
import { Messages } from '@/messages/tasks';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';

const views = [
  { id: false, label: Messages.view_list, Icon: IconViewList },
  { id: true, label: Messages.view_calendar, Icon: IconCalendarOutline },
];

interface Props {
  readonly isCalendar: boolean;
  readonly onChoose: (isCalendar: boolean) => void;
}

/** Shows the same tasks in another way. */
export function ViewSwitch({ isCalendar, onChoose }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View role="tablist" style={styles.row}>
      {views.map(({ id, label, Icon }) => (
        <Pressable
          key={label.id}
          role="tab"
          aria-selected={id === isCalendar}
          aria-label={formatMessage(label)}
          onPress={() => onChoose(id)}
          style={[styles.view, id === isCalendar && styles.current]}
        >
          <Icon color={id === isCalendar ? theme.colorPrimary : theme.colorNeutral60} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  view: {
    width: theme.touch,
    height: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius,
  },
  current: { backgroundColor: theme.colorPrimary20 },
});
