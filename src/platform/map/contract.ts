import type { ReactNode, Ref } from 'react';

export type Coordinate = { latitude: number; longitude: number };

/** Apple's map goes by the altitude, the others by the zoom. */
export type Camera = { center: Coordinate; pitch: number; heading: number; altitude: number; zoom: number };

export type FitOptions = {
  edgePadding?: { top: number; right: number; bottom: number; left: number };
  animated?: boolean;
};

export type MapHandle = {
  animateCamera(camera: Camera): void;
  fitToCoordinates(coordinates: Coordinate[], options?: FitOptions): void;
};

/** Fills its parent, north up. Its children are lines, markers and circles. */
export type MapCanvasProps = {
  ref?: Ref<MapHandle>;
  initialCamera: Camera;
  /** Takes no touches. */
  disabled: boolean;
  accessibilityLabel: string;
  children?: ReactNode;
};

type MapLine = { color: string; segmentPoints: Coordinate[] };

export type MapLinesProps = { lines: MapLine[]; width: number };

/** Lies flat on the map. Phones draw its children once: give it a new key for a new look. */
export type MapMarkerProps = {
  coordinate: Coordinate;
  size: { width: number; height: number };
  /** The spot that stands on the coordinate, as shares of the size. */
  anchor: { x: number; y: number };
  rotation: number;
  children: ReactNode;
};

export type MapCircleProps = { center: Coordinate; radiusM: number; color: string };
