/*
 * Draws the markup natively. With a label it is one image to screen readers; without one, iOS and
 * Android each need their own property to hide it.
 */
import { SvgXml } from 'react-native-svg';
import type { SvgProps } from './svg.types';

export const Svg = ({ label, ...drawing }: SvgProps) =>
  label ? (
    <SvgXml {...drawing} accessible accessibilityRole="image" accessibilityLabel={label} />
  ) : (
    <SvgXml {...drawing} accessibilityElementsHidden importantForAccessibility="no-hide-descendants" />
  );
