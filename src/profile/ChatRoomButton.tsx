import { mdiChatOutline } from '@mdi/js';
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '@/core/i18n';
import { NavigationService } from '@/navigator/NavigationService';
import { useAppSelector } from '@/state/hooks';
import { unreadChats } from '@/state/inbox';
import { PillButton } from './PillButton';

/** From one's own profile to the inbox. */
export const ChatRoomButton = ({ style }: { style: StyleProp<ViewStyle> }) => {
  const hasUnread = useAppSelector(unreadChats);
  return (
    <PillButton
      icon={mdiChatOutline}
      label={t('Profile.CHAT_ROOM')}
      hasUnread={hasUnread}
      onPress={() => NavigationService.navigate('Inbox')}
      style={style}
    />
  );
};
