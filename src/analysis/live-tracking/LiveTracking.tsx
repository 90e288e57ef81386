import { mdiClose } from '@mdi/js';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton, Touchable } from '@/components/buttons';
import { radius, space } from '@/components/design';
import { promiseDialog } from '@/components/dialogs';
import { FocusAwareStatusBar } from '@/components/header';
import { useCloseScreen, useOneAtATime, usePortraitOrientation } from '@/components/hooks';
import { FadeInAnimation } from '@/components/layout';
import { AiPowered, AnalyticsTitle } from '@/components/marnfeld';
import { LoadingScreen } from '@/components/screen-states';
import { t } from '@/core/i18n';
import { isAndroid } from '@/core/settings';
import { colors, font } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { useKeepAwake } from '@/platform/keep-awake';
import { LinearGradient } from '@/platform/linear-gradient';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { MarnfeldLive } from '@/platform/tracker';
import { TrackingTipsOverlay } from '../tips/TrackingTipsOverlay';
import { RecordingIndicator } from './controls/RecordingIndicator';
import { SaveResultsOverlay } from './controls/SaveResultsOverlay';
import { StartRecordingButton } from './controls/StartRecordingButton';
import { TrackingTipsButton } from './controls/TrackingTipsButton';
import { useLiveTracking } from './useLiveTracking';

export default function LiveTracking({ route }: ScreenProps<'LiveTracking'>) {
  const { isTracking, isDetected, isReviewing, toast, recording, review } = useLiveTracking(route.params);
  const { recordingStartDate, toggleRecording } = recording;
  const oneAtATime = useOneAtATime('LiveTracking');
  usePortraitOrientation();

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      {/* The camera starts inside it, so it waits under the loading screen. */}
      <MarnfeldLive style={StyleSheet.absoluteFill} />
      {isTracking ? (
        <OverThePicture>
          <FadeInAnimation>{toast}</FadeInAnimation>
          {recordingStartDate ? (
            <>
              <RecordingIndicator startDateTime={recordingStartDate} />
              <Touchable onPress={toggleRecording} style={styles.stop}>
                <Text style={styles.stopText}>{t('Marnfeld.LIVE_TRACK.STOP_RECORDING')}</Text>
              </Touchable>
            </>
          ) : (
            <>
              {isDetected && <StartRecordingButton onPress={toggleRecording} />}
              <TrackingTipsButton onPress={() => oneAtATime(() => promiseDialog(TrackingTipsOverlay))} />
            </>
          )}
        </OverThePicture>
      ) : (
        <LoadingScreen />
      )}
      {isReviewing && <SaveResultsOverlay onUpload={review.save} onRestart={review.restart} onExit={review.exit} />}
    </View>
  );
}

const OverThePicture = ({ children }: { children: ReactNode }) => {
  const { top, bottom, left, right } = useSafeAreaInsets();
  const closeScreen = useCloseScreen();
  useKeepAwake();

  return (
    <>
      {isAndroid && <View style={[StyleSheet.absoluteFill, styles.untouched, styles.film]} />}
      <LinearGradient {...DARK_EDGES} style={[StyleSheet.absoluteFill, styles.untouched]} />
      <View style={[styles.layer, { marginTop: top, marginBottom: bottom, marginLeft: left, marginRight: right }]}>
        <View style={styles.header}>
          <IconButton
            path={mdiClose}
            color={colors.white}
            accessibilityLabel={t('General.CLOSE')}
            onPress={closeScreen}
            style={styles.shaded}
          />
          <AnalyticsTitle style={styles.title} textStyle={styles.titleText} iconStyle={styles.titleText} />
          <View style={[styles.shaded, styles.badge]}>
            <AiPowered />
          </View>
        </View>
        <View style={styles.controls}>{children}</View>
      </View>
    </>
  );
};

const SHADE = '#00000066';

/** Keeps white texts readable over a bright sky and light sand. */
const DARK_EDGES = {
  colors: ['#00000099', '#00000000', '#00000000', '#00000099'],
  locations: [0, 0.2, 0.6, 1],
} as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  untouched: { pointerEvents: 'none' },
  film: { backgroundColor: '#00000001' },
  layer: { flex: 1, justifyContent: 'space-between', pointerEvents: 'box-none' },
  header: { flexDirection: 'row', alignItems: 'center', gap: space.medium, padding: space.large },
  shaded: { borderRadius: radius.pill, backgroundColor: SHADE },
  title: { flex: 1 },
  titleText: { color: colors.white },
  badge: { paddingHorizontal: 10, paddingVertical: 6 },
  controls: {
    alignItems: 'center',
    gap: space.large,
    marginBottom: 30,
    paddingHorizontal: space.large,
    pointerEvents: 'box-none',
  },
  stop: {
    width: 93,
    height: 93,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: SHADE,
  },
  stopText: { fontFamily: font.BOLD, fontSize: font.small, color: colors.white, textAlign: 'center' },
});
