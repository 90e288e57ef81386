import { StyleSheet, View } from 'react-native';
import { radius, space } from '@/components/design';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { AnalysesList } from './AnalysesList';
import { AnalysesTabPages } from './AnalysesTabPages';
import { MyProgressSource } from './sources/MyProgressSource';
import { StudentTabNavigationMenu } from './tabs/StudentTabNavigationMenu';
import { useAnalysesTabs } from './tabs/useAnalysesTabs';
import { usePagedAnalyses } from './usePagedAnalyses';

export default function StudentAnalytics({ navigation, route }: ScreenProps<'StudentAnalytics'>) {
  const { student, tab } = route.params;
  const list = usePagedAnalyses(student.id);
  const tabs = useAnalysesTabs(tab, navigation.setParams);

  const menu = <StudentTabNavigationMenu tabs={tabs} student={student} />;
  return (
    <AnalysesTabPages
      list={list}
      showsAnalyses={tabs.showsAnalyses}
      renderAnalyses={(analyses) => (
        <AnalysesList
          listHeaderElement={
            <>
              {menu}
              {analyses.length > 0 && <View style={styles.groundEdge} />}
            </>
          }
          analyses={analyses}
          onRefresh={list.loadAnalyses}
          hasMore={list.hasMore}
          loadMore={list.loadMore}
        />
      )}
      secondPage={<MyProgressSource tabNavigationElement={menu} forStudent={student} />}
    />
  );
}

const styles = StyleSheet.create({
  groundEdge: {
    height: space.large,
    marginTop: space.large,
    borderTopLeftRadius: radius.card,
    borderTopRightRadius: radius.card,
    backgroundColor: colors.velor.gray,
  },
});
