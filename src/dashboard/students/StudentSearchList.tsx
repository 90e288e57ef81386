import dayjs from 'dayjs';
import { memo, useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TypeAndStatus } from '@/activity/TypeAndStatus';
import { Touchable } from '@/components/buttons/Touchable';
import { space, text } from '@/components/design';
import { HeaderSearchBar } from '@/components/header/HeaderSearchBar';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import { Avatar } from '@/components/images/Avatar';
import { Card } from '@/components/layout/Card';
import { RecyclingList } from '@/components/lists/RecyclingList';
import { LoadFailure } from '@/components/screen-states/LoadFailure';
import type { CrmStudent } from '@/core/api';
import { formatShortDay } from '@/core/format';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { keyboard } from '@/platform/keyboard';
import { dashboardStyles } from '../dashboardStyles';
import { EmptyNote } from '../EmptyNote';
import { useOpenStudentCard } from '../useOpenStudentCard';
import { useStudents } from '../useStudents';

export default function StudentSearchList() {
  const { students, hasFailed, load } = useStudents();
  const [query, setQuery] = useState('');
  const shown = useMemo(() => {
    const wanted = query.trim().toLowerCase();
    return students?.filter(({ name }) => (name ?? '').toLowerCase().includes(wanted)) ?? [];
  }, [students, query]);

  return (
    <View style={dashboardStyles.screen}>
      <View style={styles.band}>
        <HeaderSearchBar
          value={query}
          placeholder={t('Trainers.SEARCH_BY_NAME')}
          autoCapitalize="words"
          autoCorrect={false}
          onChangeText={setQuery}
          onSearch={keyboard.dismiss}
          onClear={() => setQuery('')}
        />
      </View>
      <RecyclingList
        data={shown}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <StudentSearchCard student={item} />}
        ListEmptyComponent={
          <>
            {students && <EmptyNote text={t(students.length > 0 ? 'Trainers.NOT_FOUND' : 'PremiumCRM.NO_STUDENTS')} />}
            {!students && hasFailed && <LoadFailure onTryAgain={load} />}
          </>
        }
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        {...keyboard.closeByDrag}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

const StudentSearchCard = memo(function StudentSearchCard({ student }: { student: CrmStudent }) {
  const openStudent = useOpenStudentCard();
  const { name, photo, nextSession } = student;
  return (
    <Card style={styles.card}>
      <Touchable onPress={() => openStudent(student)} style={styles.row}>
        <Avatar avatar={photo} />
        <View style={styles.texts}>
          <Text style={text.subtitle}>{name}</Text>
          {nextSession ? (
            <View style={styles.session}>
              <Text
                style={text.label}
              >{`${formatShortDay(nextSession.date)}, ${dayjs(nextSession.date).format('HH:mm')}`}</Text>
              <TypeAndStatus activity={{ type: nextSession.type }} innerStyle={styles.sticker} />
            </View>
          ) : (
            <Text style={text.label}>{t('PremiumCRM.NO_BOOKINGS')}</Text>
          )}
        </View>
        <ColorfulSvg.ArrowTip.Right width={24} height={24} fill={colors.slateGray} />
      </Touchable>
    </Card>
  );
});

const styles = StyleSheet.create({
  band: { paddingHorizontal: space.large, paddingBottom: space.large, backgroundColor: colors.deepGreen },
  list: { paddingHorizontal: space.large, paddingVertical: space.medium },
  card: { paddingHorizontal: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.medium, padding: space.medium },
  texts: { flex: 1, gap: space.xSmall },
  session: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.small, rowGap: 2 },
  sticker: { borderRadius: 11 },
});
