import { StyleSheet } from 'react-native';
import { calendarIcon } from '@/components/icons/pictures';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { formatDifferencePercent, getCalendarMonthlySessions, loadMonthlyAverageSessions } from '@/state/dashboard';
import { useAppSelector } from '@/state/hooks';
import { formatTime } from '../../statisticsTexts';
import { Cell, CellHint } from './Cell';
import { MonthComparison } from './MonthComparison';

export const MyCalendarSessions = ({ onOpen }: { onOpen(): void }) => {
  const totals = useAppSelector(getCalendarMonthlySessions);
  const hasFigures = typeof totals?.totalCurrentMonth === 'number' && totals.totalCurrentMonth >= 0;
  return (
    <Cell
      title={t('PremiumCRM.MY_CALENDAR')}
      icon={<CachedImage source={calendarIcon} tintColor={colors.purpleWine} style={styles.icon} />}
      onOpen={onOpen}
      request={loadMonthlyAverageSessions}
    >
      {hasFigures ? (
        <MonthComparison
          current={totals.totalCurrentMonth}
          previous={totals.totalPreviousMonth ?? 0}
          percent={formatDifferencePercent(totals)}
          format={formatTime}
          lineColor={colors.purpleWine}
          onOpen={onOpen}
        />
      ) : (
        totals && <CellHint text={t('PremiumCRM.NO_CALENDAR')} onOpen={onOpen} />
      )}
    </Cell>
  );
};

const styles = StyleSheet.create({ icon: { width: 15, height: 15 } });
