import { memo } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { useSlide } from '@/components/buttons/useSlide';
import { radius, shadow, space } from '@/components/design';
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

const SHARE = 100 / options.length;

type Props = { tab: DiaryTab; onTabChange(tab: DiaryTab): void };

export const DiaryTabSelector = memo(function DiaryTabSelector({ tab, onTabChange }: Props) {
  const [chosen, choose] = useImmediateFeedbackState(tab, onTabChange);
  const { slideStyle, onLayout } = useSlide(chosen);
  return (
    <View style={styles.track}>
      <View role="tablist" style={styles.options}>
        <Animated.View onLayout={onLayout} style={[styles.button, { left: `${chosen * SHARE}%` }, slideStyle]} />
        {options.map(({ value, label, usageEvent }) => (
          <Touchable
            key={value}
            accessibilityRole="tab"
            aria-selected={value === chosen}
            onPress={() => {
              trackDiaryEvent(usageEvent);
              choose(value);
            }}
            hitSlop={REACH}
            style={styles.option}
          >
            <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.label, value === chosen && styles.chosenLabel]}>
              {t(label)}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
});

const REACH = { top: 4, bottom: 4 };

const styles = StyleSheet.create({
  track: {
    height: 45,
    marginTop: space.xSmall,
    marginBottom: space.large,
    marginHorizontal: space.large,
    padding: 4,
    borderRadius: radius.pill,
    backgroundColor: '#DEEAE7',
  },
  options: { flex: 1, flexDirection: 'row' },
  button: {
    ...shadow.card,
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: `${SHARE}%`,
    borderRadius: radius.pill,
    backgroundColor: colors.white,
  },
  option: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
  label: { fontFamily: font.BOLD, fontSize: font.xNormal, color: colors.slateGray },
  chosenLabel: { color: colors.richBlack },
});
