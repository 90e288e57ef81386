import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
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

export default function FeedHome() {
  const isRidersFeed = useAppSelector(isRider);
  useEffect(() => {
    if (isRidersFeed) openOnboardingForNewRider().catch(logUnhandled('FeedHome'));
  }, [isRidersFeed]);
  return (
    <>
      <NotBuilt />
      {isRidersFeed && (
        <View style={styles.cards}>
          <TrainingDiaryWeekView />
          <TrainerListLinks />
        </View>
      )}
      <ProfileButton />
    </>
  );
}

const styles = StyleSheet.create({ cards: { padding: space.large, backgroundColor: colors.white } });
