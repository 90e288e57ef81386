/*
 * Asks the server whether a reminder is due, shows it as a dialog and acts on the answer. Each
 * wait may outlast the sign-in, so the person is compared again after the server's answer, the
 * dialog and the loading of the reminder form. Errors that end the flow are logged and become
 * false, so callers needn't catch.
 */
import { DoubleActionDialog, promiseDialog } from '@/components/dialogs';
import { getShouldShowAnalysisReminderPopup, postRememberAnalysisReminderPopupShown } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { t } from '@/core/i18n';
import { logError, logUnhandled } from '@/core/log';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { AnalysisCreator } from './AnalysisCreator';

const TAG = 'tryShowAnalysisReminderPopup';

const showPopup = async () => {
  // Has to be taken before the first `await`, or a change of person during the request would go
  // unnoticed.
  const isSamePerson = TokenStore.rememberSignIn();
  const { shouldShow } = await getShouldShowAnalysisReminderPopup();
  if (!shouldShow || !isSamePerson()) return false;

  trackMarnfeldEvent('reminder_popup_show');
  // Not awaited: the dialog needn't wait for this call, and its failure is only logged.
  postRememberAnalysisReminderPopupShown().catch(logUnhandled(TAG));
  const answer = await promiseDialog(DoubleActionDialog, {
    title: t('Marnfeld.REMINDER_POPUP.TITLE'),
    message: t('Marnfeld.REMINDER_POPUP.MESSAGE'),
    secondaryActionText: t('Marnfeld.REMINDER_POPUP.SET_REMINDER'),
    primaryActionText: t('Marnfeld.REMINDER_POPUP.START_ANALYSIS'),
  });
  if (!isSamePerson()) return false;

  if (answer === DoubleActionDialog.Result.PRIMARY_ACTION) {
    trackMarnfeldEvent('reminder_popup_start_now');
    // True is returned without waiting for the start, so a later failure reaches only the log.
    AnalysisCreator.startAnalysis({ trackingMode: 'rider' }).catch(logUnhandled(TAG));
    return true;
  }
  if (answer === DoubleActionDialog.Result.SECONDARY_ACTION) {
    trackMarnfeldEvent('reminder_popup_set_reminder');
    // Loaded only when this answer is chosen.
    const { planAnalysis } = await import('./reminder/planAnalysis');
    return isSamePerson() && planAnalysis('reminder_popup');
  }
  // Reached when the dialog ends with neither of its two actions.
  trackMarnfeldEvent('reminder_popup_cancel');
  return false;
};

/** Invites the rider back when the server says that it is time. True when they started an analysis or saw the reminder form. */
export const tryShowAnalysisReminderPopup = () =>
  showPopup().catch((error) => {
    logError(TAG, 'Unexpected error', error);
    return false;
  });
