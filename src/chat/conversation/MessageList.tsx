import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { RecyclingList, type RecyclingListHandle } from '@/components/lists/RecyclingList';
import type { ChatCompanion } from '@/core/api';
import { dateToYyyyMmDd } from '@/core/format';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { mendInvertedList } from '@/platform/recycler';
import type { ChatMessage } from '../chatMessage';
import { MessageRow } from './MessageRow';
import type { OnQuickReply } from './QuickReplies';

type Props = {
  /** Newest first. */
  messages: ChatMessage[];
  userId: string;
  companion: ChatCompanion | undefined;
  haveMore: boolean;
  onLoadEarlier(): void;
  /** Absent for a person who has no questions to answer. */
  onQuickReply: OnQuickReply | undefined;
};

/** Within so many points of the newest message, one is not reading earlier ones. */
const NEAR_NEWEST = 120;

const KEEPS_WHAT_IS_READ_IN_PLACE = { autoscrollToTopThreshold: NEAR_NEWEST };

const keyOf = ({ _id }: ChatMessage) => _id;

const isSameDay = (one: ChatMessage, other: ChatMessage | undefined) =>
  other !== undefined && dateToYyyyMmDd(one.createdAt) === dateToYyyyMmDd(other.createdAt);

/** Upside down: it begins at the newest message, and earlier ones are added without moving anything in sight. */
export const MessageList = ({ messages, userId, companion, haveMore, onLoadEarlier, onQuickReply }: Props) => {
  const list = useRef<RecyclingListHandle<ChatMessage>>(null);
  const noteOffset = useFollowingNewest(list, messages[0], userId);
  useLayoutEffect(() => mendInvertedList(list.current?.getScrollableNode()), []);

  const renderMessage = ({ item: message, index }: { item: ChatMessage; index: number }) => {
    const earlier = messages[index + 1];
    const startsDay = !isSameDay(message, earlier);
    return (
      <MessageRow
        id={message._id}
        text={message.text}
        sentAt={message.createdAt.getTime()}
        isOwn={message.user._id === userId}
        companion={companion}
        startsDay={startsDay}
        startsTurn={startsDay || earlier?.user._id !== message.user._id}
        onQuickReply={message.question?.answer === null ? onQuickReply : undefined}
      />
    );
  };

  return (
    <RecyclingList
      ref={list}
      inverted
      data={messages}
      keyExtractor={keyOf}
      getItemType={({ user }) => (user._id === userId ? 'own' : 'companion')}
      renderItem={renderMessage}
      maintainVisibleContentPosition={KEEPS_WHAT_IS_READ_IN_PLACE}
      onScroll={({ nativeEvent }) => noteOffset(nativeEvent.contentOffset.y)}
      onEndReached={onLoadEarlier}
      onEndReachedThreshold={0.2}
      ListFooterComponent={haveMore ? EarlierMessages : undefined}
      keyboardShouldPersistTaps="handled"
      aria-label={t('Inbox.HEADER')}
      style={styles.list}
    />
  );
};

const EarlierMessages = () => (
  <View style={styles.earlier}>
    <ActivityIndicator size="small" color={colors.deepGreen} aria-label={t('General.LOADING')} />
  </View>
);

/** One's own new message comes into sight, and the other's unless one has scrolled back. */
const useFollowingNewest = (
  list: { current: RecyclingListHandle<ChatMessage> | null },
  newest: ChatMessage | undefined,
  userId: string,
) => {
  const offset = useRef(0);
  const shownId = useRef(newest?._id);
  const follow = useEffectEvent(() => {
    if (newest?.user._id !== userId && offset.current > NEAR_NEWEST) return;
    list.current?.scrollToIndex({ index: 0 }).catch(logUnhandled('Chat'));
  });
  const newestId = newest?._id;
  useEffect(() => {
    if (newestId !== undefined && newestId !== shownId.current) follow();
    shownId.current = newestId;
  }, [newestId]);
  return (scrolled: number) => {
    offset.current = scrolled;
  };
};

const styles = StyleSheet.create({
  list: { marginBottom: space.xSmall },
  earlier: { paddingVertical: space.medium },
});
