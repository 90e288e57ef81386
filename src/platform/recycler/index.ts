export { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
export { RowFrame } from './RowFrame';
