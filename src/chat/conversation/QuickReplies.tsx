import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { BtnSecondary } from '@/components/buttons/BtnSecondary';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

export type OnQuickReply = (reply: 'CREATE_TIMESLOT' | 'IGNORE_TIMESLOT', messageId: string) => void;

/** Under a rider's request for a time slot. */
export const QuickReplies = ({ messageId, onReply }: { messageId: string; onReply: OnQuickReply }) => (
  <View style={styles.card}>
    <Text style={text.body}>{t('Activity.CREATE_TIMESLOT_SUGGESTION')}</Text>
    <View style={styles.row}>
      <Btn text={t('General.YES')} onPress={() => onReply('CREATE_TIMESLOT', messageId)} style={styles.button} />
      <BtnSecondary
        text={t('General.NO')}
        onPress={() => onReply('IGNORE_TIMESLOT', messageId)}
        style={styles.button}
      />
    </View>
  </View>
);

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
