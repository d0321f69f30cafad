import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/calendar';
import { Messages as Dates } from '@/messages/dates';
import { FadeIn } from '@/platform/motion/FadeIn';
import { dayjs } from '@/services/dates/dayjs';
import { theme } from '@/theme';
import { ButtonRow } from '../buttons/ButtonRow';
import { ButtonShape } from '../buttons/ButtonShape';
import { Pressable } from '../buttons/Pressable';
import { DialogHolder } from '../dialogs/DialogHolder';
import { ScrollPart } from '../dialogs/ScrollPart';
import { useIntl } from '../intl';
import type { PeriodChoice } from './choosePeriod';
import { PeriodCalendar } from './PeriodCalendar';
import { getToday, type Period, periodAround } from './period';

interface Props extends PeriodChoice {
  readonly onAnswer: (period?: Period) => void;
}

function QuickChoices({ maxDate, onAnswer }: Props) {
  const { formatMessage } = useIntl();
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
  const { period = [getToday(), getToday()], onAnswer, ...limits } = props;
  const { formatMessage } = useIntl();
  return (
    <DialogHolder>
      <Pressable aria-hidden tabIndex={-1} onPress={() => onAnswer()} style={StyleSheet.absoluteFill} />
      <FadeIn style={styles.place}>
        <View role="dialog" aria-modal aria-label={formatMessage(Messages.select_period)} style={styles.card}>
          {!limits.selectOneDate && <QuickChoices {...props} />}
          <ScrollPart>
            <PeriodCalendar
              {...limits}
              initialRange={period}
              onSuccess={(from, to) => onAnswer([from, to])}
            />
          </ScrollPart>
        </View>
      </FadeIn>
    </DialogHolder>
  );
}

const styles = StyleSheet.create({
  // Widened, so that seven days of 44 points fit on the narrowest phones.
  place: { alignSelf: 'stretch', flexShrink: 1, marginHorizontal: -8 },
  card: {
    flexShrink: 1,
    paddingHorizontal: 8,
    paddingVertical: 16,
    borderRadius: theme.radiusLarge,
    backgroundColor: theme.white,
  },
  quick: { paddingHorizontal: 8, paddingBottom: 8 },
  choice: { paddingHorizontal: 4 },
});
