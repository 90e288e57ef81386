export { BackControl } from './BackControl';
export { FocusAwareStatusBar } from './FocusAwareStatusBar';
export { Header } from './Header';
export { SearchHeader } from './SearchHeader';
export {
  ShouldDrawStatusBarProvider,
  StatusBarPriority,
  useShouldDrawStatusBar,
  withShouldDrawStatusBarProvider,
} from './ShouldDrawStatusBarProvider';
export { StatusBarReservedArea } from './StatusBarReservedArea';
export { handleStickyScroll, StickyStatusBarBackground } from './StickyStatusBarBackground';
export { WhiteHeader } from './WhiteHeader';
