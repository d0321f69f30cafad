import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Messages } from '@/messages/common';
import { FadeIn } from '@/platform/motion/FadeIn';
import { theme } from '@/theme';
import { useIntl } from '../intl';
import { Text } from '../Text';

/** Shorter waits show no spinner, which would only flicker. */
export const SPINNER_DELAY_MS = 400;

export function BusyCircle({ msg }: { readonly msg?: string }) {
  const { formatMessage } = useIntl();
  return (
    <View
      accessible
      role="progressbar"
      aria-label={msg || formatMessage(Messages.loading)}
      style={styles.circle}
    >
      <ActivityIndicator aria-hidden size="large" color={theme.white} />
      {msg ? (
        <Text color="white" align="center">
          {msg}
        </Text>
      ) : null}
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
    alignItems: 'center',
    backgroundColor: theme.dark,
  },
});
