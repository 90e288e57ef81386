import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import {
  type ApiResponse,
  convertPlannedToLoggedHorseEvent,
  createLoggedHorseEvent,
  createPlannedHorseEvent,
  type DiaryCalendarData,
  type DiaryPeriod,
  type FirstLoggedHorseEventBody,
  getHorseEvent,
  getHorseEventCreationParameters,
  type HorseEventCreationParameters,
  type HorseEventRecord,
  type LoggedHorseEventBody,
  type LoggedHorseEventPatch,
  type PlannedAnalysisBody,
  type PlannedHorseEventBody,
  type PlannedHorseEventPatch,
  patchLoggedHorseEvent,
  patchPlannedHorseEvent,
  removeHorseEvent,
  removeHorseEventsSequence,
} from '@/core/api';
import { defineAction, defineRequest } from '@/core/store';
import { trackPart } from '../trackPart';
import { trackRequest } from '../trackRequest';
import type { TrainingDiaryState } from './diaryState';

type LoadedCalendar = { data: DiaryCalendarData; loadedPeriod: DiaryPeriod | null; horsesIds: string[] | null };

/** `id` names the event that the fields are of: another one may be open by the time they come. */
type HorseEventUpdate = Partial<HorseEventRecord> & Pick<HorseEventRecord, 'id'>;

const patching = defineAction<{ payload: HorseEventUpdate }>('PATCH_LOADED_HORSE_EVENT_DATA');
const creating = defineRequest<HorseEventRecord>('CREATE_HORSE_EVENT');
const loadingCreationParams = defineRequest<ApiResponse<HorseEventCreationParameters>>(
  'LOAD_HORSE_EVENT_CREATION_PARAMS',
);
const loadingEvent = defineRequest<ApiResponse<HorseEventRecord>>('LOAD_HORSE_EVENT').inPart('horseEvent');
const deleting = defineRequest<ApiResponse, { eventId: string }>('DELETE_HORSE_EVENT');
const editing = defineRequest<ApiResponse>('EDIT_HORSE_EVENT');

export const loadHorseEventsBegin = defineAction('LOAD_HORSE_EVENTS');
export const loadHorseEventsSuccess = defineAction<LoadedCalendar>('LOAD_HORSE_EVENTS_SUCCESS');
export const loadHorseEventsFailed = defineAction('LOAD_HORSE_EVENTS_FAILED');

export const createLoggedEvent = (body: LoggedHorseEventBody | FirstLoggedHorseEventBody) =>
  creating.send(() => createLoggedHorseEvent(body));
export const createPlannedEvent = (body: PlannedHorseEventBody | PlannedAnalysisBody) =>
  creating.send(() => createPlannedHorseEvent(body));
export const loadHorseEventCreationParams = () => loadingCreationParams.send(getHorseEventCreationParameters);
export const loadHorseEvent = (eventId: string) => loadingEvent.send(() => getHorseEvent(eventId));
export const patchLoadedHorseEventData = (payload: HorseEventUpdate) => patching({ payload });
export const deleteHorseEvent = (eventId: string) => deleting.send(() => removeHorseEvent(eventId), { eventId });
export const deleteHorseEventsSequence = (eventId: string) =>
  deleting.send(() => removeHorseEventsSequence(eventId), { eventId });
export const editPlannedHorseEvent = (eventId: string, patch: PlannedHorseEventPatch) =>
  editing.send(() => patchPlannedHorseEvent(eventId, patch));
export const editLoggedHorseEvent = (eventId: string, patch: LoggedHorseEventPatch) =>
  editing.send(() => patchLoggedHorseEvent(eventId, patch));
export const convertPlannedHorseEventToLogged = (eventId: string, patch: LoggedHorseEventPatch) =>
  editing.send(() => convertPlannedToLoggedHorseEvent(eventId, patch));

const holdCalendar = (builder: ActionReducerMapBuilder<TrainingDiaryState>) => {
  builder
    .addCase(loadHorseEventsBegin, ({ horseEvents }) => {
      horseEvents.loading = true;
      horseEvents.error = false;
    })
    .addCase(loadHorseEventsSuccess, ({ horseEvents }, { data, loadedPeriod, horsesIds }) => {
      horseEvents.data = data;
      horseEvents.loadedPeriod = loadedPeriod;
      horseEvents.horsesIds = horsesIds;
      horseEvents.error = false;
      horseEvents.loading = false;
    })
    .addCase(loadHorseEventsFailed, ({ horseEvents }) => {
      horseEvents.error = true;
      horseEvents.loading = false;
    });
};

const holdCreationParameters = (builder: ActionReducerMapBuilder<TrainingDiaryState>) => {
  trackRequest(builder, loadingCreationParams, {
    requested: ({ creationParameters }) => {
      creationParameters.loading = true;
    },
    succeeded: ({ creationParameters }, { result }) => {
      creationParameters.surfaces = result.data.surfaceTypes;
      creationParameters.trainingTypes = result.data.trainingTypes;
      creationParameters.questionnaires = result.data.questionnaires;
      creationParameters.loading = false;
    },
    failed: ({ creationParameters }) => {
      creationParameters.loading = false;
      creationParameters.error = true;
    },
  });
};

export const holdHorseEvents = (builder: ActionReducerMapBuilder<TrainingDiaryState>) => {
  holdCalendar(builder);
  holdCreationParameters(builder);
  trackPart(builder, loadingEvent, (state) => state.horseEvent, {
    requested: (part) => {
      part.data = null;
    },
    succeeded: (part, { result }) => {
      part.data = result.data;
    },
  });
  trackRequest(builder, deleting, {
    requested: ({ deleteHorseEvent }) => {
      deleteHorseEvent.loading = true;
    },
    succeeded: ({ deleteHorseEvent, horseEvents }, { eventId }) => {
      deleteHorseEvent.loading = false;
      // On a slow network its refresh is long in coming.
      if (horseEvents.data) horseEvents.data.events = horseEvents.data.events.filter(({ id }) => id !== eventId);
    },
    failed: ({ deleteHorseEvent }) => {
      deleteHorseEvent.loading = false;
    },
  });
  builder
    .addCase(patching, ({ horseEvent }, { payload }) => {
      if (horseEvent.data?.id === payload.id) Object.assign(horseEvent.data, payload);
    })
    .addCase(editing.succeeded, ({ horseEvent }) => {
      horseEvent.data = null;
    });
};
