/*
 * Moves its children up or down to the offset `by`. When the offset changes, the running movement
 * stops and the next one starts from where it got to.
 */
import { useEffect } from 'react';
import { Animated, useAnimatedValue } from 'react-native';
import { SHIFT_MS, type ShiftProps } from './Shift.types';

export function Shift({ by, children }: ShiftProps) {
  const translateY = useAnimatedValue(0);
  useEffect(() => {
    if (by === undefined) return translateY.setValue(0);
    const shift = Animated.timing(translateY, { toValue: by, duration: SHIFT_MS, useNativeDriver: true });
    shift.start();
    return () => shift.stop();
  }, [translateY, by]);
  return <Animated.View style={{ transform: [{ translateY }] }}>{children}</Animated.View>;
}
