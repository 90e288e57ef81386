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

export default function FeedHome() {
  const isRidersFeed = useAppSelector(isRider);
  useEffect(() => {
    if (isRidersFeed) openOnboardingForNewRider().catch(logUnhandled('FeedHome'));
  }, [isRidersFeed]);
  return (
    <>
      <NotBuilt />
      {isRidersFeed && (
        <View style={styles.weekCard}>
          <TrainingDiaryWeekView />
        </View>
      )}
      <ProfileButton />
    </>
  );
}

const styles = StyleSheet.create({ weekCard: { padding: space.large, backgroundColor: colors.white } });
