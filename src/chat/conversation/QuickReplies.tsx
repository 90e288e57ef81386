import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { BtnSecondary } from '@/components/buttons/BtnSecondary';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

type Reply = 'CREATE_TIMESLOT' | 'IGNORE_TIMESLOT';

/** Rejects when the answer could not be stored. */
export type OnQuickReply = (reply: Reply, messageId: string) => Promise<void>;

/** Under a rider's request for a time slot, until the stored answer comes back. */
export const QuickReplies = ({ messageId, onReply }: { messageId: string; onReply: OnQuickReply }) => {
  const [isAnswered, setAnswered] = useState(false);
  const answer = (reply: Reply) => () => {
    setAnswered(true);
    onReply(reply, messageId).catch(() => setAnswered(false));
  };
  const look = { disabled: isAnswered, style: styles.button };
  return (
    <View style={styles.card}>
      <Text style={text.body}>{t('Activity.CREATE_TIMESLOT_SUGGESTION')}</Text>
      <View style={styles.row}>
        <Btn {...look} text={t('General.YES')} onPress={answer('CREATE_TIMESLOT')} />
        <BtnSecondary {...look} text={t('General.NO')} onPress={answer('IGNORE_TIMESLOT')} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    gap: space.medium,
    marginVertical: space.small,
    padding: space.large,
    borderRadius: radius.card,
    backgroundColor: colors.paleOrange,
  },
  row: { flexDirection: 'row', gap: space.medium },
  button: { flex: 1, width: 'auto', minWidth: 0, height: TOUCH_SIZE, minHeight: TOUCH_SIZE },
});
