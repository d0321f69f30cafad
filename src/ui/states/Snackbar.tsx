import { useEffect } from 'react';
import { AccessibilityInfo, Platform, StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/common';
import { useKeyboardOpen } from '@/platform/keyboard/useKeyboardOpen';
import { FadeIn } from '@/platform/motion/FadeIn';
import { AboveAll } from '@/platform/navigation/AboveAll';
import { closeNotice, useNotice } from '@/services/notices';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { useIntl } from '../intl';
import { useSafeArea } from '../safeArea';
import { Text } from '../Text';
import { useEndHeight, WHOLE } from './screenEnd';

/** Near the end of the screen, or at the top if what one needs next lies at the end. */
function usePlace() {
  const { top, bottom } = useSafeArea();
  const end = useEndHeight();
  const isCovered = useKeyboardOpen();
  return end === WHOLE || isCovered ? { top: top + 16 } : { bottom: bottom + end + 16 };
}

const isIphone = Platform.OS === 'ios';

/** Shows the current notice above everything else. */
export function Snackbar() {
  const notice = useNotice();
  useEffect(() => {
    // Unlike Android and browsers, iPhones don't read what changes by itself.
    if (notice && isIphone)
      AccessibilityInfo.announceForAccessibilityWithOptions(notice.text, { queue: true });
  }, [notice]);
  const place = usePlace();
  const { formatMessage } = useIntl();
  return (
    <View aria-live="polite" pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {notice && (
        <AboveAll isModal={false}>
          {/* VoiceOver would go there, and lose its place on the screen. */}
          <View aria-hidden={isIphone} pointerEvents="box-none" style={[styles.place, place]}>
            <FadeIn style={[styles.bar, !notice.long && styles.passing]}>
              <Text look="note" color="white" numberOfLines={20} style={styles.text}>
                {notice.text}
              </Text>
              {notice.long && (
                <Pressable onPress={closeNotice} style={styles.close}>
                  <Text look="note" bold color="white">
                    {formatMessage(Messages.close)}
                  </Text>
                </Pressable>
              )}
            </FadeIn>
          </View>
        </AboveAll>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    paddingHorizontal: theme.space.page,
  },
  bar: {
    width: '100%',
    maxWidth: 448,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingLeft: theme.space.page,
    paddingRight: theme.space.label,
    borderRadius: theme.radius,
    backgroundColor: theme.colorSecondary,
  },
  // A short notice can't be closed, so it must not be in the way of what it covers.
  passing: { pointerEvents: 'none' },
  text: { flex: 1, paddingVertical: theme.space.card, paddingRight: theme.space.label },
  close: { minHeight: theme.touch, minWidth: theme.touch, alignItems: 'center', justifyContent: 'center' },
});
