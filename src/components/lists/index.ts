export { CarouselArrow } from './CarouselArrow';
export { CarouselDots } from './CarouselDots';
export { CarouselWithFocusAnimation } from './CarouselWithFocusAnimation';
export { EmptyAwareSectionList } from './EmptyAwareSectionList';
export { PullToRefresh } from './PullToRefresh';
export { SnapCarousel } from './SnapCarousel';
export { TitleWithViewAll } from './TitleWithViewAll';
export type { CarouselHandle } from './useSnapping';
