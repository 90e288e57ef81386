export {
  TovanikAppCircleIcon as tovanikAppCircleIcon,
  TovanikAppRoundedSquareIcon as tovanikAppRoundedSquareIcon,
} from './AppMark';
export { ColorfulSvg } from './ColorfulSvg';
export { Icon } from './Icon';
export * from './pictures';
export { RiderPlaceholder as riderPlaceholder } from './RiderPlaceholder';
export * from './stars';
export type { DrawingProps } from './svgPropsFromStyles';
export * from './symbols';
