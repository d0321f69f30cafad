/*
 * Moves its children sideways through the shared steps, one after the other, whenever `isShaking`
 * becomes true. The sequence stops when it becomes false or the component goes.
 */
import { useEffect } from 'react';
import { Animated, useAnimatedValue } from 'react-native';
import { SHAKE_MS, type ShakeProps, shakeSteps } from './Shake.types';

export function Shake({ isShaking, style, children }: ShakeProps) {
  const translateX = useAnimatedValue(0);
  useEffect(() => {
    if (!isShaking) return;
    // The steps share the time equally: 400 ms over four steps is 100 ms each.
    const duration = SHAKE_MS / shakeSteps.length;
    const steps = shakeSteps.map(toValue =>
      Animated.timing(translateX, { toValue, duration, useNativeDriver: true }),
    );
    const shake = Animated.sequence(steps);
    shake.start();
    return () => shake.stop();
  }, [isShaking, translateX]);
  return <Animated.View style={[style, { transform: [{ translateX }] }]}>{children}</Animated.View>;
}
