import type { ReactNode } from 'react';
import { type NativeScrollEvent, ScrollView, StyleSheet } from 'react-native';

import type { TopBar } from '@/platform/navigation';
import { theme } from '@/theme';
import { useTopBar } from '../bars/useTopBar';
import { Foot } from './Foot';
import { OnKeyboard } from './OnKeyboard';

interface Props {
  readonly componentId: string;
  readonly title: string;
  readonly buttons?: TopBar['rightButtons'];
  /** A field that stays at the lower edge, or on the keyboard while it is open. */
  readonly bar?: ReactNode;
  /** Buttons that stay at the lower edge. */
  readonly foot?: ReactNode;
  /** Called whenever the end of the page comes near, to load more of it. */
  readonly onEnd?: () => void;
  readonly children: ReactNode;
}

const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height - contentOffset.y < layoutMeasurement.height * 1.5;

/** A menu, an overview or a record: white cards on grey, in sections. */
export function CardPage({ componentId, title, buttons, bar, foot, onEnd, children }: Props) {
  useTopBar(componentId, { title, borderless: true, rightButtons: buttons });
  return (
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
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.background },
  content: {
    flexGrow: 1,
    gap: theme.space.section,
    padding: theme.space.page,
    paddingBottom: theme.space.end,
  },
});
