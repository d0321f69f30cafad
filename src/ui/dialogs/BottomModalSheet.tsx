/*
 * Draws a title and the owner's content under a grip, within a `BottomSheet`. It doesn't know
 * whether it is open: a press outside and `useSwipe` are both given `close`, and the owner then
 * takes the overlay away.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScale } from '@/theme/useScale';
import { Text } from '../Text';
import { BottomSheet } from './BottomSheet';
import { Grip } from './Grip';
import { ScrollPart } from './ScrollPart';
import { useSwipe } from './useSwipe';

interface Props {
  readonly title?: string;
  readonly close: () => void;
  readonly children: ReactNode;
}

/** What `BottomModal` shows. */
export default function BottomModalSheet({ title, close, children }: Props) {
  const scale = useScale();
  const gestures = useSwipe(close);
  return (
    <BottomSheet label={title} onPressOutside={close} style={styles.sheet}>
      <View {...gestures} style={[styles.content, { minHeight: scale(500) }]}>
        <Grip />
        <ScrollPart>
          {title ? (
            <Text role="heading" look="title" align="center">
              {title}
            </Text>
          ) : null}
          {children}
        </ScrollPart>
      </View>
    </BottomSheet>
  );
}

/**
 * `BottomSheet` applies `sheet` after its own padding, so these zeros win and the view with the
 * gestures reaches the top and side edges.
 */
const styles = StyleSheet.create({
  sheet: { paddingTop: 0, paddingHorizontal: 0 },
  content: { flexShrink: 1 },
});
