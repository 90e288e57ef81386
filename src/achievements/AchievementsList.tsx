import { type ReactNode, useMemo } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { space, text } from '@/components/design';
import { EmptyAwareSectionList } from '@/components/lists/EmptyAwareSectionList';
import type { AchievementRecord } from '@/core/api';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { Achievement } from './Achievement';

const NARROWEST_CELL = 120;

type Props = {
  achievements: AchievementRecord[];
  onAchievementSelected(achievement: AchievementRecord): void;
  /** Scrolls above the groups. */
  children?: ReactNode;
};

/** A section's one item is its whole grid. */
const sectionsOf = (achievements: AchievementRecord[]) =>
  [...new Set(achievements.map(({ groupName }) => groupName || ''))].map((title) => ({
    key: title || '-',
    title,
    data: [achievements.filter(({ groupName }) => (groupName || '') === title)],
  }));

export const AchievementsList = ({ achievements, onAchievementSelected, children }: Props) => {
  const columns = Math.max(1, Math.floor(useWindowDimensions().width / NARROWEST_CELL));
  const { bottom } = useSafeAreaInsets();
  const sections = useMemo(() => sectionsOf(achievements), [achievements]);
  return (
    <EmptyAwareSectionList
      sections={sections}
      keyExtractor={() => String(columns)}
      stickySectionHeadersEnabled={false}
      ListHeaderComponent={<View>{children}</View>}
      contentContainerStyle={{ paddingBottom: bottom + space.large }}
      renderSectionHeader={({ section: { title } }) =>
        title ? (
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        ) : null
      }
      renderItem={({ item: group }) => (
        <View style={styles.grid}>
          {group.map((achievement) => (
            <View key={achievement.id} style={{ width: `${100 / columns}%` }}>
              <Achievement achievement={achievement} onPress={onAchievementSelected} />
            </View>
          ))}
        </View>
      )}
    />
  );
};

const styles = StyleSheet.create({
  title: { ...text.subtitle, marginTop: space.small, marginHorizontal: space.large },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginBottom: space.medium },
});
