/*
 * Draws a scrolling row of round color buttons, taken from a fixed table by the format they are
 * for. A press hands the plain color string to `onChoose`, and the row keeps no state, so it can't
 * show which color is in use. The toolbar decides when the row is there and adds the format to the
 * color.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/editor';
import { textColors, theme } from '@/theme';
import { IconButton } from '../buttons/IconButton';
import { useIntl } from '../intl';

type Choice = readonly [label: MessageEntry, color: string];

/**
 * The keys are names of formats, so a format that has a row here can pick it directly. Within a
 * row each color may stand only once, as it is also the React key.
 */
export const choices = {
  textColor: [
    [Messages.color_usual, textColors.secondary],
    [Messages.color_grey, textColors.neutral40],
    [Messages.color_red, textColors.error],
    [Messages.color_orange, textColors.pending],
    [Messages.color_green, textColors.active],
    [Messages.color_blue, textColors.primary],
    [Messages.color_violet, textColors.violet],
  ],
  highlightColor: [
    [Messages.color_none, 'transparent'],
    [Messages.color_yellow, '#FFF0A6'],
    [Messages.color_green, '#C8F1DA'],
    [Messages.color_blue, '#CFE0FD'],
    [Messages.color_pink, '#FBD0DC'],
  ],
} as const satisfies Record<string, readonly Choice[]>;

interface Props {
  readonly of: keyof typeof choices;
  readonly onChoose: (color: string) => void;
}

/**
 * A 'transparent' circle would look like an empty button, so it gets a slanted line.
 */
export function Colors({ of, onChoose }: Props) {
  const { formatMessage } = useIntl();
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="always"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {choices[of].map(([label, color]) => (
        <IconButton key={color} label={formatMessage(label)} onPress={() => onChoose(color)}>
          <View style={[styles.color, { backgroundColor: color }]}>
            {color === 'transparent' && <View style={styles.none} />}
          </View>
        </IconButton>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 8, paddingTop: 4 },
  color: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    borderWidth: 1,
    borderColor: theme.colorNeutral20,
  },
  none: { width: 2, height: 26, backgroundColor: theme.colorError, transform: [{ rotate: '45deg' }] },
});
