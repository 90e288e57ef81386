import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { space } from '@/components/design';
import { colors } from '@/core/theme';
import { HorseFilmingTip } from '../tips/HorseFilmingTip';
import { MoreTipsLink } from '../tips/MoreTipsLink';
import { TrackingTipsList } from '../tips/TrackingTipsList';
import { horseFeatureSlides, riderFeatureSlides } from './featureSlides';
import { ScopedAnalyticsProvider, trackWithPrefix } from './scopedAnalytics';
import { CARD_MARGIN_HORIZONTAL, ToolPanel } from './ToolPanel';
import { HorseToolCard, RiderToolCard } from './toolCards';

const trackHorse = trackWithPrefix('tools_horse_');
const trackRider = trackWithPrefix('tools_rider_');

export default function ToolsHome() {
  const { width } = useWindowDimensions();
  const cardWidth = width - 2 * CARD_MARGIN_HORIZONTAL;
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);
  return (
    <ScrollView ref={page} style={styles.page} contentContainerStyle={styles.tools}>
      <ScopedAnalyticsProvider trackEvent={trackHorse}>
        <HorseToolCard width={cardWidth} />
        <ToolPanel slides={horseFeatureSlides} filmingAdvice={<HorseFilmingTip pictureSize={width - 100} />} />
      </ScopedAnalyticsProvider>
      <ScopedAnalyticsProvider trackEvent={trackRider}>
        <RiderToolCard width={cardWidth} style={styles.second} />
        <ToolPanel
          slides={riderFeatureSlides}
          filmingAdvice={
            <>
              <TrackingTipsList />
              <MoreTipsLink />
            </>
          }
        />
      </ScopedAnalyticsProvider>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  tools: { paddingTop: 30, paddingBottom: 90, paddingHorizontal: CARD_MARGIN_HORIZONTAL },
  second: { marginTop: space.large },
});
