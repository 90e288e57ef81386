/*
 * Asks a signed-up user to install a newer version of the app. The store version is checked once
 * per mount, and the dialog appears when that check says yes, the onboarding is done and the
 * message hasn't been closed. Both buttons close it through the store, so it stays closed after a
 * remount.
 */
import { useEffect, useState } from 'react';
import { OkCancelMessageDialog } from '@/components/dialogs/OkCancelMessageDialog';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { storeVersion } from '@/platform/store-version';
import { getUpdateAppMessageClosed, hideUpdateAppMessage } from '@/state/app-messages';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { hasPassedOnboarding } from '@/state/profile';

const TAG = 'UpdateAppPopup';
const currentVersion = device.appVersion;

export const UpdateAppPopup = () => {
  const dispatch = useAppDispatch();
  const isOnboarded = useAppSelector(hasPassedOnboarding);
  const isClosed = useAppSelector(getUpdateAppMessageClosed);
  const isNeeded = useIsUpdateNeeded();
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!isOnboarded || isClosed || !isNeeded) return null;

  const hide = () => dispatch(hideUpdateAppMessage());
  const update = () => {
    // Not awaited: the dialog closes at once, and a failure to open the store is just logged.
    openStore().catch(logUnhandled(TAG));
    hide();
  };
  return (
    <OkCancelMessageDialog
      titleText={t('AppUpdate.UPDATE_HEADER')}
      messageText={t('AppUpdate.UPDATE_MESSAGE')}
      okText={t('AppUpdate.UPDATE_BUTTON')}
      onOk={update}
      onCancel={hide}
    />
  );
};

const useIsUpdateNeeded = () => {
  const [isNeeded, setNeeded] = useState(false);
  useEffect(() => {
    // Keeps an answer that arrives after unmounting from setting state.
    let isShown = true;
    const check = async () => {
      const answer = await storeVersion.check({ currentVersion, reportFailures: true });
      if (isShown && answer.isNeeded) setNeeded(true);
    };
    check().catch(logUnhandled(TAG));
    return () => {
      isShown = false;
    };
  }, []);
  return isNeeded;
};

const openStore = async () => {
  // Checks again, because the answer from mounting may be outdated by the time of the press.
  const { isNeeded, storeUrl } = await storeVersion.check({ currentVersion });
  if (isNeeded && (await links.canOpen(storeUrl))) await links.open(storeUrl);
};
