import { type ReactElement, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { UserAvatarImage } from '@/components/images';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RecyclingList } from '@/components/lists/RecyclingList';
import { ErrorScreen, LoadingScreen } from '@/components/screen-states';
import type { FoundUser } from '@/core/api';
import { sleep } from '@/core/events';
import { t } from '@/core/i18n';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { PhotoRow } from '../../pick-lists/PhotoRow';
import { StudentSearchInput } from '../../pick-lists/StudentSearchInput';
import { EmptyMessage } from '../emptyMessages';
import { usePullToRefresh } from '../usePullToRefresh';
import { AVATAR_SIZE, sourceLook } from './sourceLook';
import { useStudents } from './useStudents';

const SHORTEST_REFRESH_MILLIS = 500;

export const MyStudents = ({ tabNavigationElement }: { tabNavigationElement: ReactElement }) => {
  const { students, isLoading, fetchData } = useStudents();
  const pull = usePullToRefresh(() => Promise.all([fetchData(), sleep(SHORTEST_REFRESH_MILLIS)]));
  const [query, setQuery] = useState('');
  const matches = useMemo(
    () => students?.filter(({ name, email }) => [name, email].some((known) => known?.toLowerCase().includes(query))),
    [students, query],
  );

  if (!students) {
    return (
      <>
        {tabNavigationElement}
        {isLoading ? <LoadingScreen /> : <ErrorScreen onTryAgain={fetchData} />}
      </>
    );
  }
  return (
    <RecyclingList
      data={matches}
      keyExtractor={idOf}
      renderItem={renderStudent}
      ListHeaderComponent={
        <>
          {tabNavigationElement}
          <StudentSearchInput onChangeText={(typed) => setQuery(typed.trim().toLowerCase())} style={styles.search} />
        </>
      }
      ListEmptyComponent={
        <EmptyMessage>
          {t(students.length > 0 ? 'Marnfeld.STUDENTS.NOT_FOUND' : 'Marnfeld.STUDENTS.NO_STUDENTS')}
        </EmptyMessage>
      }
      refreshControl={<PullToRefresh {...pull} />}
      keyboardShouldPersistTaps="handled"
    />
  );
};

const idOf = ({ id }: FoundUser) => id;

const open = (student: FoundUser) => {
  NavigationShortcuts.marnfeld.studentAnalytics(student);
  trackMarnfeldEvent('my_students_select', { id: student.id });
};

const renderStudent = ({ item }: { item: FoundUser }) => (
  <View style={sourceLook.inset}>
    <PhotoRow
      look="link"
      photoElement={<UserAvatarImage photo={item.photoAltSizes} size={AVATAR_SIZE} />}
      name={item.name}
      onPress={() => open(item)}
    />
  </View>
);

const styles = StyleSheet.create({ search: { margin: space.large, marginBottom: space.small } });
