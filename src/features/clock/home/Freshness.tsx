import { ActivityIndicator, StyleSheet } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/home';
import { FadeIn } from '@/platform/motion/FadeIn';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { SPINNER_DELAY_MS } from '@/ui/states/LoadingOverlay';
import { Text } from '@/ui/Text';

interface Props {
  readonly isLoading: boolean;
  readonly isOutdated: boolean;
  readonly reload: () => void;
}

/** Shows that the status is being updated, or that it is out of date and can be reloaded. */
export function Freshness({ isLoading, isOutdated, reload }: Props) {
  const { formatMessage } = useIntl();
  if (isLoading)
    return (
      <FadeIn after={SPINNER_DELAY_MS}>
        <ActivityIndicator
          aria-label={formatMessage(Messages.clock_status_updating)}
          size="small"
          color={theme.colorNeutral40}
        />
      </FadeIn>
    );
  if (!isOutdated) return null;
  return (
    <Pressable onPress={reload} style={styles.mark}>
      <Text look="caption">{formatMessage(Messages.clock_status_outdated)}</Text>
      <Text look="caption" bold color="primary">
        {formatMessage(Common.retry)}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Tall enough for a finger, without making the line around it any taller.
  mark: {
    minHeight: theme.touch,
    marginVertical: -theme.space.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.label,
  },
});
