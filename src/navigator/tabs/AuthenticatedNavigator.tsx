import '../activityOutcomes';
import '../push/sessionPrompts';
import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { enableScreens } from 'react-native-screens';
import { activity } from '../routes/activity';
import { feed } from '../routes/feed';
import { premiumCRM } from '../routes/premiumCRM';
import { tools } from '../routes/tools';
import { trainers } from '../routes/trainers';
import { trainingDiary } from '../routes/trainingDiary';
import { fetchFirstScreen, TableStack, tabOptions } from '../TableStack';
import { AppTabs } from './AppTabs';

// Without it a browser draws the tabs behind the one in front as well.
enableScreens();

const Tabs = createBottomTabNavigator();

const drawTabBar = (props: BottomTabBarProps) => <AppTabs {...props} />;

const FeedNavigator = () => <TableStack table={feed} />;
const ActivityNavigator = () => <TableStack table={activity} />;
const TrainingDiaryNavigator = () => <TableStack table={trainingDiary} />;
const PremiumCRMNavigator = () => <TableStack table={premiumCRM} />;
const TrainersNavigator = () => <TableStack table={trainers} />;
const ToolsNavigator = () => <TableStack table={tools} />;

export const fetchHome = () => fetchFirstScreen(feed);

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
