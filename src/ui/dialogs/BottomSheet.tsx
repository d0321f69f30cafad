/*
 * Places a dialog at the lower edge of the screen, with a pressable area filling the height above
 * it. Both sit in a view that makes room for the keyboard, and the dialog slides in from below.
 */
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { SlideIn } from '@/platform/motion/SlideIn';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { useSafeArea } from '../safeArea';
import { useScreenEnd, WHOLE } from '../states/screenEnd';
import { DialogView, type DialogViewProps } from './DialogView';

interface Props extends Omit<DialogViewProps, 'role'> {
  readonly isLeaving?: boolean;
  /**
   * Without it, the area above the sheet is disabled and a press there does nothing.
   */
  readonly onPressOutside?: () => void;
}

/** Lies at the bottom of the screen, clear of the keyboard. */
export function BottomSheet({ isLeaving, onPressOutside, style, ...dialog }: Props) {
  const { bottom } = useSafeArea();
  useScreenEnd(WHOLE);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.holder}>
      <Pressable
        aria-hidden
        tabIndex={-1}
        disabled={!onPressOutside}
        onPress={onPressOutside}
        style={styles.outside}
      />
      <SlideIn from="bottom" isLeaving={isLeaving} style={styles.shrinking}>
        <DialogView
          {...dialog}
          style={[styles.shrinking, styles.sheet, { paddingBottom: bottom + 16 }, style]}
        />
      </SlideIn>
    </KeyboardAvoidingView>
  );
}

/**
 * `outside` keeps at least 64 to press on. `shrinking` is on the moving view and on the dialog
 * within it; if either lacked it, tall content could not give way and `holder` would cut it off.
 */
const styles = StyleSheet.create({
  holder: { flex: 1, overflow: 'hidden' },
  outside: { flex: 1, minHeight: 64 },
  shrinking: { flexShrink: 1 },
  sheet: {
    paddingTop: theme.space.page,
    paddingHorizontal: theme.space.section,
    borderTopLeftRadius: theme.radiusLarge,
    borderTopRightRadius: theme.radiusLarge,
    backgroundColor: theme.white,
  },
});
