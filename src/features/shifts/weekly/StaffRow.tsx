import { IconTrash } from '@/icons/signs';
import { Messages as Common } from '@/messages/common';
import { tellRemoved } from '@/records/stored';
import { useRemoval } from '@/records/useRemoval';
import type { Id } from '@/state';
import { nameDay } from '@/subjects/shifts/namedDay';
import { readTakeOffQuestion } from '@/subjects/shifts/takeOffQuestion';
import { theme } from '@/theme';
import { IconButton } from '@/ui/buttons/IconButton';
import type { Day } from '@/ui/calendar/period';
import { Avatar } from '@/ui/cards/Avatar';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import type { ShiftStaffEntry } from '../records';

interface Props {
  readonly entry: ShiftStaffEntry;
  readonly day: Day;
  readonly branch_id: Id;
  readonly canRemove: boolean;
}

/** An employee on a shift of one day. */
export function StaffRow({ entry, day, branch_id, canRemove }: Props) {
  const { formatMessage } = useIntl();
  const { busy, remove } = useRemoval();
  const { id, user_id, name = '' } = entry;
  const takeOff = async () =>
    remove({
      ...(await readTakeOffQuestion({ id, working_day: day }, name)),
      path: 'shift/reject-shift',
      body: { id, branch_id, user_id },
      notice: Common.delete_shift_success,
      onRemoved: () => tellRemoved('employeeShift', id),
    });
  const bin = (
    <IconButton
      label={`${formatMessage(Common.delete)}: ${name}, ${nameDay(day)}`}
      disabled={busy}
      onPress={takeOff}
    >
      <IconTrash color={busy ? theme.colorNeutral20 : theme.colorNeutral40} />
    </IconButton>
  );
  return <ListRow label={name} left={<Avatar user={entry} size={36} />} aside={canRemove && bin} />;
}
