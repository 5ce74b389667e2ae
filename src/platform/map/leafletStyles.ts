/** What Leaflet's panes, tiles and markers need to lie in their places. */
export const leafletStyles = `
.leaflet-container { position: relative; overflow: hidden; z-index: 0; background: #f4f1ea; touch-action: none; }
.leaflet-pane, .leaflet-tile, .leaflet-marker-icon, .leaflet-tile-container, .leaflet-zoom-box {
  position: absolute; left: 0; top: 0;
}
.leaflet-tile { width: 256px; height: 256px; max-width: none; user-select: none; visibility: hidden; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-grab { cursor: grab; }
.leaflet-dragging .leaflet-grab { cursor: move; }
.leaflet-marker-icon { pointer-events: none; }
.leaflet-marker-icon button { width: 100%; height: 100%; padding: 0; border: none; background: none; pointer-events: auto; }
.leaflet-map-pane { z-index: 400; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none; }
.leaflet-zoom-anim .leaflet-zoom-animated { will-change: transform; }
`;
