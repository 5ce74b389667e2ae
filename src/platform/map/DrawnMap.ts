import type { Map as LeafletMap } from 'leaflet';
import { createContext } from 'react';

export type Leaflet = typeof import('leaflet');

/** The browser's map, for the pins on it. */
export const DrawnMap = createContext({} as { leaflet: Leaflet; map: LeafletMap });
