import { StyleSheet, View } from 'react-native';
import { IconCalendarDate } from '@/icons/records';
import { theme } from '@/theme';
import { IconTile } from '@/ui/cards/IconTile';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { Entry } from './entries';

/** When a request is about. */
export function BodyHead({ entries }: { readonly entries: readonly Entry[] }) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.head}>
      <IconTile>
        <IconCalendarDate color={theme.colorPrimary} />
      </IconTile>
      {entries.map(({ label, value }, at) => {
        const align = at > 0 && at === entries.length - 1 ? 'right' : 'left';
        return (
          <View key={at} accessible style={styles.entry}>
            <Text look="caption" align={align}>
              {typeof label === 'string' ? label : formatMessage(label)}
            </Text>
            <Text bold align={align}>
              {value}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: theme.space.card },
  entry: { flexGrow: 1 },
});
