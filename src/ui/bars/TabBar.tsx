/*
 * Draws the bar of home tabs from the list that the navigation platform passes in. `TabBar` turns
 * each entry into a `Tab`, which finds its label and icon by name in a fixed table. The caller
 * decides which tab is selected: a press only reports an index through `onSelect`.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  IconTabAccount,
  IconTabCalendar,
  IconTabEmployees,
  IconTabTasks,
  IconTabWork,
} from '@/icons/controls';
import { Messages } from '@/messages/tabs';
import type { TabBarProps } from '@/platform/navigation';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { Pressable, ringInside } from '../buttons/Pressable';
import { CountBadge } from '../cards/CountBadge';
import { useIntl } from '../intl';
import { useSafeArea } from '../safeArea';
import { useScreenEnd } from '../states/screenEnd';
import { Text } from '../Text';

const tabs = {
  TAB_INOUT_SHIFT: { label: Messages.work, Icon: IconTabWork },
  WORK_TASK: { label: Messages.tasks, Icon: IconTabTasks },
  TAB_EMPLOYEES: { label: Messages.employee, Icon: IconTabEmployees },
  TAB_CALENDAR: { label: Messages.calendar, Icon: IconTabCalendar },
  TAB_ACCOUNT: { label: Messages.tabbar_account, Icon: IconTabAccount },
};

/**
 * Narrows a string to the keys of `tabs`, which lets `Tab` index the table. `Object.hasOwn`
 * ignores inherited names, so 'toString' gives false where `in` would give true.
 */
export const isHomeTab = (name: string): name is keyof typeof tabs => Object.hasOwn(tabs, name);

interface TabProps {
  readonly name: string;
  readonly badge?: string;
  readonly selected: boolean;
  /**
   * The place in the list as passed in. A name that isn't in the table draws nothing but still
   * takes up an index, so the tabs after it keep matching `selected`.
   */
  readonly index: number;
  readonly onSelect: (index: number) => void;
}

function Tab({ name, badge, selected, index, onSelect }: TabProps) {
  const { formatMessage } = useIntl();
  const isDevelopment = useSelector(selectors.envDevMode) === 'development';
  // Has to stay below the hooks, because React needs the same hooks in the same order on every
  // render.
  if (!isHomeTab(name)) return null;
  const { label, Icon } = tabs[name];
  const text = formatMessage(label);
  // Only the icon takes the development colour; the text of a selected tab stays `primary`.
  const selectedColor = isDevelopment ? theme.colorDevelopment : theme.colorPrimary;
  return (
    <Pressable
      role="tab"
      aria-selected={selected}
      aria-label={badge ? `${text}, ${badge}` : text}
      onPress={() => onSelect(index)}
      style={styles.tab}
    >
      <Icon color={selected ? selectedColor : theme.colorNeutral40} />
      <Text
        size={12}
        weight={selected ? 'bold' : 'medium'}
        color={selected ? 'primary' : 'neutral40'}
        numberOfLines={1}
      >
        {text}
      </Text>
      {badge ? <CountBadge count={badge} /> : null}
    </Pressable>
  );
}

export function TabBar({ tabs: shown, selected, onSelect }: TabBarProps) {
  const { bottom } = useSafeArea();
  const onLayout = useScreenEnd(0, shown[selected]?.id);
  // The safe-area padding is on the outer view, so `onLayout` on the inner one measures the tabs
  // without it.
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      <View role="tablist" onLayout={onLayout} style={styles.tabs}>
        {shown.map(({ id, name, options }, index) => (
          <Tab
            key={id}
            name={name}
            badge={options?.badge}
            selected={index === selected}
            index={index}
            onSelect={onSelect}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderColor: theme.colorNeutral10, backgroundColor: theme.white },
  tabs: { flexDirection: 'row' },
  tab: { ...ringInside, flex: 1, minHeight: 56, alignItems: 'center', justifyContent: 'center', gap: 2 },
});
