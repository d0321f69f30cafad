import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/workDays';
import { useReadingOrder } from '@/platform/keyboard/readingOrder';
import { gotoRoute } from '@/services/navigation';
import type { WorkMonth } from '@/state';
import { selectors } from '@/state';
import { isBuilding, toWorkDays, type WorkDay } from '@/subjects/shifts/workMonth';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { PullToReload } from '@/ui/lists/PullToReload';
import { EmptyState } from '@/ui/states/EmptyState';
import { DayRow } from '../DayRow';
import { ShiftCard } from './ShiftCard';

function Day({ day, shifts }: WorkDay) {
  const privileges = useSelector(selectors.getPrivilege);
  return (
    <DayRow day={day} style={styles.day}>
      {shifts.map(shift => (
        <ShiftCard
          key={shift.id}
          shift={shift}
          onPress={() => gotoRoute('WORKDAY_DETAIL', { shift, privileges: privileges ?? undefined })}
        />
      ))}
    </DayRow>
  );
}

interface Props {
  readonly month: WorkMonth;
  /** The day to begin with. */
  readonly current?: string;
  readonly isReloading: boolean;
  readonly reload: () => void;
}

export function WorkDayList({ month, current, isReloading, reload }: Props) {
  const { formatMessage } = useIntl();
  const days = toWorkDays(month);
  const list = useRef<FlashListRef<WorkDay>>(null);
  useReadingOrder(list, days);
  if (isBuilding(month))
    return (
      <EmptyState
        emptyLabel={formatMessage(Messages.building_calendar)}
        advice={formatMessage(Messages.building_calendar_advice)}
      />
    );
  if (!days.length) return <EmptyState />;
  const at = days.findIndex(({ day }) => day === current);
  return (
    <FlashList
      ref={list}
      data={days}
      keyExtractor={({ day }) => day}
      initialScrollIndex={at > 0 ? at : undefined}
      renderItem={({ item }) => <Day {...item} />}
      refreshControl={<PullToReload isLoading={isReloading} reload={reload} />}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: theme.background },
  content: { paddingVertical: theme.space.page },
  day: { paddingHorizontal: theme.space.page, paddingBottom: theme.space.page },
});
