import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';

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
export function Pager({ pager, count, renderPage, ahead = 1, isLocked = false }: Props) {
  const { view, size, setSize, shown, setShown, goTo } = pager;
  function follow(offset: number) {
    if (size.width > 0) setShown(Math.min(count - 1, Math.max(0, Math.round(offset / size.width))));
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
