import { Messages } from '@/messages/schedule';
import { useStored } from '@/records/stored';
import { useRecord } from '@/records/useRecord';
import type { Week } from '@/services/dates/weeks';
import { showBriefMessage } from '@/services/notices';
import type { Id } from '@/state';
import { useIntl } from '@/ui/intl';
import { chooseRows } from '@/ui/lists/chooseRow';
import { Loaded } from '@/ui/states/Loaded';
import { EmptyScheduleView } from '../EmptyScheduleView';
import { offerOnDays } from '../ownDays';
import type { ShiftWeek, ShiftWeekSlot } from '../records';
import { ShiftStrip } from './ShiftStrip';
import { StaffedDays } from './StaffedDays';
import { useShiftChoice } from './useShiftChoice';

interface Props {
  readonly branch_id: Id;
  readonly week: Week;
}

/** What tells the shifts of a week apart, by code. */
const firstSlots = (offer: ShiftWeek) =>
  Object.entries(offer).flatMap(([code, [slot]]) => (slot ? [{ code, slot }] : []));

const toRow = ({ code, slot }: { readonly code: string; readonly slot: ShiftWeekSlot }) => ({
  id: slot.shift_id,
  name: slot.name,
  key: code,
});

/** The shifts of the week, and the staff of one of them. */
export function WeekShifts({ branch_id, week }: Props) {
  const { formatMessage } = useIntl();
  const { week_of_year, year, days } = week;
  const load = useRecord('shifts/for-register', {
    week_of_year,
    year,
    branch_id,
    type: 'register-shift',
  });
  const offered = firstSlots(offerOnDays(load.data ?? {}, days));
  useStored('shift', load.retry);
  const { shown, isSelection, current, choose, show } = useShiftChoice(
    branch_id,
    offered.map(({ code }) => code),
  );
  const shifts = shown.flatMap(wanted => offered.filter(({ code }) => code === wanted));

  async function chooseShown() {
    const selected = isSelection ? shifts.map(toRow) : [];
    const title = formatMessage(Messages.choose_shifts);
    const chosen = await chooseRows({ data: offered.map(toRow), title }, selected);
    if (!chosen) return;
    if (!chosen.length) return showBriefMessage(formatMessage(Messages.you_have_required_select_one_shift));
    show(chosen.map(({ key }) => key));
  }

  return (
    <Loaded load={load}>
      {() =>
        current ? (
          <>
            <ShiftStrip shifts={shifts} current={current} onChoose={choose} onEdit={chooseShown} />
            <StaffedDays
              key={[current, branch_id, week.start_date].join()}
              shift={current}
              branch_id={branch_id}
              week={week}
            />
          </>
        ) : (
          <EmptyScheduleView />
        )
      }
    </Loaded>
  );
}
