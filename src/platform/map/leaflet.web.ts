import type { Map as LeafletMap } from 'leaflet';
import { createContext } from 'react';

/** Only loaded with the first map. */
export const loadLeaflet = () => import('leaflet');
export type Leaflet = Awaited<ReturnType<typeof loadLeaflet>>;

interface MapContent {
  readonly leaflet: Leaflet;
  readonly map: LeafletMap;
  /** The pin whose callout shows. */
  readonly openPin?: string;
  readonly setOpenPin: (id?: string) => void;
}

export const MapContext = createContext<MapContent | undefined>(undefined);

/**
 * The parts that we need of the library's own style sheet. If that were imported, it would become a part of
 * the page's head, and the first screen would wait for it.
 */
export const css = `
.leaflet-container { overflow: hidden; touch-action: none; outline-offset: -2px; }
.leaflet-pane, .leaflet-layer, .leaflet-tile, .leaflet-tile-container, .leaflet-marker-icon, .leaflet-pane > svg {
  position: absolute; left: 0; top: 0; }
.leaflet-pane { z-index: 400; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-tile { visibility: hidden; user-select: none; -webkit-user-drag: none; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none; }
.leaflet-pane > svg { pointer-events: none; }
.leaflet-marker-icon { cursor: pointer; translate: -50% -100%; }
.leaflet-marker-icon.centered { translate: -50% -50%; }
`;
