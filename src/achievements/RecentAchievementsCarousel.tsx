import { memo, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { radius, space, text } from '@/components/design';
import { CarouselDots } from '@/components/lists/CarouselDots';
import { SnapCarousel } from '@/components/lists/SnapCarousel';
import { useCarouselPlace } from '@/components/lists/useCarouselPlace';
import type { AchievementRecord } from '@/core/api';
import { colors, font } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { AchievementIcon, Quantity } from './AchievementIcon';
import { achievementsCarousel } from './pictures';

const timeOf = ({ obtained }: AchievementRecord) => Date.parse(obtained ?? '');

const mostRecent = (achievements: AchievementRecord[]) =>
  achievements
    .filter(({ obtained }) => obtained)
    .sort((one, other) => timeOf(other) - timeOf(one))
    .slice(0, 3);

export const RecentAchievementsCarousel = ({ achievements }: { achievements: AchievementRecord[] }) => {
  const [recent] = useState(() => mostRecent(achievements));
  const { width } = useWindowDimensions();
  const { carousel, index, onSnap, moveTo } = useCarouselPlace(recent.length);
  return (
    <>
      <SnapCarousel
        ref={carousel}
        data={recent}
        itemWidth={width}
        onSnap={onSnap}
        renderItem={({ item }) => <Slide achievement={item} />}
      />
      <CarouselDots
        count={recent.length}
        index={index}
        onPress={moveTo}
        color={colors.deepGreen}
        inactiveColor={colors.lightgray}
      />
    </>
  );
};

const Slide = memo(({ achievement }: { achievement: AchievementRecord }) => (
  <View style={styles.card}>
    <CachedImage source={achievementsCarousel} resizeMode="cover" style={styles.picture} />
    <Quantity value={achievement.quantity} style={styles.quantity} />
    <AchievementIcon uri={achievement.iconLink} unlocked size={74} />
    <Text style={styles.heading}>{achievement.heading}</Text>
    <Text style={styles.congratulation}>{achievement.congratulation}</Text>
  </View>
));

const white = { color: colors.white, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: space.large,
    padding: space.xLarge,
    borderRadius: radius.card,
    backgroundColor: colors.deepGreen,
    overflow: 'hidden',
  },
  picture: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  quantity: { ...white, fontSize: font.semiXXLarge, lineHeight: 30 },
  heading: { ...text.title, ...white, marginTop: space.medium },
  congratulation: { ...text.body, ...white, marginTop: space.xSmall },
});
