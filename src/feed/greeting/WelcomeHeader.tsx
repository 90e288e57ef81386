import { mdiAccountOutline, mdiCommentProcessingOutline } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, text } from '@/components/design';
import { UserAvatarImage } from '@/components/images/UserAvatarImage';
import { t } from '@/core/i18n';
import { colors, newMessage } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { useAppSelector } from '@/state/hooks';
import { unreadChats } from '@/state/inbox';
import { getUserName, getUserPhotoAltSizes } from '@/state/profile';
import { cardLook } from '../cardLook';

const openProfile = () => NavigationShortcuts.common.profile();

export const WelcomeHeader = () => {
  const name = useAppSelector(getUserName) ?? '';
  const photo = useAppSelector(getUserPhotoAltSizes);
  return (
    <View style={[cardLook.place, styles.row]}>
      <Touchable onPress={openProfile} accessibilityLabel={name}>
        <UserAvatarImage photo={photo} size={60} />
      </Touchable>
      <View style={styles.column}>
        <View style={styles.buttons}>
          <ChatButton />
          <IconButton
            path={mdiAccountOutline}
            accessibilityLabel={t('General.PROFILE')}
            onPress={openProfile}
            style={styles.circle}
          />
        </View>
        <Touchable onPress={openProfile}>
          <Text numberOfLines={1} style={styles.greeting}>
            {`${t('Feed.HI')} ${name}`}
          </Text>
        </Touchable>
      </View>
    </View>
  );
};

const ChatButton = () => (
  <View>
    <IconButton
      path={mdiCommentProcessingOutline}
      size={22}
      accessibilityLabel={t('General.INBOX')}
      onPress={() => NavigationService.navigate('Inbox')}
      style={styles.circle}
    />
    {useAppSelector(unreadChats) && <View testID="unread-chats" style={styles.dot} />}
  </View>
);

const styles = StyleSheet.create({
  row: { marginTop: space.small, flexDirection: 'row', alignItems: 'flex-end', gap: space.medium },
  column: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: space.small },
  circle: { borderRadius: radius.pill, backgroundColor: colors.lightPaleGray },
  dot: { ...newMessage, top: 2, pointerEvents: 'none' },
  greeting: { ...text.title, paddingBottom: space.small },
});
