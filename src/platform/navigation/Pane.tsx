/*
 * Lays its content over the whole parent, and hides it by opacity while also refusing touches.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { InSight } from './inSight';
import type { PaneProps } from './Pane.types';
import { useOpened } from './useOpened';

export function Pane({ isShown, children }: PaneProps) {
  // A pane inside one that is out of sight is out of sight too, even if it is itself shown.
  const isInSight = use(InSight) && isShown;
  return (
    useOpened(isShown) && (
      <View aria-hidden={!isShown} style={[StyleSheet.absoluteFill, !isShown && styles.hidden]}>
        <InSight value={isInSight}>{children}</InSight>
      </View>
    )
  );
}

const styles = StyleSheet.create({ hidden: { opacity: 0, pointerEvents: 'none' } });
