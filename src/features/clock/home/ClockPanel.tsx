import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Messages } from '@/messages/home';
import { formatWithShopFormats } from '@/services/dates';
import { actions, type ClockStatus, selectors } from '@/state';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { ClockButton } from './ClockButton';
import { ClockSummary, SummaryPlaceholder } from './ClockSummary';
import { Freshness } from './Freshness';
import { type Summary, summarise } from './summary';

function useSummary(status: ClockStatus | undefined, today: string): Summary | undefined {
  const intl = useIntl();
  const stored = Object.values(useSelector(selectors.getOfflineTimeSheetData)).flat();
  const waiting = stored.find(({ refusal }) => !refusal);
  // It is newer than the status, which only knows it if it opened a shift.
  if (waiting && !(waiting.status === 'clock_in' && status)) {
    const time = formatWithShopFormats(waiting.time, 'HH:mm:ss').format('HH:mm');
    return { hasClocked: false, title: intl.formatMessage(Messages.clocked_offline, { time }) };
  }
  return status && summarise(status, today, intl);
}

interface Props {
  readonly status?: ClockStatus;
  readonly isLoading: boolean;
  readonly isOutdated: boolean;
  readonly today: string;
  readonly reload: () => void;
  readonly clock: () => void;
}

/** Am I clocked in, for which shift, and what do I do next? */
export function ClockPanel({ today, ...props }: Props) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const isOffline = useSelector(selectors.getOfflineMode);
  const summary = useSummary(props.status, today);
  return (
    <View style={styles.card}>
      {summary ? (
        <ClockSummary {...summary}>
          <Freshness {...props} />
        </ClockSummary>
      ) : (
        props.isLoading && <SummaryPlaceholder />
      )}
      {isOffline && !summary && <Freshness {...props} />}
      <ClockButton
        {...props}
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
