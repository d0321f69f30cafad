import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CustomIcon } from '@/icons/CustomIcon';
import { Messages } from '@/messages/homeWidgets';
import { Messages as Offline } from '@/messages/offlineClock';
import { writeDate } from '@/services/dates';
import { gotoRoute } from '@/services/navigation';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { Link } from '@/ui/buttons/Link';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { ProgressLineBar } from '@/ui/states/ProgressLineBar';
import { Text } from '@/ui/Text';
import { explainOfflineClock } from '../../../offline/explainOfflineClock';
import { OfflineEvent } from '../../../offline/OfflineEvent';

function Header() {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.header}>
      <Pressable onPress={explainOfflineClock} style={styles.title}>
        <CustomIcon name="information-circle" size={20} color={theme.ColorWarning} />
        <Text bold color="secondary" style={styles.text}>
          {formatMessage(Offline.offline_data)}
        </Text>
      </Pressable>
      <Link look="note" bold align="right" onPress={() => gotoRoute('OFFLINE_TIMESHEET_LIST')}>
        {formatMessage(Messages.tab_notification_more)}
      </Link>
    </View>
  );
}

/** The latest records that wait on the device, from the newest day. */
export function OfflineEventsCard() {
  const [newest] = Object.entries(useSelector(selectors.getOfflineTimeSheetData));
  const sending = useSelector(selectors.getSyncingOfflineRecords);
  const { isSyncing, percent } = useSelector(selectors.getSyncingAllStatus);
  if (!newest) return null;
  const [day, events] = newest;
  const shown = events.slice(0, 3);
  return (
    <View style={styles.card}>
      <Header />
      {isSyncing && percent !== undefined && <ProgressLineBar percent={percent} />}
      <Text look="note" bold color="secondary">
        {writeDate(day, 'DD/MM/YYYY')}
      </Text>
      <View>
        {shown.map((event, at) => (
          <OfflineEvent
            key={event.id}
            event={event}
            isSending={sending[event.id] === true}
            isLast={at === shown.length - 1}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: theme.space.label,
    paddingHorizontal: theme.space.card,
    borderRadius: theme.radius,
    borderWidth: 1,
    borderColor: theme.colorNeutral10,
    backgroundColor: theme.white,
  },
  header: { flexDirection: 'row', gap: theme.space.card, paddingTop: theme.space.tight },
  title: {
    flex: 1,
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.label,
  },
  text: { flex: 1 },
});
