import type { MapLineProps } from './types';
import { useLayer } from './useLayer';

export function MapLine({ points, color }: MapLineProps) {
  const path = points.map(({ latitude, longitude }): [number, number] => [latitude, longitude]);
  useLayer(`${path.join(' ')} ${color}`, ({ polyline }) =>
    polyline(path, { color, weight: 4, interactive: false }),
  );
  return null;
}
