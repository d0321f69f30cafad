import { Messages as Common } from '@/messages/common';
import { useRecord } from '@/records/useRecord';
import type { PropsOf } from '@/services/navigation';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { Loaded } from '@/ui/states/Loaded';
import type { ShiftAssignment } from '../records';
import { ShiftFields } from './ShiftFields';
import { complete, toValues } from './shiftValues';
import { DETAIL } from './useShiftSaving';

type Props = PropsOf<'ADD_SHIFT'>;

/** Lists leave out the branches, weekdays and breaks, which saving without them would delete. */
function KnownShift(props: Props & { readonly assignment: ShiftAssignment }) {
  const { componentId, assignment } = props;
  const { formatMessage } = useIntl();
  const detail = useRecord(DETAIL, { id: assignment.id });
  if (detail.data) return <ShiftFields {...props} start={toValues(complete(assignment, detail.data))} />;
  const save = { label: formatMessage(Common.save), onPress: () => {}, disabled: true };
  return (
    <FormPage componentId={componentId} title={assignment.shift.name ?? ''} buttons={[save]}>
      <Loaded load={detail}>{() => null}</Loaded>
    </FormPage>
  );
}

/** A shift: its hours, and where and on which weekdays people work in it. */
export default function ShiftForm({ assignment, ...props }: Props) {
  return assignment ? (
    <KnownShift {...props} assignment={assignment} />
  ) : (
    <ShiftFields {...props} start={toValues()} />
  );
}
