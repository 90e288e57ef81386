import type { HorseEventCreationParameters, HorseEventWriteBody, LoggedHorseEventBody } from '@/core/api';
import { timeZoneName } from '@/core/i18n';
import { AttachmentStatus } from '../attachments/attachmentEntries';
import type { TrainingTime } from '../TrainingTimeSelect';
import { type EventValues, startOf } from './eventValues';
import { removeUnrelatedAnswers } from './questionnaire/answers';

type Setting = {
  isLoggedEvent: boolean;
  horsesIds: string[];
  questionnaires: HorseEventCreationParameters['questionnaires'];
};

export const isLoggedBody = (body: HorseEventWriteBody): body is LoggedHorseEventBody => 'surfaces' in body;

export const writeStart = (time: TrainingTime) => startOf(time).utc().format('YYYY-MM-DDTHH:mm:ss[Z]');

/** Nothing while a value is missing that every event has. */
export const buildWriteBody = (
  values: EventValues,
  { isLoggedEvent, horsesIds, questionnaires }: Setting,
): HorseEventWriteBody | undefined => {
  const { duration, trainingType, comment, privateNotes, packingList, attachments } = values;
  if (duration === null || trainingType === null) return undefined;

  const ofBothKinds = {
    horsesIds,
    start: writeStart(values),
    duration,
    trainingType,
    comment,
    privateNotes,
    packingList,
    newAttachments: attachments.filter((file) => file.status === AttachmentStatus.JUST_PICKED),
    removedAttachments: attachments.filter((file) => file.status === AttachmentStatus.JUST_REMOVED),
  };
  if (isLoggedEvent) {
    return {
      ...ofBothKinds,
      surfaces: values.surfaces,
      completedQuestionnaire: removeUnrelatedAnswers(values.completedQuestionnaire, questionnaires[trainingType]),
    };
  }
  const { enabled, ...reminder } = values.reminderSettings;
  return {
    ...ofBothKinds,
    timeUnspecified: values.startTime === null,
    reminderSettings: enabled ? { ...reminder, timeZoneName } : null,
    recurrence: values.recurrence,
  };
};
