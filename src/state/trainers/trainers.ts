import { createReducer } from '@reduxjs/toolkit';
import { type Competence, type Country, searchTrainers, type TrainerRecord } from '@/core/api';
import { t } from '@/core/i18n/first';
import { defineAction, defineRequest } from '@/core/store';
import { trackRequest } from '../trackRequest';
import type { AppDispatch, AppState } from '../types';

type District = { name: string };

type Criterion<Value> = Value | null | undefined;

type Criteria = [
  name: Criterion<string>,
  competence: Criterion<Competence>,
  district: Criterion<string>,
  country: Criterion<string>,
];

type TrainersState = {
  country: Country | null;
  district: District | null;
  name: string | null;
  competence: Competence | null;
  /** Null while a new search runs, and after one that failed. */
  trainers: TrainerRecord[] | null;
  /** What the listed trainers were searched by; the form may hold something else by now. */
  searched: Criteria;
  loading: boolean;
  hasFailed: boolean;
  hasMore: boolean;
  resultsTitle: string;
};

const initialState = (): TrainersState => ({
  country: null,
  district: null,
  name: null,
  competence: null,
  trainers: [],
  searched: [null, null, null, null],
  loading: false,
  hasFailed: false,
  hasMore: false,
  resultsTitle: t('Trainers.ALL_TRAINERS'),
});

const countrySelected = defineAction<{ country: Country | null }>('COUNTRY_SELECTED');
const districtSelected = defineAction<{ district: District | null }>('DISTRICT_SELECTED');
const competenceSelected = defineAction<{ competence: Competence | null }>('COMPETENCE_SELECTED');
const nameChanged = defineAction<{ value: string | null }>('NAME_CHANGED');
/** A page of an earlier search comes to nothing. */
const SEARCH = 'trainerSearch';
export const loadingAll = defineRequest<TrainerRecord[]>('ALL_TRAINERS').inPart(SEARCH);
export const searching = defineRequest<TrainerRecord[], { criteria: Criteria }>('SEARCH_TRAINERS').inPart(SEARCH);
export const searchingMore = defineRequest<TrainerRecord[]>('SEARCH_TRAINERS_MORE').inPart(SEARCH);

export const selectCountry = (country: Country | null = null) => countrySelected({ country });
export const selectDistrict = (district: District | null = null) => districtSelected({ district });
export const selectCompetence = (competence: Competence | null = null) => competenceSelected({ competence });
export const changeName = (value: string | null) => nameChanged({ value });
export const allTrainers = () => loadingAll.send(() => searchTrainers());
export const search = (
  name?: Criterion<string>,
  competence?: Criterion<Competence>,
  district?: Criterion<string>,
  country?: Criterion<string>,
) =>
  searching.send(() => searchTrainers(name, competence?.id, district, country), {
    criteria: [name, competence, district, country],
  });
export const searchNext = (
  name: Criterion<string>,
  competence: Criterion<Competence>,
  district: Criterion<string>,
  country: Criterion<string>,
  skip: number,
) => searchingMore.send(() => searchTrainers(name, competence?.id, district, country, skip));

export const getFoundTrainers = (state: AppState) => state.trainers.trainers;

/** After a failure it is up to the person to try again. */
export const canLoadMoreTrainers = ({ trainers: { trainers, hasMore, loading, hasFailed } }: AppState) =>
  hasMore && !loading && !hasFailed && !!trainers?.length;

export const searchByForm = () => (dispatch: AppDispatch, getState: () => AppState) => {
  const { name, competence, district, country } = getState().trainers;
  // A phone's keyboard leaves a blank behind each word that it completes.
  return dispatch(search(name?.trim(), competence, district?.name, country?.originalName));
};

/** Asks for what is missing: the last search, or its next page. */
export const continueSearch = () => (dispatch: AppDispatch, getState: () => AppState) => {
  const { trainers: listed, searched } = getState().trainers;
  return dispatch(listed ? searchNext(...searched, listed.length) : search(...searched));
};

export const loadNextTrainers = () => (dispatch: AppDispatch, getState: () => AppState) =>
  canLoadMoreTrainers(getState()) ? dispatch(continueSearch()) : undefined;

const noteFailure = (state: TrainersState) => {
  state.hasFailed = true;
};

export const trainers = createReducer(initialState, (builder) => {
  builder
    .addCase(countrySelected, (state, { country }) => {
      state.country = country;
    })
    .addCase(districtSelected, (state, { district }) => {
      state.district = district;
    })
    .addCase(competenceSelected, (state, { competence }) => {
      state.competence = competence;
    })
    .addCase(nameChanged, (state, { value }) => {
      state.name = value;
    });
  trackRequest(builder, loadingAll, {
    loading: 'loading',
    failed: noteFailure,
    requested: (state) => {
      Object.assign(state, initialState(), { loading: true });
    },
    succeeded: (state, { result }) => {
      state.trainers = result;
      state.hasMore = true;
    },
  });
  trackRequest(builder, searching, {
    loading: 'loading',
    failed: noteFailure,
    requested: (state, { criteria }) => {
      state.searched = criteria;
      state.hasFailed = false;
      state.trainers = null;
    },
    succeeded: (state, { result }) => {
      state.trainers = result;
      state.hasMore = true;
      state.resultsTitle = t('Trainers.SEARCH_RESULTS');
    },
  });
  trackRequest(builder, searchingMore, {
    loading: 'loading',
    failed: noteFailure,
    requested: (state) => {
      state.hasFailed = false;
    },
    succeeded: (state, { result }) => {
      state.trainers?.push(...result);
      state.hasMore = result.length > 0;
    },
  });
});
