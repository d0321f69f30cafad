/*
 * Shows the formatting buttons and turns presses into commands for the editor. A format without
 * colors is sent at once, while one with colors first opens a row of them and is sent when a color
 * is chosen. The only state is which row is open; which buttons look pressed comes in through
 * `active`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { KeepFocus } from '@/platform/keyboard/KeepFocus';
import { theme } from '@/theme';
import { IconButton } from '../buttons/IconButton';
import { useIntl } from '../intl';
import { useSafeArea } from '../safeArea';
import { useScreenEnd } from '../states/screenEnd';
import { buttons } from './buttons';
import { Colors, type choices } from './Colors';
import type { Order } from './editing';
import type { Format } from './formats';

interface Props {
  /** The formats at the caret. */
  readonly active: readonly Format[];
  readonly onFormat: (command: Order) => void;
}

/**
 * Where this holds, TypeScript lets the format pick a row of `choices`. Another format with colors
 * needs a key there and a case here.
 */
const hasColors = (format: Format): format is keyof typeof choices =>
  format === 'textColor' || format === 'highlightColor';

export function EditorToolBar({ active, onFormat }: Props) {
  const { formatMessage } = useIntl();
  const { bottom } = useSafeArea();
  const onLayout = useScreenEnd();
  const [colors, setColors] = useState<keyof typeof choices>();

  function press(format: Format) {
    // With 'textColor' open, 'highlightColor' swaps the row, 'textColor' again closes it and sends
    // nothing, and 'bold' closes it and is sent.
    const opened = hasColors(format) && format !== colors ? format : undefined;
    setColors(opened);
    if (!hasColors(format)) onFormat({ format });
  }
  return (
    <KeepFocus>
      <View onLayout={onLayout} style={[styles.bar, { paddingBottom: bottom }]}>
        {colors && (
          <Colors
            of={colors}
            onChoose={color => {
              // `colors` keeps its value until the next render, so the command still names the
              // right format.
              setColors(undefined);
              onFormat({ format: colors, color });
            }}
          />
        )}
        <ScrollView
          horizontal
          role="toolbar"
          keyboardShouldPersistTaps="always"
          contentContainerStyle={styles.row}
        >
          {buttons.map(({ format, label, Icon }) => {
            // Both `opened` and `active` set the background, and the later style wins: an active
            // format looks active even while its row is open.
            const isActive = active.includes(format);
            return (
              <IconButton
                key={format}
                label={formatMessage(label)}
                aria-pressed={isActive}
                aria-expanded={hasColors(format) ? format === colors : undefined}
                onPress={() => press(format)}
                style={[styles.button, format === colors && styles.opened, isActive && styles.active]}
              >
                <Icon color={isActive ? theme.white : theme.colorSecondary} />
              </IconButton>
            );
          })}
        </ScrollView>
      </View>
    </KeepFocus>
  );
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderColor: theme.colorNeutral10, backgroundColor: theme.white },
  row: { gap: 2, padding: 6 },
  button: { borderRadius: theme.radiusSmall },
  opened: { backgroundColor: theme.colorPrimary20 },
  active: { backgroundColor: theme.colorPrimary },
});
