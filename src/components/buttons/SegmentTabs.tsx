import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { ParameterSegmentTabs, type TabRecord } from './ParameterSegmentTabs';

type Props<Tab extends TabRecord> = {
  tabs: readonly Tab[];
  defaultTabIndex?: number;
  onPress?: (tab: Tab) => void;
  textStyle?: StyleProp<TextStyle>;
};

/** Remembers by itself which tab is chosen; `ParameterSegmentTabs` leaves that to its owner. */
export const SegmentTabs = <Tab extends TabRecord>({ tabs, defaultTabIndex = 0, onPress, textStyle }: Props<Tab>) => {
  const [selected, setSelected] = useState(defaultTabIndex);
  const select = (index: number) => {
    setSelected(index);
    const tab = tabs[index];
    if (tab) onPress?.(tab);
  };
  return <ParameterSegmentTabs tabs={tabs} selectedTab={selected} onPress={select} textStyle={textStyle} />;
};
