import { promiseDialog } from '@/components/dialogs';
import { TokenStore } from '@/core/api/tokens';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { chooseHorseToCreateEvent } from '@/training-diary/chooseHorseToCreateEvent';
import { HorseEventCalendar } from '@/training-diary/HorseEventCalendar';
import { CreateVelorReminderOverlay } from './CreateVelorReminderOverlay';

/** Asks for the horse, then shows the reminder form. True when that was shown, whether it was saved or not. */
export const planAnalysis = async (eventPrefix: 'reminder_popup' | 'create_reminder') => {
  const isSamePerson = TokenStore.rememberSignIn();
  const horse = await chooseHorseToCreateEvent({ autoSelectIfOneHorse: true });
  trackMarnfeldEvent(`${eventPrefix}_horse_${horse ? 'selected' : 'canceled'}`);
  if (!horse) return false;
  const closed = await promiseDialog(CreateVelorReminderOverlay, { horsesIds: [horse.id] });
  await closed?.lastSave;
  if (isSamePerson()) HorseEventCalendar.loadEventsRefresh();
  return true;
};
