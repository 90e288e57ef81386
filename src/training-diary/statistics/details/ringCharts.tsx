import { ChartLegend, getColorByItemIndex, PieLabels, RingChart } from '@/components/charts';
import type { LogicalQuestionStat, StatsGroup } from '@/core/api';
import { TitledChart } from './TitledChart';

type RingProps = {
  title: string;
  parts: { name: string; count: number }[];
  firstColorIndex: number;
  size: number;
  spacing: number;
};

const Ring = ({ title, parts, firstColorIndex, size, spacing }: RingProps) => {
  const slices = parts.map(({ name, count }, index) => ({
    name,
    value: count,
    color: getColorByItemIndex(firstColorIndex + index, parts.length),
  }));
  return (
    <TitledChart title={title}>
      <RingChart
        slices={slices}
        size={size}
        innerRadius={0.5}
        spacing={spacing}
        accessibilityLabel={parts.map(({ name, count }) => `${name}: ${count}`).join(', ') || title}
        renderLabels={(shapes) => <PieLabels shapes={shapes} />}
      />
      <ChartLegend entries={slices} />
    </TitledChart>
  );
};

export const SurfacesDistributionChart = ({ data, groupChartTitle }: { data: StatsGroup[]; groupChartTitle: string }) =>
  data.length > 0 && <Ring title={groupChartTitle} parts={data} firstColorIndex={0} size={260} spacing={0} />;

export const LogicalQuestionsCharts = ({ data }: { data: LogicalQuestionStat[] }) =>
  data.map(({ id, questionWording, answers }, position) => (
    <Ring
      key={id}
      title={questionWording}
      parts={answers.map(({ answerWording, numberOfAnswersGiven }) => ({
        name: answerWording,
        count: numberOfAnswersGiven,
      }))}
      firstColorIndex={position + 1}
      size={200}
      spacing={5}
    />
  ));
