import { mdiChatOutline } from '@mdi/js';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons';
import { Icon } from '@/components/icons';
import { t } from '@/core/i18n';
import { NavigationService } from '@/navigator/NavigationService';
import { useAppSelector } from '@/state/hooks';
import { unreadChats } from '@/state/inbox';
import { trainerProfileStyles as styles } from './trainerProfileStyles';

/** From one's own profile to the inbox. */
export const ChatRoomButton = ({ style }: { style: StyleProp<ViewStyle> }) => {
  const hasUnread = useAppSelector(unreadChats);
  return (
    <Touchable onPress={() => NavigationService.navigate('Inbox')} style={style}>
      <Icon path={mdiChatOutline} size={20} />
      <Text numberOfLines={1} style={styles.btnLabel}>
        {t('Profile.CHAT_ROOM')}
      </Text>
      {hasUnread && (
        <View accessibilityRole="image" accessibilityLabel={t('Profile.UNREAD_MESSAGES')} style={styles.newMessage} />
      )}
    </Touchable>
  );
};
