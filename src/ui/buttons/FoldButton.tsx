/*
 * Draws a row of the caller's content with a chevron at its end. It doesn't fold anything itself:
 * the caller flips `isOpen` in `onPress` and renders or drops the content below.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconChevronDown } from '@/icons/signs';
import { theme } from '@/theme';
import { Pressable } from './Pressable';

interface Props {
  readonly isOpen: boolean;
  readonly onPress: () => void;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** Shows and hides what is below it. */
export const FoldButton = ({ isOpen, onPress, style, children }: Props) => (
  <Pressable aria-expanded={isOpen} onPress={onPress} style={[styles.line, style]}>
    {children}
    <View style={isOpen && styles.turned}>
      <IconChevronDown color={theme.colorPrimary} />
    </View>
  </Pressable>
);

/**
 * Half a turn makes the same chevron point up while open.
 */
const styles = StyleSheet.create({
  line: { minHeight: theme.touch, flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  turned: { transform: [{ rotate: '180deg' }] },
});
