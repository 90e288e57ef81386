import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { shadow } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import { LoadingScreen } from '@/components/screen-states';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { MapView, type MapViewHandle } from '../map/MapView';
import { calculateSegmentsLengthKm } from '../map/path';
import { LiveGpsDetails } from './LiveGpsDetails';
import { useFollowedRide } from './useFollowedRide';

const OFFLINE_MARKER_COLOR = '#7e7e7e';
const BUTTON_MARGIN = 16;

/** Opened for another ride while it stands, the screen begins anew. */
export default function GpsRoute({ route }: ScreenProps<'GpsRoute'>) {
  const { eventId } = route.params;
  return <FollowedRide key={eventId} eventId={eventId} />;
}

const FollowedRide = ({ eventId }: { eventId: string }) => {
  const { details, path, isPublisherOnline } = useFollowedRide(eventId);
  const map = useRef<MapViewHandle>(null);
  const insets = useSafeAreaInsets();
  const segments = path?.segments;
  const distanceKm = useMemo(() => calculateSegmentsLengthKm(segments ?? []), [segments]);

  if (!details || !path) return <LoadingScreen />;
  const { lastPoint } = path;
  if (!lastPoint) return <LoadingScreen text={t('TrainingDiary.GPS_TRACKER.UNKNOWN_LOCATION')} />;

  const isCompleted = Boolean(details.completedDate);
  return (
    <View style={styles.screen}>
      <View style={styles.mapArea}>
        <MapView
          ref={map}
          coords={lastPoint}
          pathSegments={path.segments}
          cameraFollowsCoords
          markerColor={isPublisherOnline || isCompleted ? undefined : OFFLINE_MARKER_COLOR}
          style={StyleSheet.absoluteFill}
        />
        <Touchable
          accessibilityLabel={t('TrainingDiary.GPS_TRACKER.SHOW_RIDER')}
          onPress={() => map.current?.lookAt(lastPoint)}
          style={[styles.showRider, { right: BUTTON_MARGIN + insets.right }]}
        >
          <ColorfulSvg.LocationArrow width={24} height={24} fill={colors.richBlack} />
        </Touchable>
      </View>
      <LiveGpsDetails
        details={details}
        speedKph={lastPoint.speedKph}
        distanceKm={distanceKm}
        isPublisherOnline={isPublisherOnline}
        isCompleted={isCompleted}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  mapArea: { flex: 1 },
  showRider: {
    position: 'absolute',
    bottom: BUTTON_MARGIN,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: colors.white,
    ...shadow.card,
  },
});
