import { ActivityIndicator } from 'react-native';
import { useSelector } from 'react-redux';
import { IconNotTaken, IconTaken, IconTakenForGood } from '@/icons/shifts';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/shifts';
import { useSubmit } from '@/records/useSubmit';
import { formatShiftHours, inBrackets } from '@/services/dates/shiftTimes';
import { showBriefMessage } from '@/services/notices';
import { askWhether } from '@/services/notices/ask';
import { showSystemAlert } from '@/services/notices/overlays';
import { postRemoval } from '@/services/rest/postRemoval';
import { postRequest } from '@/services/rest/restClient';
import { unlessArrived } from '@/services/rest/unlessArrived';
import { selectors } from '@/state';
import { writeNamedDay } from '@/subjects/shifts/namedDay';
import { ZoneNote } from '@/subjects/shifts/ZoneNote';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { Text } from '@/ui/Text';
import type { ShiftWeekSlot } from '../records';

/** From here on a shift counts as crowded. */
const MANY = 5;

interface Props {
  readonly shift: ShiftWeekSlot;
  /** Asks the service whether the user has it by now. */
  readonly isTaken: () => Promise<boolean>;
  readonly onChanged: (shift: ShiftWeekSlot) => void;
}

/** Registers for the shift or withdraws, once the user has said yes. */
function useRegistration({ shift, isTaken, onChanged }: Props) {
  const { formatMessage } = useIntl();
  const user_id = useSelector(selectors.getUser)?._id;
  const branch_id = useSelector(selectors.getUserOrganization)?.branch_id;
  const { busy, submit } = useSubmit();
  const { name = '', is_registered, total_register = 0, shift_id, working_day } = shift;

  async function toggle() {
    if (shift.is_confirm)
      return showSystemAlert({
        title: formatMessage(Messages.register_failed),
        content: formatMessage(Messages.shift_has_been_confirmed),
        okButtonText: formatMessage(Common.ok),
      });
    const question = is_registered ? Messages.confirm_unregister_shift : Messages.confirm_register_shift;
    const isSure = await askWhether({
      title: formatMessage(is_registered ? Messages.unregister_shift : Messages.register_shift),
      content: formatMessage(question, { shiftName: `${name} (${writeNamedDay(working_day)})` }),
      leftButtonText: formatMessage(Common.yes),
      rightButtonText: formatMessage(Common.no),
    });
    if (!isSure) return;
    const body = { user_id, branch_id, shift_id, working_day };
    const send = () =>
      is_registered
        ? postRemoval('shift/reject-shift', body)
        : unlessArrived(postRequest('shift/register-shift', body), isTaken);
    await submit<unknown>(send, {
      onSent() {
        const change = is_registered ? -1 : 1;
        onChanged({
          ...shift,
          is_registered: is_registered ? 0 : 1,
          total_register: total_register + change,
        });
        const notice = is_registered ? Messages.unselect_shift_success : Messages.select_shift_success;
        showBriefMessage(formatMessage(notice));
      },
    });
  }
  return { busy, toggle };
}

export function RegularShift(props: Props) {
  const { shift } = props;
  const { formatMessage } = useIntl();
  const { busy, toggle } = useRegistration(props);
  const count = shift.total_register ?? 0;
  const isFixed = shift.shift_type === 'standard_working';
  const mark = () => {
    if (busy) return <ActivityIndicator color={theme.colorPrimary} />;
    if (isFixed) return Boolean(shift.is_registered) && <IconTakenForGood />;
    return shift.is_registered ? <IconTaken /> : <IconNotTaken />;
  };
  return (
    <ListRow
      choice="checkbox"
      isChosen={Boolean(shift.is_registered)}
      onPress={isFixed || busy ? undefined : toggle}
      right={mark()}
    >
      <Text color="secondary">
        {shift.name} <Text>{inBrackets(formatShiftHours(shift))}</Text>
      </Text>
      <ZoneNote timezone={shift.timezone} time={shift.start_time} />
      <Text look="note">
        {formatMessage(Common.number)}:{' '}
        <Text look="note" bold={count >= MANY} color={count >= MANY ? 'error' : undefined}>
          {formatMessage(Messages.person, { n: count })}
        </Text>
      </Text>
    </ListRow>
  );
}
