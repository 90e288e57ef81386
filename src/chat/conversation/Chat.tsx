/*
 * Draws one chat: its messages, the field for a new one and, for a trainer, the means to answer a
 * request. A sent text first shows as an outgoing message and is written from a timer afterwards.
 * When the database refuses it, it leaves the list and either goes back to the field or is offered
 * for another try. The hooks supply the messages and the companion, whose id and role are needed
 * for sending.
 */
import { useCallback, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorDialog } from '@/components/dialogs/ErrorDialog';
import { promiseDialog } from '@/components/dialogs/promiseDialog';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import { t } from '@/core/i18n';
import { createLogger, logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { keyboard } from '@/platform/keyboard';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getUserId, isTrainer } from '@/state/profile';
import { createMessage } from '../chatMessage';
import { answerToQuestion, sendMessageToChat, setChatVisited } from '../chatOperations';
import { Composer, type SendMessage } from './Composer';
import { MessageList } from './MessageList';
import type { OnQuickReply } from './QuickReplies';
import { useChatCompanion } from './useChatCompanion';
import { useMessages } from './useMessages';
import { useVisit } from './useVisit';

const TAG = 'Chat';
const logger = createLogger(TAG);

export default function Chat({ route, navigation }: ScreenProps<'Chat'>) {
  const { chatID } = route.params;
  // The open route can be given another chat: neither the draft nor the receiver may follow into it.
  return <Conversation key={chatID} chatID={chatID} navigation={navigation} />;
}

type Navigation = ScreenProps<'Chat'>['navigation'];

const Conversation = ({ chatID, navigation }: { chatID: string; navigation: Navigation }) => {
  const dispatch = useAppDispatch();
  const { isAnotherTryWanted, isFormOpen } = useAnotherTry('sending');
  const userId = useAppSelector(getUserId) ?? '';
  const mayReply = useAppSelector(isTrainer);
  const { companion, fetchCompanion } = useChatCompanion(chatID);
  const { messages, isLoading, haveMore, loadEarlier, showOutgoing, dropOutgoing } = useMessages(chatID);
  useVisit(chatID, messages[0]);
  const reply = useQuickReply(chatID, navigation);
  const title = companion?.name;
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const send: SendMessage = (text, giveBack) => {
    const refuse = () => {
      giveBack();
      promiseDialog(ErrorDialog, { message: t('Inbox.NOT_SENT') }).catch(logUnhandled(TAG));
    };
    // Without the companion there is no receiver to send to. Nothing is shown or written, but the
    // request made here can let the next attempt succeed.
    if (!companion) {
      logger.warn('Companion does not exist');
      fetchCompanion();
      refuse();
      return;
    }
    const message = createMessage(text, { _id: userId });
    // Another try comes through here again with the same message, id included. `onRefused` is
    // defined below, which works because `write` runs only later, from the timer.
    const write = () =>
      dispatch(sendMessageToChat(chatID, message, companion.userId, companion.userRole, { onRefused }));
    const onRefused = (): void => {
      dropOutgoing(message);
      // With the form gone there is no field to give the text back to, so the person is asked
      // instead whether to send it again.
      if (isFormOpen()) refuse();
      else
        isAnotherTryWanted(text)
          .then((isWanted) => isWanted && write())
          .catch(logUnhandled(TAG));
    };
    showOutgoing(message);
    keyboard.dismiss();
    // The message shows before the work of sending it begins.
    setTimeout(() => {
      // Given no message, this takes the chat out of the unread ones and dates the visit with the
      // present time.
      dispatch(setChatVisited(userId, chatID));
      write();
    });
  };

  return (
    <View style={styles.screen}>
      {isLoading && messages.length === 0 ? (
        <LoadingScreen size="large" containerStyle={styles.screen} />
      ) : (
        <MessageList
          messages={messages}
          userId={userId}
          companion={companion}
          haveMore={haveMore}
          onLoadEarlier={loadEarlier}
          onQuickReply={mayReply ? reply : undefined}
        />
      )}
      <Composer chatID={chatID} onSend={send} />
    </View>
  );
};

const useQuickReply = (chatId: string, navigation: Navigation) =>
  useCallback<OnQuickReply>(
    async (reply, messageId) => {
      const wantsTimeSlot = reply === 'CREATE_TIMESLOT';
      // Starts the write before the calendar opens and waits for it only afterwards, so a slow
      // connection doesn't hold up the navigation.
      const answering = answerToQuestion(chatId, messageId, wantsTimeSlot ? 'YES' : 'NO');
      if (wantsTimeSlot) navigation.navigate('Calendar');
      try {
        await answering;
      } catch (e) {
        logger.error("Couldn't answer chat question", { reply, message: messageId, e });
        // Thrown on so that the caller learns of the failure and the question can be answered
        // again.
        throw e;
      }
    },
    [chatId, navigation],
  );

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.mintGreen } });
