import { StyleSheet, View } from 'react-native';
import { UserRole } from '@/core/settings';
import { colors } from '@/core/theme';
import { useAppSelector } from '@/state/hooks';
import { getUserRole } from '@/state/profile';
import { ActivityOnboarding } from './lists/ActivityOnboarding';
import { RiderActivities } from './rider/RiderActivities';
import { TrainerActivities } from './trainer/TrainerActivities';
import { VideoDownloadToast } from './video/VideoDownloadToast';

export default function Activity() {
  const role = useAppSelector(getUserRole);
  return (
    <View style={styles.screen}>
      {role === UserRole.RIDER && <RiderActivities />}
      {role === UserRole.TRAINER && <TrainerActivities />}
      <ActivityOnboarding />
      <VideoDownloadToast />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgGreen },
});
