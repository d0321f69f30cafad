import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { LowerEdge } from '../safeArea';
import { useScreenEnd } from '../states/screenEnd';

/** Keeps the decision of a page under the thumb, however far one has scrolled. */
export function Foot({ children }: { readonly children: ReactNode }) {
  const onLayout = useScreenEnd();
  const paddingBottom = theme.space.card + useContext(LowerEdge);
  return (
    <View onLayout={onLayout} style={[styles.foot, { paddingBottom }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    gap: theme.space.card,
    paddingTop: theme.space.card,
    paddingHorizontal: theme.space.page,
    borderTopWidth: 1,
    borderColor: theme.colorNeutral10,
    backgroundColor: theme.white,
  },
});
