import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, font } from '@/core/theme';
import { CachedImage, type ImageAddress } from '@/platform/cached-image';
import { useAdvanceAfter } from './motion';
import { SlideFrame } from './SlideFrame';

type Props = {
  onNextSlide(): void;
  imageSource: ImageAddress;
  titleText: string;
  color?: string;
  iconElement?: ReactNode;
};

export const GenericTransition = ({ onNextSlide, imageSource, titleText, color, iconElement }: Props) => {
  useAdvanceAfter(900, onNextSlide);
  return (
    <SlideFrame>
      {iconElement}
      <View style={styles.middle}>
        <CachedImage source={imageSource} style={styles.picture} />
        <Text style={styles.title}>{titleText}</Text>
      </View>
      <TransitionBar color={color} />
    </SlideFrame>
  );
};

export const TransitionBar = ({ color = colors.mintGreen }: { color?: string }) => (
  <View style={[styles.bar, { backgroundColor: color }]} />
);

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  picture: { alignSelf: 'center', width: 224, height: 224, marginTop: 60, borderRadius: 112 },
  title: {
    marginTop: 16,
    marginHorizontal: 32,
    fontFamily: font.BOLD,
    fontSize: font.xxLarge,
    color: colors.richBlack,
    textAlign: 'center',
  },
  bar: { height: 21, borderRadius: 15 },
});
