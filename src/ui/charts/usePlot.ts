import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { GestureResponderEvent, NativeScrollEvent, ScrollViewInstance } from 'react-native';
import { allowsMotion } from '@/platform/motion/allowsMotion';
import { ownPress } from '../ownPress';

/** The narrowest room of a label that can still be touched. */
const LEAST = 8;
/** A finger never stays quite still. */
const STILL = 8;

interface Extent {
  /** How many labels there are, and how many show at a time. */
  readonly count: number;
  readonly inView: number;
  /** The label that shows last at first. Without it, the chart shows from its start. */
  readonly latest?: number;
}

interface Touch {
  readonly x: number;
  /** Where the chart was scrolled to. */
  readonly from: number;
  readonly isMouse: boolean;
  readonly spread: number;
  readonly unit: number;
}

const spreadOf = ({ nativeEvent: { touches } }: GestureResponderEvent) =>
  touches[0] && touches[1] ? Math.abs(touches[0].pageX - touches[1].pageX) : 0;

/** Browsers scroll by themselves for a finger only. */
const isByMouse = ({ nativeEvent }: GestureResponderEvent) =>
  String((nativeEvent as { readonly type?: string }).type).startsWith('mouse');

/** Where a long chart is scrolled to, how large it is, and what a finger does on it. */
export function usePlot({ count, inView, latest }: Extent, onTouch: (at: number) => void) {
  const view = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);
  /** What stands at the start of the view or, in a chart over time, at its end. It stays when the phone is turned. */
  const held = useRef(0);
  const touch = useRef<Touch>(null);
  /** The room of a label that has been asked for, until it is drawn. A pinch moves faster than that. */
  const asked = useRef<number>(null);
  /** Undefined until the chart has been laid out. */
  const [measured, setMeasured] = useState<number>();
  const width = measured ?? 300;
  const side = latest === undefined ? 0 : width;
  const [zoom, setZoom] = useState(1);
  const [part, setPart] = useState(0);
  const [isPinching, setIsPinching] = useState(false);

  const usual = width / Math.min(inView, Math.max(2, count));
  const least = Math.min(usual, Math.max(LEAST, width / count));
  const unit = Math.max(least, usual * zoom);
  /** How many labels are drawn at once. */
  const perPart = Math.ceil(width / unit);

  function zoomTo(next: number) {
    const wanted = Math.min(usual * 2, Math.max(least, next));
    const middle = (offset.current + width / 2) / (asked.current ?? unit);
    asked.current = wanted;
    setZoom(wanted / usual);
    follow(Math.max(0, Math.min(middle * wanted - width / 2, count * wanted - width)), wanted);
  }
  useLayoutEffect(() => {
    if (asked.current === null || Math.abs(asked.current - unit) > 0.01) return;
    asked.current = null;
    view.current?.scrollTo({ x: offset.current, animated: false });
  });

  function follow(x: number, size = unit) {
    offset.current = x;
    held.current = (x + side) / size;
    setPart(Math.floor(x / size / Math.ceil(width / size)));
  }

  const show = useEffectEvent(() => {
    follow(Math.max(0, Math.min(held.current * unit - side, count * unit - width)));
    view.current?.scrollTo({ x: offset.current, animated: false });
  });
  useLayoutEffect(() => {
    held.current = latest === undefined ? 0 : latest + 1;
  }, [latest]);
  useLayoutEffect(() => {
    if (measured !== undefined) show();
  }, [measured, latest]);

  function endTouch() {
    touch.current = null;
    setIsPinching(false);
  }

  const gestures = {
    ...ownPress,
    // Whatever scrolls asks to take over, also when the mouse does it from here.
    onResponderTerminationRequest: () => !isPinching && !touch.current?.isMouse,
    onResponderStart(event: GestureResponderEvent) {
      const spread = spreadOf(event);
      const isMouse = isByMouse(event);
      touch.current = { x: event.nativeEvent.pageX, from: offset.current, isMouse, spread, unit };
      setIsPinching(spread > 0);
    },
    onResponderMove(event: GestureResponderEvent) {
      const start = touch.current;
      const spread = spreadOf(event);
      if (start?.spread && spread) zoomTo((start.unit * spread) / start.spread);
      else if (start?.isMouse)
        view.current?.scrollTo({ x: start.from + start.x - event.nativeEvent.pageX, animated: false });
    },
    onResponderRelease({ nativeEvent: { pageX, locationX } }: GestureResponderEvent) {
      const start = touch.current;
      endTouch();
      const isTap = start && !start.spread && Math.abs(pageX - start.x) < STILL;
      if (isTap && count) onTouch(locationX / unit);
    },
    onResponderTerminate: endTouch,
  };

  return {
    view,
    unit,
    perPart,
    part,
    gestures,
    isPinching,
    /** In labels, which stay right when the phone is turned. */
    range: () => ({ from: offset.current / unit, to: (offset.current + width) / unit }),
    canShrink: unit > least + 0.1,
    canGrow: unit < usual * 2 - 0.1,
    zoomBy: (factor: number) => zoomTo(unit * factor),
    /** A hidden page has no width. */
    onWidth: (next: number) => next > 0 && setMeasured(next),
    /** A pinch decides itself what is in view, and so does a turned phone, before the chart knows its new width. */
    onScroll({ contentOffset, layoutMeasurement }: NativeScrollEvent) {
      const isTurned = Math.abs(layoutMeasurement.width - width) > 1;
      if (!isTurned && !touch.current?.spread) follow(contentOffset.x);
    },
    /** Scrolls until this label is in view. */
    reveal(label: number) {
      const [left, right] = [label * unit, (label + 1) * unit];
      if (left >= offset.current && right <= offset.current + width) return;
      // Known at once, as the bubble has to stay within what will be in view.
      follow(Math.max(0, Math.min(right - width / 2, count * unit - width)));
      view.current?.scrollTo({ x: offset.current, animated: allowsMotion() });
    },
  };
}
