import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ErrorDialog } from '@/components/dialogs/ErrorDialog';
import { promiseDialog } from '@/components/dialogs/promiseDialog';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useIsMounted } from '@/components/hooks/useIsMounted';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import type { TimeSlot } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { t } from '@/core/i18n';
import { createLogger, logError, logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import {
  forgetTimeSlot,
  getOccurrence,
  getSelectedDate,
  getTimeSlot,
  getTimeSlotId,
  loadTimeSlot,
} from '@/state/calendar';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getUserId } from '@/state/profile';
import { CalendarLoader } from '../../CalendarLoader';
import { type TimeSlotResult, TimeSlotService, type TimeSlotSuccess } from '../../TimeSlotService';
import { askSingleOrSeries } from '../dialogs/SingleOrSeriesDialog';
import { showUntoldFailure } from '../showUntoldFailure';

const TAG = 'TimeSlotDetails';
const logger = createLogger(TAG);

const hadConflicts = ({ status }: TimeSlotSuccess) => status === TimeSlotService.ResultStatus.SUCCESS_WITH_CONFLICTS;

export const useTimeSlotDetails = ({ route, navigation }: ScreenProps<'TimeSlotDetails'>) => {
  const { id } = route.params;
  const dispatch = useAppDispatch();
  const isLoaded = useAppSelector(getTimeSlotId) === id;
  const slot = useAppSelector(getTimeSlot);
  const occurrence = useAppSelector(getOccurrence);
  const trainerId = useAppSelector(getUserId) ?? '';
  const selectedDate = useAppSelector(getSelectedDate);
  // The day from which it was opened: a calendar in another tab may select another one.
  const [date] = useState(selectedDate);
  const isFocused = useIsFocused();
  const isMounted = useIsMounted();
  const close = useCloseScreen();
  // One for all three: none may start from values that another is changing.
  const oneAtATime = useOneAtATime(TAG);
  const editedId = useRef<string>(undefined);

  const newestLoad = useRef<Promise<unknown>>(undefined);
  const [loadsDone, setLoadsDone] = useState(0);

  const fetchTimeSlot = async () => {
    const load = dispatch(loadTimeSlot(id));
    newestLoad.current = load;
    try {
      const answer = await load;
      // A write that ended meanwhile keeps this answer out of the store: then it is asked for again.
      if (newestLoad.current === load && answer.id === id) setLoadsDone((count) => count + 1);
    } catch (e) {
      if (editedId.current) {
        logError('TimeSlotDetailsHeader', 'Error loading time slot after editing', { id: editedId.current, e });
      }
      if (isMounted()) await promiseDialog(ErrorDialog);
      if (isMounted()) close();
      dispatch(forgetTimeSlot());
    }
  };

  const fetchInFront = useEffectEvent(() => {
    // The navigation knows sooner than this screen that it is being left.
    if (navigation.isFocused()) fetchTimeSlot().catch(logUnhandled(TAG));
  });
  const neededLoad = isFocused && !isLoaded && `${id} ${loadsDone}`;
  useEffect(() => {
    if (neededLoad) fetchInFront();
  }, [neededLoad]);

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
