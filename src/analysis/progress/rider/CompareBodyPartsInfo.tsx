/*
 * Shows how the rider's angles changed, as a carousel with a slide per body part and a bar per
 * analysis. The slides are worked out by createSlides, which also decides their order and how many
 * bars each gets.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import type { RiderProgressEntry } from '@/core/api/records/analyses';
import { AngleProgressBar } from '../../rider-result/body-parts/AngleProgressBar';
import { BodyPartsCarousel } from '../../rider-result/body-parts/BodyPartsCarousel';
import { type BodyPartProgressSlide, createSlides } from './createSlides';

/**
 * It stands outside the component so that the carousel gets the same function on each render. The
 * ideal angle and range belong to the slide, so its bars all share one scale of comparison.
 */
const renderBars = ({ info, singleIdealAngle, idealRange }: BodyPartProgressSlide) =>
  info.map(({ id, date, myAngle }) => (
    <AngleProgressBar
      key={id}
      dateText={date}
      myAngle={myAngle}
      singleIdealAngle={singleIdealAngle}
      idealRange={idealRange}
    />
  ));

type Props = { analyses: RiderProgressEntry[]; containerWidth: number };

export const CompareBodyPartsInfo = memo(({ analyses, containerWidth }: Props) => {
  // Sorting the analyses into slides goes through the whole history, so it is repeated only for a
  // new list.
  const slides = useMemo(() => createSlides(analyses), [analyses]);
  // Without a body part measured at least twice there is nothing to compare, and no empty padding
  // is left behind.
  if (slides.length === 0) return null;
  return (
    <View style={styles.section}>
      <BodyPartsCarousel slides={slides} width={containerWidth} renderBars={renderBars} />
    </View>
  );
});

const styles = StyleSheet.create({ section: { paddingTop: space.xLarge } });
