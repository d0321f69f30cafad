import type { CSSProperties, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

interface Props {
  readonly dialogs: readonly ReactNode[];
  readonly height: number;
}

/** Shows dialogs as they appear above a screen. They are inert, or their fields would take the focus. */
export const Stage = ({ dialogs, height }: Props) => (
  <View style={styles.dim}>
    {dialogs.map((dialog, index) => (
      <div key={index} inert style={{ ...window, minHeight: height }}>
        {dialog}
      </div>
    ))}
  </View>
);

const window: CSSProperties = {
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  overflow: 'hidden',
};

const styles = StyleSheet.create({
  dim: { marginHorizontal: -16, gap: 16, backgroundColor: theme.colorSecondaryLight },
});
