import { Messages as Common } from '@/messages/common';
import { tellRemoved } from '@/records/stored';
import { useRemoval } from '@/records/useRemoval';
import type { PropsOf } from '@/services/navigation';
import { readTakeOffQuestion } from '@/subjects/shifts/takeOffQuestion';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Loaded } from '@/ui/states/Loaded';
import { useLatestShift } from '../useLatestShift';
import { ClockHistory } from './ClockHistory';
import { ClockTimes } from './ClockTimes';
import { Corrections } from './Corrections';
import { ShiftFacts } from './ShiftFacts';
import { ShiftTasks } from './ShiftTasks';
import { useShiftDefinition } from './shiftDefinition';
import { useCorrections } from './useCorrections';

/** One shift of one employee, with everything that was clocked and asked for. */
export default function WorkDayDetail({
  componentId,
  shift,
  employee,
  privileges,
  isDeleteable,
}: PropsOf<'WORKDAY_DETAIL'>) {
  const { formatMessage } = useIntl();
  const definition = useShiftDefinition(shift.shift_id, shift.working_day?.slice(0, 10));
  const latest = useLatestShift(shift);
  const { checkin_time, checkout_time } = latest ?? shift;
  const clocked = { ...shift, checkin_time, checkout_time };
  const corrections = useCorrections(clocked, privileges);
  const { busy, remove } = useRemoval(componentId);
  const takeOff = async () =>
    remove({
      ...(await readTakeOffQuestion(shift, employee)),
      path: 'shift/reject-shift',
      body: { user_id: shift.user_id, id: shift.id },
      notice: Common.delete_shift_success,
      onRemoved: () => tellRemoved('employeeShift', shift.id),
    });

  const change = { label: formatMessage(Common.change), onPress: corrections.change };
  return (
    <CardPage
      componentId={componentId}
      title={employee || formatMessage(Common.detail)}
      buttons={latest && corrections.canChange ? [change] : []}
    >
      <Loaded
        load={latest ? definition : { ...definition, data: undefined }}
        emptyLabel={formatMessage(Common.no_longer_there)}
      >
        {known => (
          <>
            <ShiftFacts shift={shift} definition={known} />
            <ClockTimes shift={clocked} />
            <Corrections {...corrections} />
            <ClockHistory shift={shift} />
            <ShiftTasks shift={shift} />
            {isDeleteable && (
              <AppButton
                borderedError
                disabled={busy}
                label={formatMessage(Common.delete)}
                onPress={takeOff}
              />
            )}
          </>
        )}
      </Loaded>
    </CardPage>
  );
}
