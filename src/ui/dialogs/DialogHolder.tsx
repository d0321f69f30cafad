import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FadeIn } from '@/platform/motion/FadeIn';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { useSafeArea } from '../safeArea';
import { useScreenEnd, WHOLE } from '../states/screenEnd';

interface Props {
  readonly role?: 'dialog' | 'alertdialog';
  /** For screen readers. */
  readonly label?: string;
  readonly onPressOutside?: () => void;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** A card in the middle of the screen, above the keyboard. If it is too tall, what it holds has to shrink. */
export function DialogHolder({ role = 'dialog', label, onPressOutside, style, children }: Props) {
  const { top, bottom } = useSafeArea();
  useScreenEnd(WHOLE);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.holder}>
      <View style={[styles.content, { paddingTop: top + 24, paddingBottom: bottom + 24 }]}>
        {onPressOutside && (
          <Pressable aria-hidden tabIndex={-1} onPress={onPressOutside} style={StyleSheet.absoluteFill} />
        )}
        <FadeIn style={styles.place}>
          <View role={role} aria-modal aria-label={label} style={[styles.card, style]}>
            {children}
          </View>
        </FadeIn>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  holder: { flex: 1 },
  content: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: theme.space.section,
  },
  place: { width: '100%', maxWidth: 400, flexShrink: 1 },
  card: { flexShrink: 1, borderRadius: theme.radiusLarge, backgroundColor: theme.white },
});
