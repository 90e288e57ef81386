export { getLikesForUser, likeTrainer, loadLikes, loadLikesBatched, unlikeTrainer } from './userLikes';
