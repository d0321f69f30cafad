import { StyleSheet, View } from 'react-native';
import type { PaneProps } from './Pane.types';
import { useOpened } from './useOpened';

export const Pane = ({ isShown, children }: PaneProps) =>
  useOpened(isShown) && (
    <View aria-hidden={!isShown} style={[StyleSheet.absoluteFill, !isShown && styles.hidden]}>
      {children}
    </View>
  );

const styles = StyleSheet.create({ hidden: { opacity: 0, pointerEvents: 'none' } });
