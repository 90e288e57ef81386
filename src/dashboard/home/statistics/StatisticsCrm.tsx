import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { t } from '@/core/i18n';
import { MyCalendarSessions } from './MyCalendarSessions';
import { Payments } from './Payments';
import { RevenueChart } from './RevenueChart';
import { SessionsChart } from './SessionsChart';

export const StatisticsCrm = memo(function StatisticsCrm() {
  const navigation = useNavigation();
  const openAnalytics = (type: string, defaultTabIndex: 0 | 1) =>
    navigation.navigate('AnalyticsCRM', { type, defaultTabIndex });
  return (
    <View style={styles.grid}>
      <View style={styles.row}>
        <MyCalendarSessions onOpen={() => navigation.navigate('Calendar')} />
        <Payments onOpen={() => navigation.navigate('Payments')} />
      </View>
      <View style={styles.row}>
        <SessionsChart onOpen={() => openAnalytics(t('PremiumCRM.SESSIONS'), 0)} />
        <RevenueChart onOpen={() => openAnalytics(t('PremiumCRM.INCOME'), 1)} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  grid: { gap: space.medium, marginTop: space.medium, paddingHorizontal: space.large },
  row: { flexDirection: 'row', gap: space.medium },
});
