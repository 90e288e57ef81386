import { StyleSheet } from 'react-native';
import { SlidingSwitch } from '@/components/buttons';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import { EditHorseTab } from '../EditHorseTab';

type Props = { currentTab: EditHorseTab; onTabChange: (tab: EditHorseTab) => void };

export const TabSelector = ({ currentTab, onTabChange }: Props) => {
  const options = [
    { value: EditHorseTab.HORSE_INFO, label: t('TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.TITLE').toUpperCase() },
    { value: EditHorseTab.DAILY_FEED, label: t('TrainingDiary.HORSE_DATA.DAILY_FEED_TAB.TITLE').toUpperCase() },
  ];
  const choose = (tab: EditHorseTab) => {
    onTabChange(tab);
    trackDiaryEvent(
      tab === EditHorseTab.HORSE_INFO ? 'd_horse_data_horse_info_tab_press' : 'd_horse_data_daily_feed_tab_press',
    );
  };
  return (
    <SlidingSwitch
      options={options}
      value={currentTab}
      onPress={choose}
      style={styles.track}
      labelStyle={styles.label}
    />
  );
};

const styles = StyleSheet.create({
  track: { height: 46, padding: 3, backgroundColor: '#568682' },
  label: { color: colors.white },
});
