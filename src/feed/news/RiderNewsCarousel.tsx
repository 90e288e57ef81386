import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { space } from '@/components/design';
import { CarouselDots } from '@/components/lists/CarouselDots';
import { SnapCarousel } from '@/components/lists/SnapCarousel';
import { useCarouselPlace } from '@/components/lists/useCarouselPlace';
import { type FeedQuote, getFeedQuote } from '@/core/api';
import { errorMessage, logError } from '@/core/log';
import { colors } from '@/core/theme';
import { SIDE_MARGIN } from '../cardLook';
import { chooseSlides, type NewsSlide } from './chooseSlides';
import { DailyFeedFeaturePromotionCard } from './DailyFeedFeaturePromotionCard';
import { QuoteBox } from './QuoteBox';
import { TovanikClubAppealBox } from './TovanikClubAppealBox';
import { TovanikClubPartnersBox } from './TovanikClubPartnersBox';
import { YearRecapBox } from './YearRecapBox';

const useQuote = () => {
  const [quote, setQuote] = useState<FeedQuote | null>(null);
  useEffect(() => {
    getFeedQuote()
      .then((answer) => setQuote(answer.quote))
      .catch((error) => logError('QuoteBox', errorMessage(error)));
  }, []);
  return quote;
};

const withoutInputs = {
  recap: <YearRecapBox />,
  dailyFeed: <DailyFeedFeaturePromotionCard />,
  clubPartners: <TovanikClubPartnersBox />,
  clubAppeal: <TovanikClubAppealBox />,
};

export const RiderNewsCarousel = () => {
  const [slides] = useState(chooseSlides);
  const quote = useQuote();
  const { carousel, index, onSnap, moveTo } = useCarouselPlace(slides.length);
  const { width } = useWindowDimensions();
  const contents: Record<NewsSlide, ReactNode> = { ...withoutInputs, quote: <QuoteBox quote={quote} /> };
  return (
    <View style={styles.strip}>
      <SnapCarousel
        ref={carousel}
        data={slides}
        renderItem={({ item }) => <View style={styles.slide}>{contents[item]}</View>}
        itemWidth={width}
        onSnap={onSnap}
      />
      <CarouselDots
        count={slides.length}
        index={index}
        onPress={moveTo}
        size={8}
        color={colors.deepGreen}
        inactiveColor="#BCCFCD"
        inactiveScale={1}
        style={styles.dots}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // The dots' own room below them serves as part of the next card's distance.
  strip: { marginTop: space.large, marginBottom: -space.medium },
  slide: { flexGrow: 1, paddingHorizontal: SIDE_MARGIN, paddingBottom: space.xxLarge },
  dots: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
