import { t } from '@/core/i18n';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { RequiredActionsItem } from './RequiredActionsItem';
import { useGpsInvitations } from './useGpsInvitations';

export const GpsTrackerInvitations = () => {
  const { invitations, dismiss } = useGpsInvitations();
  return invitations.map(({ horseEvent: { id }, user }) => (
    <RequiredActionsItem
      key={id}
      text={t('Feed.GPS_INVITE.MESSAGE', { userName: user.name })}
      onPress={() => NavigationShortcuts.diary.gpsRoute(id)}
      onClose={() => dismiss(id)}
    />
  ));
};
