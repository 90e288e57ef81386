import { useMemo } from 'react';
import { TrainingTypeIds } from '@/core/api';
import { t } from '@/core/i18n';
import { createLogger } from '@/core/log';
import { getStore } from '@/state/getStore';
import { getHorseEventsTrainingTypes } from '@/state/training-diary';
import { getTrainingTypeIdForDiscipline } from './preloadQuestionnaireData';

const logger = createLogger('OnboardingQuestionary');

/** These have names that nobody says they "did". */
const namelessTypes: readonly unknown[] = [TrainingTypeIds.ICELANDIC, TrainingTypeIds.OTHER];

const askWhenTrained = (disciplineId: number | undefined) => {
  if (disciplineId === undefined) return t('TrainingDiary.ONBOARDING.TRAINING_DATE.EXERCISED');
  const wentTraining = t('TrainingDiary.ONBOARDING.TRAINING_DATE.WENT_TRAINING');
  const typeId = getTrainingTypeIdForDiscipline(disciplineId);
  if (namelessTypes.includes(typeId)) return wentTraining;
  if (typeId === TrainingTypeIds.HACKING) return t('TrainingDiary.ONBOARDING.TRAINING_DATE.WENT_HACKING');

  const trainingTypes = getHorseEventsTrainingTypes(getStore().getState());
  if (!trainingTypes) {
    logger.warn("Training types aren't ready yet");
    return wentTraining;
  }
  const name = trainingTypes.find(({ id }) => id === typeId)?.name;
  if (!name) return wentTraining;
  return t('TrainingDiary.ONBOARDING.TRAINING_DATE.DID_TRAINING_TYPE', { trainingTypeName: name.toLowerCase() });
};

export const useTrainingDateQuestion = (disciplineId: number | undefined): string =>
  useMemo(() => askWhenTrained(disciplineId), [disciplineId]);
