import dayjs from 'dayjs';
import { useState } from 'react';
import { AnalysesListDataSource } from '@/analysis/AnalysesListDataSource';
import { AnalyticsProgressDataSource } from '@/analysis/AnalyticsProgressDataSource';
import { useCloseScreen } from '@/components/hooks';
import { LoadingScreen } from '@/components/screen-states';
import { type HorseEventWriteBody, TrainingTypeIds } from '@/core/api';
import { t } from '@/core/i18n';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppSelector } from '@/state/hooks';
import { getUserId } from '@/state/profile';
import { chooseHorseToCreateEvent } from '../chooseHorseToCreateEvent';
import { HorseEvent } from '../event-form/HorseEvent';
import { useAnalysesOfDay } from './useAnalysesOfDay';
import { useEventCreation } from './useEventCreation';

/** Makes one logged event of a day's ride analyses. */
export default function CreateAnalyticsHorseEvent({ route }: ScreenProps<'CreateAnalyticsHorseEvent'>) {
  const { date, onHorseEventCreated } = route.params;
  const { analyses, stopFollowing } = useAnalysesOfDay(date);
  const [defaultValues] = useState(() => ({
    date: dayjs(date).startOf('day').hour(12).toDate(),
    trainingType: TrainingTypeIds.AI_ANALYTICS,
  }));
  const userId = useAppSelector(getUserId);
  const { createEvent } = useEventCreation();
  const closeScreen = useCloseScreen();
  if (!analyses) return <LoadingScreen showHeader />;

  const save = async (body: HorseEventWriteBody) => {
    const horse = await chooseHorseToCreateEvent({
      autoSelectIfOneHorse: true,
      isOffered: ({ ownerId }) => ownerId === userId,
    });
    if (!horse || !(await createEvent({ ...body, horsesIds: [horse.id], marnfeldDate: date }))) return false;
    stopFollowing();
    onHorseEventCreated?.(body);
    closeScreen();
    AnalysesListDataSource.invalidate({ invalidateIds: analyses.map(({ id }) => id) });
    AnalyticsProgressDataSource.invalidate();
    return true;
  };

  return (
    <HorseEvent
      isLoggedEvent
      headerTitleText={t('TrainingDiary.LOGGED_TRAINING')}
      headerSubtitleText="@Select horse"
      defaultValues={defaultValues}
      analyses={analyses}
      onSave={save}
      askForEventTypeSwitch={() => false}
    />
  );
}
