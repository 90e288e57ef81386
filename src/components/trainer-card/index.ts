export { TrainerViewContext } from '@/core/api';
export { FavouriteButton } from './FavouriteButton';
export { LikeCounter } from './LikeCounter';
export { TrainerCard } from './TrainerCard';
