import { createReducer } from '@reduxjs/toolkit';
import { type Competence, type Country, competences, countries, districts } from '@/core/api';
import { apiRequest, defineAction } from '@/core/store';
import { keyValueStore } from '@/platform/key-value';
import type { AppDispatch, AppState } from '../types';

const COMPETENCES_LOADED = 'COMPETENCES_LOADED';
const DISTRICTS_LOADED = 'DISTRICTS_LOADED';
const COUNTRIES_LOADED = 'COUNTRIES_LOADED';
const INITIALIZATION_FINISHED = 'INITIALIZATION_FINISHED';
const SET_CALENDAR_INFO_STATUS = 'SET_CALENDAR_INFO_STATUS';
const GET_CALENDAR_INFO_STATUS = 'GET_CALENDAR_INFO_STATUS';

const CALENDAR_INFO_KEY = 'shouldShowCalendarInfo';

type SharedState = {
  competences: Competence[] | null;
  districts: string[] | null;
  countries: Country[] | null;
  initializing: boolean;
  /** True once the person has closed the explanation of the time-slot editor. */
  shouldShowCalendarInfo: boolean;
};

const initialState: SharedState = {
  competences: null,
  districts: null,
  countries: null,
  initializing: true,
  shouldShowCalendarInfo: false,
};

const competencesLoaded = defineAction<{ result: Competence[] }>(COMPETENCES_LOADED);
const districtsLoaded = defineAction<{ result: string[] }>(DISTRICTS_LOADED);
const countriesLoaded = defineAction<{ result: Country[] }>(COUNTRIES_LOADED);
const calendarInfoRead = defineAction<{ data: boolean }>(GET_CALENDAR_INFO_STATUS);
const calendarInfoSet = defineAction<{ data: boolean }>(SET_CALENDAR_INFO_STATUS);

export const getCompetences = () => apiRequest([COMPETENCES_LOADED], competences);
export const getDistricts = () => apiRequest([DISTRICTS_LOADED], districts);
export const getCountries = () => apiRequest([COUNTRIES_LOADED], countries);
export const initializationFinished = defineAction(INITIALIZATION_FINISHED);

/** The start loads the lists; where the server failed it then, nobody could choose a country or a skill. */
export const loadMissingLists = () => async (dispatch: AppDispatch, getState: () => AppState) => {
  const { competences, districts, countries } = getState().shared;
  await Promise.all([
    competences ?? dispatch(getCompetences()),
    districts ?? dispatch(getDistricts()),
    countries ?? dispatch(getCountries()),
  ]);
};

export const setCalendarInfoStatus = (data: boolean) => async (dispatch: AppDispatch) => {
  await keyValueStore.set(CALENDAR_INFO_KEY, String(data));
  dispatch(calendarInfoSet({ data }));
};

export const getCalendarInfoStatus = () => async (dispatch: AppDispatch) => {
  dispatch(calendarInfoRead({ data: (await keyValueStore.get(CALENDAR_INFO_KEY)) === 'true' }));
};

export const shared = createReducer(initialState, (builder) => {
  builder
    .addCase(competencesLoaded, (state, { result }) => {
      state.competences = result;
    })
    .addCase(districtsLoaded, (state, { result }) => {
      state.districts = result;
    })
    .addCase(countriesLoaded, (state, { result }) => {
      state.countries = result;
    })
    .addCase(initializationFinished, (state) => {
      state.initializing = false;
    })
    .addCase(calendarInfoRead, (state, { data }) => {
      state.shouldShowCalendarInfo = data;
    })
    .addCase(calendarInfoSet, (state, { data }) => {
      state.shouldShowCalendarInfo = data;
    });
});

export const calendarInfoStatus = (state: SharedState) => state.shouldShowCalendarInfo;
export const isAppInitializing = (state: { shared: SharedState }) => state.shared.initializing;
