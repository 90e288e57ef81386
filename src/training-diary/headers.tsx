import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { Header } from '@/components/header';
import { type TextKey, t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import { NavigationService } from '@/navigator/NavigationService';
import type { HeaderOptions } from '@/navigator/route';
import { withHeader } from '@/navigator/withHeader';

/** Counts the press of the header's own back control; the phone's back button and gesture go uncounted. */
const withCountedBack = (event: string, title: TextKey, backText?: TextKey): HeaderOptions => {
  const close = () => {
    trackDiaryEvent(event);
    NavigationService.back();
  };
  return {
    headerShown: true,
    header: () => <Header title={t(title)} backArrow backText={backText && t(backText)} onClose={close} />,
  };
};

export const checklistNavigationOptions = withCountedBack(
  'd_horse_checklist_cancel_click',
  'TrainingDiary.PACKING_LIST.LIST',
  'General.CANCEL',
);
export const checklistPickerNavigationOptions = withHeader('TrainingDiary.PACKING_LIST.LISTS');
export const shareHorseNavigationOptions = withCountedBack(
  'd_horse_share_horse_back_icon_click',
  'TrainingDiary.SHARE_HORSE.TITLE',
);
export const shareHorseSearchUsersNavigationOptions = withCountedBack(
  'd_horse_share_horse_invite_back_click',
  'TrainingDiary.SHARE_HORSE.INVITE_USER',
);
export const shareHorseWithNotRegisteredNavigationOptions = withCountedBack(
  'd_horse_share_horse_invite_not_registered_back_click',
  'TrainingDiary.SHARE_HORSE.INVITE_USER',
);

/** Only a black back arrow over a map. */
export const GpsTrackerHeader = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Header backArrow isDarkStatusBar style={[styles.transparent, style]} backArrowStyle={styles.arrow} />
);

export const gpsRouteNavigationOptions: HeaderOptions = {
  headerShown: true,
  headerTransparent: true,
  header: () => <GpsTrackerHeader style={styles.overMap} />,
};

const styles = StyleSheet.create({
  transparent: { backgroundColor: 'transparent' },
  overMap: { position: 'absolute', top: 0, left: 0, right: 0 },
  arrow: { color: colors.black, marginLeft: 8 },
});
