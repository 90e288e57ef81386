import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AreaChart, roundTicks } from '@/components/charts';
import { text } from '@/components/design';
import { Icon, starOrangeFilled as Star } from '@/components/icons';
import { OverallRating } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { ratingFaces } from '../../ratingFaces';
import { type ChartSeries, lowest, StarRating } from './chartData';
import { TitledChart } from './TitledChart';

type Props = { data: ChartSeries };
type Axis = Pick<ComponentProps<typeof AreaChart>, 'range' | 'ticks' | 'renderTick'>;

const PLOT_SIZE = 260;
/** Longer values are written smaller. */
const FIGURES_IN_AXIS = 3.7;

const AnswersOverTime = ({ title, data: { points, minDate, maxDate }, ...axis }: Props & Axis & { title: string }) =>
  points.length >= 2 && (
    <TitledChart title={title}>
      <View>
        <AreaChart
          {...axis}
          points={points.map(({ date, answeredValue }) => ({ x: date.getTime(), y: answeredValue }))}
          width={PLOT_SIZE}
          height={PLOT_SIZE}
          lineColor="#0000BF"
          fillColor="#ADD8E6"
          accessibilityLabel={`${minDate}: ${points[0]?.answeredValue}, ${maxDate}: ${points.at(-1)?.answeredValue}`}
        />
        <View style={styles.dates}>
          <Text style={text.label}>{minDate}</Text>
          <Text style={text.label}>{maxDate}</Text>
        </View>
      </View>
    </TitledChart>
  );

export const NumericQuestionsChart = ({ data }: Props) => {
  const range = [lowest([0, ...data.points.map(({ answeredValue }) => answeredValue)]), data.maxValue ?? 0] as const;
  const ticks = roundTicks(range, 5);
  const figures = Math.max(...ticks.map((tick) => String(tick).length));
  const fontSize = text.caption.fontSize * Math.min(1, FIGURES_IN_AXIS / figures);
  return (
    <AnswersOverTime
      title={t('TrainingDiary.NUMERIC_QUESTIONS_DISTRIBUTION')}
      data={data}
      range={range}
      ticks={ticks}
      renderTick={(value) => (
        <Text numberOfLines={1} style={[styles.value, { fontSize }]}>
          {value}
        </Text>
      )}
    />
  );
};

export const RatingQuestionsChart = ({ data }: Props) => (
  <AnswersOverTime
    title={t('TrainingDiary.RATING_QUESTIONS_DISTRIBUTION')}
    data={data}
    range={[StarRating.AWFUL, StarRating.EXCELLENT]}
    ticks={Object.values(StarRating)}
    renderTick={() => <Star />}
  />
);

export const OverallRatingQuestionsChart = ({ data }: Props) => (
  <AnswersOverTime
    title={t('TrainingDiary.OVERALL_RATING_QUESTIONS_DISTRIBUTION')}
    data={data}
    range={[OverallRating.BAD, OverallRating.SUPER]}
    ticks={Object.values(OverallRating)}
    renderTick={(rating) =>
      rating === OverallRating.SUPER ? (
        <Star />
      ) : (
        <Icon path={ratingFaces[rating as OverallRating]} size={30} color={colors.slateGray} />
      )
    }
  />
);

const styles = StyleSheet.create({
  dates: {
    width: PLOT_SIZE,
    height: 30,
    alignSelf: 'flex-end',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 10,
  },
  value: { ...text.caption, alignSelf: 'stretch', color: colors.black, textAlign: 'right' },
});
