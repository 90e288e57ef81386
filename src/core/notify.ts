import { systemAlert } from '@/platform/alert';
import { t } from './i18n/first';

/** A system alert with one button; resolves when it is pressed. */
export const Notify = (title = '', message = '', buttonText = t('General.OK')) =>
  new Promise<void>((resolve) => {
    systemAlert.show(title, message, [{ text: buttonText, onPress: () => resolve() }]);
  });

/** Rejects on Cancel, which ends the flow of whoever awaits it. */
export const NotifyWithCancel = (message = '') =>
  new Promise<void>((resolve, reject) => {
    systemAlert.show('', message, [
      { text: t('General.OK'), onPress: () => resolve() },
      { text: t('General.CANCEL'), onPress: () => reject() },
    ]);
  });

let openAlert: Promise<void> | undefined;

/** Everything that found no connection shares one alert and goes on together. */
export const askToTryAgain = () => {
  openAlert ??= Notify(
    t('General.CONNECTION_ERROR'),
    t('General.ERROR_WITH_YOUR_CONNECTION'),
    t('General.TRY_AGAIN'),
  ).finally(() => {
    openAlert = undefined;
  });
  return openAlert;
};
