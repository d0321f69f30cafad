import { Messages as Common } from '@/messages/common';
import { useRecord } from '@/records/useRecord';
import type { PropsOf } from '@/services/navigation';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Loaded } from '@/ui/states/Loaded';
import { ClockTimes } from './ClockTimes';
import { ShiftFacts } from './ShiftFacts';
import { ShiftTasks } from './ShiftTasks';
import { useShiftDefinition } from './shiftDefinition';

/** An employee's shift that another screen only knows by its ids. */
export default function ShiftInfo({ componentId, item }: PropsOf<'SHIFT_INFO'>) {
  const { formatMessage } = useIntl();
  const definition = useShiftDefinition(item.shift_id);
  const load = useRecord('shift/detail-employee-shift', { id: item.employee_shift_id });
  return (
    <CardPage componentId={componentId} title={formatMessage(Common.detail)}>
      <Loaded load={load}>
        {shift => (
          <>
            <Loaded load={definition}>{known => <ShiftFacts shift={shift} definition={known} />}</Loaded>
            <ClockTimes shift={shift} />
            <ShiftTasks shift={shift} />
          </>
        )}
      </Loaded>
    </CardPage>
  );
}
