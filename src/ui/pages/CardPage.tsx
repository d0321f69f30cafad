import type { ReactNode } from 'react';
import { type NativeScrollEvent, ScrollView, StyleSheet } from 'react-native';
import { theme } from '@/theme';
import { Foot } from './Foot';
import { OnKeyboard } from './OnKeyboard';
import { Page, type PageProps } from './Page';

interface Props extends PageProps {
  /** A field that stays at the lower edge, or on the keyboard while it is open. */
  readonly bar?: ReactNode;
  /** Called whenever the end of the page comes near, to load more of it. */
  readonly onEnd?: () => void;
}

const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height - contentOffset.y < layoutMeasurement.height * 1.5;

/** A menu, an overview or a record: white cards on grey, in sections. */
export const CardPage = ({ bar, foot, onEnd, children, ...page }: Props) => (
  <Page {...page}>
    <OnKeyboard style={styles.page}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={200}
        onScroll={onEnd && (({ nativeEvent }) => isNearEnd(nativeEvent) && onEnd())}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      {bar}
      {foot ? <Foot>{foot}</Foot> : null}
    </OnKeyboard>
  </Page>
);

const styles = StyleSheet.create({
  page: { backgroundColor: theme.background },
  content: {
    flexGrow: 1,
    gap: theme.space.section,
    padding: theme.space.page,
    paddingBottom: theme.space.end,
  },
});
