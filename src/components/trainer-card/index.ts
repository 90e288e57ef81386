export { FavouriteButton } from './FavouriteButton';
export { LikeCounter } from './LikeCounter';
export { TrainerCard } from './TrainerCard';
