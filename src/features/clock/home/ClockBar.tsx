import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconFingerprint } from '@/icons/homeTab';
import { type TextColor, textColors, theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/Text';
import { LiveTimeLabel } from './LiveTimeLabel';

interface Props {
  readonly label: string;
  readonly background: string;
  readonly ink?: TextColor;
  /** Shown before the label. */
  readonly icon?: ReactNode;
  readonly onPress: () => void;
}

/** The button that people look for every morning: always in the same place, and large. */
export const ClockBar = ({ label, background, ink = 'white', icon, onPress }: Props) => (
  <Pressable aria-label={label} onPress={onPress} style={[styles.bar, { backgroundColor: background }]}>
    <View style={styles.words}>
      <View style={styles.label}>
        {icon}
        <Text look="large" color={ink}>
          {label}
        </Text>
      </View>
      <LiveTimeLabel color={ink} />
    </View>
    <View style={styles.square}>
      <IconFingerprint width={28} height={28} color={ink === 'white' ? undefined : textColors[ink]} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  bar: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 76,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
    paddingVertical: theme.space.card,
    paddingLeft: theme.space.page,
    paddingRight: theme.space.card,
    borderRadius: theme.radiusLarge,
  },
  words: { flex: 1 },
  label: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  square: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
});
