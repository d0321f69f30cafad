/*
 * Shows one period in two tabs: the clock records, and the counters of the timesheet with the
 * means to confirm it. The period lives here and feeds the records, the counters and the
 * confirmation, so that all three speak of the same days. EmployeeCounters hands its report back
 * through onShow, and that report goes to useConfirmation. Until it has arrived, the timesheet
 * cannot be confirmed.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { IconDocumentCheck, IconHistoryList, IconReload } from '@/icons/attendance';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/clockRecords';
import { Messages as Common } from '@/messages/common';
import { Messages as Days } from '@/messages/workDays';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { filterButton } from '@/ui/bars/barButtons';
import { getToday, monthOf } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { Tabs } from '@/ui/tabs/Tabs';
import { useDaily } from '@/ui/useToday';
import { EmployeeCounters, type Report } from '../EmployeeCounters';
import { PeriodRow } from '../PeriodRow';
import { RecordList } from './RecordList';
import { useClockRecords } from './useClockRecords';
import { useConfirmation } from './useConfirmation';

/** Clock records and what they add up to, which the user can confirm. */
export default function TimeTracking({ componentId, ...narrowed }: PropsOf<'TAB_IN_OUT_HISTORY'>) {
  const { formatMessage } = useIntl();
  // Kept here and not inside Tabs, because the header buttons and the holding of the period depend
  // on it.
  const [current, setCurrent] = useState<'records' | 'timesheet'>('records');
  // Whoever has looked through the month on its last evening may confirm it in the morning.
  const [period, setPeriod] = useDaily(() => monthOf(getToday()), { isHeld: current === 'timesheet' });
  // Whatever the route passes besides componentId goes to the records beside the period; the
  // timesheet does not get it.
  const records = useClockRecords(period, narrowed);
  // The report that the user has before them, undefined until EmployeeCounters first calls onShow.
  const [timesheet, setTimesheet] = useState<Report>();
  // Gets the shown report along with the period, since a timesheet that has changed after it was
  // read must not be confirmed.
  const { busy, confirm } = useConfirmation(period, timesheet);
  const color = theme.colorSecondary;
  // Makes a header button with its label translated. Only the one for confirming passes disabled.
  const button = (label: MessageEntry, icon: ReactNode, onPress: () => unknown, disabled = false) => ({
    label: formatMessage(label),
    icon,
    onPress,
    disabled,
  });

  // Built anew on each render, so that the buttons see the latest busy and timesheet. Without "as
  // const" the ids would widen to string and no longer fit the type of current.
  const tabs = [
    {
      id: 'records',
      label: formatMessage(Messages.attendance_clock_in),
      content: <RecordList pages={records.pages} />,
      buttons: [
        button(Days.refresh, <IconReload color={color} />, records.reload),
        filterButton(records.openFilter, records.filteredBy),
      ],
    },
    {
      id: 'timesheet',
      label: formatMessage(Messages.timesheet),
      content: (
        <ScrollView style={styles.grey} contentContainerStyle={styles.counters}>
          <EmployeeCounters period={period} onShow={setTimesheet} />
        </ScrollView>
      ),
      buttons: [
        button(Messages.history_confirm_timesheet, <IconHistoryList color={color} />, () =>
          gotoRoute('HISTORY_CONFIRM_IN_OUT'),
        ),
        button(Common.confirm, <IconDocumentCheck color={theme.colorPrimary} />, confirm, busy || !timesheet),
      ],
    },
  ] as const;
  // The header shows the buttons of the open tab only, while PeriodRow stands above the tabs
  // because the period applies to both.
  return (
    <ListPage
      componentId={componentId}
      title={formatMessage(Messages.tab_in_out_history)}
      buttons={tabs.find(({ id }) => id === current)?.buttons}
    >
      <PeriodRow period={period} onChoose={setPeriod} />
      <Tabs tabs={tabs} current={current} onChoose={setCurrent} />
    </ListPage>
  );
}

/**
 * With flexGrow the counters fill a tall screen but can still grow beyond it and scroll.
 */
const styles = StyleSheet.create({
  grey: { backgroundColor: theme.background },
  counters: { flexGrow: 1, gap: theme.space.section, padding: theme.space.page },
});
