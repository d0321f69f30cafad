import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Shift } from '@/platform/motion/Shift';
import { theme } from '@/theme';
import type { Task } from '../props';
import type { BoardDrag, Drag } from './boardDrag';

interface Props {
  readonly task: Task;
  readonly drag: BoardDrag;
  /** How far the card makes way for the one that is dragged. */
  readonly shiftOf: (now: Drag) => number;
  readonly children: ReactNode;
}

/** The place of a card, which stays where it is while the card makes way. */
export function BoardSlot({ task, drag, shiftOf, children }: Props) {
  const by = drag.drag.useValue(now => now && shiftOf(now));
  const isLifted = drag.drag.useValue(now => now?.task.id === task.id);
  return (
    <View
      ref={view => {
        if (view) drag.layout.setCard(task.id, view);
        return () => drag.layout.setCard(task.id, undefined);
      }}
      style={[styles.slot, isLifted && styles.lifted]}
    >
      <Shift by={by}>{children}</Shift>
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { paddingBottom: theme.space.label },
  lifted: { opacity: 0 },
});
