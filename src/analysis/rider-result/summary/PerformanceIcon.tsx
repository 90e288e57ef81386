import { mdiRadioboxMarked } from '@mdi/js';
import { Icon } from '@/components/icons/Icon';
import { colors } from '@/core/theme';

const gradeColors = new Map<string, string>([
  ['good', colors.tovanikGreen],
  ['ok', colors.amber],
  ['bad', colors.red],
]);

const getPerformanceIconStyle = (performance: string) => {
  const color = gradeColors.get(performance);
  if (!color) throw new Error('Invalid metric perfomance value.');
  return { color };
};

/** Grey for a grade that has no colour. */
export const PerformanceIcon = ({ performance, size = 20 }: { performance: string; size?: number }) => (
  <Icon
    path={mdiRadioboxMarked}
    size={size}
    style={gradeColors.has(performance) ? getPerformanceIconStyle(performance) : { color: colors.lightgray }}
  />
);
