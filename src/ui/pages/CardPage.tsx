import { type ReactNode, useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import type { Load } from '@/records/useLoad';
import { theme } from '@/theme';
import { PullToReload } from '../lists/PullToReload';
import { Discussion } from './discussion';
import { Foot } from './Foot';
import { OnKeyboard } from './OnKeyboard';
import { Page, type PageProps } from './Page';

interface Props extends PageProps {
  /** A field that stays at the lower edge, or on the keyboard while it is open. */
  readonly bar?: ReactNode;
  /** Loads again when the page is pulled down. */
  readonly load?: Load;
  /** Called whenever the end of the page comes near, to load more of it. */
  readonly onEnd?: () => void;
}

const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height - contentOffset.y < layoutMeasurement.height * 1.5;

/** A menu, an overview or a record: white cards on grey, in sections. */
export function CardPage({ bar, foot, load, onEnd, children, ...page }: Props) {
  const scroller = useRef<ScrollViewInstance>(null);
  const isAwaited = useRef(false);
  const [discussion] = useState(() => ({
    place(top: number) {
      if (isAwaited.current) scroller.current?.scrollTo({ y: top - theme.space.page });
      isAwaited.current = false;
    },
    reveal() {
      isAwaited.current = true;
    },
    showTop: () => scroller.current?.scrollTo({ y: 0 }),
  }));
  return (
    <Page {...page}>
      <Discussion value={discussion}>
        <OnKeyboard style={styles.page}>
          <ScrollView
            ref={scroller}
            keyboardShouldPersistTaps="handled"
            scrollEventThrottle={200}
            onScroll={onEnd && (({ nativeEvent }) => isNearEnd(nativeEvent) && onEnd())}
            contentContainerStyle={styles.content}
            refreshControl={
              load && (
                <PullToReload isLoading={load.isLoading && load.data !== undefined} reload={load.retry} />
              )
            }
          >
            {children}
          </ScrollView>
          {bar || foot ? <Foot bar={bar}>{foot}</Foot> : null}
        </OnKeyboard>
      </Discussion>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: theme.background },
  content: {
    flexGrow: 1,
    gap: theme.space.section,
    padding: theme.space.page,
    paddingBottom: theme.space.end,
  },
});
