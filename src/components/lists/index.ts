export { CarouselArrow, type CarouselArrowProps } from './CarouselArrow';
export { CarouselDots, type CarouselDotsProps } from './CarouselDots';
export { CarouselWithFocusAnimation, type CarouselWithFocusAnimationProps } from './CarouselWithFocusAnimation';
export { EmptyAwareSectionList, type EmptyAwareSectionListProps } from './EmptyAwareSectionList';
export { SnapCarousel, type SnapCarouselProps } from './SnapCarousel';
export { TitleWithViewAll, type TitleWithViewAllProps } from './TitleWithViewAll';
export type { CarouselHandle } from './useSnapping';
