/*
 * Chooses a keyframe animation by `from`. When the content leaves, the matching leaving style
 * comes later in the list and so replaces the keyframes and the duration.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { type SlideInProps, slideMs } from './SlideIn.types';

/** Uses the browser's own animation, which needs no library. */
export const SlideIn = ({ from, isLeaving = false, style, children }: SlideInProps) => (
  <View style={[style, styles[from], isLeaving && styles[`${from}Leaving`]]}>{children}</View>
);

const here = { transform: 'none' };
/**
 * The percentage refers to the element's own height, so it moves by exactly its own size.
 */
const below = { transform: 'translateY(100%)' };
const shrunk = { transform: 'scale(0)' };
/** React Native's types don't know the browser's animations. */
const move = (from: object, to: object, ms: number) =>
  ({
    animationKeyframes: { from, to },
    animationDuration: `${ms}ms`,
    animationFillMode: 'both',
    transformOrigin: 'top right',
  }) as ViewStyle;

/**
 * The component builds these names from `from`, with `Leaving` added on the way out, so both must
 * change together.
 */
const styles = StyleSheet.create({
  bottom: move(below, here, slideMs.bottom.coming),
  bottomLeaving: move(here, below, slideMs.bottom.leaving),
  corner: move(shrunk, here, slideMs.corner.coming),
  cornerLeaving: move(here, shrunk, slideMs.corner.leaving),
});
