import { Polyline } from 'react-native-maps';
import type { MapLineProps } from './types';

export const MapLine = ({ points, color }: MapLineProps) => (
  <Polyline coordinates={[...points]} strokeColor={color} strokeWidth={4} />
);
