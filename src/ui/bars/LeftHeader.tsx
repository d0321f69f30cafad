import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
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
      <Text role="heading" size={18} weight="semiBold" color="secondary" numberOfLines={1}>
        {text}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({ column: { width: '100%', alignItems: 'flex-start', paddingLeft: 5 } });
