import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ChartBar } from '@/components/charts';
import { text } from '@/components/design';
import { starMagentaFilled, starOrangeFilled } from '@/components/icons';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { hasRatings, StarRating } from './chartData';
import { TitledChart } from './TitledChart';

type Props = { data: number[] };
type Look = { icon: ComponentType; bandStyle: StyleProp<ViewStyle> };

export const RiderRatingQuestionsChart = ({ data }: Props) => (
  <RatingBars
    title={t('TrainingDiary.RIDER_RATING_QUESTIONS_DISTRIBUTION')}
    data={data}
    icon={starOrangeFilled}
    bandStyle={styles.rider}
  />
);

export const HorseRatingQuestionsChart = ({ data }: Props) => (
  <RatingBars
    title={t('TrainingDiary.HORSE_RATING_QUESTIONS_DISTRIBUTION')}
    data={data}
    icon={starMagentaFilled}
    bandStyle={styles.horse}
  />
);

const RatingBars = ({ title, data, ...look }: Props & Look & { title: string }) =>
  hasRatings(data) && (
    <TitledChart title={title}>
      <View style={styles.row}>
        {Object.values(StarRating).map((rating, index) => (
          <BarChartBand
            key={rating}
            value={data[index] ?? 0}
            ratingValue={rating}
            maxValue={Math.max(...data)}
            {...look}
          />
        ))}
      </View>
    </TitledChart>
  );

type BandProps = Look & { value: number; ratingValue: number; maxValue: number };

const BarChartBand = ({ value, ratingValue, maxValue, icon: Star, bandStyle }: BandProps) => (
  <View accessible accessibilityRole="image" accessibilityLabel={`${ratingValue} ★: ${value}`} style={styles.band}>
    <ChartBar
      value={value}
      maxValue={maxValue}
      label={String(value)}
      style={[styles.bar, value > 0 ? bandStyle : styles.none]}
    />
    <View style={styles.caption}>
      <Text style={styles.rating}>{ratingValue}</Text>
      <View style={styles.star}>
        <Star />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { width: 300, flexDirection: 'row', justifyContent: 'space-between' },
  band: { height: 201, alignItems: 'center' },
  bar: { width: 42, minHeight: 5, borderRadius: 4 },
  rider: { backgroundColor: colors.softOrange },
  horse: { backgroundColor: colors.wisteria },
  none: { backgroundColor: '#E9E9E9' },
  caption: { width: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: 20 },
  rating: { ...text.body, color: colors.black },
  star: { opacity: 0.6 },
});
