export { FocusAwareStatusBar } from './FocusAwareStatusBar';
export { Header, type HeaderProps } from './Header';
export { SearchHeader, type SearchHeaderProps } from './SearchHeader';
export {
  ShouldDrawStatusBarProvider,
  StatusBarPriority,
  useShouldDrawStatusBar,
  withShouldDrawStatusBarProvider,
} from './ShouldDrawStatusBarProvider';
export { StatusBarReservedArea } from './StatusBarReservedArea';
export { handleStickyScroll, StickyStatusBarBackground } from './StickyStatusBarBackground';
export { WhiteHeader, type WhiteHeaderProps } from './WhiteHeader';
