import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/employees';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

const tabs = [
  ['information', Messages.list_informations],
  ['devices', Messages.devices],
] as const;
export type Tab = (typeof tabs)[number][0];

interface Props {
  readonly current: Tab;
  readonly onChoose: (tab: Tab) => void;
}

export function Tabs({ current, onChoose }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map(([tab, label]) => (
        <Pressable
          key={tab}
          role="tab"
          aria-selected={tab === current}
          onPress={() => onChoose(tab)}
          style={[styles.tab, tab === current && styles.current]}
        >
          <Text bold={tab === current} color={tab === current ? 'primary' : 'neutral60'}>
            {formatMessage(label)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderColor: theme.colorNeutral10 },
  tab: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  current: { borderColor: theme.colorPrimary },
});
