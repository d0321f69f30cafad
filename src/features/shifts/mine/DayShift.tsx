import { useDispatch } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/dayShifts';
import { formatWithShopFormats } from '@/services/dates';
import { formatShiftHours, formatShiftTime, inBrackets } from '@/services/dates/shiftTimes';
import { askWhether } from '@/services/notices/ask';
import { actions, type EmployeeShift } from '@/state';
import { writeNamedDay } from '@/subjects/shifts/namedDay';
import { ZoneNote } from '@/subjects/shifts/ZoneNote';
import { AppButton } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly shift: EmployeeShift;
  readonly onClocked: () => void;
}

const clockIn = {
  label: Messages.daily_checkin_time,
  question: Messages.confirm_employee_checkin,
  request: actions.requestEmployeeCheckinShift,
};
const clockOut = {
  label: Messages.daily_checkout_time,
  question: Messages.confirm_employee_checkout,
  request: actions.requestEmployeeCheckoutShift,
};

/** The clock counts with the time of the answer, and the question names that of the tap. */
const LONGEST_MS = 60_000;

export function DayShift({ shift, onClocked }: Props) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const { id, name, working_day, checkin_time, checkout_time } = shift;

  async function clock({ question, request }: typeof clockIn | typeof clockOut) {
    const asked = {
      title: formatMessage(Common.announcement),
      content: formatMessage(question, { time: formatWithShopFormats().format('HH:mm') }),
      // Others stand beside it, perhaps with the same name.
      note: [name, working_day && writeNamedDay(working_day)].filter(Boolean).join(', '),
      leftButtonText: formatMessage(Common.agree),
      rightButtonText: formatMessage(Common.disagree),
      cancelable: false,
    };
    if (await askWhether(asked, LONGEST_MS)) dispatch(request(shift, onClocked));
  }
  const button = (way: typeof clockIn | typeof clockOut) => (
    <AppButton
      bordered={way === clockIn}
      borderedError={way === clockOut}
      label={formatMessage(way.label)}
      onPress={() => clock(way)}
    />
  );
  const clocked = [checkin_time, checkout_time].filter(Boolean).map(time => formatShiftTime(time, shift));
  return (
    <Card>
      <Text bold color="secondary">
        {name}
        {id === 'on_call' ? '' : ` ${inBrackets(formatShiftHours(shift))}`}
      </Text>
      <ZoneNote timezone={shift.timezone} time={shift.start_time} />
      {clocked.length > 0 && <Text look="note">{clocked.join(' - ')}</Text>}
      {!(checkin_time && checkout_time) && (
        <ButtonRow>
          {checkin_time ? null : button(clockIn)}
          {checkout_time ? null : button(clockOut)}
        </ButtonRow>
      )}
    </Card>
  );
}
