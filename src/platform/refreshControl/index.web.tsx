import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { font } from '../drawing/fonts';
import { FadeIn } from '../motion/FadeIn';
import type { RefreshControlProps } from './types';
import { usePull } from './usePull.web';

/** A load that takes no longer than this needs no sign. */
const QUICK_MS = 400;

/** The list is drawn inside, as on Android. Its own version in browsers does nothing. */
export function RefreshControl({
  refreshing,
  onRefresh,
  color,
  label,
  style,
  children,
}: RefreshControlProps) {
  const { progress, handlers } = usePull(onRefresh);
  const [isFocused, setFocused] = useState(false);
  return (
    <View {...(handlers as object)} style={[styles.frame, style]}>
      <Pressable
        role="button"
        onPress={onRefresh}
        // Who touches the screen never went there: the focus does by itself once what had it is gone.
        onFocus={({ target }) => setFocused((target as unknown as Element).matches(':focus-visible'))}
        onBlur={() => setFocused(false)}
        style={[styles.mark, styles.button, { borderColor: color }, !isFocused && styles.unseen]}
      >
        <Text style={[font('semiBold'), { color }]}>{label}</Text>
      </Pressable>
      {progress > 0 && (
        <View aria-hidden style={[styles.mark, { opacity: progress, top: 8 + 32 * progress }]}>
          <ActivityIndicator animating={progress === 1} hidesWhenStopped={false} color={color} />
        </View>
      )}
      {refreshing && (
        <FadeIn after={QUICK_MS} style={styles.mark}>
          <ActivityIndicator aria-hidden color={color} />
        </FadeIn>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1 },
  mark: {
    position: 'absolute',
    top: 8,
    zIndex: 1,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(48, 62, 101, 0.2)',
    pointerEvents: 'none',
  },
  // Clear of the head of a group, which stays at the top of its list.
  button: { top: 52, borderWidth: 2, paddingHorizontal: 16 },
  unseen: { opacity: 0 },
});
