import { createReducer } from '@reduxjs/toolkit';
import { type Competence, type Country, searchTrainers, type TrainerRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { defineAction, defineRequest } from '@/core/store';
import { trackRequest } from '../trackRequest';

type District = { name: string };

type TrainersState = {
  country: Country | null;
  district: District | null;
  name: string | null;
  competence: Competence | null;
  /** Null while a new search runs, and after one that failed. */
  trainers: TrainerRecord[] | null;
  loading: boolean;
  hasMore: boolean;
  resultsTitle: string;
};

const initialState = (): TrainersState => ({
  country: null,
  district: null,
  name: null,
  competence: null,
  trainers: [],
  loading: false,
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
export const searching = defineRequest<TrainerRecord[]>('SEARCH_TRAINERS').inPart(SEARCH);
export const searchingMore = defineRequest<TrainerRecord[]>('SEARCH_TRAINERS_MORE').inPart(SEARCH);

type Criterion<Value> = Value | null | undefined;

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
) => searching.send(() => searchTrainers(name, competence?.id, district, country));
export const searchNext = (
  name: Criterion<string>,
  competence: Criterion<Competence>,
  district: Criterion<string>,
  country: Criterion<string>,
  skip: number,
) => searchingMore.send(() => searchTrainers(name, competence?.id, district, country, skip));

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
    requested: (state) => {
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
    succeeded: (state, { result }) => {
      state.trainers?.push(...result);
      state.hasMore = result.length > 0;
    },
  });
});
