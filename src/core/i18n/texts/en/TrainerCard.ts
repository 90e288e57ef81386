export const TrainerCard = {
  TRAINING_45_MIN: 'Training 45 min',
  MORE: 'more',
  NOT_AVAILABLE: 'Not available for new students',
  LIKES: { one: '%{count} like', other: '%{count} likes' },
  FAVOURITE: 'Favourite trainer',
};
