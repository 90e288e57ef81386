export { AreaChart } from './AreaChart';
export { ChartBar } from './ChartBar';
export { ChartLegend } from './ChartLegend';
export { getColorByItemIndex } from './getColorByItemIndex';
export { PieLabels, RingChart } from './RingChart';
export { roundTicks } from './scales';
