/*
 * Draws a ridden path, the current position and its accuracy on a map. The path is cut into
 * stretches that keep their identity while it grows, so React can leave the finished ones alone.
 * The camera starts at the first position and is then moved through the map's ref, either by the
 * effect that follows `coords` or by the parent through the handle.
 */
import { memo, type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import {
  type Camera,
  type Coordinate,
  type FitOptions,
  MapCanvas,
  MapCircle,
  type MapHandle,
  MapLines,
  MapMarker,
} from '@/platform/map';
import type { PathSegment } from './path';
import { createPathCutter } from './stretches';

const LINE_WIDTH = 6;
const ACCURACY_COLOR = 'rgba(0, 150, 255, 0.5)';
/**
 * The anchor is a fraction of the size: 0.5 of 30 and 0.6 of 40 put the coordinate at 15, 24 in
 * the marker, which is the centre of the dot.
 */
const MARKER = { size: { width: 30, height: 40 }, anchor: { x: 0.5, y: 0.6 } };
const DOT_SIZE = 20;

type MapPosition = Coordinate & { headingDeg?: number | null; accuracyM?: number | null };

export type MapViewHandle = {
  lookAt(point: Coordinate): void;
  fitToCoordinates(coordinates: Coordinate[], options?: FitOptions): void;
};

type Props = {
  ref?: Ref<MapViewHandle>;
  coords: MapPosition;
  pathSegments: PathSegment[];
  cameraFollowsCoords?: boolean;
  hideCoordsMarker?: boolean;
  markerColor?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * Picks out the two coordinates, so heading and accuracy do not get into the camera.
 */
const getCamera = ({ latitude, longitude }: Coordinate): Camera => ({
  center: { latitude, longitude },
  pitch: 0,
  heading: 0,
  altitude: 1000,
  zoom: 16,
});

export const MapView = memo(function MapView({
  ref,
  coords,
  pathSegments,
  cameraFollowsCoords = false,
  hideCoordsMarker = false,
  markerColor = colors.deepGreen,
  disabled = false,
  style,
}: Props) {
  const map = useRef<MapHandle>(null);
  // Later positions do not change this; they move the camera by animation.
  const [initialCamera] = useState(() => getCamera(coords));
  // React calls `createPathCutter` as the initializer and keeps the cutter it returns. The cutter
  // remembers its full stretches between calls, so each view needs its own.
  const [cutPath] = useState(createPathCutter);
  // Depends on the identity of `pathSegments`: a path changed in place would not be cut again.
  const stretches = useMemo(() => cutPath(pathSegments), [cutPath, pathSegments]);
  const place = useMemo(() => getCamera(coords).center, [coords]);

  // Goes through the ref at each call, so the empty dependency list is enough. Calls made while
  // there is no map do nothing.
  useImperativeHandle(
    ref,
    () => ({
      lookAt: (point) => map.current?.animateCamera(getCamera(point)),
      fitToCoordinates: (coordinates, options) => map.current?.fitToCoordinates(coordinates, options),
    }),
    [],
  );

  // Also runs when following is switched on, which brings the camera back without waiting for a
  // new position.
  useEffect(() => {
    if (cameraFollowsCoords) map.current?.animateCamera(getCamera(place));
  }, [place, cameraFollowsCoords]);

  // A heading of 0 is a real direction, so the type is tested and not the truth of the value. It
  // is part of the marker's key: gaining or losing the arrow, like a new colour, mounts a new
  // marker.
  const hasHeading = typeof coords.headingDeg === 'number';
  // `firstStep` serves as key because a stretch keeps it while the path grows. An accuracy of 0
  // draws no circle, just as a missing one.
  return (
    <View style={style}>
      <MapCanvas
        ref={map}
        initialCamera={initialCamera}
        disabled={disabled}
        accessibilityLabel={t('TrainingDiary.GPS_TRACKER.MAP')}
      >
        {stretches.map(({ firstStep, lines }) => (
          <MapLines key={firstStep} lines={lines} width={LINE_WIDTH} />
        ))}
        {!hideCoordsMarker && (
          <MapMarker
            key={`${markerColor} ${hasHeading}`}
            coordinate={place}
            rotation={coords.headingDeg ?? 0}
            {...MARKER}
          >
            {hasHeading && <View style={[styles.arrow, { borderBottomColor: markerColor }]} />}
            <View testID="rider-dot" style={[styles.dot, { backgroundColor: markerColor }]} />
          </MapMarker>
        )}
        {coords.accuracyM ? <MapCircle center={place} radiusM={coords.accuracyM} color={ACCURACY_COLOR} /> : null}
      </MapCanvas>
    </View>
  );
});

/**
 * The arrow is a triangle made of borders: 7 to each side, transparent, and 10 below in the
 * marker's colour. Its left edge is 30 / 2 - 7 = 8. The dot's top is 40 * 0.6 - 10 = 14 and its
 * left edge (30 - 20) / 2 = 5.
 */
const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    top: 3,
    left: MARKER.size.width / 2 - 7,
    borderLeftWidth: 7,
    borderRightWidth: 7,
    borderBottomWidth: 10,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  dot: {
    position: 'absolute',
    top: MARKER.size.height * MARKER.anchor.y - DOT_SIZE / 2,
    left: (MARKER.size.width - DOT_SIZE) / 2,
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
    borderWidth: 3,
    borderColor: colors.white,
  },
});
