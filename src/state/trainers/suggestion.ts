import { type ActionReducerMapBuilder, createReducer } from '@reduxjs/toolkit';
import {
  type DisciplineDetails,
  type DisciplineInfo,
  getDisciplineDetails as getDetails,
  getSuggestedDisciplines as getSuggestedDisciplineList,
  getSuggestedTrainers as getSuggestedTrainerList,
  getSuggestedTrainersByInterest,
  type TrainerRecord,
} from '@/core/api';
import { defineRequest, type RequestFamily } from '@/core/store';
import { errorText } from '../errorText';
import { getRiderInterests, loadingInterests } from '../interests';
import type { AppState } from '../types';

/** A part holds data only between a success and the next request. */
type Part<Data> = { data?: Data | null; loading: boolean; error?: string | null };

type SuggestionState = {
  suggestedTrainers: Part<TrainerRecord[]>;
  suggestedTrainersBySpecificInterest: Part<TrainerRecord[]>;
  suggestedDisciplines: Part<DisciplineInfo[]>;
  disciplines: Part<DisciplineInfo[]>;
  disciplineDetails: Part<DisciplineDetails>;
};

const initialState: SuggestionState = {
  suggestedTrainers: { data: [], loading: true, error: null },
  suggestedTrainersBySpecificInterest: { data: [], loading: true, error: null },
  suggestedDisciplines: { data: [], loading: true, error: null },
  disciplines: { data: [], loading: true, error: null },
  disciplineDetails: { data: null, loading: true, error: null },
};

const LOAD_DISCIPLINE_DETAILS_SUCCESS = 'LOAD_DISCIPLINE_DETAILS_SUCCESS';

export const loadingSuggestedTrainers = defineRequest<TrainerRecord[]>('LOAD_SUGGESTED_TRAINERS');
const loadingTrainersOfInterest = defineRequest<TrainerRecord[]>('LOAD_SUGGESTED_TRAINERS_BY_INTEREST').inPart(
  'suggestedTrainersBySpecificInterest',
);
const loadingSuggestedDisciplines = defineRequest<DisciplineInfo[]>('LOAD_SUGGESTED_DISCIPLINES');
export const loadingDisciplineDetails = defineRequest<DisciplineDetails>(
  'LOAD_DISCIPLINE_DETAILS',
  LOAD_DISCIPLINE_DETAILS_SUCCESS,
  'LOAD_DISCIPLINE_DETAILS_FAILED',
).inPart('disciplineDetails');

export const loadSuggestedTrainers = () => loadingSuggestedTrainers.send(getSuggestedTrainerList);
export const loadSuggestedTrainersBySpecificInterest = (interestId: number) =>
  loadingTrainersOfInterest.send(() => getSuggestedTrainersByInterest(interestId));
export const loadSuggestedDisciplines = () => loadingSuggestedDisciplines.send(getSuggestedDisciplineList);
export const loadDisciplines = getRiderInterests;
export const loadDisciplineDetails = (disciplineId: number) =>
  loadingDisciplineDetails.send(() => getDetails(disciplineId));

const replacePart = <Name extends keyof SuggestionState>(
  builder: ActionReducerMapBuilder<SuggestionState>,
  name: Name,
  request: RequestFamily<NonNullable<SuggestionState[Name]['data']>, object>,
) =>
  builder
    .addCase(request.requested, (state) => ({ ...state, [name]: { loading: true } }))
    .addCase(request.succeeded, (state, { result }) => ({ ...state, [name]: { data: result, loading: false } }))
    .addCase(request.failed, (state, { error }) => ({
      ...state,
      [name]: { error: errorText(error, { fallback: '' }), loading: false },
    }));

export const suggestion = createReducer(initialState, (builder) => {
  replacePart(builder, 'suggestedTrainers', loadingSuggestedTrainers);
  replacePart(builder, 'suggestedTrainersBySpecificInterest', loadingTrainersOfInterest);
  replacePart(builder, 'suggestedDisciplines', loadingSuggestedDisciplines);
  replacePart(builder, 'disciplines', loadingInterests);
  replacePart(builder, 'disciplineDetails', loadingDisciplineDetails);
});

export const getSuggestedTrainers = (state: AppState) => state.suggestion.suggestedTrainers.data;
export const getSuggestedTrainersLoading = (state: AppState) => state.suggestion.suggestedTrainers.loading;
export const getSuggestedTrainersBySpecificInterest = (state: AppState) =>
  state.suggestion.suggestedTrainersBySpecificInterest.data;
export const getSuggestedTrainersBySpecificInterestLoading = (state: AppState) =>
  state.suggestion.suggestedTrainersBySpecificInterest.loading;
export const getSuggestedDisciplines = (state: AppState) => state.suggestion.suggestedDisciplines.data;
export const getSuggestedDisciplinesLoading = (state: AppState) => state.suggestion.suggestedDisciplines.loading;
export const getDisciplines = (state: AppState) => state.suggestion.disciplines.data;
export const getDisciplinesLoading = (state: AppState) => state.suggestion.disciplines.loading;
export const getDisciplineDetails = (state: AppState) => state.suggestion.disciplineDetails.data?.discipline;
export const getDisciplineTrainers = (state: AppState) => state.suggestion.disciplineDetails.data?.featuredTrainers;
export const getDisciplineDetailsLoading = (state: AppState) => state.suggestion.disciplineDetails.loading;
