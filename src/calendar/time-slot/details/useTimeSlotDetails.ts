import { useRef, useState } from 'react';
import { useIsMounted } from '@/components/hooks/useIsMounted';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import type { TimeSlot } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { t } from '@/core/i18n';
import { createLogger, logError } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import { forgetTimeSlot, getOccurrence, getSelectedDate, getTimeSlot } from '@/state/calendar';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getUserId } from '@/state/profile';
import { CalendarLoader } from '../../CalendarLoader';
import { type TimeSlotResult, TimeSlotService, type TimeSlotSuccess } from '../../TimeSlotService';
import { askSingleOrSeries } from '../dialogs/SingleOrSeriesDialog';
import { showUntoldFailure } from '../showUntoldFailure';
import { useTimeSlotLoading } from './useTimeSlotLoading';

const TAG = 'TimeSlotDetails';
const logger = createLogger(TAG);

const hadConflicts = ({ status }: TimeSlotSuccess) => status === TimeSlotService.ResultStatus.SUCCESS_WITH_CONFLICTS;

export const useTimeSlotDetails = ({ route, navigation }: ScreenProps<'TimeSlotDetails'>) => {
  const { id } = route.params;
  const dispatch = useAppDispatch();
  const slot = useAppSelector(getTimeSlot);
  const occurrence = useAppSelector(getOccurrence);
  const trainerId = useAppSelector(getUserId) ?? '';
  const selectedDate = useAppSelector(getSelectedDate);
  // The day from which it was opened: a calendar in another tab may select another one.
  const [date] = useState(selectedDate);
  const isMounted = useIsMounted();
  // One for all three: none may start from values that another is changing.
  const oneAtATime = useOneAtATime(TAG);
  const editedId = useRef<string>(undefined);
  const { isLoaded, fetchTimeSlot } = useTimeSlotLoading(id, navigation, (e) => {
    if (!editedId.current) return;
    logError('TimeSlotDetailsHeader', 'Error loading time slot after editing', { id: editedId.current, e });
  });

  const showCalendar = () => {
    if (isMounted() && navigation.isFocused()) navigation.navigate('Calendar');
  };

  const showWritten = (result: TimeSlotSuccess) => {
    if (hadConflicts(result)) showCalendar();
    else if (isMounted()) navigation.setParams({ id: result.timeSlotId });
  };

  const write = async (send: () => Promise<TimeSlotResult>, show: (result: TimeSlotSuccess) => unknown) => {
    const isSamePerson = TokenStore.rememberSignIn();
    const result = await send();
    if (!isSamePerson()) return;
    if (result.isSuccess) await Promise.all([CalendarLoader.reloadTrainerCalendar(), show(result)]);
    else await showUntoldFailure(result);
  };

  const changeAvailability = (isAvailable: boolean) => {
    logger.trace('Change availability begin', { id, isAvailable });
    // A loaded slot is whole.
    const timeSlot = { ...(slot as TimeSlot), available: isAvailable };
    return write(
      () => TimeSlotService.editTimeSlot({ id, timeSlot, isSingle: true }),
      (result) => {
        // Under the same id the slot stays in sight while it is loaded anew.
        if (!hadConflicts(result) && result.timeSlotId === id) return fetchTimeSlot();
        showWritten(result);
        return dispatch(forgetTimeSlot());
      },
    );
  };

  const edit = async () => {
    const isSingle = occurrence.enabled ? await askSingleOrSeries(t('Calendar.PROPERTIES')) : true;
    if (isSingle === undefined || !navigation.isFocused()) return;
    const onEdited = (result: TimeSlotSuccess) => {
      editedId.current = id;
      showWritten(result);
    };
    navigation.push('NewTimeSlot', { id, isEdit: true, isSingle, onEdited });
  };

  const remove = () =>
    write(
      () => TimeSlotService.deleteTimeSlot({ id, trainerId, date, enabled: occurrence.enabled === true }),
      () => {
        showCalendar();
        dispatch(forgetTimeSlot());
      },
    );

  return {
    isLoaded,
    slot,
    occurrence,
    changeAvailability: (isAvailable: boolean) => oneAtATime(() => changeAvailability(isAvailable)),
    edit: () => oneAtATime(edit),
    remove: () => oneAtATime(remove),
  };
};
