import { useState } from 'react';
import {
  PixelRatio,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { space } from '@/components/design';
import { CarouselDots } from '@/components/lists/CarouselDots';
import { colors } from '@/core/theme';
import { snapInsetStyle } from '@/platform/scroll-snap';
import { ScopedAnalyticsProvider, trackWithPrefix } from '../tools/scopedAnalytics';
import { CARD_RADIUS, HorseToolCard, RiderToolCard } from '../tools/toolCards';

export const BANNER_HEIGHT = 470;

const trackHorse = trackWithPrefix('home_horse_');
const trackRider = trackWithPrefix('home_rider_');

export const MarnfeldBannersNewbie = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const width = PixelRatio.roundToNearestPixel(Math.max(300, useWindowDimensions().width * 0.7));
  const [page, setPage] = useState(0);
  const card = { width, secondaryButtonOpensToolsHome: true, videoStyle: styles.video };
  return (
    <View style={[styles.banners, style]}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        // A browser doesn't tell when a scroll comes to rest.
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
        scrollEventThrottle={50}
        style={snapInsetStyle(space.large)}
        contentContainerStyle={styles.cards}
      >
        <ScopedAnalyticsProvider trackEvent={trackHorse}>
          <HorseToolCard {...card} isPaused={page !== 0} />
        </ScopedAnalyticsProvider>
        <ScopedAnalyticsProvider trackEvent={trackRider}>
          <RiderToolCard {...card} isPaused={page !== 1} />
        </ScopedAnalyticsProvider>
      </ScrollView>
      <CarouselDots count={2} index={page} inactiveColor={colors.silver} style={styles.dots} />
    </View>
  );
};

const styles = StyleSheet.create({
  banners: { minHeight: BANNER_HEIGHT, justifyContent: 'space-between' },
  cards: { gap: 6, paddingHorizontal: space.large },
  video: { borderRadius: CARD_RADIUS },
  dots: { paddingVertical: space.xLarge },
});
