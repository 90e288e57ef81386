import { useEffect, useState } from 'react';
import { Switch } from '@/components/buttons';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { ColorfulSvg } from '@/components/icons';
import { TokenStore } from '@/core/api/tokens';
import { createSerialExecutor } from '@/core/events';
import { t } from '@/core/i18n';
import { Notifications, NotificationsSwitcher } from '@/navigator/push';
import { reloadProfileAfterError } from '../ProfileError';
import { MenuItem } from './MenuItem';

export const NotificationsToggleMenuItem = () => {
  const [isOn, setOn] = useState(NotificationsSwitcher.areNotificationsEnabled);
  const [runInTurn] = useState(createSerialExecutor);
  useEffect(() => Notifications.pushNotificationsEnabledObservableValue.eventEmitter.addListener(setOn), []);

  const flip = async (value: boolean) => {
    setOn(value);
    const isSamePerson = TokenStore.rememberSignIn();
    try {
      await runInTurn(() => (isSamePerson() ? NotificationsSwitcher.setNotificationsEnabled(value) : undefined));
      // The phone tells of its permission once the person gives it, and nothing of a refusal.
      setOn((shown) => shown && Notifications.pushNotificationsEnabledObservableValue.get());
    } catch {
      if (!isSamePerson()) return;
      await promiseDialog(ErrorDialog);
      reloadProfileAfterError();
    }
  };

  const title = t('Profile.NOTIFICATIONS');
  return (
    <MenuItem
      title={title}
      IconSvgComponent={ColorfulSvg.Notification}
      arrowElement={<Switch value={isOn} onValueChange={flip} accessibilityLabel={title} />}
    />
  );
};
