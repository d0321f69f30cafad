import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { IconRefreshArrows } from '@/icons/accountMenu';
import { Messages } from '@/messages/offlineClock';
import { actions, type RootState, selectors, type TimeSheetData } from '@/state';
import { theme } from '@/theme';
import { IconButton } from '@/ui/buttons/IconButton';
import { useIntl } from '@/ui/intl';
import { OfflineEvent } from './OfflineEvent';

interface Props {
  readonly event: TimeSheetData;
  readonly isLast: boolean;
}

/** A record with a button that sends it alone. */
export function WaitingClock({ event, isLast }: Props) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  // Deferred like the list itself.
  const isSending = useDeferredValue(
    useSelector<RootState, boolean>(state => selectors.getSyncingOfflineRecords(state)[event.id] === true),
  );
  return (
    <View style={styles.row}>
      <View style={styles.event}>
        <OfflineEvent event={event} isSending={isSending} isLast={isLast} />
      </View>
      {!isSending && (
        <IconButton
          label={`${formatMessage(Messages.sync)} ${event.time}`}
          onPress={() => dispatch(actions.syncOfflineTimeSheet({ record: event }))}
          style={styles.button}
        >
          <IconRefreshArrows color={theme.white} />
        </IconButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: theme.touch + 12,
    flexDirection: 'row',
    gap: theme.space.card,
    paddingHorizontal: theme.space.page,
  },
  event: { flex: 1 },
  button: { borderRadius: theme.radiusSmall, backgroundColor: theme.colorActive },
});
