import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useKeys } from '@/platform/keyboard/useKeys';

interface Size {
  readonly width: number;
  readonly height: number;
}

interface Props {
  readonly pager: ReturnType<typeof usePager>;
  readonly count: number;
  readonly renderPage: (index: number, size: Size) => ReactNode;
  /** How many pages beside the shown one are drawn before they are needed. */
  readonly ahead?: number;
  /** Sideways movements are for the page itself. */
  readonly isLocked?: boolean;
  /** The left and right arrow keys turn the pages, wherever the focus is. */
  readonly hasKeys?: boolean;
}

/** Where a `Pager` is, and how to turn its pages other than by swiping. */
export function usePager(first = 0) {
  const view = useRef<ScrollViewInstance>(null);
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });
  const [shown, setShown] = useState(first);
  const goTo = (index: number, animated = true) =>
    view.current?.scrollTo({ x: index * size.width, animated });
  return { view, size, setSize, shown, setShown, goTo };
}

/** Pages side by side, each as large as the frame. */
export function Pager({ pager, count, renderPage, ahead = 1, isLocked = false, hasKeys = false }: Props) {
  const { view, size, setSize, shown, setShown, goTo } = pager;
  const clamp = (index: number) => Math.min(count - 1, Math.max(0, index));
  /** Where the last key leads: two quick ones turn two pages. */
  const next = useRef<number>(undefined);
  function turn(by: 1 | -1) {
    const to = clamp((next.current ?? shown) + by);
    next.current = to === shown ? undefined : to;
    goTo(to);
  }
  useKeys(hasKeys ? { ArrowLeft: () => turn(-1), ArrowRight: () => turn(1) } : {});
  function follow(offset: number) {
    if (size.width === 0) return;
    const at = clamp(Math.round(offset / size.width));
    if (at === next.current) next.current = undefined;
    setShown(at);
  }
  return (
    <ScrollView
      style={styles.all}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      ref={view}
      horizontal
      pagingEnabled
      bounces={false}
      scrollEnabled={!isLocked}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={50}
      onTouchStart={() => {
        next.current = undefined;
      }}
      // At the start, and when the phone has been turned.
      onContentSizeChange={() => goTo(shown, false)}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
    >
      {size.width > 0 &&
        Array.from({ length: count }, (_, index) => (
          <View key={index} style={{ width: size.width, height: size.height }}>
            {Math.abs(index - shown) <= ahead && renderPage(index, size)}
          </View>
        ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
