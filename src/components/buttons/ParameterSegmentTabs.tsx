import type { StyleProp, TextStyle } from 'react-native';
import { type TabRecord, TabSwitch } from './TabSwitch';

type Props = {
  tabs: readonly TabRecord[];
  selectedTab: number;
  onPress: (index: number) => void;
  textStyle?: StyleProp<TextStyle>;
};

export const ParameterSegmentTabs = ({ tabs, selectedTab, onPress, textStyle }: Props) => (
  <TabSwitch tabs={tabs} activeIndex={selectedTab} onPress={onPress} textStyle={textStyle} />
);
