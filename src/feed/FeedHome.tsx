import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MarnfeldBanners } from '@/analysis/MarnfeldBanners';
import { tryShowAnalysisReminderPopup } from '@/analysis/tryShowAnalysisReminderPopup';
import { space } from '@/components/design';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import NotBuilt from '@/navigator/NotBuilt';
import { openOnboardingForNewRider } from '@/onboarding/openOnboardingForNewRider';
import { useAppSelector } from '@/state/hooks';
import { isRider } from '@/state/profile';
import { TrainingDiaryWeekView } from '@/training-diary/TrainingDiaryWeekView';
import { ProfileButton } from './ProfileButton';
import { TrainerListLinks } from './TrainerListLinks';

const chooseStartingScreen = async () => {
  const hasPassedOnboarding = await openOnboardingForNewRider();
  if (hasPassedOnboarding) await tryShowAnalysisReminderPopup();
};

export default function FeedHome() {
  const isRidersFeed = useAppSelector(isRider);
  useEffect(() => {
    if (isRidersFeed) chooseStartingScreen().catch(logUnhandled('FeedHome'));
  }, [isRidersFeed]);
  return (
    <>
      <ScrollView style={styles.feed}>
        <NotBuilt />
        {isRidersFeed && (
          <View style={styles.cards}>
            <TrainingDiaryWeekView />
            <TrainerListLinks />
          </View>
        )}
        <MarnfeldBanners style={styles.analysis} />
      </ScrollView>
      <ProfileButton />
    </>
  );
}

const styles = StyleSheet.create({
  feed: { backgroundColor: colors.white },
  cards: { padding: space.large },
  analysis: { marginBottom: space.large },
});
