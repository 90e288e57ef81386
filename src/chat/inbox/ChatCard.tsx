import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, text } from '@/components/design';
import { UserAvatarImage } from '@/components/images/UserAvatarImage';
import { formatShortDay, isToday } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import type { InboxChat } from '@/state/inbox';

const formatWhen = (date: Date) => (isToday(date) ? dayjs(date).format('HH:mm') : formatShortDay(date));

type Props = { chat: InboxChat; onOpen(chatId: string): void };

export const ChatCard = memo(function ChatCard({ chat, onOpen }: Props) {
  const { id, companion, lastMessage, lastMessageDate, unread } = chat;
  return (
    <Touchable onPress={() => onOpen(id)} style={styles.card}>
      <UserAvatarImage photo={companion.photoAltSizes} size={32} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {companion.name}
        </Text>
        <Text numberOfLines={3} style={[text.label, unread && styles.unreadText]}>
          {lastMessage}
        </Text>
      </View>
      <View style={styles.marks}>
        {lastMessageDate && <Text style={text.caption}>{formatWhen(lastMessageDate)}</Text>}
        {unread && <View role="img" aria-label={t('Inbox.UNREAD')} style={styles.dot} />}
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: space.medium,
    padding: space.large,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightPaleGray,
  },
  texts: { flex: 1, gap: 2 },
  name: { ...text.body, fontFamily: font.BOLD },
  unreadText: { color: colors.richBlack },
  marks: { alignItems: 'flex-end', gap: space.small, paddingTop: 3 },
  dot: { width: 9, height: 9, borderRadius: 4.5, backgroundColor: colors.softOrange },
});
