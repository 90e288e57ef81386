import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { TitleWithViewAll } from '@/components/lists/TitleWithViewAll';
import { LoadFailure } from '@/components/screen-states/LoadFailure';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import type { CrmStudent } from '@/core/api';
import { t } from '@/core/i18n';
import { font } from '@/core/theme';
import {
  getAllSessionsLength,
  getBookedSessions,
  getNextSession,
  loadAllSessionsForSpecificRider,
  loadNextTrainingForSpecificStudent,
} from '@/state/dashboard';
import { useAppSelector } from '@/state/hooks';
import { dashboardStyles } from '../dashboardStyles';
import { SessionCard } from '../SessionCard';
import { useStudentPart } from '../useStudentPart';

export const NextSession = ({ student }: { student: CrmStudent }) => {
  const navigation = useNavigation();
  const next = useStudentPart('nextTrainingForSpecificStudent', student.id, loadNextTrainingForSpecificStudent);
  const all = useStudentPart('riderSessions', student.id, loadAllSessionsForSpecificRider);
  const session = useAppSelector(getNextSession);
  const reload = () => {
    next.reload();
    all.reload();
  };
  const hasFailed = next.status === 'failed' || all.status === 'failed';

  return (
    <View>
      <TitleWithViewAll
        text={t('PremiumCRM.ALL_SESSIONS')}
        onViewAll={() => navigation.navigate('StudentSessionsList', { student })}
      />
      <View style={styles.counts}>{all.status === 'ready' && <Counts />}</View>
      {next.status === 'ready' && <SessionCard student={student} session={session} afterDecline={reload} />}
      {next.status === 'loading' && !hasFailed && (
        <LoadingScreen size="small" containerStyle={dashboardStyles.sectionLoader} />
      )}
      {hasFailed && <LoadFailure onTryAgain={reload} />}
    </View>
  );
};

const Counts = () => {
  const booked = useAppSelector(getBookedSessions);
  const total = useAppSelector(getAllSessionsLength);
  return (
    <Text style={styles.countsText}>
      {`${booked} ${t('PremiumCRM.NEXT_SESSION_BOOKED_1')} ${total} ${t('PremiumCRM.NEXT_SESSION_BOOKED_2')}`}
    </Text>
  );
};

const styles = StyleSheet.create({
  counts: { minHeight: 18, marginTop: -space.small, marginBottom: space.medium, pointerEvents: 'none' },
  countsText: { ...text.label, fontFamily: font.BOLD },
});
