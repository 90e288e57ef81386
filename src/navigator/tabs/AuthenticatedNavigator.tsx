import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { createBottomTabNavigator } from '@/platform/tabs';
import type { StackTable } from '../route';
import type { RouteName } from '../routeParams';
import { activity } from '../routes/activity';
import { feed } from '../routes/feed';
import { premiumCRM } from '../routes/premiumCRM';
import { tools } from '../routes/tools';
import { trainers } from '../routes/trainers';
import { trainingDiary } from '../routes/trainingDiary';
import { fetchFirstScreen, TableStack, tabOptions } from '../TableStack';
import { AppTabs } from './AppTabs';

const Tabs = createBottomTabNavigator();

const drawTabBar = (props: BottomTabBarProps) => <AppTabs {...props} />;

const tabs: readonly { name: RouteName; table: StackTable }[] = [
  { name: 'Feed', table: feed },
  { name: 'Activity', table: activity },
  { name: 'TrainingDiary', table: trainingDiary },
  { name: 'PremiumCRM', table: premiumCRM },
  { name: 'Trainers', table: trainers },
  { name: 'Tools', table: tools },
];

export const fetchHome = () => fetchFirstScreen(feed);

export const AuthenticatedNavigator = () => (
  <Tabs.Navigator initialRouteName="Feed" screenOptions={{ headerShown: false, lazy: false }} tabBar={drawTabBar}>
    {tabs.map(({ name, table }) => (
      <Tabs.Screen key={name} name={name} options={tabOptions(table)}>
        {() => <TableStack table={table} />}
      </Tabs.Screen>
    ))}
  </Tabs.Navigator>
);
