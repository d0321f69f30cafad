/*
 * Fades its children in after an optional wait. If the wait changes, the running fade stops and a
 * new one starts from the opacity reached so far.
 */
import { useEffect } from 'react';
import { Animated, useAnimatedValue } from 'react-native';
import type { FadeInProps } from './FadeIn.types';

export function FadeIn({ after = 0, style, children }: FadeInProps) {
  const opacity = useAnimatedValue(0);
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 1, delay: after, duration: 150, useNativeDriver: true });
    fade.start();
    return () => fade.stop();
  }, [opacity, after]);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
