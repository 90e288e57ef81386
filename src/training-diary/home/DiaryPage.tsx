import { useCallback, useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { Horse } from '@/core/api';
import { colors } from '@/core/theme';
import { CreateHorseEventButton } from '../CreateHorseEventButton';
import { ChecklistsTab } from '../checklists/ChecklistsTab';
import { calendarActionsFor, openDay } from './calendar/calendarActions';
import { DayList } from './calendar/DayList';
import { EventsLoadFailure } from './calendar/EventsLoadFailure';
import { HorseEventsCalendar } from './calendar/HorseEventsCalendar';
import type { EventsCalendarState } from './calendar/useEventsCalendar';
import { DiaryTab, DiaryTabSelector } from './DiaryTabSelector';
import { HorsesCarousel } from './horses/HorsesCarousel';
import { describeSelection } from './horses/horseSelection';
import { NoHorses } from './horses/NoHorses';
import { useManageHorses } from './horses/useManageHorses';
import { RemindersTab } from './RemindersTab';
import { useEventTypesTooltip } from './tooltip/useEventTypesTooltip';
import { useCalendarFade } from './useCalendarFade';
import { useHeaderButtons } from './useHeaderButtons';

type Props = {
  horses: Horse[];
  selectedHorsesIds: string[];
  onSelectedHorsesIdsChange(ids: string[]): void;
  calendar: EventsCalendarState;
  tab: DiaryTab;
  onTabChange(tab: DiaryTab): void;
};

/** The diary once its horses are there. */
export const DiaryPage = ({
  horses,
  selectedHorsesIds,
  onSelectedHorsesIdsChange,
  calendar,
  tab,
  onTabChange,
}: Props) => {
  const hasHorses = horses.length > 0;
  // Without horses there is no switch that could lead back from another tab.
  const shownTab = hasHorses ? tab : DiaryTab.CALENDAR;
  const isCalendar = shownTab === DiaryTab.CALENDAR;
  const showsEntries = isCalendar && hasHorses;

  const selection = useMemo(() => describeSelection(horses, selectedHorsesIds), [horses, selectedHorsesIds]);
  const manageHorses = useManageHorses(selection, hasHorses);
  const onScroll = useHeaderButtons(selection, manageHorses.onViewHorsePress);
  const showTooltip = useEventTypesTooltip(showsEntries && !manageHorses.showManageHorsesSheet);
  const opacity = useCalendarFade(isCalendar);

  const actions = useMemo(() => calendarActionsFor(selection), [selection]);
  const { entriesByDay } = calendar;
  const onDayPress = useCallback((day: Date) => openDay(day, entriesByDay, selection), [entriesByDay, selection]);

  const header = (
    <View style={styles.header}>
      <HorsesCarousel
        horses={horses}
        selectedHorsesIds={selectedHorsesIds}
        onSelectedHorsesIdsChange={onSelectedHorsesIdsChange}
        isSelectedHorseShared={selection.isShared}
        {...manageHorses}
      />
      {hasHorses ? <DiaryTabSelector tab={tab} onTabChange={onTabChange} /> : <NoHorses />}
      <View style={styles.surface}>
        {isCalendar && (
          <Animated.View style={{ opacity }}>
            <HorseEventsCalendar
              eventsAndAnalyses={calendar.horseEventsAndAnalyses}
              disabled={!hasHorses}
              isWeekView={calendar.isWeekView}
              onWeekViewChange={calendar.onWeekViewChange}
              today={calendar.today}
              visibleDate={calendar.visibleDate}
              onVisibleDateChange={calendar.onVisibleDateChange}
              onDayPress={onDayPress}
              onViewHorseStatsPressed={actions.viewStatistics}
              onShareSelectedHorsePress={actions.share}
              onAgendaPressed={showTooltip}
            />
            {calendar.hasLoadFailed && <EventsLoadFailure onRetry={calendar.reload} />}
          </Animated.View>
        )}
        {shownTab === DiaryTab.REMINDERS && <RemindersTab />}
        {shownTab === DiaryTab.CHECKLISTS && <ChecklistsTab />}
      </View>
    </View>
  );

  return (
    <View style={styles.page}>
      <View style={styles.whiteBelow} />
      <DayList
        header={header}
        days={showsEntries ? calendar.eventsForSelectedPeriod : undefined}
        isLoaded={calendar.isPeriodLoaded}
        onReloadDays={calendar.reload}
        opacity={opacity}
        onSeeMore={actions.seeMoreActivities}
        onScroll={onScroll}
      />
      {showsEntries && <CreateHorseEventButton onPress={actions.createEvent} disabled={!actions.createEvent} />}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.deepGreen },
  // What iOS uncovers when the list is drawn past its end.
  whiteBelow: { ...StyleSheet.absoluteFill, top: '50%', backgroundColor: colors.white },
  header: { backgroundColor: colors.deepGreen },
  surface: { minHeight: 12, borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: colors.white },
});
