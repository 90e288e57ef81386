import { timeZoneName } from '@/core/i18n/locale';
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
import { inItsOwnDay, inTheirOwnDays } from '../wholeDays';
import { withSecondTry } from '../withSecondTry';

export const getHorseEventsForSpecificHorses = async (
  { fromInclusive, toInclusive }: DiaryPeriod,
  horseIds: string[],
) => {
  const calendar = path`/trainingDiary/calendar/${fromInclusive}/${toInclusive}?timeZone=${timeZoneName}`;
  return inTheirOwnDays(await getJson<DiaryCalendarData>(`${calendar}&${repeated('h', horseIds)}`));
};

export const getHorseEventsForAllMyHorses = async (from: string, to: string, timeZone: string) => {
  const calendar = path`/trainingDiary/calendar/${from}/${to}?timeZone=${timeZone}&allMyHorses=true`;
  const response = await get<DiaryCalendarData>(calendar);
  return { ...response, data: inTheirOwnDays(response.data) };
};

export const getEventsForCertainHorse = async (
  from: string | null | undefined,
  to: string | null | undefined,
  timeZone: string,
  horseId: string,
  continuationToken?: string | null,
) => {
  type Page = { events: HorseEventSummary[]; continuationToken?: string | null };
  const query = { from, to, timeZone, horseId, ct: continuationToken };
  return inTheirOwnDays(await getJson<Page>('/trainingDiary/eventsForCertainHorse', query));
};

export const getHorseEvent = (eventId: string) => get<HorseEventRecord>(path`/trainingDiary/event/v2/${eventId}`);

export const createLoggedHorseEvent = (event: LoggedHorseEventBody | FirstLoggedHorseEventBody) =>
  postJson<HorseEventRecord>('/trainingDiary/event/logged', event);

export const createPlannedHorseEvent = (event: PlannedHorseEventBody | PlannedAnalysisBody) =>
  postJson<HorseEventRecord>('/trainingDiary/event/planned', event);

export const postCreateTrackingHorseEvent = (horseId: string) =>
  withSecondTry(() => postJson<{ id: string }>(path`/trainingDiary/event/planned/track?horseId=${horseId}`));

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

export const getHorsesNearestScheduledReminders = async ({
  horsesIds = [],
  allMyHorses,
}: {
  horsesIds?: string[];
  allMyHorses?: boolean;
}) => {
  const horses = horsesIds.length > 0 ? `?${repeated('h', horsesIds)}` : '';
  const { scheduledReminders } = await getJson<{ scheduledReminders: ScheduledReminder[] }>(
    `/trainingDiary/event/nearest-scheduled-reminders${horses}`,
    { allMyHorses },
  );
  return { scheduledReminders: scheduledReminders.map(inItsOwnDay) };
};

export const postCreateHorseEventAttachment = ({
  eventId,
  fileName,
  contentType,
  fileSize,
}: FileDescription & { eventId: string }) =>
  withSecondTry(() =>
    post<{ uploadUrl: string; attachmentId: string }>(path`/trainingDiary/event/${eventId}/attachment`, {
      fileName,
      fileSize,
      contentType,
    }),
  );

export const postNotifyHorseEventAttachmentUploadComplete = (eventId: string, attachmentId: string) =>
  withSecondTry(() => post(path`/trainingDiary/event/${eventId}/attachment/${attachmentId}/uploaded`));

export const deleteHorseEventAttachment = (eventId: string, attachmentId: string) =>
  withSecondTry(() => remove(path`/trainingDiary/event/${eventId}/attachment/${attachmentId}`));
