import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppSelector } from '@/state/hooks';
import { isTrainer } from '@/state/profile';
import { analysisNotificationSilencer } from '../analysisNotificationSilencer';
import { AnalysesLoadingIndicators } from '../uploads/AnalysesLoadingIndicators';
import { AnalysesList } from './AnalysesList';
import { AnalysesTabPages } from './AnalysesTabPages';
import { NoAnalysesTrainerMessage } from './emptyMessages';
import { MyProgressSource } from './sources/MyProgressSource';
import { MyStudents } from './sources/MyStudents';
import { MyTabNavigationMenu } from './tabs/MyTabNavigationMenu';
import { useAnalysesTabs } from './tabs/useAnalysesTabs';
import { usePagedAnalyses } from './usePagedAnalyses';

export default function MyAnalytics({ navigation, route }: ScreenProps<'MyAnalytics'>) {
  const list = usePagedAnalyses();
  const isTrainersScreen = useAppSelector(isTrainer);
  const tabs = useAnalysesTabs(route.params?.tab, navigation.setParams);

  const isListInSight = useIsFocused() && tabs.showsAnalyses;
  useEffect(() => (isListInSight ? analysisNotificationSilencer.silenceAllAnalyses() : undefined), [isListInSight]);

  const menu = <MyTabNavigationMenu tabs={tabs} />;
  const SecondPage = isTrainersScreen ? MyStudents : MyProgressSource;
  return (
    <AnalysesTabPages
      list={list}
      showsAnalyses={tabs.showsAnalyses}
      renderAnalyses={(analyses) => (
        <AnalysesList
          listHeaderElement={menu}
          analyses={analyses}
          onRefresh={list.loadAnalyses}
          hasMore={list.hasMore}
          loadMore={list.loadMore}
          showPaceStatistics
          showUploadingIndicators
          ListEmptyComponent={isTrainersScreen ? NoAnalysesTrainerMessage : undefined}
        />
      )}
      secondPage={<SecondPage tabNavigationElement={menu} />}
      waitingVideos={<AnalysesLoadingIndicators analyzedAnalysesIds={[]} />}
    />
  );
}
