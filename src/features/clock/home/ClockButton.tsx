import { useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { getOpenShift } from '@/effects/clock/openShift';
import { IconRefreshArrows } from '@/icons/accountMenu';
import { IconMapPin, IconWifiOff } from '@/icons/homeTab';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/home';
import { gotoRoute } from '@/services/navigation';
import type { ClockStatus } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { ClockBar } from './ClockBar';

interface Props {
  readonly status?: ClockStatus;
  readonly isLoading: boolean;
  readonly isOffline: boolean;
  readonly reload: () => void;
  readonly clock: () => void;
  readonly clockOffline: () => void;
}

function Loading() {
  const label = useIntl().formatMessage(Common.loading);
  return (
    <View accessible role="progressbar" aria-label={label} style={[styles.plain, styles.loading]}>
      <ActivityIndicator size="large" color={theme.colorNeutral40} />
      <Text look="title" color="neutral40">
        {label}
      </Text>
    </View>
  );
}

function Reload({ reload }: Pick<Props, 'reload'>) {
  return (
    <Pressable onPress={reload} style={[styles.plain, styles.reload]}>
      <IconRefreshArrows width={24} height={24} color={theme.colorPending} />
      <Text bold color="pending" style={styles.text}>
        {useIntl().formatMessage(Messages.fetch_status_clock_in_out_failed)}
      </Text>
    </Pressable>
  );
}

/** Adds photos and the current position to the open clock-in. */
function Pin({ status }: { readonly status: ClockStatus }) {
  const { formatMessage } = useIntl();
  if (!getOpenShift(status)) return null;
  return (
    <Pressable
      aria-label={formatMessage(Messages.pin_location)}
      onPress={() => gotoRoute('PIN_CLOCK_MODAL', { clockInOutStatus: status })}
      style={styles.pin}
    >
      <IconMapPin />
    </Pressable>
  );
}

const READING_MS = 1_000;

/**
 * Lets nobody clock out who taps "Clock in" or "Offline" once more because that takes long, or the reload in its place:
 * the button changes under the finger, and a clock-out asks nothing.
 */
function useLatePress({ status, isOffline, clock }: Pick<Props, 'status' | 'isOffline' | 'clock'>) {
  const changedAt = useRef(Number.NEGATIVE_INFINITY);
  const means = isOffline ? 'offline' : status?.clock_type;
  const known = useRef(means);
  useEffect(() => {
    if (!means) return;
    if (known.current && known.current !== means) changedAt.current = performance.now();
    known.current = means;
  }, [means]);
  return () => {
    if (performance.now() - changedAt.current > READING_MS) clock();
  };
}

/** Shows the next action. It stays usable while the status reloads: clocking fetches a newer one anyway. */
export function ClockButton({ status, isLoading, isOffline, reload, clock, clockOffline }: Props) {
  const { formatMessage } = useIntl();
  const press = useLatePress({ status, isOffline, clock });
  if (isLoading && !status?.clock_type) return <Loading />;
  if (isOffline)
    return (
      <ClockBar
        label="Offline"
        background={theme.colorPending}
        icon={<IconWifiOff />}
        onPress={clockOffline}
      />
    );
  if (!status?.clock_type) return <Reload reload={reload} />;
  if (status.clock_type === 'clock_in')
    return (
      <ClockBar label={formatMessage(Common.clock_in)} background={theme.colorPrimary} onPress={press} />
    );
  return (
    <View style={styles.row}>
      <ClockBar
        label={formatMessage(Common.clock_out)}
        background={theme.colorError20}
        ink="error"
        onPress={press}
      />
      <Pin status={status} />
    </View>
  );
}

const styles = StyleSheet.create({
  plain: {
    minHeight: 76,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
    paddingHorizontal: theme.space.page,
    borderRadius: theme.radiusLarge,
  },
  loading: { backgroundColor: theme.colorNeutral10 },
  reload: { backgroundColor: theme.colorPending20 },
  text: { flex: 1 },
  row: { flexDirection: 'row', gap: theme.space.card },
  pin: {
    width: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radiusLarge,
    backgroundColor: theme.colorPrimary20,
  },
});
