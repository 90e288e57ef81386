import { useRef, useState } from 'react';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useForm } from '@/components/inputs/form';
import { TokenStore } from '@/core/api/tokens';
import type { TextKey } from '@/core/i18n';
import { logError } from '@/core/log';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { useAppDispatch } from '@/state/hooks';
import { createPlannedEvent } from '@/state/training-diary';
import { askForReminderNotifications, explainReminderRefusal } from '@/training-diary/reminderRules';
import { buildReminderBody, type ReminderValues, startingValues, validateReminder } from './reminderValues';

const TAG = 'CreateVelorReminderOverlay';

export const useReminderForm = (horsesIds: string[], onSaved: () => void) => {
  const dispatch = useAppDispatch();
  const { withAnotherTry } = useAnotherTry();
  const form = useForm(startingValues, validateReminder);
  const [savingError, setSavingError] = useState<TextKey | null>(null);
  const lastSave = useRef(Promise.resolve());

  const save = async (values: ReminderValues) => {
    const body = buildReminderBody(values, horsesIds);
    if (!body) return;
    const isSamePerson = TokenStore.rememberSignIn();
    try {
      await withAnotherTry(() => dispatch(createPlannedEvent(body)));
      if (!isSamePerson()) return;
      onSaved();
      trackMarnfeldEvent('create_reminder_success');
      askForReminderNotifications(body.reminderSettings);
    } catch (error) {
      const refusal = explainReminderRefusal(error);
      if (!refusal) logError(TAG, 'Unexpected when saving', { error, body });
      setSavingError(refusal ?? 'General.SERVER_ERROR');
    }
  };

  const handleSubmit = () =>
    form.submit((values) => {
      lastSave.current = save(values);
      return lastSave.current;
    });
  return { form, savingError, lastSave, handleSubmit };
};
