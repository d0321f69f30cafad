/*
 * Shows a dialog with a grid of cells to pick one from, below a heading between two arrows. It
 * holds no state: the caller supplies the cells of the page in view, replaces them when `onStep`
 * asks for another page, and gets the answer through `onSelect`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/calendar';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { TurnButton } from '../buttons/TurnButton';
import { DialogHolder } from '../dialogs/DialogHolder';
import { ScrollPart } from '../dialogs/ScrollPart';
import { useIntl } from '../intl';
import { Text } from '../Text';

interface Cell {
  /**
   * Serves as the React key and is compared with `selected`, so it must be unique within a page.
   */
  readonly id: number;
  readonly label: string;
}

interface Props {
  readonly title: string;
  /** Between the arrows. */
  readonly heading: ReactNode;
  readonly cells: readonly Cell[];
  /**
   * Sets the cell width to `100 / perRow` percent: 4 gives 25%, so twelve cells fill three rows.
   */
  readonly perRow: 3 | 4;
  /**
   * Leave it out when the chosen cell is on another page; no cell is checked then.
   */
  readonly selected?: number;
  readonly onStep: (by: -1 | 1) => void;
  /**
   * Called without an id when the press lands outside the card. A caller that tests the id for
   * truthiness must therefore not use 0 as one.
   */
  readonly onSelect: (id?: number) => void;
}

/** A page of months or years over the screen, with arrows to others. */
export function CellChoice({ title, heading, cells, perRow, selected, onStep, onSelect }: Props) {
  const { formatMessage } = useIntl();
  return (
    <DialogHolder label={title} onPressOutside={() => onSelect()} style={styles.card}>
      <View style={styles.heading}>
        <TurnButton to="previous" label={formatMessage(Messages.earlier)} onPress={() => onStep(-1)} />
        <View style={styles.middle}>{heading}</View>
        <TurnButton to="next" label={formatMessage(Messages.later)} onPress={() => onStep(1)} />
      </View>
      <ScrollPart>
        <View role="radiogroup" aria-label={title} style={styles.cells}>
          {cells.map(({ id, label }) => (
            <Pressable
              key={id}
              role="radio"
              aria-checked={id === selected}
              onPress={() => onSelect(id)}
              style={[styles.cell, { width: `${100 / perRow}%` }, id === selected && styles.selected]}
            >
              <Text weight="medium" color={id === selected ? 'white' : 'neutral80'}>
                {label}
              </Text>
            </Pressable>
          ))}
        </View>
      </ScrollPart>
    </DialogHolder>
  );
}

const styles = StyleSheet.create({
  card: { gap: theme.space.label, padding: theme.space.card },
  heading: { flexDirection: 'row', alignItems: 'center' },
  middle: { flex: 1, alignItems: 'center' },
  cells: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { minHeight: 52, alignItems: 'center', justifyContent: 'center', borderRadius: theme.radiusSmall },
  selected: { backgroundColor: theme.colorPrimary },
});
