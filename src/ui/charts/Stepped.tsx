/*
 * Makes a picture usable without touch: it appears as one slider, and keys and accessibility
 * actions both end in step, which turns a name into an index and reports it. The selection itself
 * stays with the caller, which passes it back as selected.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';

interface Props extends Pick<ViewProps, 'onLayout'> {
  /** What the picture is about. */
  readonly label: string;
  readonly count: number;
  readonly selected?: number;
  /** Where the first step leads. */
  readonly start?: number;
  /** The selected value. */
  readonly value: string;
  readonly onSelect: (index?: number) => void;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

const ends: Readonly<Record<string, number>> = { Home: 0, End: Number.POSITIVE_INFINITY };
const steps: Readonly<Record<string, number>> = {
  ArrowLeft: -1,
  ArrowUp: -1,
  decrement: -1,
  ArrowRight: 1,
  ArrowDown: 1,
  increment: 1,
};

/** A picture whose values keys and screen readers go through one by one. */
export function Stepped({ label, count, selected, start = 0, value, onSelect, ...view }: Props) {
  function step(name: string) {
    const by = steps[name];
    // With nothing selected, a step in either direction leads to start. An unknown name gives
    // undefined.
    const next = ends[name] ?? (by && (selected === undefined ? start : selected + by));
    if (next === undefined || !count) return false;
    // Stops at the ends instead of going round: with 5 values, a step on from 4 stays at 4, and so
    // does End.
    onSelect(Math.min(count - 1, Math.max(0, next)));
    return true;
  }
  const onKeyDown: ViewProps['onKeyDown'] = event => {
    const { key } = event.nativeEvent;
    // Escape with nothing selected goes to step, which doesn't know it, so the event is left to
    // others.
    if (key === 'Escape' && selected !== undefined) onSelect();
    else if (!step(key)) return;
    event.preventDefault();
    event.stopPropagation();
  };
  return (
    <View
      accessible
      role="slider"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={Math.max(0, count - 1)}
      aria-valuenow={selected ?? 0}
      aria-valuetext={value}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => void step(nativeEvent.actionName)}
      tabIndex={0}
      onKeyDown={onKeyDown}
      {...view}
    />
  );
}
