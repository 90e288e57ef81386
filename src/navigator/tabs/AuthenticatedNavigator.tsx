import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { activity } from '../routes/activity';
import { feed } from '../routes/feed';
import { premiumCRM } from '../routes/premiumCRM';
import { tools } from '../routes/tools';
import { trainers } from '../routes/trainers';
import { trainingDiary } from '../routes/trainingDiary';
import { TableStack, tabOptions } from '../TableStack';
import { AppTabs } from './AppTabs';

const Tabs = createBottomTabNavigator();

const drawTabBar = (props: BottomTabBarProps) => <AppTabs {...props} />;

const FeedNavigator = () => <TableStack table={feed} />;
const ActivityNavigator = () => <TableStack table={activity} />;
const TrainingDiaryNavigator = () => <TableStack table={trainingDiary} />;
const PremiumCRMNavigator = () => <TableStack table={premiumCRM} />;
const TrainersNavigator = () => <TableStack table={trainers} />;
const ToolsNavigator = () => <TableStack table={tools} />;

export const AuthenticatedNavigator = () => (
  <Tabs.Navigator initialRouteName="Feed" screenOptions={{ headerShown: false, lazy: false }} tabBar={drawTabBar}>
    <Tabs.Screen name="Feed" component={FeedNavigator} options={tabOptions(feed)} />
    <Tabs.Screen name="Activity" component={ActivityNavigator} options={tabOptions(activity)} />
    <Tabs.Screen name="TrainingDiary" component={TrainingDiaryNavigator} options={tabOptions(trainingDiary)} />
    <Tabs.Screen name="PremiumCRM" component={PremiumCRMNavigator} options={tabOptions(premiumCRM)} />
    <Tabs.Screen name="Trainers" component={TrainersNavigator} options={tabOptions(trainers)} />
    <Tabs.Screen name="Tools" component={ToolsNavigator} options={tabOptions(tools)} />
  </Tabs.Navigator>
);
