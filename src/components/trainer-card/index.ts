export { TrainerViewContext } from '@/core/api';
export { FavouriteButton, type FavouriteButtonProps } from './FavouriteButton';
export { LikeCounter, type LikeCounterProps } from './LikeCounter';
export { TrainerCard, type TrainerCardProps } from './TrainerCard';
