import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Messages } from '@/messages/common';
import { FadeIn } from '@/platform/motion/FadeIn';
import { theme } from '@/theme';
import { useIntl } from '../intl';
import { Text } from '../Text';

/** Shorter waits show no spinner, which would only flicker. */
export const SPINNER_DELAY_MS = 400;

interface Busy {
  readonly msg?: string;
  /** What can be done meanwhile. */
  readonly children?: ReactNode;
}

export function BusyCircle({ msg, children }: Busy) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.circle}>
      <View
        accessible
        role="progressbar"
        aria-label={msg || formatMessage(Messages.loading)}
        style={styles.wait}
      >
        <ActivityIndicator aria-hidden size="large" color={theme.white} />
        {msg ? (
          <Text color="white" align="center">
            {msg}
          </Text>
        ) : null}
      </View>
      {children}
    </View>
  );
}

/** Fills its parent while content loads. */
export const LoadingOverlay = ({ style }: { readonly style?: StyleProp<ViewStyle> }) => (
  <FadeIn after={SPINNER_DELAY_MS} style={[styles.place, style]}>
    <BusyCircle />
  </FadeIn>
);

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: theme.space.page },
  circle: {
    maxWidth: 280,
    gap: theme.space.label,
    padding: theme.space.card,
    borderRadius: 32,
    backgroundColor: theme.dark,
  },
  wait: { gap: theme.space.label, alignItems: 'center' },
});
