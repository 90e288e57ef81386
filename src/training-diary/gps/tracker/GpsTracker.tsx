import { mdiContentSaveOutline } from '@mdi/js';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { radius, shadow, space, text } from '@/components/design';
import { Row, SyncSafeAreaView } from '@/components/layout';
import { AnimatedSpinnerIcon, MarnfeldSpinnerBtn } from '@/components/marnfeld';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { GpsTrackerHeader } from '../../headers';
import { MapView } from '../map/MapView';
import { GpsShareButton } from './GpsShareButton';
import { GpsSubscribersList } from './GpsSubscribersList';
import { RideControls } from './RideControls';
import { useGpsTracker } from './useGpsTracker';

/** Opened for another ride while it stands, the screen begins anew. */
export default function GpsTracker(props: ScreenProps<'GpsTracker'>) {
  return <TrackedRide key={props.route.params.eventId} {...props} />;
}

const TrackedRide = (props: ScreenProps<'GpsTracker'>) => {
  const [startTime] = useState(Date.now);
  const { position, pathSegments, distanceKm, isGpsDead, users, isStopping, handleStopTracking } = useGpsTracker(props);

  return (
    <View style={styles.screen}>
      {position && (
        <MapView
          coords={position}
          pathSegments={pathSegments}
          cameraFollowsCoords
          disabled
          style={StyleSheet.absoluteFill}
        />
      )}
      <GpsTrackerHeader />
      <SyncSafeAreaView edges={['left', 'right', 'bottom']} style={styles.overMap}>
        <Row style={styles.top}>
          <RideControls speed={position?.speedKph} distance={distanceKm} baseTime={startTime} isGpsDead={isGpsDead} />
          <View style={styles.company}>
            <GpsShareButton eventId={props.route.params.eventId} />
            <GpsSubscribersList allUsers={users} />
          </View>
        </Row>
        <View style={styles.bottom}>
          {isGpsDead && <GpsDiedBanner />}
          <MarnfeldSpinnerBtn
            text={t('TrainingDiary.GPS_TRACKER.STOP_TRACKING')}
            icon={mdiContentSaveOutline}
            iconSize={20}
            showSpinner={isStopping}
            disabled={isStopping}
            onPress={handleStopTracking}
            style={styles.stop}
          />
        </View>
      </SyncSafeAreaView>
    </View>
  );
};

const GpsDiedBanner = () => (
  <Row style={styles.banner} accessibilityRole="alert" accessibilityLiveRegion="polite">
    <AnimatedSpinnerIcon iconStyle={styles.spinner} />
    <Text style={styles.bannerText}>{t('TrainingDiary.GPS_TRACKER.GPS_DIED')}</Text>
  </Row>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.mintGreen },
  overMap: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: space.large,
    paddingTop: space.xSmall,
    paddingBottom: space.xxLarge,
    pointerEvents: 'box-none',
  },
  top: { flexShrink: 1, alignItems: 'flex-start', gap: space.medium },
  company: { flex: 1, minWidth: 40, alignItems: 'flex-end', gap: space.medium },
  bottom: { gap: space.large },
  banner: {
    alignItems: 'center',
    gap: space.medium,
    padding: space.large,
    borderRadius: radius.card,
    backgroundColor: colors.deepGreen,
  },
  spinner: { color: colors.white },
  bannerText: { ...text.body, flex: 1, color: colors.white },
  stop: {
    alignSelf: 'flex-end',
    minHeight: 52,
    paddingHorizontal: space.xLarge,
    backgroundColor: colors.tovanikGreen,
    ...shadow.floating,
  },
});
