import type { Layer, Map as LeafletMap } from 'leaflet';
import { useContext, useEffect, useEffectEvent } from 'react';
import { type Leaflet, MapContext } from './leaflet';

/** Draws a layer on the map, and redraws it whenever the key changes. */
export function useLayer(key: string, create: (leaflet: Leaflet, map: LeafletMap) => Layer) {
  const content = useContext(MapContext);
  const make = useEffectEvent(create);
  const { leaflet, map } = content ?? {};
  useEffect(() => {
    if (!leaflet || !map) return;
    const layer = make(leaflet, map).addTo(map);
    return () => void layer.remove();
  }, [leaflet, map, key]);
}
