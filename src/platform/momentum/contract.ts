import type { ScrollViewProps } from 'react-native';

export type MomentumProps = Pick<ScrollViewProps, 'onMomentumScrollBegin' | 'onScroll'>;
