/*
 * Drives a single value, `away`, from 1 to 0 when the content comes and back to 1 when it leaves,
 * and turns it into a shift or a scale. A change of direction midway goes on from the value
 * reached.
 */
import { useEffect } from 'react';
import { Animated, useAnimatedValue, useWindowDimensions } from 'react-native';
import { type SlideInProps, slideMs } from './SlideIn.types';

export function SlideIn({ from, isLeaving = false, style, children }: SlideInProps) {
  const { height } = useWindowDimensions();
  const away = useAnimatedValue(1);
  useEffect(() => {
    const toValue = isLeaving ? 1 : 0;
    const duration = slideMs[from][isLeaving ? 'leaving' : 'coming'];
    const slide = Animated.timing(away, { toValue, duration, useNativeDriver: true });
    slide.start();
    return () => slide.stop();
  }, [away, from, isLeaving]);
  // With `away` at 0.5 and a window 800 high, the content lies 400 below its place, or is drawn at
  // half its size.
  const place =
    from === 'bottom'
      ? { translateY: Animated.multiply(away, height) }
      : { scale: Animated.subtract(1, away) };
  return (
    <Animated.View style={[style, { transformOrigin: 'top right', transform: [place] }]}>
      {children}
    </Animated.View>
  );
}
