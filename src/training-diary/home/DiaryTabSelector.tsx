import { memo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { SlidingSwitch } from '@/components/buttons';
import { space } from '@/components/design';
import { useImmediateFeedbackState } from '@/components/hooks';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';

export const DiaryTab = { CALENDAR: 0, REMINDERS: 1, CHECKLISTS: 2 } as const;
export type DiaryTab = (typeof DiaryTab)[keyof typeof DiaryTab];

const options = [
  { value: DiaryTab.CALENDAR, label: 'TrainingDiary.TABS.CALENDAR', usageEvent: 'd_home_calendar_tab_press' },
  { value: DiaryTab.REMINDERS, label: 'TrainingDiary.TABS.REMINDERS', usageEvent: 'd_home_reminders_tab_press' },
  { value: DiaryTab.CHECKLISTS, label: 'TrainingDiary.TABS.CHECKLISTS', usageEvent: 'd_home_checklists_tab_press' },
] as const;

/** Under this width the Swedish labels would touch each other. */
const NARROW_WINDOW = 360;

type Props = { tab: DiaryTab; onTabChange(tab: DiaryTab): void };

export const DiaryTabSelector = memo(function DiaryTabSelector({ tab, onTabChange }: Props) {
  const [chosen, choose] = useImmediateFeedbackState(tab, onTabChange);
  const isNarrow = useWindowDimensions().width < NARROW_WINDOW;
  const press = (value: DiaryTab) => {
    trackDiaryEvent(options[value].usageEvent);
    choose(value);
  };
  return (
    <SlidingSwitch
      options={options.map(({ value, label }) => ({ value, label: t(label) }))}
      value={chosen}
      onPress={press}
      style={styles.track}
      labelStyle={[styles.label, isNarrow && styles.narrowLabel]}
    />
  );
});

const styles = StyleSheet.create({
  track: {
    height: 45,
    marginTop: space.xSmall,
    marginBottom: space.large,
    marginHorizontal: space.large,
    padding: 4,
    backgroundColor: '#DEEAE7',
  },
  label: { fontSize: font.xNormal, color: colors.slateGray },
  narrowLabel: { fontSize: font.small },
});
