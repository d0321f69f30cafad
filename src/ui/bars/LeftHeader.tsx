/*
 * Stacks optional custom content over an optional heading at the left edge; a missing or empty
 * `text` leaves the heading out altogether, so no empty heading is announced.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Text } from '../Text';

interface Props {
  readonly text?: string;
  /** Shown above the text. */
  readonly render?: () => ReactNode;
}

/** A left-aligned title for the top bar. */
export const LeftHeader = ({ text, render }: Props) => (
  <View style={styles.column}>
    {render?.()}
    {text ? (
      <Text role="heading" look="title" numberOfLines={2}>
        {text}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  column: { width: '100%', alignItems: 'flex-start', paddingLeft: theme.space.tight },
});
