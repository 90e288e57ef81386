import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { UserAvatarImage } from '@/components/images';
import type { FoundUser } from '@/core/api';
import { colors } from '@/core/theme';
import { NewAnalysisButton } from './NewAnalysisButton';
import { TabItem } from './TabItem';
import type { AnalysesTabs } from './useAnalysesTabs';

const REACH = { top: 10, right: 20, bottom: 10, left: 20 };

export const StudentTabNavigationMenu = ({ tabs, student }: { tabs: AnalysesTabs; student: FoundUser }) => {
  const row = useRef<View>(null);
  return (
    <View>
      <View ref={row} collapsable={false} style={styles.student}>
        <UserAvatarImage photo={student.photoAltSizes} size={64} />
        <View style={styles.column}>
          <View style={styles.button}>
            <NewAnalysisButton row={row} />
          </View>
          <Text accessibilityRole="header" numberOfLines={1} style={text.title}>
            {student.name}
          </Text>
        </View>
      </View>
      <View accessibilityRole="tablist" style={styles.tabs}>
        <TabItem name="ANALYSES" tabs={tabs} hitSlop={REACH} />
        <TabItem name="PROGRESS" tabs={tabs} hitSlop={REACH} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  student: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: space.medium,
    paddingHorizontal: space.large,
    paddingVertical: space.medium,
  },
  column: { flex: 1 },
  button: { alignSelf: 'flex-end' },
  tabs: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    borderBottomWidth: 1,
    borderBottomColor: colors.lightPaleGray,
  },
});
