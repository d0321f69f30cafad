import { StyleSheet, View } from 'react-native';
import type { MessageEntry } from '@/messages/catalogue';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';

interface Props {
  readonly labels: readonly MessageEntry[];
  readonly shown: number;
  readonly onSelect: (index: number) => void;
}

export function Dots({ labels, shown, onSelect }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View role="tablist" style={styles.row}>
      {labels.map((label, index) => (
        <Pressable
          key={label.id}
          role="tab"
          aria-label={formatMessage(label)}
          aria-selected={index === shown}
          onPress={() => onSelect(index)}
          style={styles.target}
        >
          <View style={[styles.dot, index === shown && styles.active]} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', bottom: 0, alignSelf: 'center', flexDirection: 'row' },
  target: { paddingHorizontal: theme.space.tight, paddingVertical: theme.space.page },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme.colorPrimary40, opacity: 0.6 },
  active: { width: 24, backgroundColor: theme.white, opacity: 1 },
});
