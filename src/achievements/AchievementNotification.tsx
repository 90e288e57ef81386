import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { Touchable } from '@/components/buttons/Touchable';
import { text } from '@/components/design';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import { dequeueAchievement, dequeueAllAchievements, getAchievementToNotifyAbout } from '@/state/achievements';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { AchievementModal } from './AchievementModal';
import { ConfettiBurst } from './ConfettiBurst';

/** Announces newly earned achievements, one at a time, over whatever is in front. */
export default function AchievementNotification() {
  const notice = useAppSelector(getAchievementToNotifyAbout);
  const dispatch = useAppDispatch();
  if (!notice) return null;

  const dismiss = () => dispatch(dequeueAchievement());
  const openAchievements = () => {
    dispatch(dequeueAllAchievements());
    NavigationService.navigate('Achievements');
  };

  return (
    <AchievementModal achievement={notice} onClose={dismiss}>
      <ConfettiBurst key={notice.heading} />
      <View style={styles.buttons}>
        <Btn
          text={t('Feed.GO_TO_ACHIEVEMENTS')}
          onPress={openAchievements}
          style={styles.open}
          textStyle={styles.openText}
        />
        <Touchable hitSlop={{ top: REACH, bottom: REACH }} onPress={dismiss}>
          <Text style={styles.notNow}>{t('General.NOT_NOW')}</Text>
        </Touchable>
      </View>
    </AchievementModal>
  );
}

const REACH = 20;

const styles = StyleSheet.create({
  buttons: { alignSelf: 'center', gap: REACH, minWidth: 279 },
  open: { width: 'auto', backgroundColor: colors.mintGreen },
  openText: { textTransform: 'none' },
  notNow: { ...text.label, fontFamily: font.BOLD, color: colors.white, textAlign: 'center' },
});
