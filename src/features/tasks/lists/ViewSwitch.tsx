import { StyleSheet, View } from 'react-native';
import { IconCalendarOutline } from '@/icons/schedule';
import { IconViewBoard, IconViewList } from '@/icons/tasks';
import { Messages } from '@/messages/tasks';
import { theme } from '@/theme';
import { IconButton } from '@/ui/buttons/IconButton';
import { useIntl } from '@/ui/intl';

export type TaskView = 'list' | 'calendar' | 'board';

const views = {
  list: { label: Messages.view_list, Icon: IconViewList },
  calendar: { label: Messages.view_calendar, Icon: IconCalendarOutline },
  board: { label: Messages.view_board, Icon: IconViewBoard },
};

interface Props {
  readonly views: readonly TaskView[];
  readonly current: TaskView;
  readonly onChoose: (view: TaskView) => void;
}

/** Shows the same tasks in another way. */
export function ViewSwitch({ views: offered, current, onChoose }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View role="tablist" style={styles.row}>
      {offered.map(id => {
        const { label, Icon } = views[id];
        return (
          <IconButton
            key={id}
            role="tab"
            aria-selected={id === current}
            label={formatMessage(label)}
            onPress={() => onChoose(id)}
            style={[styles.view, id === current && styles.current]}
          >
            <Icon color={id === current ? theme.colorPrimary : theme.colorNeutral60} />
          </IconButton>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  view: { borderRadius: theme.radius },
  current: { backgroundColor: theme.colorPrimary20 },
});
