import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { colors } from '@/core/theme';
import { useAppSelector } from '@/state/hooks';
import { isRider } from '@/state/profile';
import { NewAnalysisButton } from './NewAnalysisButton';
import { TabItem } from './TabItem';
import type { AnalysesTabs } from './useAnalysesTabs';

export const MyTabNavigationMenu = ({ tabs }: { tabs: AnalysesTabs }) => {
  const row = useRef<View>(null);
  return (
    <View ref={row} collapsable={false} style={styles.row}>
      <TabItem name="ANALYSES" tabs={tabs} />
      <TabItem name={useAppSelector(isRider) ? 'PROGRESS' : 'STUDENTS'} tabs={tabs} />
      <NewAnalysisButton row={row} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.small,
    paddingHorizontal: space.large,
    paddingVertical: space.small,
    backgroundColor: colors.velor.gray,
  },
});
