import { type ReactNode, useRef } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { theme } from '@/theme';
import { useSafeArea } from '../safeArea';
import { useScreenEnd } from '../states/screenEnd';
import { useWrongFields, WrongFields } from './wrongFields';

interface Props {
  readonly style?: StyleProp<ViewStyle>;
  /** Lies at the end of the screen, or below the rows if they need more room. */
  readonly end?: ReactNode;
  readonly children: ReactNode;
}

/**
 * Keeps the rows of a form clear of the keyboard. iOS does that by itself and scrolls to the focused row;
 * Android only scrolls there once the page gets shorter. Rows can be pressed while the keyboard is open.
 */
export function FormBody({ style, end, children }: Props) {
  const { top } = useSafeArea();
  const onLayout = useScreenEnd();
  const page = useRef<ScrollViewInstance>(null);
  const wrongFields = useWrongFields(page);
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={Platform.OS === 'android'}
      keyboardVerticalOffset={top + theme.toolbarHeight}
      style={styles.all}
    >
      <ScrollView
        ref={page}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.page, style]}
      >
        <WrongFields value={wrongFields}>{children}</WrongFields>
        {end ? (
          <View onLayout={onLayout} style={styles.end}>
            {end}
          </View>
        ) : null}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  page: { flexGrow: 1, gap: theme.space.page, padding: theme.space.page, paddingBottom: theme.space.end },
  // Includes the page's own margin, which notices have to clear as well.
  end: { marginTop: 'auto', marginBottom: -theme.space.end, paddingBottom: theme.space.end },
});
