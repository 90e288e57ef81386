import { useState } from 'react';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useIsMounted, useOneAtATime } from '@/components/hooks';
import { TokenStore } from '@/core/api/tokens';
import { type TextKey, t } from '@/core/i18n';
import { logError } from '@/core/log';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { useAppDispatch } from '@/state/hooks';
import { createPlannedEvent } from '@/state/training-diary';
import { askForReminderNotifications, explainReminderRefusal } from '@/training-diary/reminderRules';
import { buildReminderBody, type ReminderValues, startingValues, validateReminder } from './reminderValues';

const TAG = 'CreateVelorReminderOverlay';

export const useReminderForm = (horsesIds: string[], onSaved: () => void) => {
  const dispatch = useAppDispatch();
  const isMounted = useIsMounted();
  const runAlone = useOneAtATime(TAG);
  const [values, setValues] = useState(startingValues);
  const [isSaving, setSaving] = useState(false);
  const [savingError, setSavingError] = useState<TextKey | null>(null);

  const setFieldValue = <Name extends keyof ReminderValues>(name: Name, value: ReminderValues[Name]) =>
    setValues((held) => ({ ...held, [name]: value }));

  const save = async () => {
    const body = buildReminderBody(values, horsesIds);
    if (!body) return;
    const isSamePerson = TokenStore.rememberSignIn();
    setSaving(true);
    try {
      await dispatch(createPlannedEvent(body));
      if (!isSamePerson()) return;
      onSaved();
      trackMarnfeldEvent('create_reminder_success');
      askForReminderNotifications(body.reminderSettings);
    } catch (error) {
      const refusal = explainReminderRefusal(error);
      if (!refusal) logError(TAG, 'Unexpected when saving', { error, body });
      const reason = refusal ?? 'General.SERVER_ERROR';
      if (isMounted()) setSavingError(reason);
      // Who closed the sheet without waiting would count on a reminder that never comes.
      else if (isSamePerson()) await promiseDialog(ErrorDialog, { message: t(reason) });
    } finally {
      setSaving(false);
    }
  };

  const handleSubmit = () => runAlone(save);
  return { values, errors: validateReminder(values), setFieldValue, isSaving, savingError, handleSubmit };
};
