/*
 * Keeps one Leaflet marker in step with the props of a pin. The first effect makes the marker once
 * there is a map, and again when the map or `draggable` changes. It hands the marker on through
 * state to two further effects, which move it and update its label and height in place. The
 * handlers are effect events, so they see the newest props although they are attached only once
 * per marker. Which callout is open is held in the map's context as a single id, so opening one
 * closes the other.
 */
import type { LatLng, Marker } from 'leaflet';
import { useContext, useEffect, useEffectEvent, useId, useState } from 'react';
import { MapContext } from './leaflet';
import type { MapPinProps } from './types';

const ABOVE_ALL = 100_000;

/** About ten metres. */
const STEP = 0.0001;
/** To the north and to the east. */
const steps: Readonly<Record<string, readonly [number, number]>> = {
  ArrowUp: [STEP, 0],
  ArrowDown: [-STEP, 0],
  ArrowRight: [0, STEP],
  ArrowLeft: [0, -STEP],
};

/** Puts a marker on the map. Returns the element for its content, and whether its callout is open. */
export function useMarker({
  point,
  label,
  isCentered,
  opensAtOnce,
  onPress,
  onMove,
  zIndex = 0,
}: MapPinProps) {
  const id = useId();
  const { leaflet, map, openPin, setOpenPin } = useContext(MapContext) ?? {};
  // Created once per component, so a marker that is made again gets the same element, with what
  // was rendered into it.
  const [holder] = useState(() => document.createElement('div'));
  const [marker, setMarker] = useState<Marker>();
  const { latitude, longitude } = point;
  const draggable = !!onMove;
  const isOpen = openPin === id;

  const open = useEffectEvent(() => setOpenPin?.(id));
  const openAtOnce = useEffectEvent(() => opensAtOnce && open());
  const pressed = useEffectEvent(() => {
    open();
    onPress?.();
  });
  const moved = useEffectEvent(({ lat, lng }: LatLng) => onMove?.({ latitude: lat, longitude: lng }));
  const step = useEffectEvent((event: KeyboardEvent) => {
    const by = steps[event.key];
    if (!by || !onMove) return;
    event.preventDefault();
    // ArrowUp at latitude 52 reports 52.0001. The marker itself only moves once the caller passes
    // the new point back in.
    onMove({ latitude: latitude + by[0], longitude: longitude + by[1] });
  });
  const create = useEffectEvent(() => {
    const icon = leaflet?.divIcon({
      html: holder,
      className: isCentered ? 'centered' : '',
      iconSize: undefined,
    });
    return leaflet?.marker([latitude, longitude], { icon, draggable });
  });

  useEffect(() => {
    const made = map && create()?.addTo(map);
    if (!made) return;
    made.on('click', () => pressed());
    made.on('keydown', ({ originalEvent }) => step(originalEvent));
    made.on('dragend', () => moved(made.getLatLng()));
    // Held as state, not as a ref, so that the two effects below run for each new marker.
    setMarker(made);
    openAtOnce();
    return () => void made.remove();
  }, [map, draggable]);

  useEffect(() => void marker?.setLatLng([latitude, longitude]), [marker, latitude, longitude]);
  useEffect(() => {
    marker?.getElement()?.setAttribute('aria-label', label);
    marker?.setZIndexOffset(isOpen ? ABOVE_ALL : zIndex);
  }, [marker, label, isOpen, zIndex]);

  return { holder, map, isOpen };
}
