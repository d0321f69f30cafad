import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconRowChevron } from '@/icons/signs';
import { Messages } from '@/messages/common';
import type { Load } from '@/records/useLoad';
import { theme } from '@/theme';
import { MaybePressable } from '@/ui/buttons/MaybePressable';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly title: string;
  readonly onPress?: () => void;
  readonly load?: Load;
}

/** The title of a widget. A failed load can be retried here, where that doesn't move anything else. */
export function WidgetHeader({ title, onPress, load }: Props) {
  const { formatMessage } = useIntl();
  const again = formatMessage(Messages.retry);
  return (
    <View style={styles.row}>
      <MaybePressable onPress={onPress} style={styles.main}>
        <Text role="heading" look="section" style={styles.title}>
          {title}
        </Text>
        {onPress && !load?.error && <IconRowChevron color={theme.colorNeutral40} />}
      </MaybePressable>
      {load && Boolean(load.error) && (
        <Pressable
          aria-label={`${again}: ${title}`}
          aria-busy={load.isLoading}
          disabled={load.isLoading}
          onPress={load.retry}
          style={styles.again}
        >
          {load.isLoading && <ActivityIndicator size="small" color={theme.colorPrimary} />}
          <Text look="note" bold color="primary">
            {again}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.card },
  main: {
    flex: 1,
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
  },
  title: { flex: 1 },
  again: {
    minWidth: theme.touch,
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: theme.space.label,
  },
});
