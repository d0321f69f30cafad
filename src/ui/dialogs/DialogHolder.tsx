/*
 * Centres one `DialogView` over the whole screen and fades it in, padded away from the safe area
 * and the keyboard. The optional press target is drawn before the card and so lies beneath it: it
 * only gets touches that miss the card. Other props go on to `DialogView`, with the caller's
 * `style` last so that it wins over the card's own.
 */
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { FadeIn } from '@/platform/motion/FadeIn';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { useSafeArea } from '../safeArea';
import { useScreenEnd, WHOLE } from '../states/screenEnd';
import { DialogView, type DialogViewProps } from './DialogView';

interface Props extends DialogViewProps {
  /**
   * Without it there is no press target, so a press beside the card does nothing here.
   */
  readonly onPressOutside?: () => void;
}

/** A card in the middle of the screen, above the keyboard. If it is too tall, what it holds has to shrink. */
export function DialogHolder({ onPressOutside, style, ...dialog }: Props) {
  const { top, bottom } = useSafeArea();
  useScreenEnd(WHOLE);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.holder}>
      <View style={[styles.content, { paddingTop: top + 24, paddingBottom: bottom + 24 }]}>
        {onPressOutside && (
          <Pressable aria-hidden tabIndex={-1} onPress={onPressOutside} style={StyleSheet.absoluteFill} />
        )}
        <FadeIn style={styles.place}>
          <DialogView {...dialog} style={[styles.card, style]} />
        </FadeIn>
      </View>
    </KeyboardAvoidingView>
  );
}

/**
 * `place` and `card` both need `flexShrink`, because views in React Native don't shrink by
 * default; without either one a tall card would run past the padding.
 */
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
