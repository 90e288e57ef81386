import { mdiChevronLeft, mdiChevronRight } from '@mdi/js';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { text } from '@/components/design';
import { dateToYyyyMmDd } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { KeyGrid } from '@/platform/key-grid';
import { CalendarDay } from './CalendarDay';
import type { DayMarks } from './dayMarks';
import { addMonths, clampDay, type DayKey, isInMonth, weeksOf } from './monthGrid';
import { useMonthPage } from './useMonthPage';

type MonthCalendarProps = {
  /** A day of the month to show, today or the nearest day within the limits when absent; another one turns the page. */
  current?: DayKey;
  /** Days outside the limits are drawn as unavailable. They still take presses: what such a press means is the owner's choice. */
  minDate?: DayKey;
  maxDate?: DayKey;
  markedDates?: DayMarks;
  onDayPress(day: DayKey): void;
};

const NO_MARKS: DayMarks = {};

/** One month in weeks from Monday. */
export const MonthCalendar = ({
  current,
  minDate,
  maxDate,
  markedDates = NO_MARKS,
  onDayPress,
}: MonthCalendarProps) => {
  const today = dateToYyyyMmDd(new Date());
  const limits = { minDate, maxDate };
  const opened = current ?? clampDay(today, limits);
  const { month, turn, canTurnBack, canTurnForward, swipe, motion } = useMonthPage(opened, limits);
  const title = titleOf(month);
  const tabStopDay = isInMonth(opened, month) ? opened : month;
  return (
    <View>
      <View style={styles.header}>
        <Arrow path={mdiChevronLeft} month={month} by={-1} disabled={!canTurnBack} onPress={turn} />
        <Text accessibilityRole="header" aria-live="polite" style={styles.title}>
          {title}
        </Text>
        <Arrow path={mdiChevronRight} month={month} by={1} disabled={!canTurnForward} onPress={turn} />
      </View>
      <Weekdays />
      <Animated.View {...swipe} role="radiogroup" aria-label={title} style={motion}>
        <KeyGrid columns={7}>
          {weeksOf(month).map((week) => (
            <View key={week[0]} style={styles.week}>
              {week.map((day) => (
                <CalendarDay
                  key={day}
                  day={day}
                  isTabStop={day === tabStopDay}
                  mark={markedDates[day]}
                  isToday={day === today}
                  isOutside={!isInMonth(day, month)}
                  isUnavailable={(minDate !== undefined && day < minDate) || (maxDate !== undefined && day > maxDate)}
                  onPress={onDayPress}
                />
              ))}
            </View>
          ))}
        </KeyGrid>
      </Animated.View>
    </View>
  );
};

const titleOf = (month: DayKey) => `${t('Calendar.MONTH_NAMES')[Number(month.slice(5, 7)) - 1]} ${month.slice(0, 4)}`;

type ArrowProps = { path: string; month: DayKey; by: 1 | -1; disabled: boolean; onPress: (by: 1 | -1) => void };

const Arrow = ({ path, month, by, disabled, onPress }: ArrowProps) => (
  <IconButton
    path={path}
    size={28}
    color={colors.deepGreen}
    accessibilityLabel={titleOf(addMonths(month, by))}
    disabled={disabled}
    onPress={() => onPress(by)}
  />
);

const Weekdays = () => {
  const [sunday, ...others] = t('Calendar.DAY_SHORTNAMES');
  return (
    <View style={styles.week} aria-hidden importantForAccessibility="no-hide-descendants">
      {[...others, sunday].map((name) => (
        <Text key={String(name)} numberOfLines={1} maxFontSizeMultiplier={1.1} style={styles.weekday}>
          {name}
        </Text>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...text.subtitle, flex: 1, textAlign: 'center' },
  week: { flexDirection: 'row' },
  weekday: {
    flex: 1,
    paddingVertical: 8,
    fontFamily: font.BOLD,
    fontSize: font.xSmall,
    color: colors.slateGray,
    textAlign: 'center',
  },
});
