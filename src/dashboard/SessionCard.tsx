import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { InvoiceFlag } from '@/activity/InvoiceFlag';
import { Touchable } from '@/components/buttons/Touchable';
import { space, text } from '@/components/design';
import { Avatar } from '@/components/images/Avatar';
import type { CrmStudent, NearestSession } from '@/core/api';
import { getTimeFromStartAndDuration } from '@/core/format';
import { t } from '@/core/i18n';
import { moment24hFormat } from '@/core/settings';
import { colors, size } from '@/core/theme';
import { EmptyNote } from './EmptyNote';
import { SessionDate } from './SessionDate';

type Props = {
  student: Pick<CrmStudent, 'name' | 'photo'>;
  session: NearestSession | undefined;
  /** Makes the date a button of its own. */
  onPressDate?: () => void;
  afterDecline?: () => void;
};

export const SessionCard = ({ student, session, onPressDate, afterDecline }: Props) => {
  const navigation = useNavigation();
  if (!session?.date || !student.name) return <EmptyNote text={t('PremiumCRM.NO_BOOKINGS')} />;

  const { id, type, date, duration, invoiceStatus } = session;
  const times = [dayjs(date), getTimeFromStartAndDuration(date, duration)].map((time) => time.format(moment24hFormat));
  const day = <SessionDate date={date} type={type} />;
  return (
    <View style={styles.row}>
      {onPressDate ? (
        <Touchable onPress={onPressDate} accessibilityHint={student.name} style={styles.date}>
          {day}
        </Touchable>
      ) : (
        day
      )}
      <Touchable
        onPress={() => navigation.navigate('ActivityDetails', { type, id, afterDecline })}
        style={styles.block}
      >
        <View style={styles.texts}>
          <Text numberOfLines={1} style={text.subtitle}>
            {student.name}
          </Text>
          <Text style={text.label}>{times.join(' - ')}</Text>
          {!!invoiceStatus && <InvoiceFlag status={invoiceStatus} style={styles.flag} />}
        </View>
        <Avatar avatar={student.photo} />
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  date: { flexDirection: 'row' },
  block: {
    flex: 1,
    minHeight: 86,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingVertical: space.small,
    paddingHorizontal: size.isSmall ? space.small : space.large,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 2 },
  flag: { alignSelf: 'flex-start', minWidth: 100, minHeight: 16, marginTop: 2, borderRadius: 5 },
});
