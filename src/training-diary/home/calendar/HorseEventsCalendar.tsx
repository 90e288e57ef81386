import { type ComponentType, memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { useImmediateFeedbackState } from '@/components/hooks';
import { ColorfulSvg, type DrawingProps } from '@/components/icons';
import { upperFirstLetter } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import { CalendarLegend } from './CalendarLegend';
import { EventsCalendar, type EventsCalendarProps } from './EventsCalendar';

type Props = EventsCalendarProps & {
  onWeekViewChange(isWeekView: boolean): void;
  /** There is no horse whose days could be shown. */
  disabled: boolean;
  onViewHorseStatsPressed?: () => void;
  onShareSelectedHorsePress?: () => void;
  onAgendaPressed(): void;
};

export const HorseEventsCalendar = ({
  onWeekViewChange,
  disabled,
  onViewHorseStatsPressed,
  onShareSelectedHorsePress,
  onAgendaPressed,
  ...calendar
}: Props) => (
  <>
    <View style={styles.header}>
      <PeriodButtons isWeekView={calendar.isWeekView} onChange={onWeekViewChange} disabled={disabled} />
      <HeaderButton
        Drawing={ColorfulSvg.Increase}
        label={t('TrainingDiary.STATISTICS')}
        onPress={disabled ? undefined : onViewHorseStatsPressed}
      />
      <HeaderButton
        Drawing={ColorfulSvg.UserGroupsPlus}
        label={t('TrainingDiary.SHARE_HORSE.TITLE')}
        onPress={disabled ? undefined : onShareSelectedHorsePress}
      />
    </View>
    {!disabled && (
      <>
        <EventsCalendar {...calendar} />
        <CalendarLegend onPress={onAgendaPressed} />
      </>
    )}
  </>
);

const periods = [
  { isWeek: true, label: 'Calendar.WEEK', usageEvent: 'd_horse_home_week_click' },
  { isWeek: false, label: 'Calendar.MONTH', usageEvent: 'd_horse_home_month_click' },
] as const;

type PeriodButtonsProps = { isWeekView: boolean; onChange(isWeekView: boolean): void; disabled: boolean };

const PeriodButtons = memo(function PeriodButtons({ isWeekView, onChange, disabled }: PeriodButtonsProps) {
  const [isWeekChosen, choose] = useImmediateFeedbackState(isWeekView, onChange);
  return (
    <View role="radiogroup" style={styles.periods}>
      {periods.map(({ isWeek, label, usageEvent }) => (
        <Touchable
          key={label}
          accessibilityRole="radio"
          aria-checked={isWeek === isWeekChosen}
          disabled={disabled}
          hitSlop={PILL_REACH}
          onPress={() => {
            trackDiaryEvent(usageEvent);
            choose(isWeek);
          }}
          style={[styles.pill, isWeek === isWeekChosen && styles.chosenPill, disabled && styles.disabledPill]}
        >
          <Text style={[styles.pillText, disabled && styles.disabledPillText]}>{upperFirstLetter(t(label))}</Text>
        </Touchable>
      ))}
    </View>
  );
});

type HeaderButtonProps = { Drawing: ComponentType<DrawingProps>; label: string; onPress?: () => void };

const HeaderButton = memo(function HeaderButton({ Drawing, label, onPress }: HeaderButtonProps) {
  return (
    <Touchable onPress={onPress} disabled={!onPress} aria-label={label} style={styles.button}>
      <Drawing width={26} height={26} fill={onPress ? colors.deepGreen : colors.empty} />
    </Touchable>
  );
});

const PILL_REACH = { top: 6, bottom: 6 };

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    paddingLeft: space.large,
    paddingRight: space.small,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightBlueGray,
  },
  periods: { flex: 1, flexDirection: 'row', gap: space.small },
  pill: { paddingVertical: 7, paddingHorizontal: 18, borderRadius: radius.pill, backgroundColor: colors.whiteSmoke },
  chosenPill: { backgroundColor: colors.tovanikGreen },
  disabledPill: { backgroundColor: colors.empty },
  pillText: { ...text.label, fontFamily: font.BOLD, color: colors.richBlack },
  disabledPillText: { color: colors.white },
  button: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
});
