import { type DisciplineTrainingTypeMap, getDisciplinesToTrainingTypesAssociation } from '@/core/api';
import { createLogger } from '@/core/log';
import { apiRequest } from '@/core/store';
import { getStore } from '@/state/getStore';
import {
  getHorseCreationParams,
  getHorseEventsCreationParamsLoading,
  getHorseEventsTrainingTypes,
  loadHorseCreationParams,
  loadHorseEventCreationParams,
} from '@/state/training-diary';

const logger = createLogger('OnboardingRiderPreload');

let trainingTypeByDiscipline: DisciplineTrainingTypeMap | undefined;

/** Nothing before the table is loaded, and for a discipline without a training type. */
export const getTrainingTypeIdForDiscipline = (disciplineId?: number): number | undefined =>
  disciplineId === undefined ? undefined : trainingTypeByDiscipline?.[disciplineId];

/** Loads what the questions need and isn't there yet. It doesn't wait for what another screen is loading. */
export const preloadQuestionnaireData = async (): Promise<void> => {
  const { dispatch, getState } = getStore();
  logger.trace('Begin preloading');
  const state = getState();
  const horseParams = getHorseCreationParams(state);
  try {
    if (horseParams.disciplines || horseParams.loading) {
      logger.trace("Don't load horses info because already loaded/-ing");
    } else {
      await dispatch(loadHorseCreationParams());
      logger.trace('Finish loading horse creation params');
    }
    if (getHorseEventsTrainingTypes(state) || getHorseEventsCreationParamsLoading(state)) {
      logger.trace("Don't load events info because already loaded/-ing");
    } else {
      await dispatch(loadHorseEventCreationParams());
      logger.trace('Finish loading horse event creation params');
    }
    trainingTypeByDiscipline = await dispatch(apiRequest([], getDisciplinesToTrainingTypesAssociation));
    logger.trace('Finish getDisciplinesToTrainingTypesAssociation');
  } catch (error) {
    logger.error('Preloading error', error);
    throw error;
  }
};
