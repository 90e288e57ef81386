import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { MarnfeldBanners } from '@/analysis/MarnfeldBanners';
import { space } from '@/components/design';
import { FocusAwareStatusBar } from '@/components/header';
import { SyncSafeAreaView } from '@/components/layout/SyncSafeAreaView';
import { UpdateAppPopup } from '@/components/toasts/UpdateAppPopup';
import { InAppRatingService } from '@/core/inAppRating';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { withLazyLoading } from '@/navigator/withLazyLoading';
import { useAppSelector } from '@/state/hooks';
import { hasPassedOnboarding } from '@/state/profile';
import { GpsTrackerInvitations } from './banners/GpsTrackerInvitations';
import { RequiredActions } from './banners/RequiredActions';
import { FeedList } from './FeedList';
import { WelcomeHeader } from './greeting/WelcomeHeader';
import { TrainerStatistics } from './statistics/statisticsCards';
import { TrainerFeedOnboarding } from './TrainerFeedOnboarding';

export const TrainerFeed = () => {
  const isOnboarded = useAppSelector(hasPassedOnboarding);
  useEffect(() => {
    InAppRatingService.requestInAppRatingIfPossible().catch(logUnhandled('TrainerFeed'));
  }, []);
  return (
    <SyncSafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <UpdateAppPopup />
      <FeedList banners={banners} cards={cards} />
      {!isOnboarded && <TrainerFeedOnboarding />}
    </SyncSafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  analysis: { marginTop: space.large },
});

const SharedHorsesCarousel = withLazyLoading(() => import('./horses/SharedHorsesCarousel'), null);

const banners = (
  <>
    <WelcomeHeader />
    <RequiredActions />
    <GpsTrackerInvitations />
  </>
);

const cards = (
  <>
    <TrainerStatistics />
    <MarnfeldBanners style={styles.analysis} />
    <SharedHorsesCarousel />
  </>
);
