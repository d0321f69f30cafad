import { IconPersonBadge } from '@/icons/records';
import { EmptyScheduleIllustration } from '@/icons/schedule';
import { IconRowChevron } from '@/icons/signs';
import { Messages } from '@/messages/lists';
import { usePages } from '@/records/usePages';
import { formatShiftHours } from '@/services/dates/shiftTimes';
import { gotoRoute } from '@/services/navigation';
import { writeNamedDay } from '@/subjects/shifts/namedDay';
import { ZoneNote } from '@/subjects/shifts/ZoneNote';
import { theme } from '@/theme';
import type { Day } from '@/ui/calendar/period';
import { IconTile } from '@/ui/cards/IconTile';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/Text';
import type { OpenShift } from '../records';

interface Props {
  readonly start_date: Day;
  readonly end_date: Day;
}

const OpenShiftRow = ({ shift, onPress }: { readonly shift: OpenShift; readonly onPress: () => void }) => (
  <ListRow
    left={
      <IconTile background={theme.colorSecondary20}>
        <IconPersonBadge />
      </IconTile>
    }
    right={<IconRowChevron color={theme.colorNeutral40} />}
    onPress={onPress}
  >
    <Text color="secondary" numberOfLines={3}>
      {shift.shift_name}
    </Text>
    <Text look="note" color="primary">
      {writeNamedDay(shift.working_day)}
    </Text>
    <Text look="note">{formatShiftHours(shift)}</Text>
    <ZoneNote timezone={shift.timezone} time={shift.start_time} />
  </ListRow>
);

/** The open shifts of a period for which the user can register. */
export function OpenShiftList(period: Props) {
  const { formatMessage } = useIntl();
  const shifts = usePages({
    path: 'open-shift-registeration/list',
    query: { ...period },
    kind: 'openShift',
  });
  const empty = (
    <EmptyState icon={<EmptyScheduleIllustration />} emptyLabel={formatMessage(Messages.list_is_empty)} />
  );
  return (
    <PagedList
      pages={shifts}
      empty={empty}
      renderRow={shift => (
        <OpenShiftRow
          shift={shift}
          onPress={() => gotoRoute('DETAIL_OPEN_SHIFT', { data: shift, is_register: 1 })}
        />
      )}
    />
  );
}
