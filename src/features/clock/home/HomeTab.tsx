import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { loadScreen } from '@/platform/navigation';
import { dayjs } from '@/services/dayjs';
import { getShopTimeFormat } from '@/services/formats';
import { selectors } from '@/state';
import { theme } from '@/ui/theme';
import { useClockRoad } from '../road';
import { useTicking } from '../useTicking';
import { ClockPanel } from './ClockPanel';
import { HomeUserWidget } from './HomeUserWidget';
import { LocationSharing } from './LocationSharing';
import { useClockStatus } from './useClockStatus';
import { useNotificationPermission } from './useNotificationPermission';
import { useOfflineSync } from './useOfflineSync';
import { useReappearance } from './useReturns';
import { Warnings } from './Warnings';
import { Widgets } from './Widgets';

/** The first thing that people see in the morning: it stands before the service answers. */
export default function HomeTab({ componentId }: { readonly componentId: string }) {
  const organization = useSelector(selectors.getUserOrganization);
  const today = useTicking(() => dayjs().format('YYYY-MM-DD'));
  const [visit, setVisit] = useState(0);
  const revisit = () => setVisit(count => count + 1);
  useReappearance(componentId, revisit);
  const { onLoadClockStatusFailed, ...clock } = useClockStatus({ today, onReturn: revisit });
  const { razIdarDay } = useClockRoad({ onLoadClockStatusFailed, getDataWhoisWorking: revisit });
  // Known once the service has told of the workplace: all times are written anew then.
  const timeFormat = useTicking(getShopTimeFormat);
  useOfflineSync();
  useNotificationPermission();

  function startClock() {
    // In a browser it comes while the status is read again.
    if (clock.status?.clock_type === 'clock_in') void loadScreen('SHIFT_SELECT_MODAL');
    void razIdarDay();
  }

  const widgets = organization && { organization, today, visit };
  return (
    <ScrollView style={styles.ground}>
      <View style={styles.panel}>
        <HomeUserWidget />
        {widgets && <Widgets place="aboveClock" {...widgets} />}
        <Warnings status={clock.status} />
        <ClockPanel key={timeFormat} {...clock} today={today} clock={startClock} />
        {widgets && <Widgets place="belowClock" {...widgets} />}
      </View>
      <View style={styles.page}>
        {widgets && <Widgets place="page" {...widgets} />}
        <LocationSharing />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: theme.ground },
  panel: {
    gap: 16,
    padding: theme.contentPadding,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    backgroundColor: theme.white,
  },
  page: { gap: 24, padding: theme.contentPadding },
});
