import { Circle } from 'react-native-maps';
import type { MapCircleProps } from './types';

export const MapCircle = ({ center, radius, color }: MapCircleProps) => (
  <Circle center={center} radius={radius} fillColor={color} strokeWidth={0} strokeColor="transparent" />
);
