import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { radius, space, text as textLook } from '@/components/design';
import { UserAvatarImage } from '@/components/images/UserAvatarImage';
import type { ChatCompanion } from '@/core/api';
import { formatDayTitle, formatTimeMoment, upperFirstLetter } from '@/core/format';
import { logUnhandled } from '@/core/log';
import { openLink } from '@/core/openLink';
import { colors, font } from '@/core/theme';
import { type OnQuickReply, QuickReplies } from './QuickReplies';

/** Plain values: each result of the live query brings all messages anew, and only changed rows are to be drawn. */
type Props = {
  id: string;
  text: string;
  sentAt: number;
  isOwn: boolean;
  companion: ChatCompanion | undefined;
  startsDay: boolean;
  /** The first of the messages that one person wrote in a row. */
  startsTurn: boolean;
  /** Only while the message waits for an answer. */
  onQuickReply: OnQuickReply | undefined;
};

const AVATAR_SIZE = 36;

export const MessageRow = memo(function MessageRow(props: Props) {
  const { id, text, sentAt, isOwn, companion, startsDay, startsTurn, onQuickReply } = props;
  const showsSender = !isOwn && startsTurn;
  return (
    <View style={styles.row}>
      {startsDay && <Text style={styles.day}>{upperFirstLetter(formatDayTitle(sentAt))}</Text>}
      <View style={[isOwn ? styles.ownLine : styles.companionLine, startsTurn && styles.turn]}>
        {!isOwn && (
          // Hidden, not removed: a reused row would load the picture anew.
          <View aria-hidden style={!showsSender && styles.hidden}>
            <UserAvatarImage photo={companion?.photoAltSizes} size={AVATAR_SIZE} />
          </View>
        )}
        <View style={[styles.bubble, isOwn ? styles.ownBubble : styles.companionBubble]}>
          {showsSender && <Text style={styles.name}>{companion?.name ?? 'N/A'}</Text>}
          <Text selectable style={[textLook.body, isOwn && styles.ownText]}>
            {withLinks(text)}
          </Text>
          <Text style={[styles.time, isOwn && styles.ownTime]}>{formatTimeMoment(sentAt)}</Text>
        </View>
      </View>
      {onQuickReply && <QuickReplies key={id} messageId={id} onReply={onQuickReply} />}
    </View>
  );
});

/** Without the full stop or bracket that ends the sentence around it. */
const LINK = /(https?:\/\/\S*[^\s.,;:!?)])/i;

const withLinks = (text: string) => {
  let end = 0;
  return text.split(LINK).map((piece) => {
    end += piece.length;
    if (!LINK.test(piece)) return piece;
    return (
      <Text
        key={end}
        accessibilityRole="link"
        onPress={() => openLink(piece).catch(logUnhandled('Chat'))}
        style={styles.link}
      >
        {piece}
      </Text>
    );
  });
};

const styles = StyleSheet.create({
  row: { paddingHorizontal: space.medium, paddingBottom: space.xSmall },
  day: { ...textLook.caption, marginTop: space.large, fontFamily: font.BOLD, textAlign: 'center' },
  turn: { marginTop: space.small },
  ownLine: { flexDirection: 'row', justifyContent: 'flex-end', paddingLeft: 64 },
  companionLine: { flexDirection: 'row', alignItems: 'flex-start', gap: space.small, paddingRight: 40 },
  hidden: { opacity: 0 },
  bubble: { flexShrink: 1, paddingHorizontal: space.medium, paddingVertical: 7, borderRadius: radius.card },
  ownBubble: { borderTopRightRadius: space.xSmall, backgroundColor: colors.deepGreen },
  companionBubble: { borderTopLeftRadius: space.xSmall, backgroundColor: colors.white },
  name: { ...textLook.caption, fontFamily: font.BOLD, color: colors.deepGreen },
  ownText: { color: colors.white },
  link: { textDecorationLine: 'underline' },
  time: { ...textLook.caption, alignSelf: 'flex-end', fontSize: 11 },
  ownTime: { color: colors.softGreen },
});
