import { timeZoneName } from '@/core/i18n';
import { get, getJson, patch, post, postJson, remove } from '../client';
import { path, repeated } from '../query';
import type {
  DiaryCalendarData,
  DiaryPeriod,
  EventAnalysis,
  FileDescription,
  FirstLoggedHorseEventBody,
  HorseEventCreationParameters,
  HorseEventRecord,
  HorseEventSummary,
  LoggedHorseEventBody,
  LoggedHorseEventPatch,
  PlannedAnalysisBody,
  PlannedHorseEventBody,
  PlannedHorseEventPatch,
  ScheduledReminder,
} from '../records';

export const getHorseEventsForSpecificHorses = ({ fromInclusive, toInclusive }: DiaryPeriod, horseIds: string[]) => {
  const calendar = path`/trainingDiary/calendar/${fromInclusive}/${toInclusive}?timeZone=${timeZoneName}`;
  return getJson<DiaryCalendarData>(`${calendar}&${repeated('h', horseIds)}`);
};

export const getHorseEventsForAllMyHorses = (from: string, to: string, timeZone: string) =>
  get<DiaryCalendarData>(path`/trainingDiary/calendar/${from}/${to}?timeZone=${timeZone}&allMyHorses=true`);

export const getEventsForCertainHorse = (
  from: string | null | undefined,
  to: string | null | undefined,
  timeZone: string,
  horseId: string,
  continuationToken?: string | null,
) =>
  getJson<{ events: HorseEventSummary[]; continuationToken?: string | null }>('/trainingDiary/eventsForCertainHorse', {
    from,
    to,
    timeZone,
    horseId,
    ct: continuationToken,
  });

export const getHorseEvent = (eventId: string) => get<HorseEventRecord>(path`/trainingDiary/event/v2/${eventId}`);

export const createLoggedHorseEvent = (event: LoggedHorseEventBody | FirstLoggedHorseEventBody) =>
  postJson<HorseEventRecord>('/trainingDiary/event/logged', event);

export const createPlannedHorseEvent = (event: PlannedHorseEventBody | PlannedAnalysisBody) =>
  postJson<HorseEventRecord>('/trainingDiary/event/planned', event);

export const postCreateTrackingHorseEvent = (horseId: string) =>
  postJson<{ id: string }>(path`/trainingDiary/event/planned/track?horseId=${horseId}`);

export const patchLoggedHorseEvent = (eventId: string, changes: LoggedHorseEventPatch) =>
  patch(path`/trainingDiary/event/logged/${eventId}`, changes);

export const patchPlannedHorseEvent = (eventId: string, changes: PlannedHorseEventPatch) =>
  patch(path`/trainingDiary/event/planned/${eventId}`, changes);

export const convertPlannedToLoggedHorseEvent = (eventId: string, changes: LoggedHorseEventPatch) =>
  post(path`/trainingDiary/event/planned/${eventId}/convert-to-logged`, changes);

export const removeHorseEvent = (eventId: string) => remove(path`/trainingDiary/event/${eventId}`);

export const removeHorseEventsSequence = (eventId: string) => remove(path`/trainingDiary/event/sequence/${eventId}`);

export const getHorseEventCreationParameters = () =>
  get<HorseEventCreationParameters>('/trainingDiary/event/creation-parameters');

export const getVirtualHorseEventAnalyses = (date: string) =>
  getJson<{ analyses: EventAnalysis[] }>(path`/trainingDiary/event/analyses/${date}`);

export const getHorsesNearestScheduledReminders = ({
  horsesIds = [],
  allMyHorses,
}: {
  horsesIds?: string[];
  allMyHorses?: boolean;
}) => {
  const horses = horsesIds.length > 0 ? `?${repeated('h', horsesIds)}` : '';
  return getJson<{ scheduledReminders: ScheduledReminder[] }>(
    `/trainingDiary/event/nearest-scheduled-reminders${horses}`,
    { allMyHorses },
  );
};

export const postCreateHorseEventAttachment = ({
  eventId,
  fileName,
  contentType,
  fileSize,
}: FileDescription & { eventId: string }) =>
  post<{ uploadUrl: string; attachmentId: string }>(path`/trainingDiary/event/${eventId}/attachment`, {
    fileName,
    fileSize,
    contentType,
  });

export const postNotifyHorseEventAttachmentUploadComplete = (eventId: string, attachmentId: string) =>
  post(path`/trainingDiary/event/${eventId}/attachment/${attachmentId}/uploaded`);

export const deleteHorseEventAttachment = (eventId: string, attachmentId: string) =>
  remove(path`/trainingDiary/event/${eventId}/attachment/${attachmentId}`);
