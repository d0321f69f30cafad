import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { useScreenEnd } from '../states/screenEnd';

interface Props {
  /** A field above the buttons. */
  readonly bar?: ReactNode;
  readonly children?: ReactNode;
}

/** Keeps the decision of a page under the thumb, however far one has scrolled. */
export function Foot({ bar, children }: Props) {
  const onLayout = useScreenEnd();
  return (
    <View onLayout={onLayout}>
      {bar}
      {children ? <View style={styles.foot}>{children}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    gap: theme.space.card,
    padding: theme.space.page,
    paddingVertical: theme.space.card,
    borderTopWidth: 1,
    borderColor: theme.colorNeutral10,
    backgroundColor: theme.white,
  },
});
