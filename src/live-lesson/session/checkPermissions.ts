import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { systemAlert } from '@/platform/alert';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { type Permission, permissions } from '@/platform/permissions';

/** From here on Android asks before an app may notice a call or reach a headset. */
const FIRST_API_LEVEL_THAT_ASKS = 31;

type Navigation = { goBack(): void; isFocused(): boolean };

/** After a refusal an alert leads to the phone's settings and out of the screen; nobody waits for it. */
export const checkPermissions = async (navigation: Navigation): Promise<boolean> => {
  const asksForCalls = device.androidApiLevel >= FIRST_API_LEVEL_THAT_ASKS;
  const needed: Permission[] = ['microphone', 'camera'];
  if (asksForCalls) needed.push('phoneState', 'bluetooth');

  let isGranted = true;
  for (const permission of needed) if ((await permissions.request(permission)) !== 'granted') isGranted = false;
  if (isGranted) return true;

  const openSettings = async () => {
    await links.openAppSettings().catch(logUnhandled('checkPermissions'));
    if (navigation.isFocused()) navigation.goBack();
  };
  systemAlert.show(
    t(
      asksForCalls
        ? 'Training.REQUEST_ACCESS_TO_MICROPHONE_AND_CAMERA_AND_CALLS'
        : 'Training.REQUEST_ACCESS_TO_MICROPHONE_AND_CAMERA',
    ),
    t('Training.PLEASE_ALLOW_IF_YOU_WANT_TRAINING'),
    [{ text: t('General.OK'), onPress: openSettings }],
  );
  return false;
};
