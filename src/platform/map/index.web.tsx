import { circle, map as createMap, divIcon, type LatLngTuple, type Map as LeafletMap, marker, polyline } from 'leaflet';
import { createContext, memo, useContext, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import type { Coordinate, MapCanvasProps, MapCircleProps, MapLinesProps, MapMarkerProps } from './contract';
import { addMapStyle, layGround } from './ground.web';

export type { Camera, Coordinate, FitOptions, MapHandle } from './contract';

const MapContext = createContext<LeafletMap | undefined>(undefined);

const placeOf = ({ latitude, longitude }: Coordinate): LatLngTuple => [latitude, longitude];

export const MapCanvas = ({ ref, initialCamera, disabled, accessibilityLabel, children }: MapCanvasProps) => {
  const element = useRef<HTMLElement>(null);
  const [{ center, zoom }] = useState(initialCamera);
  const [map, setMap] = useState<LeafletMap>();

  useEffect(() => {
    if (!element.current) return;
    addMapStyle();
    const made = createMap(element.current, {
      zoomControl: false,
      attributionControl: false,
      fadeAnimation: false,
      trackResize: false,
      // A zoom that is under way throws when its map has been removed meanwhile.
      zoomAnimation: false,
    }).setView(placeOf(center), zoom);
    layGround(made);
    setMap(made);
    const resizing = new ResizeObserver(() => made.invalidateSize());
    resizing.observe(element.current);
    return () => {
      resizing.disconnect();
      made.remove();
    };
  }, [center, zoom]);

  useImperativeHandle(
    ref,
    () => ({
      animateCamera: (camera) => map?.setView(placeOf(camera.center), camera.zoom, { duration: 0.5 }),
      fitToCoordinates: (coordinates, { edgePadding: edge, animated = true } = {}) =>
        map?.fitBounds(coordinates.map(placeOf), {
          paddingTopLeft: edge && [edge.left, edge.top],
          paddingBottomRight: edge && [edge.right, edge.bottom],
          animate: animated,
        }),
    }),
    [map],
  );

  useEffect(() => {
    if (map) map.getContainer().tabIndex = disabled ? -1 : 0;
  }, [map, disabled]);

  return (
    <MapContext value={map}>
      <section
        ref={element}
        aria-label={accessibilityLabel}
        style={{ position: 'absolute', inset: 0, zIndex: 0, pointerEvents: disabled ? 'none' : 'auto' }}
      />
      {children}
    </MapContext>
  );
};

export const MapLines = memo(function MapLines({ lines, width }: MapLinesProps) {
  const map = useContext(MapContext);
  useEffect(() => {
    if (!map) return;
    // One layer for each colour: every move of the map goes through all its layers.
    const layers = [...new Set(lines.map(({ color }) => color))].map((color) => {
      const places = lines.filter((line) => line.color === color).map((line) => line.segmentPoints.map(placeOf));
      return polyline(places, { color, weight: width, interactive: false }).addTo(map);
    });
    return () => {
      for (const layer of layers) layer.remove();
    };
  }, [map, lines, width]);
  return null;
});

export const MapMarker = ({ coordinate, size: { width, height }, anchor, rotation, children }: MapMarkerProps) => {
  const map = useContext(MapContext);
  const [content] = useState(() => document.createElement('div'));
  const [layer] = useState(() => {
    const icon = divIcon({
      html: content,
      className: '',
      iconSize: [width, height],
      iconAnchor: [width * anchor.x, height * anchor.y],
    });
    return marker(placeOf(coordinate), { icon, interactive: false, keyboard: false });
  });

  useEffect(() => {
    if (!map) return;
    layer.addTo(map);
    return () => {
      layer.remove();
    };
  }, [map, layer]);

  useEffect(() => {
    layer.setLatLng(placeOf(coordinate));
  }, [layer, coordinate]);

  const turned = { rotate: `${rotation}deg`, transformOrigin: `${anchor.x * 100}% ${anchor.y * 100}%` };
  return createPortal(<div style={{ display: 'grid', width, height, ...turned }}>{children}</div>, content);
};

export const MapCircle = ({ center, radiusM, color }: MapCircleProps) => {
  const map = useContext(MapContext);
  useEffect(() => {
    if (!map) return;
    const look = { radius: radiusM, color, weight: 1, fillOpacity: 1, interactive: false };
    const layer = circle(placeOf(center), look).addTo(map);
    return () => {
      layer.remove();
    };
  }, [map, center, radiusM, color]);
  return null;
};
