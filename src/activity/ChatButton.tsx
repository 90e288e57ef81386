import { StyleSheet } from 'react-native';
import { generateChatId } from '@/chat/generateChatId';
import { Touchable } from '@/components/buttons/Touchable';
import { ChatIcon } from '@/components/cards/ChatIcon';
import { TOUCH_SIZE } from '@/components/design';
import { NavigationService } from '@/navigator/NavigationService';

type Props = { trainerId: string; riderId: string; isUnreadMessages?: boolean };

export const ChatButton = ({ trainerId, riderId, isUnreadMessages }: Props) => (
  <Touchable
    onPress={() => NavigationService.navigate('Chat', { chatID: generateChatId(trainerId, riderId) })}
    style={styles.button}
  >
    <ChatIcon isUnreadMessages={isUnreadMessages} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: { minWidth: TOUCH_SIZE, minHeight: TOUCH_SIZE, alignItems: 'center' },
});
