import type { Horse } from '@/core/api';
import { dateToYyyyMmDd } from '@/core/format';
import { logUnhandled } from '@/core/log';
import { trackDiaryEvent } from '@/core/usageEvents';
import { NavigationService } from '@/navigator/NavigationService';
import { HorseEventCalendar } from '../../HorseEventCalendar';
import { HorseNavigation } from '../../HorseNavigation';
import type { HorseSelection } from '../horses/horseSelection';
import { reloadHorses } from '../horses/useHorsesList';
import type { EntriesByDay } from './dayGroups';

const logFailure = logUnhandled('TrainingDiaryHome');

export const openDay = (day: Date, entriesByDay: EntriesByDay, { horse, mayCreateEvents }: HorseSelection) => {
  trackDiaryEvent('d_horse_home_calendar_date_click');
  const entries = entriesByDay.get(dateToYyyyMmDd(day)) ?? [];
  if (entries.length > 1) {
    HorseEventCalendar.showDayWithEventsActionSheetAsync(horse, entries, day, mayCreateEvents).catch(logFailure);
  } else if (entries[0]) {
    HorseEventCalendar.goToEditHorseEventScreen(entries[0]);
  } else if (horse && mayCreateEvents) {
    HorseEventCalendar.goToCreateHorseEventScreen(horse, day);
  }
};

/** An action that isn't offered for the selection is absent. */
export const calendarActionsFor = ({ horse, mayShare, mayCreateEvents }: HorseSelection) => {
  const offer = (usageEvent: string, act: (horse: Horse) => void, isAllowed = true) =>
    horse && isAllowed
      ? () => {
          trackDiaryEvent(usageEvent);
          act(horse);
        }
      : undefined;

  return {
    viewStatistics: offer('d_horse_home_statistic_click', ({ id, name }) =>
      NavigationService.navigate('HorseStats', { horseName: name, horseId: id }),
    ),
    share: offer(
      'd_horse_home_share_click',
      ({ id }) => HorseNavigation.goToShareHorseScreen(id, reloadHorses),
      mayShare,
    ),
    seeMoreActivities: offer('d_horse_home_all_activities_click', ({ id, name }) =>
      HorseNavigation.goToHorseActivitiesScreen({ id, name }),
    ),
    createEvent: offer(
      'd_horse_home_bigplus_click',
      (selected) => HorseEventCalendar.showCreateEventActionSheetAsync(selected).catch(logFailure),
      mayCreateEvents,
    ),
  };
};
