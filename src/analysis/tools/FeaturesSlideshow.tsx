import { Animated, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { space, text } from '@/components/design';
import { type TextKey, t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { useSlideshow } from './useSlideshow';

const PADDING = 20;
const FRAME_RADIUS = 10;

export type FeatureSlide = { text: TextKey; image: string };

type Props = { items: FeatureSlide[]; parentMarginHorizontal: number };

export const FeaturesSlideshow = ({ items, parentMarginHorizontal }: Props) => {
  const width = useWindowDimensions().width - 2 * (parentMarginHorizontal + PADDING);
  const { opacities, onTap } = useSlideshow(items.length);
  const slides = items.map((item, index) => ({ ...item, opacity: opacities[index] }));
  return (
    <Pressable onPress={onTap} accessibilityRole="button" style={styles.show}>
      <Text style={styles.title}>{t('Marnfeld.INTRO.RIDER_FEATURES.TITLE')}</Text>
      <View style={[styles.frame, { width, height: (width * 12) / 11 }]}>
        {[...slides].reverse().map(({ image, opacity }) => (
          <Animated.View key={image} style={[StyleSheet.absoluteFill, { opacity }]}>
            <CachedImage source={{ uri: image }} style={styles.picture} />
          </Animated.View>
        ))}
      </View>
      <View style={styles.texts}>
        {slides.map(({ text: key, opacity }) => (
          <Animated.Text key={key} style={[styles.text, { opacity }]}>
            {t(key)}
          </Animated.Text>
        ))}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  show: { paddingHorizontal: PADDING },
  title: { ...text.title, marginHorizontal: space.large, textAlign: 'center' },
  frame: {
    marginTop: 30,
    borderRadius: FRAME_RADIUS,
    backgroundColor: colors.whiteSmoke,
    boxShadow: '0 4px 15px rgba(0, 0, 0, 0.1)',
  },
  picture: { ...StyleSheet.absoluteFill, borderRadius: FRAME_RADIUS },
  texts: { height: 140 },
  text: {
    position: 'absolute',
    top: 30,
    left: 10,
    right: 10,
    fontFamily: font.REGULAR,
    fontSize: font.small,
    lineHeight: 20,
    color: colors.richBlack,
    textAlign: 'center',
  },
});
