import { useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SwitchRow } from '@/activity/SwitchRow';
import { space, text } from '@/components/design';
import { OkDialog } from '@/components/dialogs/OkDialog';
import { useFreeBottom } from '@/components/hooks/useFreeBottom';
import { RecyclingList } from '@/components/lists/RecyclingList';
import { LoadFailure } from '@/components/screen-states/LoadFailure';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import type { ActivityRecord, ActivityType } from '@/core/api';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { getRiderSessionsData, loadAllSessionsForSpecificRider } from '@/state/dashboard';
import { useAppSelector } from '@/state/hooks';
import { dashboardStyles } from '../dashboardStyles';
import { FeedbackDialog } from '../FeedbackDialog';
import { useStudentPart } from '../useStudentPart';
import { StudentSessionListCard } from './StudentSessionListCard';

type Filters = Record<ActivityType, boolean>;

const TYPES: ActivityType[] = ['training', 'feedback', 'traditional_training'];

export default function StudentSessionsList({ navigation, route }: ScreenProps<'StudentSessionsList'>) {
  const { student } = route.params;
  const { sessions, hasFailed, reload } = useSessionsOf(student.id);
  const [filters, setFilters] = useState<Filters>({ training: true, feedback: true, traditional_training: true });
  const [showFilterModal, setShowFilterModal] = useState(false);
  const [feedback, setFeedback] = useState<string>();
  const paddingBottom = useFreeBottom();
  const shown = useMemo(() => sessions?.filter(({ type }) => filters[type]), [sessions, filters]);

  useEffect(() => navigation.setParams({ setShowFilterModal }), [navigation]);

  return (
    <View style={dashboardStyles.screen}>
      <Text style={styles.name}>{student.name}</Text>
      {hasFailed && <LoadFailure onTryAgain={reload} style={styles.rest} />}
      {!hasFailed && !shown && <LoadingScreen size="large" containerStyle={dashboardStyles.screen} />}
      {!hasFailed && shown && (
        <RecyclingList
          data={shown}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <StudentSessionListCard session={item} toggleFeedbackModal={setFeedback} />}
          contentContainerStyle={{ paddingTop: space.large, paddingBottom }}
        />
      )}
      {showFilterModal && (
        <OkDialog onOk={() => setShowFilterModal(false)} style={styles.dialog}>
          <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.switches}>
            {TYPES.map((type) => (
              <SwitchRow
                key={type}
                type={type}
                switchValue={filters[type]}
                onValueChange={() => setFilters({ ...filters, [type]: !filters[type] })}
              />
            ))}
          </ScrollView>
        </OkDialog>
      )}
      {feedback !== undefined && <FeedbackDialog text={feedback} onClose={() => setFeedback(undefined)} />}
    </View>
  );
}

/** The student's rows stay while they are loaded again, so that the list keeps its place. */
const useSessionsOf = (riderId: string) => {
  const { status, reload } = useStudentPart('riderSessions', riderId, loadAllSessionsForSpecificRider, {
    takesHeld: true,
  });
  const held = useAppSelector(getRiderSessionsData);
  const [kept, keep] = useState<{ riderId: string; sessions: ActivityRecord[] | undefined }>();
  if (status === 'ready' && kept?.sessions !== held) keep({ riderId, sessions: held });
  return { sessions: kept?.riderId === riderId ? kept.sessions : undefined, hasFailed: status === 'failed', reload };
};

const styles = StyleSheet.create({
  name: {
    ...text.subtitle,
    paddingHorizontal: space.large,
    paddingBottom: space.medium,
    color: colors.white,
    textAlign: 'center',
    backgroundColor: colors.deepGreen,
  },
  rest: { flex: 1 },
  dialog: { maxHeight: '75%' },
  switches: { paddingHorizontal: space.small },
});
