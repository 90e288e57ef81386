import { useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, font } from '@/core/theme';
import { LinearGradient } from '@/platform/linear-gradient';

type Props = { interests: readonly { displayName: string; colorCode?: string | null }[] };

/** A recycling list may hand it another card's interests, which begin at their start. */
export const InterestsCarousel = ({ interests }: Props) => {
  const chips = useRef<ScrollView>(null);
  const scrolled = useRef<Props['interests']>(null);
  useLayoutEffect(() => {
    if (scrolled.current && scrolled.current !== interests) chips.current?.scrollTo({ x: 0, animated: false });
    scrolled.current = null;
  }, [interests]);
  return (
    <View style={styles.carousel}>
      <ScrollView
        ref={chips}
        horizontal
        showsHorizontalScrollIndicator={false}
        onScroll={() => {
          scrolled.current = interests;
        }}
        contentContainerStyle={styles.chips}
      >
        {interests.map(({ displayName, colorCode }) => (
          <View key={displayName} style={[styles.chip, { backgroundColor: colorCode || colors.tovanikGreen }]}>
            <Text style={styles.name}>{displayName}</Text>
          </View>
        ))}
      </ScrollView>
      <LinearGradient {...FADE} pointerEvents="none" style={styles.fade} />
    </View>
  );
};

const FADE = {
  colors: ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 1)'],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
} as const;

const styles = StyleSheet.create({
  carousel: { flex: 1 },
  // The last chip scrolls clear of the fading edge. On a phone the list is as high as the buttons beside it.
  chips: { alignItems: 'center', gap: 8, paddingRight: 8 },
  chip: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 4 },
  name: { fontFamily: font.REGULAR, fontSize: font.normal, color: colors.richBlack },
  fade: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 8 },
});
