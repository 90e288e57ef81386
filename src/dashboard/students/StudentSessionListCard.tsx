import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { InvoiceFlag } from '@/activity/InvoiceFlag';
import { TypeAndStatus } from '@/activity/TypeAndStatus';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, text } from '@/components/design';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import type { ActivityRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { moment24hFormat } from '@/core/settings';
import { colors, font } from '@/core/theme';
import { loadAllSessionsForSpecificRider } from '@/state/dashboard';
import { SessionDate } from '../SessionDate';
import { useLoad } from '../useLoad';

type Props = { session: ActivityRecord; toggleFeedbackModal(feedback: string): void };

export const StudentSessionListCard = memo(function StudentSessionListCard({ session, toggleFeedbackModal }: Props) {
  const { id, riderId, type, status, date, duration, feedback, invoiceStatus } = session;
  const navigation = useNavigation();
  const load = useLoad();
  const afterDecline = () => load(loadAllSessionsForSpecificRider(riderId));
  return (
    <View style={styles.row}>
      <SessionDate date={date} type={type} />
      <Touchable
        onPress={() => navigation.navigate('ActivityDetails', { type, id, afterDecline })}
        accessibilityHint={dayjs(date).format('D MMMM')}
        style={[styles.block, !!feedback && styles.withFeedback]}
      >
        <View style={styles.facts}>
          {duration > 0 && <Fact name={t('PremiumCRM.DURATION')} value={`${duration}${t('PremiumCRM.MIN')}`} />}
          <Fact name={t('PremiumCRM.START')} value={dayjs(date).format(moment24hFormat)} />
          {!!invoiceStatus && (
            <View style={styles.invoice}>
              <ColorfulSvg.CreditCard width={20} height={20} fill={colors.slateGray} />
              <InvoiceFlag status={invoiceStatus} style={styles.flag} />
            </View>
          )}
        </View>
        <TypeAndStatus activity={{ type, status }} showStatus />
      </Touchable>
      {/* Lies over the block and not in it: a screen reader doesn't reach a button inside a button. */}
      {!!feedback && (
        <Touchable onPress={() => toggleFeedbackModal(feedback)} hitSlop={8} style={styles.feedback}>
          <Text style={styles.feedbackText}>{t('Activity.FEEDBACK')}</Text>
        </Touchable>
      )}
    </View>
  );
});

const Fact = ({ name, value }: { name: string; value: string }) => (
  <Text style={text.label}>
    {name}: <Text style={styles.value}>{value}</Text>
  </Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: space.large, marginBottom: space.medium },
  block: {
    flex: 1,
    flexDirection: 'row',
    paddingVertical: space.medium,
    paddingLeft: space.medium,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  withFeedback: { minHeight: 110 },
  facts: { flex: 1, justifyContent: 'center', gap: space.xSmall },
  value: { fontFamily: font.BOLD, color: colors.richBlack },
  invoice: { flexDirection: 'row', alignItems: 'center', gap: space.xSmall, marginTop: 2 },
  flag: { minWidth: 64 },
  feedback: {
    position: 'absolute',
    right: space.small,
    bottom: space.medium,
    minHeight: 28,
    justifyContent: 'center',
    paddingHorizontal: space.medium,
    borderWidth: 1,
    borderColor: colors.tovanikGreen,
    borderRadius: radius.pill,
    backgroundColor: colors.white,
  },
  feedbackText: { ...text.caption, fontFamily: font.BOLD, color: colors.richBlack },
});
