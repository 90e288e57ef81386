import { control, type Map as LeafletMap, tileLayer } from 'leaflet';
import { hostedAddress } from '../browser/hostedAddress';
import { isDriven } from '../browser/journal';
import { addPageStyle } from '../browser/pageStyle';

const OPEN_STREET_MAP = 'https://tile.openstreetmap.org/{z}/{x}/{y}.png';
const CREDIT = '© <a href="https://www.openstreetmap.org/copyright" target="_blank" rel="noreferrer">OpenStreetMap</a>';

/** Checks ask nothing of the world outside. */
const tiles = process.env.EXPO_PUBLIC_MAP_TILES_URL || (isDriven ? hostedAddress('map/{z}/{x}/{y}') : OPEN_STREET_MAP);

/** For a tile that doesn't come: a grid, so that the eye still sees the ground move. */
const PLAIN_TILE = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 4"><path d="M0 .5h4M0 1.5h4M0 2.5h4M0 3.5h4M.5 0v4M1.5 0v4M2.5 0v4M3.5 0v4" stroke="#dbe7de" stroke-width=".015"/></svg>',
)}`;

/** What the map needs of a style sheet. The package's own would hold up every start of the app. */
const STYLE = `
.leaflet-container { overflow: hidden; touch-action: none; background: #F1F6F2; outline-offset: -2px; -webkit-tap-highlight-color: transparent }
.leaflet-grab { cursor: grab }
.leaflet-pane, .leaflet-pane > svg, .leaflet-layer, .leaflet-tile-container, .leaflet-tile, .leaflet-marker-icon {
  position: absolute; left: 0; top: 0; user-select: none; pointer-events: none }
.leaflet-tile { visibility: hidden }
.leaflet-tile-loaded { visibility: inherit }
.leaflet-tile-pane { z-index: 1 }
.leaflet-overlay-pane { z-index: 2 }
.leaflet-marker-pane { z-index: 3 }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform .25s cubic-bezier(0, 0, .25, 1) }
.leaflet-control-attribution { position: absolute; z-index: 4; left: 8px; bottom: 10px; padding: 1px 6px; border-radius: 8px;
  font: 11px/1.4 system-ui, sans-serif; color: #4E5A5E; background: #ffffffcc }
.leaflet-control-attribution a { color: inherit }`;

export const addMapStyle = () => addPageStyle(STYLE);

export const layGround = (map: LeafletMap) => {
  tileLayer(tiles, { maxZoom: 19, errorTileUrl: PLAIN_TILE }).addTo(map);
  if (tiles === OPEN_STREET_MAP) control.attribution({ prefix: false }).addAttribution(CREDIT).addTo(map);
};
