import { Fragment, memo, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import NativeMap, { Circle, Marker, Polyline, PROVIDER_GOOGLE } from 'react-native-maps';
import type { Camera, MapCanvasProps, MapCircleProps, MapLinesProps, MapMarkerProps } from './contract';

export type { Camera, Coordinate, FitOptions, MapHandle } from './contract';

const hasGoogleKey = Boolean(
  Platform.OS === 'ios' ? process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY_IOS : process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY_ANDROID,
);

/** Apple's map knows neither a marker's anchor nor its rotation. */
const isApples = Platform.OS === 'ios' && !hasGoogleKey;

export const MapCanvas = ({ ref, initialCamera, disabled, accessibilityLabel, children }: MapCanvasProps) => {
  const map = useRef<NativeMap>(null);
  // The map drops what it is told before it is ready.
  const early = useRef<{ isReady: boolean; camera?: Camera }>({ isReady: false });
  const [returns, setReturns] = useState(0);

  useImperativeHandle(
    ref,
    () => ({
      animateCamera: (camera) => {
        if (early.current.isReady) map.current?.animateCamera(camera);
        else early.current.camera = camera;
      },
      fitToCoordinates: (coordinates, options) => map.current?.fitToCoordinates(coordinates, options),
    }),
    [],
  );

  const catchUp = () => {
    const { camera, isReady } = early.current;
    // Back from under another screen, Android's map draws each line as short as it was when it was new.
    if (isReady) setReturns((count) => count + 1);
    early.current = { isReady: true };
    if (camera) map.current?.animateCamera(camera);
  };

  return (
    <View style={[StyleSheet.absoluteFill, disabled && styles.untouchable]}>
      <NativeMap
        ref={map}
        style={StyleSheet.absoluteFill}
        // Without a key an iPhone is built without Google's map and shows Apple's; Android's never finishes loading.
        provider={hasGoogleKey ? PROVIDER_GOOGLE : undefined}
        loadingEnabled={hasGoogleKey}
        loadingBackgroundColor="#ffffff"
        // The app has one look, but a dark Android phone would darken the map under its black texts and arrows.
        userInterfaceStyle="light"
        initialCamera={initialCamera}
        onMapReady={catchUp}
        rotateEnabled={false}
        pitchEnabled={!disabled}
        zoomEnabled={!disabled}
        scrollEnabled={!disabled}
        toolbarEnabled={false}
        accessibilityLabel={accessibilityLabel}
      >
        <Fragment key={returns}>{children}</Fragment>
      </NativeMap>
    </View>
  );
};

export const MapLines = memo(function MapLines({ lines, width }: MapLinesProps) {
  // Lines only grow at their end and are only added after the last, so the place of each is its name.
  return [...lines.entries()].map(([place, { color, segmentPoints }]) => (
    <Polyline key={place} coordinates={segmentPoints} strokeColor={color} strokeWidth={width} />
  ));
});

export const MapMarker = ({ coordinate, size, anchor, rotation, children }: MapMarkerProps) => (
  <Marker
    coordinate={coordinate}
    anchor={anchor}
    rotation={rotation}
    flat
    tracksViewChanges={false}
    centerOffset={{ x: (0.5 - anchor.x) * size.width, y: (0.5 - anchor.y) * size.height }}
  >
    <View collapsable={false} style={size}>
      {isApples ? (
        <View
          style={[
            size,
            {
              transform: [{ rotate: `${rotation}deg` }],
              transformOrigin: [anchor.x * size.width, anchor.y * size.height, 0],
            },
          ]}
        >
          {children}
        </View>
      ) : (
        children
      )}
    </View>
  </Marker>
);

export const MapCircle = ({ center, radiusM, color }: MapCircleProps) => (
  <Circle center={center} radius={radiusM} strokeColor={color} fillColor={color} />
);

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
});
