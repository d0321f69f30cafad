import type { MapCircleProps } from './types';
import { useLayer } from './useLayer';

export function MapCircle({ center, radius, color }: MapCircleProps) {
  const { latitude, longitude } = center;
  useLayer(`${latitude} ${longitude} ${radius} ${color}`, ({ circle }) =>
    circle([latitude, longitude], {
      radius,
      stroke: false,
      fillColor: color,
      fillOpacity: 1,
      interactive: false,
    }),
  );
  return null;
}
