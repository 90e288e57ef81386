import { useEffect, useRef } from 'react';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { CancelableLoadingDialog } from './CancelableLoadingDialog';
import { runUpdateCheck } from './runUpdateCheck';

/** A promise dialog. The check starts when it is first shown, and goes on unseen after a press on Cancel. */
export const CheckForUpdates = ({ onResolve }: { onResolve(): void }) => {
  const hasStarted = useRef(false);
  const isCancelled = useRef(false);

  useEffect(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    runUpdateCheck({ close: onResolve, isCancelled: () => isCancelled.current }).catch(logUnhandled('CheckForUpdates'));
  }, [onResolve]);

  const cancel = () => {
    isCancelled.current = true;
    onResolve();
  };
  return <CancelableLoadingDialog title={t('Profile.UPDATE.CHECKING_FOR_UPDATES')} onResolve={cancel} />;
};
