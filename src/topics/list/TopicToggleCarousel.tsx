import { ScrollView, StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import type { TopicInterest } from '@/core/api';
import { colors } from '@/core/theme';

type Props = {
  topics: TopicInterest[];
  isTopicByIdSelected: (id: number) => boolean;
  onTopicPress: (interest: TopicInterest) => void;
};

export const TopicToggleCarousel = ({ topics, isTopicByIdSelected, onTopicPress }: Props) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.row} contentContainerStyle={styles.chips}>
    {topics.map((interest) => {
      const isSelected = isTopicByIdSelected(interest.id);
      return (
        <Touchable
          key={interest.id}
          accessibilityRole="checkbox"
          aria-checked={isSelected}
          onPress={() => onTopicPress(interest)}
          style={styles.reach}
        >
          <Text
            style={[
              styles.chip,
              { backgroundColor: interest.colorCode ?? colors.tovanikGreen },
              !isSelected && styles.unselected,
            ]}
          >
            {interest.displayName}
          </Text>
        </Touchable>
      );
    })}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { marginTop: space.large, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.silver },
  // Keeps its height while the interests load.
  chips: { minHeight: TOUCH_SIZE, gap: space.small, marginTop: space.large, paddingHorizontal: space.large },
  reach: { minHeight: TOUCH_SIZE, justifyContent: 'center' },
  chip: {
    ...text.body,
    paddingHorizontal: space.medium,
    paddingVertical: 6,
    borderRadius: radius.small,
    overflow: 'hidden',
  },
  unselected: { opacity: 0.5 },
});
