import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import type { AchievementsStats } from '@/core/api';
import { t } from '@/core/i18n';
import { NavigationService } from '@/navigator/NavigationService';
import { ProgressBar } from './ProgressBar';
import { Figure, SlideHeader } from './slideParts';

export const MyAchievements = ({ achievementsStats }: { achievementsStats: AchievementsStats }) => {
  const { obtained, obtainedThisWeek, total } = achievementsStats;
  const shareOf = (count: number) => (total > 0 ? count / total : 0);
  return (
    <>
      <SlideHeader
        title={t('Feed.MY_ACHIEVEMENTS')}
        link={{ text: t('General.VIEW_ALL'), onPress: () => NavigationService.navigate('Achievements') }}
      />
      <View style={styles.figures}>
        <Figure label={`${t('Feed.UNLOCKED')}:`} value={obtained} style={styles.half} />
        <Figure label={`${t('Feed.WEEKLY_STREAK')}:`} value={obtainedThisWeek} style={styles.half} />
      </View>
      <ProgressBar progress={shareOf(obtained)} weekProgress={shareOf(obtainedThisWeek)} />
    </>
  );
};

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', marginTop: space.medium, marginBottom: space.large },
  half: { flex: 1 },
});
