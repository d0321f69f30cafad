/*
 * Asks for a period in a dialog, with quick choices above a calendar. Both ways end in `onAnswer`:
 * a quick choice answers at once, while the calendar answers when its selection is complete. A
 * press outside answers with nothing, which callers get as a cancelled choice.
 */
import { StyleSheet } from 'react-native';
import { Messages } from '@/messages/calendar';
import { Messages as Dates } from '@/messages/dates';
import { dayjs } from '@/services/dates/dayjs';
import { ButtonRow } from '../buttons/ButtonRow';
import { ButtonShape } from '../buttons/ButtonShape';
import { DialogHolder } from '../dialogs/DialogHolder';
import { ScrollPart } from '../dialogs/ScrollPart';
import { useIntl } from '../intl';
import type { PeriodChoice } from './choosePeriod';
import { PeriodCalendar } from './PeriodCalendar';
import { getToday, type Period, periodAround } from './period';

interface Props extends PeriodChoice {
  readonly onAnswer: (period?: Period) => void;
}

/**
 * Left out by the modal when a single day is wanted, as a week or month would be no answer to
 * that.
 */
function QuickChoices({ maxDate, onAnswer }: Props) {
  const { formatMessage } = useIntl();
  // The periods are functions, so that today is read at the press and not when the dialog was
  // drawn. Without `maxDate`, `periodAround` cuts off after today: on Wednesday 2026-12-30 this
  // week runs from 2026-12-27 to 2026-12-30.
  const choices = [
    [Dates.today, (): Period => [getToday(), getToday()]],
    [Messages.this_week, () => periodAround(dayjs(), 'week', maxDate)],
    [Messages.this_month, () => periodAround(dayjs(), 'month', maxDate)],
  ] as const;
  return (
    <ButtonRow style={styles.quick}>
      {choices.map(([message, getPeriod]) => (
        <ButtonShape
          key={message.id}
          look="outlined"
          color="primary"
          size={14}
          label={formatMessage(message)}
          onPress={() => onAnswer(getPeriod())}
          style={styles.choice}
        />
      ))}
    </ButtonRow>
  );
}

export default function PeriodModal(props: Props) {
  // `limits` keeps what the calendar needs besides the period: the first and last allowed day and
  // `selectOneDate`.
  const { period = [getToday(), getToday()], onAnswer, ...limits } = props;
  const { formatMessage } = useIntl();
  return (
    <DialogHolder
      label={formatMessage(Messages.select_period)}
      onPressOutside={() => onAnswer()}
      style={styles.card}
    >
      {!limits.selectOneDate && <QuickChoices {...props} />}
      <ScrollPart>
        <PeriodCalendar {...limits} initialRange={period} onSuccess={(from, to) => onAnswer([from, to])} />
      </ScrollPart>
    </DialogHolder>
  );
}

const styles = StyleSheet.create({
  // Widened, so that seven days of 44 points fit on the narrowest phones.
  card: { marginHorizontal: -8, paddingHorizontal: 8, paddingVertical: 16 },
  quick: { paddingHorizontal: 8, paddingBottom: 8 },
  choice: { paddingHorizontal: 4 },
});
