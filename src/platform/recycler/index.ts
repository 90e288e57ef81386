export { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
export { mendInvertedList } from './mendInvertedList';
export { RowFrame } from './RowFrame';
export { useSteadyTop } from './useSteadyTop';
