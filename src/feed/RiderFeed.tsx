import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MarnfeldBanners } from '@/analysis/MarnfeldBanners';
import { tryShowAnalysisReminderPopup } from '@/analysis/tryShowAnalysisReminderPopup';
import { space } from '@/components/design';
import { FocusAwareStatusBar, ShouldDrawStatusBarProvider, StatusBarReservedArea } from '@/components/header';
import { UpdateAppPopup } from '@/components/toasts/UpdateAppPopup';
import { createLogger, errorMessage } from '@/core/log';
import { colors } from '@/core/theme';
import { AppHeader } from '@/navigator/banner/AppHeader';
import { withLazyLoading } from '@/navigator/withLazyLoading';
import { openOnboardingForNewRider } from '@/onboarding/openOnboardingForNewRider';
import { GpsTrackerInvitations } from './banners/GpsTrackerInvitations';
import { RequiredActions } from './banners/RequiredActions';
import { FeedList } from './FeedList';
import { WelcomeHeader } from './greeting/WelcomeHeader';

const logger = createLogger('RiderFeed');

const chooseStartingScreen = async (feed: Parameters<typeof openOnboardingForNewRider>[0]) => {
  const hasPassedOnboarding = await openOnboardingForNewRider(feed);
  if (hasPassedOnboarding) await tryShowAnalysisReminderPopup();
};

export const RiderFeed = () => {
  const navigation = useNavigation();
  useEffect(() => {
    chooseStartingScreen(navigation).catch((error) =>
      logger.error('Error during choosing starting screen', { message: errorMessage(error) }),
    );
  }, [navigation]);
  return (
    <ShouldDrawStatusBarProvider>
      <View style={styles.screen}>
        <FocusAwareStatusBar barStyle="dark-content" />
        <StatusBarReservedArea isDarkStatusBar />
        <UpdateAppPopup />
        <FeedList banners={banners} cards={cards} />
      </View>
    </ShouldDrawStatusBarProvider>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  analysis: { marginTop: space.large },
  // Keeps the videos below out of sight until these cards are there.
  lowerCardsToCome: { height: 1600 },
});

const lowerCardsToCome = <View style={styles.lowerCardsToCome} />;

const RiderLowerCards = withLazyLoading(() => import('./RiderLowerCards'), lowerCardsToCome);

const banners = (
  <>
    <AppHeader />
    <WelcomeHeader />
    <RequiredActions />
    <GpsTrackerInvitations />
  </>
);

const LONGEST_WAIT_MILLIS = 500;

/** The first card is in sight, and would wait until the code of all others has run. A slow answer holds up none. */
const Cards = () => {
  const [isFirstDone, setFirstDone] = useState(false);
  const goOn = useCallback(() => {
    // The second turn comes after the card is painted.
    requestAnimationFrame(() => setTimeout(() => setFirstDone(true)));
  }, []);
  useEffect(() => {
    const timer = setTimeout(goOn, LONGEST_WAIT_MILLIS);
    return () => clearTimeout(timer);
  }, [goOn]);
  return (
    <>
      <MarnfeldBanners style={styles.analysis} onDone={goOn} />
      {isFirstDone ? <RiderLowerCards /> : lowerCardsToCome}
    </>
  );
};

const cards = <Cards />;
