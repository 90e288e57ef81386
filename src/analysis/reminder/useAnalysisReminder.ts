import { useCallback, useEffect, useRef, useState } from 'react';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useIsMounted, useObservableValue, useOneAtATime } from '@/components/hooks';
import { getHorsesNearestScheduledReminders, type ScheduledReminder, TrainingTypeIds } from '@/core/api';
import { logError } from '@/core/log';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { HorseEventCalendar } from '@/training-diary/HorseEventCalendar';
import { planAnalysis } from './planAnalysis';

const TAG = 'AnalysisReminderSection';

/** The nearest planned analysis of all the rider's horses, and the ways to make and to open one. */
export const useAnalysisReminder = () => {
  const [reminder, setReminder] = useState<ScheduledReminder>();
  const runAlone = useOneAtATime(TAG);
  const isCreating = useObservableValue(runAlone.isBusy);
  const isMounted = useIsMounted();
  const fetchCount = useRef(0);

  const fetchExistingReminder = useCallback(async () => {
    const own = ++fetchCount.current;
    try {
      const { scheduledReminders } = await getHorsesNearestScheduledReminders({ allMyHorses: true });
      if (own !== fetchCount.current) return;
      setReminder(scheduledReminders.find(({ trainingType }) => trainingType === TrainingTypeIds.AI_ANALYTICS));
    } catch (error) {
      logError(TAG, 'Error loading existing reminder', error);
    }
  }, []);

  useEffect(() => {
    void fetchExistingReminder();
  }, [fetchExistingReminder]);

  const handleViewReminder = () => {
    if (!reminder) return;
    trackMarnfeldEvent('view_reminder_press');
    HorseEventCalendar.goToEditHorseEventScreen(reminder, {
      onHorseEventSaved: fetchExistingReminder,
      onHorseEventDeleted: fetchExistingReminder,
    });
  };

  const create = async () => {
    try {
      trackMarnfeldEvent('create_reminder_press');
      if ((await planAnalysis('create_reminder')) && isMounted()) await fetchExistingReminder();
    } catch (error) {
      logError(TAG, 'Unexpected error when creating reminder', error);
      if (isMounted()) await promiseDialog(ErrorDialog);
    }
  };

  return { reminder, isCreating, handleViewReminder, handleCreateReminder: () => runAlone(create) };
};
