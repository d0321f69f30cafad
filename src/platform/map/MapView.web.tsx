import type { LatLng, LatLngBoundsExpression, Map as LeafletMap } from 'leaflet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { config } from '../config';
import { css, type Leaflet, loadLeaflet, MapContext } from './leaflet';
import { type MapPoint, type MapViewProps, USUAL_ROOM, USUAL_SPAN } from './types';

const around = ({ latitude, longitude }: MapPoint, span = USUAL_SPAN): LatLngBoundsExpression => [
  [latitude - span / 2, longitude - span / 2],
  [latitude + span / 2, longitude + span / 2],
];

const NEAREST = 18;

export function MapView({ ref, label, center, onReady, onDrag, onPress, children, style }: MapViewProps) {
  const place = useRef<HTMLElement>(null);
  const [made, setMade] = useState<{ readonly leaflet: Leaflet; readonly map: LeafletMap }>();
  const [openPin, setOpenPin] = useState<string>();
  const dragged = useEffectEvent(() => onDrag?.());
  const pressed = useEffectEvent(({ lat, lng }: LatLng) => onPress?.({ latitude: lat, longitude: lng }));
  const ready = useEffectEvent(() => onReady?.());

  const create = useEffectEvent((leaflet: Leaflet, element: HTMLElement) => {
    const map = leaflet.map(element, { zoomControl: false, attributionControl: false });
    map.fitBounds(around(center));
    // If the tiles can't be loaded, pins and lines are still shown on a plain background.
    leaflet.tileLayer(config.MAP_TILES, { maxZoom: NEAREST }).addTo(map);
    map.on('dragstart', () => dragged());
    map.on('click', ({ latlng }) => {
      setOpenPin(undefined);
      pressed(latlng);
    });
    setMade({ leaflet, map });
    return map;
  });
  useEffect(() => {
    let map: LeafletMap | undefined;
    let isShown = true;
    const resized = new ResizeObserver(() => map?.invalidateSize());
    const show = (leaflet: Leaflet) => {
      if (!isShown || !place.current) return;
      map = create(leaflet, place.current);
      resized.observe(place.current);
    };
    const load = () =>
      void loadLeaflet().then(show, () => window.addEventListener('online', load, { once: true }));
    load();
    return () => {
      isShown = false;
      window.removeEventListener('online', load);
      resized.disconnect();
      // Leaflet ends a zoom that is under way with a timer of its own, which fails once the map is removed.
      setTimeout(() => map?.remove(), 500);
    };
  }, []);
  useEffect(() => {
    if (made) ready();
  }, [made]);

  useImperativeHandle(ref, () => ({
    fit(points, room = USUAL_ROOM) {
      if (points.length === 0) return;
      const bounds = points.map(({ latitude, longitude }): [number, number] => [latitude, longitude]);
      made?.map.fitBounds(bounds, {
        paddingTopLeft: [room.left, room.top],
        paddingBottomRight: [room.right, room.bottom],
        maxZoom: NEAREST,
      });
    },
    moveTo: (point, span) => void made?.map.fitBounds(around(point, span)),
  }));

  return (
    <View style={style}>
      <style href="leaflet" precedence="default">
        {css}
      </style>
      <section ref={place} aria-label={label} style={ground} />
      <small style={credit}>{config.MAP_CREDIT}</small>
      {made && <MapContext value={{ ...made, openPin, setOpenPin }}>{children}</MapContext>}
    </View>
  );
}

// The pins have high z-indexes. `isolation` keeps them from covering what lies above the map.
const ground = { position: 'absolute', inset: 0, isolation: 'isolate', backgroundColor: '#E3E9F2' } as const;
const credit = {
  position: 'absolute',
  right: 0,
  bottom: 0,
  padding: '1px 6px',
  font: '10px Mulish, system-ui, sans-serif',
  color: '#364058',
  backgroundColor: 'rgba(255, 255, 255, 0.7)',
} as const;
