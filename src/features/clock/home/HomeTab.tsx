import { useDeferredValue, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { loadScreen } from '@/platform/navigation';
import { getShopTimeFormat } from '@/services/dates/formats';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { ErrorBoundary } from '@/ui/states/ErrorBoundary';
import { useReappearance } from '@/ui/useReappearance';
import { useTicking } from '@/ui/useTicking';
import { useToday } from '@/ui/useToday';
import { useClocking } from '../useClocking';
import { ClockPanel } from './ClockPanel';
import { HomeUserWidget } from './HomeUserWidget';
import { LocationSharing } from './LocationSharing';
import { useClockStatus } from './useClockStatus';
import { useHeadStart } from './useHeadStart';
import { useNotificationPermission } from './useNotificationPermission';
import { useOfflineSync } from './useOfflineSync';
import { Warnings } from './Warnings';
import { Widgets } from './widgets/Widgets';

/** The first screen that people see in the morning. It shows before the service has replied. */
export default function HomeTab({ componentId }: { readonly componentId: string }) {
  const organization = useSelector(selectors.getUserOrganization);
  const today = useToday();
  const [reloadCount, setReloadCount] = useState(0);
  const reloadWidgets = () => setReloadCount(count => count + 1);
  const { onLoadClockStatusFailed, ...clock } = useClockStatus({ today, onReturn: reloadWidgets });
  useReappearance(componentId, () => {
    reloadWidgets();
    // The times may have been corrected on the other screen.
    clock.reload();
  });
  const { razIdarDay } = useClocking({ onLoadClockStatusFailed, getDataWhoisWorking: reloadWidgets });
  // Arrives with the settings of the workplace. As a key it makes the panel render all times again.
  const timeFormat = useTicking(getShopTimeFormat);
  useHeadStart(!clock.isLoading);
  useOfflineSync();
  useNotificationPermission();

  function startClock() {
    // Browsers load the chooser while the status is being refreshed.
    if (clock.status?.clock_type === 'clock_in') void loadScreen('SHIFT_SELECT_MODAL');
    void razIdarDay();
  }

  // The clock can be used before everything else is drawn.
  const isRestDrawn = useDeferredValue(true, false);
  const widgetProps = organization && { organization, today, reloadCount };
  return (
    <ScrollView style={styles.background}>
      <View style={styles.panel}>
        <HomeUserWidget />
        {widgetProps && <Widgets place="aboveClock" {...widgetProps} />}
        <ErrorBoundary subject={clock.status} fallback={() => null}>
          <Warnings status={clock.status} />
        </ErrorBoundary>
        <ClockPanel key={timeFormat} {...clock} clock={startClock} />
        {isRestDrawn && widgetProps && <Widgets place="belowClock" {...widgetProps} />}
      </View>
      <View style={styles.page}>
        {isRestDrawn && widgetProps && <Widgets place="page" {...widgetProps} />}
        {isRestDrawn && <LocationSharing />}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  background: { flex: 1, backgroundColor: theme.background },
  panel: {
    gap: theme.space.page,
    padding: theme.space.page,
    borderBottomLeftRadius: theme.radiusLarge,
    borderBottomRightRadius: theme.radiusLarge,
    backgroundColor: theme.white,
  },
  page: { gap: theme.space.section, padding: theme.space.page },
});
