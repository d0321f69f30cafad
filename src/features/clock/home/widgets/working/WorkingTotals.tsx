import { StyleSheet, View } from 'react-native';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/homeWidgets';
import { Messages as Position } from '@/messages/positionUse';
import type { Load } from '@/records/useLoad';
import { gotoRoute } from '@/services/navigation';
import { number_format } from '@/services/words/numbers';
import { type TextColor, theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { WidgetHeader } from '../WidgetHeader';
import type { WhoIsWorkingTotals } from './fetchTotals';

const states: readonly (readonly [key: string, message: MessageEntry, color: TextColor])[] = [
  ['on_working', Messages.clocked_in, 'secondary'],
  ['late_working', Messages.status_tardiness, 'pending'],
  ['on_time', Messages.on_time, 'active'],
  ['not_working', Messages.forgot_timekeeping, 'error'],
  ['onleave', Common.onleave, 'violet'],
  ['share_location', Position.share_location, 'primary'],
];

/** How many employees are at work, late, on leave and so on today. */
export function WorkingTotals({ load }: { readonly load: Load<WhoIsWorkingTotals> }) {
  const { formatMessage } = useIntl();
  const { data: tabData } = load;
  const open = (tabKey?: string) => gotoRoute('ACTIVE_EMPLOYEE_LIST', { tabData, tabKey });
  const tell = (key: string) => (tabData ? number_format(tabData[key] || 0) : '–');
  const isCrowded = states.some(([key]) => tell(key).length > 7);
  return (
    <View>
      <WidgetHeader title={formatMessage(Messages.who_is_working)} onPress={() => open()} load={load} />
      <View style={styles.tiles}>
        {states.map(([key, message, color]) => {
          const label = formatMessage(message);
          const count = tell(key);
          return (
            <Pressable
              key={key}
              aria-label={`${label}: ${count}`}
              onPress={() => open(key)}
              style={styles.tile}
            >
              <Text look={isCrowded ? 'section' : 'large'} color={tabData ? color : 'neutral40'}>
                {count}
              </Text>
              <Text look="note" align="center">
                {label}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.label },
  tile: {
    flexGrow: 1,
    flexBasis: '30%',
    alignItems: 'center',
    paddingVertical: theme.space.card,
    paddingHorizontal: theme.space.tight,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
});
