import { promiseDialog } from '@/components/dialogs';
import type { ActivityRecord } from '@/core/api';
import { getTimeFromStartAndDuration } from '@/core/format';
import { t } from '@/core/i18n';
import { logError, logUnhandled } from '@/core/log';
import { NotNowModal, NotNowModalScheduler } from '@/navigator/push';
import { links } from '@/platform/links';
import { type CalendarEvent, phoneCalendar } from '@/platform/phone-calendar';
import { getStore } from '@/state/getStore';
import { isTrainer } from '@/state/profile';
import { CalendarRationaleModal } from './CalendarRationaleModal';

const LOG_TAG = 'NativeCalendar';
const OWN_CALENDAR = { title: 'Tovanik', color: '#31b4a3' };
const PROMPT = NotNowModal.PERMISSION_CALENDAR_BOOKING;
const POSTPONED_HOURS = 720;

const obtainPermission = async () => {
  const permission = await phoneCalendar.permission();
  if (permission === 'authorized') return true;
  if (permission === 'restricted' || !(await NotNowModalScheduler.shouldShowModal(PROMPT))) return false;
  NotNowModalScheduler.delayModal(PROMPT, POSTPONED_HOURS).catch(logUnhandled(LOG_TAG));
  if ((await promiseDialog(CalendarRationaleModal)) !== CalendarRationaleModal.Result.OK) return false;
  if (permission === 'undetermined') return (await phoneCalendar.requestPermission()) === 'authorized';
  await links.openAppSettings();
  return false;
};

const eventOf = (activity: ActivityRecord): CalendarEvent => {
  const { id, type, date, duration, trainerName, trainerEmail, riderName, riderEmail } = activity;
  const typeWord = t(type, { scope: 'Activity.TRAINING_TYPE', defaultValue: type });
  return {
    id,
    title: `${typeWord} ${isTrainer(getStore().getState()) ? riderName : trainerName}`,
    start: new Date(date),
    end: getTimeFromStartAndDuration(date, duration).toDate(),
    attendees: [
      { name: trainerName, email: trainerEmail },
      { name: riderName, email: riderEmail },
    ],
  };
};

/** Writes an accepted activity into the phone's calendar, if the person lets it. Never fails the accept. */
export const addActivityEvent = async (activity: ActivityRecord) => {
  try {
    const event = eventOf(activity);
    if (await obtainPermission()) await phoneCalendar.saveEvent(OWN_CALENDAR, event);
  } catch (e) {
    logError(LOG_TAG, 'Unhandled error', { e, activityId: activity.id });
  }
};
