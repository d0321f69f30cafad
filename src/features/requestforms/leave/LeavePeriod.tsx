/*
 * Shows the part of the leave form that depends on the kind: one date or two, then either a single
 * shift with its hours or any number of shifts. It keeps no state of its own. What it shows comes
 * from the values in leave, and each choice goes back through leave's handlers, so the parent's
 * checks and body see it at once.
 */
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/leave';
import type { EmployeeShift, Id } from '@/state';
import { FormChoice, FormChoices } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { Columns } from '@/ui/form/LineBlock';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { isPartOfDay, isSeveralDays } from './leaveTypes';
import type { useLeave } from './useLeave';

/**
 * The const assertion keeps literals such as "time" below from widening to string when these props
 * are spread into a picker.
 */
const day = { required: true, format: 'YYYY-MM-DD', style: { flex: 1, minWidth: 150 } } as const;
const time = { required: true, mode: 'time', format: 'HH:mm', style: { flex: 1 } } as const;

interface Props {
  readonly leave: ReturnType<typeof useLeave>;
  readonly user_id?: Id;
  /**
   * Shown at the row of shifts, not at the dates or hours.
   */
  readonly error?: string;
}

/** The days of the leave and, for a part of a day, its hours. */
export function LeavePeriod({ leave, user_id, error }: Props) {
  const { formatMessage } = useIntl();
  const { kind, start_date, end_date, shifts, start_time, end_time } = leave.values;
  // Decides the label of the first date, whether there is a second one, and how far the list of
  // shifts reaches.
  const isSeveral = isSeveralDays(kind);
  // Shared by the single and the multiple choice, so both ask for the same shifts. Unless the
  // leave lasts several days, the range is one day: a start on 3 February lists just that day,
  // even if end_date still holds the 5th.
  const row = {
    required: true,
    label: formatMessage(Common.select_shift),
    error,
    list: {
      api: 'shift/list-employee-shift' as const,
      params: {
        for_suggesting: 1,
        is_unique_shift: 1,
        for_onleave: 1,
        user_id,
        from_date: start_date,
        to_date: isSeveral ? end_date : start_date,
        is_suggest_shifts: 1,
      },
    },
  };
  // For a part of a day the one shift is wrapped in an array, so the values have the same form for
  // every kind. With no shift yet, shifts[0] is undefined and the row shows its empty state.
  return (
    <>
      <Columns>
        <FormDatePicker
          {...day}
          label={formatMessage(isSeveral ? Common.from : Common.date)}
          date={start_date}
          onDateChange={leave.chooseStart}
        />
        {isSeveral && (
          <FormDatePicker
            {...day}
            label={formatMessage(Common.to)}
            date={end_date}
            minDate={start_date}
            onDateChange={leave.chooseEnd}
          />
        )}
      </Columns>
      {isPartOfDay(kind) ? (
        <>
          <FormChoice<EmployeeShift>
            {...row}
            selected={shifts[0]}
            onSelect={shift => leave.chooseShifts([shift])}
          />
          <Text look="note" color="error">
            {formatMessage(Messages.note_select_shift_create_request)}
          </Text>
          <Columns>
            <FormDatePicker
              {...time}
              label={formatMessage(Common.start_time)}
              date={start_time}
              onDateChange={leave.chooseStartTime}
            />
            <FormDatePicker
              {...time}
              label={formatMessage(Common.end_time)}
              date={end_time}
              onDateChange={chosen => leave.change({ end_time: chosen })}
            />
          </Columns>
        </>
      ) : (
        <FormChoices<EmployeeShift> {...row} selected={shifts} onSelect={leave.chooseShifts} />
      )}
    </>
  );
}
