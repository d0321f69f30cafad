import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { zoneOfStatus } from '@/effects/clock/clockTimes';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/home';
import { formatWithShopFormats, toServerTime } from '@/services/dates';
import { toShiftDay } from '@/services/dates/shiftTimes';
import { actions, type ClockStatus, selectors } from '@/state';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { ErrorBoundary } from '@/ui/states/ErrorBoundary';
import { Text } from '@/ui/Text';
import { useTicking } from '@/ui/useTicking';
import { useToday } from '@/ui/useToday';
import { ClockButton } from './ClockButton';
import { ClockSummary, SummaryPlaceholder } from './ClockSummary';
import { Freshness } from './Freshness';
import { addDay, type Summary, summarise } from './summary';

function useSummary(status: ClockStatus | undefined, today: string): Summary | undefined {
  const intl = useIntl();
  const deviceDay = useToday();
  const stored = Object.values(useSelector(selectors.getOfflineTimeSheetData)).flat();
  const waiting = stored.find(({ refusal }) => !refusal);
  const summary = status && summarise(status, today, intl);
  if (!waiting) return summary;
  // It is newer than the status, which only knows it if it opened a shift.
  const day = waiting.date.split('/').reverse().join('-');
  const time = addDay(formatWithShopFormats(waiting.time, 'HH:mm:ss').format('HH:mm'), day, deviceDay);
  const what = intl.formatMessage(waiting.status ? Common[waiting.status] : Messages.recorded);
  return {
    hasClocked: false,
    title: intl.formatMessage(Messages.clocked_offline, { what, time }),
    choice: waiting.status === 'clock_in' ? summary?.choice : undefined,
  };
}

interface Props {
  readonly status?: ClockStatus;
  readonly isLoading: boolean;
  readonly isOutdated: boolean;
  readonly reload: () => void;
}

function Standing(props: Props) {
  const { status, isLoading } = props;
  const timezone = status && zoneOfStatus(status);
  // At the workplace, which may be a day ahead of this device.
  const today = useTicking(() => toShiftDay(toServerTime(new Date()), timezone));
  const summary = useSummary(status, today);
  const isOffline = useSelector(selectors.getOfflineMode);
  if (summary)
    return (
      <ClockSummary {...summary} timezone={summary.choice?.shift.timezone ?? timezone}>
        <Freshness {...props} />
      </ClockSummary>
    );
  return (
    <>
      {isLoading && <SummaryPlaceholder />}
      {isOffline && <Freshness {...props} />}
    </>
  );
}

/** Am I clocked in, for which shift, and what do I do next? The button works even if the rest can't be drawn. */
export function ClockPanel({ clock, ...props }: Props & { readonly clock: () => void }) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const isOffline = useSelector(selectors.getOfflineMode);
  return (
    <View style={styles.card}>
      <ErrorBoundary subject={props.status} fallback={() => <Freshness {...props} />}>
        <Standing {...props} />
      </ErrorBoundary>
      <ClockButton
        {...props}
        clock={clock}
        isOffline={isOffline}
        clockOffline={() => dispatch(actions.doOfflineTimeSheet())}
      />
      {isOffline && <Text look="note">{formatMessage(Messages.clock_offline_note)}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: theme.space.card,
    padding: theme.space.page,
    borderRadius: theme.radiusLarge,
    backgroundColor: theme.white,
    boxShadow: theme.raised,
  },
});
